/*
 * Declares the foldable chapter line: prefabs, sprites and colours are bound through Describe,
 * Init supplies the chapter, and the rows made from it last until the next rebuild. The fold state
 * is kept as what the next tap will do, next to the open heights that the tween aims for.
 */
#pragma once

#include "engine/animation/Tween.h"
#include "engine/ui/Button.h"
#include "story/configs/EpisodeInformation.h"
#include "story/journal/JournalEpisodeSubtask.h"

namespace Quillmere {

struct StoryLevelInfo;

// A chapter as a line that a tap unfolds: below it stands what is done of it.
class JournalEpisodeTask : public Component {
public:
    static void Describe(TypeBuilder& type);
    void Init(const std::string& taskNameKeyLocalization, bool isTaskComplete,
              Shared<ChaptersInformation> ofChapter, int indexOfChapter, bool isTaskClosed);
    void Show(bool skipAnim);
    void Hide(bool skipAnim);
    Ref<Object> JournalEpisodeFirstSubTask() const;

protected:
    void OnStart() override { taskButton->clicked.Add(this, &JournalEpisodeTask::OnClick); }

private:
    // Folded heights of the line and of its back panel; CreateSubTasks resets to them and Unfold
    // returns to them.
    static constexpr float ClosedHeight = 100, ClosedBackPanel = 33;

    void SetState(const Shared<Sprite>& sprite, Color color, bool canOpen);
    void CreateSubTasks();
    void AddSubTask(const StoryLevelInfo& task);
    void OnClick();
    void Unfold(bool isOpen, bool skipAnim);
    void SetHeights(float line, float backPanel);

    Ref<Button> taskButton;
    Ref<Image> taskImg;
    Ref<Text> taskText;
    Ref<Object> taskComplete, contentTransform, SubTaskLinePrefab;
    Ref<JournalEpisodeSubtask> episodeSubTaskPrefab;
    Color colorOpened, colorClosed, colorCompleted;
    Shared<Sprite> taskCompleteSprite, taskActualSprite, taskClosedSprite;
    Ref<Object> currentObjectRect, backPanelTransform, backPanelRectTransform;
    float timeChangeSize = 0.5f, heightOffset = 80;

    std::vector<Ref<JournalEpisodeSubtask>> episodeSubTaskList;
    std::vector<Ref<Object>> _lines; // below each of them but the last
    bool isTaskShow = true;          // the next tap unfolds it
    // Open heights, worked out by CreateSubTasks from the number of rows.
    float heightBackPanel = 0, heightEpisodeTask = 0;
    Shared<ChaptersInformation> chapter;
    int chapterIndex = 0;
    // Kept so that Unfold can stop a running animation before it starts another.
    Tween _unfolding;
};

} // namespace Quillmere
