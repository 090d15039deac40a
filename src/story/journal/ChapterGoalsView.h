#pragma once

#include "engine/ui/Text.h"
#include "story/configs/ChapterEventsConfig.h"
#include "story/configs/EpisodeInformation.h"
#include "story/journal/EventButton.h"

namespace Quillmere {

// The goals of a chapter in the journal: a button for each, and the picture and words of the chosen one.
class ChapterGoalsView : public Component {
public:
    static void Describe(TypeBuilder& type);
    void Show(const ChaptersInformation& chapter, const ChapterGoals& goals, bool isPassed);
    void Block(); // it only shows them

private:
    void SetToDefaultGoalButtons();
    void SetPassedView(const ChapterGoals& goals);
    void SetInProgressView(const ChapterGoals& goals, int reached);
    void SetZeroProgressView(const ChaptersInformation& chapter);
    void ShowGoal(const ChapterEvent& goal, int progress);
    void LetChoose(std::size_t button, const Shared<ChapterEvent>& goal, int progress);
    void SwitchFocusButtons(const Ref<EventButton>& button);

    std::vector<Ref<EventButton>> _eventButtons; // one for each possible goal
    Ref<Object> _chapterEventImageContainer, _chapterPreviewImageContainer;
    Ref<Image> _chapterEventImage, _chapterPreviewImage;
    Ref<Text> _description;
    Ref<EventButton> _focusButton;
};

} // namespace Quillmere
