#pragma once

#include "story/journal/JournalChapterPage.h"
#include "story/journal/TaskCell.h"

namespace Quillmere {

class JournalEpisodeTask;

// The tasks on offer. After a task it shows what has changed: the finished one goes, the others move up, and
// new ones come.
class JournalTasksPage : public JournalChapterPage {
public:
    bool IsCanUseButton = false; // a task can be tapped

    static void Describe(TypeBuilder& type);
    void UpdateUI() override;
    Ref<ProgressbarMiniBox> CurrentBoxInProgressBar() const {
        return _progressbar->CurrentBoxInProgressBar();
    }

protected:
    void OnEnable() override { ShowHeader(); }

private:
    using Tasks = std::vector<GameTaskButtonInfo>;

    void ShowHeader();
    void SetTaskButtons();
    void CreateTaskButtons(const Tasks& tasks);
    void CreateButton(TaskCell& cell, const GameTaskButtonInfo& info, TaskButtonAnimationTypeEnum animateType,
                      int moveElement);
    Task<> UpdateTaskButtonsAnimation(Tasks tasks);
    bool RemoveFinished(const Tasks& tasks);
    bool CloseGaps();
    Task<> DelayActivateButtons(float seconds);
    void MoveUpFrom(Vector2 before);
    void ShowDoneTasks(std::size_t openTasks);
    void ShowPhoto(const TaskCell& place, float from, const Shared<Sprite>& picture);
    bool TryShowTutorial();

    Ref<GameTaskButton> _taskButtonPrefab;
    std::vector<Ref<TaskCell>> _taskCells;
    Ref<JournalEpisodeTask> _doneTasks;
    Ref<Object> _chapterPhoto, _drawing;
    Ref<Text> _unlockChapterNameText, _unlockEpisodeNameText; // once the story has ended
    Task<> _refresh;                                          // one at a time, as the cells are shared
};

} // namespace Quillmere
