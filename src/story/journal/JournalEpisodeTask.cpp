/*
 * Builds a chapter line that folds out to list the chapter's completed levels. Init picks the look
 * from its two flags, then CreateSubTasks fills the rows and works out the open heights that
 * Unfold later animates to. A tap goes by isTaskShow to Show or Hide, which flip it and differ
 * only in the direction they pass to Unfold.
 */
#include "story/journal/JournalEpisodeTask.h"

#include "engine/platform/Localization.h"
#include "engine/ui/LineLayout.h"
#include "story/MainStory.h"
#include "story/TaskIcon.h"
#include "story/configs/StoryLevel.h"

namespace Quillmere {

void JournalEpisodeTask::Describe(TypeBuilder& type) {
    FIELDS(type.Base<Component>(), JournalEpisodeTask, taskButton, taskImg, taskText, taskComplete,
           contentTransform, SubTaskLinePrefab, episodeSubTaskPrefab, colorOpened, colorClosed,
           colorCompleted, taskCompleteSprite, taskActualSprite, taskClosedSprite, currentObjectRect,
           backPanelTransform, backPanelRectTransform, timeChangeSize, heightOffset);
}

void JournalEpisodeTask::Init(const std::string& taskNameKeyLocalization, bool isTaskComplete,
                              Shared<ChaptersInformation> ofChapter, int indexOfChapter, bool isTaskClosed) {
    chapter = std::move(ofChapter);
    chapterIndex = indexOfChapter;
    taskText->text =
        taskNameKeyLocalization.empty() ? "Task Test" : Localization::Translate(taskNameKeyLocalization);
    taskComplete->SetActive(isTaskComplete);
    // Completion is tested first, so a line that is both complete and closed takes the completed
    // look, while one that is only closed is locked and folded without animation.
    if (isTaskComplete) {
        SetState(taskCompleteSprite, colorCompleted, true);
        if (isTaskClosed) return;
    } else if (isTaskClosed) {
        SetState(taskClosedSprite, colorClosed, false);
        return Hide(true);
    } else {
        SetState(taskActualSprite, colorOpened, true);
    }
    CreateSubTasks();
}

void JournalEpisodeTask::SetState(const Shared<Sprite>& sprite, Color color, bool canOpen) {
    taskImg->sprite = sprite;
    taskText->color = color;
    taskButton->interactable = canOpen;
}

void JournalEpisodeTask::CreateSubTasks() {
    // Old rows and separators go first, so a repeated build doesn't list a level twice.
    for (const auto& task : episodeSubTaskList) task->Host().Destroy();
    for (const auto& line : _lines) line->Destroy();
    episodeSubTaskList.clear();
    _lines.clear();
    auto story = MainStory::Instance();
    for (int g = 0; g < chapter->StoryObjectsCount(); ++g) {
        auto group = story->GetTaskGroup(story->currentEpisode, chapterIndex, g);
        if (!group || group->IsExceptionLevel) continue;
        // The first null level ends the group; uncompleted levels are skipped but still counted,
        // as i must stay the level's own index.
        for (int i = 0; auto task = group->GetLevel(i); ++i)
            if (story->IsLevelCompleted(story->currentEpisode, chapterIndex, g, i)) AddSubTask(*task);
    }
    // Stays in force when no level is completed.
    heightBackPanel = 120;
    if (!episodeSubTaskList.empty()) {
        // Each row brings a separator below it, so the one after the last row is hidden.
        _lines.back()->SetActive(false);
        auto layout = contentTransform->Get<VerticalLayout>();
        float height = episodeSubTaskList.front()->GetCurrentRectTransform()->Size().y;
        // With heightOffset 80, spacing 0 and three rows 50 high this gives 80 + 60 * 3 - 10 =
        // 250; the last 10 is taken off because the final row needs no gap after it.
        heightBackPanel =
            heightOffset +
            ((layout ? layout->spacing : 0) + 10 + height) * static_cast<float>(episodeSubTaskList.size()) -
            10;
    }
    heightEpisodeTask = heightBackPanel;
    isTaskShow = true;
    backPanelTransform->SetActive(false);
    SetHeights(ClosedHeight, ClosedBackPanel);
}

void JournalEpisodeTask::AddSubTask(const StoryLevelInfo& task) {
    auto line = Object::Copy(episodeSubTaskPrefab, contentTransform);
    line->Host().SetActive(true);
    line->Init(IconOf(task), task.Title(), true);
    episodeSubTaskList.push_back(line);
    _lines.push_back(Object::Copy(SubTaskLinePrefab, contentTransform));
    _lines.back()->SetActive(true);
}

// Empty while there are no rows, so callers have to test it.
Ref<Object> JournalEpisodeTask::JournalEpisodeFirstSubTask() const {
    return episodeSubTaskList.empty() ? Ref<Object>() : Ref<Object>(&episodeSubTaskList.front()->Host());
}

void JournalEpisodeTask::OnClick() { isTaskShow ? Show(false) : Hide(false); }

void JournalEpisodeTask::Show(bool skipAnim) {
    isTaskShow = false;
    Unfold(true, skipAnim);
}

void JournalEpisodeTask::Hide(bool skipAnim) {
    isTaskShow = true;
    Unfold(false, skipAnim);
}

void JournalEpisodeTask::SetHeights(float line, float backPanel) {
    currentObjectRect->SetSizeDelta({currentObjectRect->SizeDelta().x, line});
    backPanelRectTransform->SetSizeDelta({backPanelRectTransform->SizeDelta().x, backPanel});
}

void JournalEpisodeTask::Unfold(bool isOpen, bool skipAnim) {
    // A tap during a running animation stops it, and the new one starts from the sizes reached so
    // far, which avoids a jump.
    _unfolding.Kill();
    // Opening shows the panel before it grows; closing hides it only in end, after it has shrunk.
    if (isOpen) backPanelTransform->SetActive(true);
    float line = currentObjectRect->SizeDelta().y, back = backPanelRectTransform->SizeDelta().y;
    float lineEnd = isOpen ? heightEpisodeTask : ClosedHeight;
    float backEnd = isOpen ? heightBackPanel : ClosedBackPanel;
    Action end(this, [this, isOpen] { backPanelTransform->SetActive(isOpen); });
    if (skipAnim) {
        SetHeights(lineEnd, backEnd);
        return end();
    }
    _unfolding = Tween::Value(this, 0, 1, timeChangeSize, [=, this](float part) {
        // Opening from 100 to 250, the line is 175 high at part 0.5.
        SetHeights(line + (lineEnd - line) * part, back + (backEnd - back) * part);
    });
    _unfolding.OnEnd(end);
}

} // namespace Quillmere
