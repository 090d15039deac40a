/*
 * Decides what stands on the hub for the current group of tasks. Load clears the old state, then
 * walks the tasks in order, skipping renovations and completed ones: plain tasks gather as
 * buttons, while a talker or a code ends the walk. The buttons come from the container or the
 * talker's panel and are listed here for others to read. Show, called after Load, then brings them
 * in one by one until Clear stops it.
 */
#include "story/hub/OpenStoryTasks.h"

#include "core/repositories/ConfigRepository.h"
#include "core/repositories/RepositoryBase.h"
#include "engine/async/Scheduler.h"
#include "engine/data/Log.h"
#include "story/MainStory.h"
#include "story/configs/EpisodesContent.h"
#include "story/configs/StoryLevel.h"
#include "story/configs/TalkerInfoConfig.h"
#include "story/hub/CrackCodeHelper.h"
#include "story/hub/CrackCodePanel.h"
#include "story/hub/DialogTaskPanel.h"
#include "story/hub/SmartStoryTaskContainer.h"
#include "story/screens/DialogScreen.h"
#include "ui/GUIController.h"

#include <algorithm>

namespace Quillmere {

static MainStory& Story() { return *MainStory::Instance(); }

void OpenStoryTasks::Describe(TypeBuilder& type) {
    FIELDS(type.Base<Component>(), OpenStoryTasks, _smartTaskContainer, dialogTaskPanel, _crackCodeHelper);
}

void OpenStoryTasks::HideTalker() { dialogTaskPanel->Deactiave(); }

void OpenStoryTasks::Clear() {
    // Stopped first, since the routine works on the buttons that are put away below.
    _showing.Stop();
    HideTalker();
    _currentTaskButtons.clear();
    currentCrackTask = {};
    _smartTaskContainer->ClearTaskButtons();
}

// Someone who stands there with a task, and a code's next letter, are alone on the hub.
void OpenStoryTasks::Load() {
    Clear();
    auto group = Story().CurrentStoryLevel();
    if (!group) return;
    // Such a group gets no buttons; at most it opens the dialog screen.
    if (group->IsExceptionLevel) {
        if (Story().CheckStoryException()) GUIController::Instance()->ShowScreen<DialogScreen>(true);
        return;
    }
    for (int i = 0; auto task = group->GetLevel(i); ++i) {
        if (task->gameTaskType == GameTaskType::Renovation ||
            Story().IsLevelCompleted(Story().currentEpisode, Story().currentChapter,
                                     Story().currentLevelGroup, i))
            continue;
        // Asked before the kind of task, so a code's task with a talker is shown as a talker too.
        if (TryLoadTalkerTask(task, i)) return;
        bool isCode = task->LevelType == LevelTypeEnum::CrackCode;
        auto button = isCode ? LoadCrackCode(task) : TryLoadTask(task, i, true);
        if (button) _currentTaskButtons.push_back(button);
        if (button && isCode) return;
    }
}

Ref<StoryTaskButton> OpenStoryTasks::TryLoadTask(const Shared<StoryLevelInfo>& storyLevelInfo, int taskIndex,
                                                 bool) {
    return _smartTaskContainer->CreateTask(storyLevelInfo, taskIndex, false);
}

bool OpenStoryTasks::TryLoadTalkerTask(const Shared<StoryLevelInfo>& task, int index) {
    if (!task->IsShowTalkerBeforeLevel || !task->TalkerBeforeSprite) return false;
    _smartTaskContainer->ClearTaskButtons(); // of earlier tasks
    bool isLow = RepositoryBase::ConfigRepository().Talker->GetIsTalkerIsSmall(task->TalkerBeforeLevelType);
    // Replaces the whole list, because the buttons gathered before have just gone back to their
    // pool.
    _currentTaskButtons = {dialogTaskPanel->Activate(task->TalkerBeforeSprite, task, index, isLow)};
    return true;
}

// The first task of a group when that finds a letter of a code.
static Shared<StoryLevelInfo> CodeTaskOf(int group) {
    // An index outside the chapter gives an empty result, which is what stops the search for
    // neighbours at both ends.
    auto chapter = Story().CurrentChapter();
    if (!chapter || group < 0 || group >= chapter->StoryObjectsCount()) return {};
    auto level =
        chapter->GetCurrentStoryLevel(Story().currentEpisode, group, Story().CurrentEpisodeContent()->IsDLC);
    auto first = level && !level->IsExceptionLevel ? level->GetLevel(0) : Shared<StoryLevelInfo>();
    bool isCode = first && first->LevelType == LevelTypeEnum::CrackCode && first->levelCrackCodeInfo;
    return isCode ? first : Shared<StoryLevelInfo>();
}

// A code runs over neighbouring groups, a letter in each.
Ref<StoryTaskButton> OpenStoryTasks::LoadCrackCode(const Shared<StoryLevelInfo>& task) {
    // If groups 4 to 6 hold code tasks and 5 is the current one, first becomes 4 and last 6, so
    // the code has three cells.
    int first = Story().currentLevelGroup, last = first;
    while (CodeTaskOf(first - 1)) --first;
    while (CodeTaskOf(last + 1)) ++last;
    std::u16string found;
    // Stops at the first group that is not completed, so the letters have no gaps: with 4 done and
    // 5 open, just the letter of 4 is found.
    for (int i = first; i <= last && Story().IsGroupCompleted(i); ++i)
        found += CodeTaskOf(i)->levelCrackCodeInfo->GetCrackCode();
    auto button = _smartTaskContainer->CreateCrackCodePanel(task, 0, found, last - first + 1);
    // Empty if the panel's button is of another class; the stroke is then left alone.
    currentCrackTask = button.As<CrackTaskButton>();
    if (currentCrackTask) {
        // Back to the standard place before the shift, or the shifts of a reused button would add
        // up.
        currentCrackTask->SetStandardStroke();
        KeepClearOfEdge();
    }
    return button;
}

Task<> OpenStoryTasks::KeepClearOfEdge() {
    co_await Seconds(0.1);
    // Clear may have run during the wait.
    if (!currentCrackTask) co_return;
    auto stroke = currentCrackTask->StrokeTran();
    // Moves the stroke sideways by the measured distance; its height stays.
    stroke->SetWorldPosition(stroke->WorldPosition() - Vector2{_crackCodeHelper->CheckDistance(stroke), 0});
}

// From the bottom up.
Routine OpenStoryTasks::ShowButtons() {
    co_await NextFrame(); // the hub may only just be coming up
    std::vector<Ref<StoryTaskButton>> waiting;
    // Works on a copy, so that showing does not change the list of buttons. Those not active in
    // the scene are left out.
    std::ranges::copy_if(_currentTaskButtons, std::back_inserter(waiting),
                         [](auto& button) { return button->Host().IsActiveInScene(); });
    while (!waiting.empty()) {
        // Buttons at heights 300, -50 and 120 appear in the order -50, 120, 300, with 0.15 seconds
        // between them.
        auto lowest =
            std::ranges::min_element(waiting, {}, [](auto& one) { return one->Host().LocalPosition().y; });
        (*lowest)->Show();
        waiting.erase(lowest);
        co_await Seconds(_ANIM_SHOW_BUTTONS_DELAY);
        // Buttons can be destroyed during the wait; they have to go before the next search reads
        // their heights.
        std::erase_if(waiting, [](auto& button) { return !button; });
    }
}

Ref<StoryTaskButton> OpenStoryTasks::Find(int taskIndex) const {
    Log::Info("Find current task button");
    // Gives an empty reference if no listed button has this index, so callers must test it.
    auto found = std::ranges::find(_currentTaskButtons, taskIndex, [](auto& one) { return one->Index(); });
    return found == _currentTaskButtons.end() ? Ref<StoryTaskButton>() : *found;
}

} // namespace Quillmere
