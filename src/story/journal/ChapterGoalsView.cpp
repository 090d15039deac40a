/*
 * Fills the journal's view of one chapter in one of three ways: all goals open, the goals reached
 * so far, or only a preview picture. Show first resets the buttons, then picks the view from
 * isPassed and from the last goal reached. The views give each open goal a listener through
 * LetChoose and bring up the latest one; a tap later swaps the text, the picture and the focus.
 */
#include "story/journal/ChapterGoalsView.h"

#include "core/repositories/RepositoryBase.h"
#include "core/repositories/StoryRepository.h"
#include "engine/platform/Localization.h"
#include "story/GoalInfo.h"

#include <algorithm>
#include <limits>

namespace Quillmere {

// Given as the progress of each goal in a passed chapter, in place of a counted one.
static constexpr int WholeText = std::numeric_limits<int>::max() - 1;

static const GoalInfo& Progress() { return *RepositoryBase::StoryRepository().GoalInfo; }

void ChapterGoalsView::Describe(TypeBuilder& type) {
    FIELDS(type.Base<Component>(), ChapterGoalsView, _eventButtons, _chapterEventImageContainer,
           _chapterEventImage, _chapterPreviewImageContainer, _chapterPreviewImage, _description);
}

// How many were reached, as they are numbered from 1 in the order of the story.
static int ReachedGoals(const ChapterGoals& goals) {
    // If the last goal reached has the _id 3 in a chapter of 5, the result is 3. The cap at the
    // number of goals keeps later indexing in range; an empty or unmatched GUID gives 0.
    const std::string& last = Progress().LastAchievedChapterGoalGUID();
    for (const auto& goal : goals)
        if (!last.empty() && goal->_guid == last) return std::min(goal->_id, static_cast<int>(goals.size()));
    return 0;
}

void ChapterGoalsView::Show(const ChaptersInformation& chapter, const ChapterGoals& goals, bool isPassed) {
    _description->Host().SetActive(true);
    _chapterEventImageContainer->SetActive(true);
    _chapterPreviewImageContainer->SetActive(false);
    SetToDefaultGoalButtons();
    // A passed chapter without goals must not get to SetPassedView, which reads the last goal; it
    // ends in the preview instead.
    if (isPassed && !goals.empty())
        SetPassedView(goals);
    else if (int reached = ReachedGoals(goals); reached > 0)
        SetInProgressView(goals, reached);
    else
        SetZeroProgressView(chapter);
    // With 3 goals and 5 buttons, the last two are hidden. Goals not yet reached keep their
    // button, but without picture or listener.
    for (std::size_t i = goals.size(); i < _eventButtons.size(); ++i)
        _eventButtons[i]->Host().SetActive(false);
}

void ChapterGoalsView::Block() {
    // Call it after Show, which would otherwise set the focused button's state anew.
    for (const auto& button : _eventButtons) button->SetState(ButtonState::Blocked);
}

void ChapterGoalsView::SetToDefaultGoalButtons() {
    // Forgotten so that SwitchFocusButtons does not return early when the next chapter focuses the
    // same button.
    _focusButton = {};
    for (const auto& button : _eventButtons) {
        button->Host().SetActive(true);
        button->RemoveListener();
        button->DisablePreviewImage();
    }
}

void ChapterGoalsView::ShowGoal(const ChapterEvent& goal, int progress) {
    _description->text = goal.GetDescription(progress);
    _chapterEventImage->sprite = goal._eventImage;
}

void ChapterGoalsView::LetChoose(std::size_t index, const Shared<ChapterEvent>& goal, int progress) {
    if (index >= _eventButtons.size()) return;
    auto button = _eventButtons[index];
    button->EnablePreviewImage(goal->_eventImage);
    // The listener outlives this call, so it holds its own copies of the button and the shared
    // goal; the progress stays as it was at Show.
    button->AddListener({this, [this, button, goal, progress] {
                             ShowGoal(*goal, progress);
                             SwitchFocusButtons(button);
                         }});
}

void ChapterGoalsView::SetPassedView(const ChapterGoals& goals) {
    for (std::size_t i = 0; i < goals.size(); ++i) LetChoose(i, goals[i], WholeText);
    ShowGoal(*goals.back(), WholeText);
    // Needs a button for every goal: LetChoose skips a missing one, but at() throws.
    SwitchFocusButtons(_eventButtons.at(goals.size() - 1));
}

void ChapterGoalsView::SetInProgressView(const ChapterGoals& goals, int reached) {
    auto progressOf = [](const ChapterEvent& goal) {
        return Progress().GetCurrentGoalDescriptionProgress(goal._guid);
    };
    // Show only comes here with at least 1 reached; 0 would wrap around to a huge index. With 3
    // reached, the indices 0 to 2 open and 2 is shown.
    auto last = static_cast<std::size_t>(reached) - 1;
    for (std::size_t i = 0; i <= last; ++i) LetChoose(i, goals[i], progressOf(*goals[i]));
    ShowGoal(*goals[last], progressOf(*goals[last]));
    SwitchFocusButtons(_eventButtons.at(last));
}

void ChapterGoalsView::SetZeroProgressView(const ChaptersInformation& chapter) {
    _description->text = Localization::Translate("journal.notes.empty");
    _chapterEventImageContainer->SetActive(false);
    _chapterPreviewImageContainer->SetActive(true);
    _chapterPreviewImage->sprite = chapter.ChapterPreviewImage();
}

void ChapterGoalsView::SwitchFocusButtons(const Ref<EventButton>& button) {
    if (button == _focusButton) return;
    if (_focusButton) _focusButton->SetState(ButtonState::Defocus);
    _focusButton = button;
    _focusButton->SetState(ButtonState::Focus);
}

} // namespace Quillmere
