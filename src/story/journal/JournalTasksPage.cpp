/*
 * Fills the page of open tasks and keeps it in step with the task list. Enabling the page draws
 * the header; UpdateUI loads the tasks and either rebuilds the cells at once or plays the
 * difference, in which finished buttons go, the rest close up and new ones appear. Both ways end
 * in DelayActivateButtons, which unlocks the buttons and raises PageOpened. The cells are shared
 * by all steps and end up filled from the front without gaps, which ShowDoneTasks relies on.
 */
#include "story/journal/JournalTasksPage.h"

#include "core/GameManager.h"
#include "core/sound/SoundManager.h"
#include "engine/platform/Localization.h"
#include "story/MainStory.h"
#include "story/TaskController.h"
#include "story/journal/JournalChapterPage.h"
#include "story/journal/JournalEpisodeTask.h"
#include "story/journal/JournalScreen.h"
#include "ui/tutorial/TutorialManager.h"

namespace Quillmere {

using Animation = TaskButtonAnimationTypeEnum;

void JournalTasksPage::Describe(TypeBuilder& type) {
    FIELDS(type.Base<JournalChapterPage>(), JournalTasksPage, _taskButtonPrefab, _taskCells, _doneTasks,
           _chapterPhoto, _drawing, _unlockChapterNameText, _unlockEpisodeNameText);
}

// A running chapter shows both titles and the prologue its name alone. An ended story or a missing
// chapter leaves both empty and shows the coming soon texts, but only an ended story hides the
// bar.
void JournalTasksPage::ShowHeader() {
    auto story = MainStory::Instance();
    bool isEndStory = story->IsStoryCompleted();
    auto chapter = story->CurrentChapter();
    Titles titles;
    if (!isEndStory && chapter) {
        titles = TitlesOf(story->currentEpisode, story->currentChapter, chapter->ChapterName());
        if (story->IsProlog()) titles = {"", chapter->ChapterName()};
    }
    episodeText->text = titles.episode;
    chapterText->text = titles.chapter;
    bool isComing = isEndStory || !chapter; // it may be announced and not shipped
    _unlockEpisodeNameText->Host().SetActive(isComing);
    _unlockEpisodeNameText->text = isComing ? Localization::Translate("coming_soon_episode.title") : "";
    _unlockChapterNameText->text = isComing ? Localization::Translate("coming_soon_episode.description") : "";
    _progressbar->Host().SetActive(!isEndStory);
    if (isEndStory) return;
    _progressbar->UpdateProgress(false, {}, false);
    _progressbar->UpdateMiniBoxes(false);
}

void JournalTasksPage::UpdateUI() {
    GameManager::Instance()->startStoryType = StartStoryType::Tasks;
    SetTaskButtons();
    _progressbar->Init(this, ChapterReward());
}

void JournalTasksPage::SetTaskButtons() {
    // Taps stay locked until DelayActivateButtons has waited. The earlier run is dropped before
    // the cells are touched, since CreateTaskButtons changes them before it assigns a new
    // _refresh.
    IsCanUseButton = false;
    _refresh.Drop();
    auto tasks = TaskController::Instance()->LoadTasksInformation();
    // Reading the state also resets it to Load, so a change is animated once and the next UpdateUI
    // rebuilds the cells plainly.
    if (std::exchange(TaskController::Instance()->TaskState, TaskState::Load) != TaskState::Load)
        _refresh = UpdateTaskButtonsAnimation(std::move(tasks));
    else
        CreateTaskButtons(tasks);
}

void JournalTasksPage::CreateButton(TaskCell& cell, const GameTaskButtonInfo& info, Animation animateType,
                                    int moveElement) {
    cell.taskButton = Object::Copy(_taskButtonPrefab, &cell.Host());
    cell.taskButton->Host().SetActive(true);
    cell.taskButton->Init(info, animateType, moveElement);
    cell.taskButtonInfo = info;
}

void JournalTasksPage::CreateTaskButtons(const Tasks& tasks) {
    for (std::size_t i = 0; i < _taskCells.size(); ++i) {
        auto& cell = *_taskCells[i];
        if (!cell.IsEmpty()) cell.taskButton->Host().Destroy();
        cell.Clear();
        if (i < tasks.size()) CreateButton(cell, tasks[i], Animation::None, 0);
    }
    ShowDoneTasks(tasks.size());
    _refresh = DelayActivateButtons(0.2f);
}

static bool IsContains(const std::vector<GameTaskButtonInfo>& tasks, const GameTaskButtonInfo& info) {
    return std::ranges::any_of(tasks, [&](const GameTaskButtonInfo& one) {
        // These three fields make two entries the same task; a difference in any other field keeps
        // the button that is there.
        return one.indexInGroup == info.indexInGroup && one._taskStoryInfo == info._taskStoryInfo &&
               one.titleText == info.titleText;
    });
}

bool JournalTasksPage::RemoveFinished(const Tasks& tasks) {
    int removed = 0;
    for (const auto& cell : _taskCells) {
        if (cell->taskButtonInfo && IsContains(tasks, *cell->taskButtonInfo)) continue;
        // The buttons that go are handed 0, 1, 2 in turn. The cell lets go of its button right
        // away, so CloseGaps later finds a free place.
        if (!cell->IsEmpty()) cell->taskButton->PlayAnimation(Animation::DestroyAlphaComplete, removed++);
        cell->Clear();
    }
    return removed > 0;
}

// Each empty cell takes the next filled one behind it, so the order is kept: from empty, B, empty,
// D the first cell takes B, the second takes D, and the third finds nothing and ends the loop.
bool JournalTasksPage::CloseGaps() {
    bool moved = false;
    for (std::size_t i = 0; i < _taskCells.size(); ++i) {
        if (!_taskCells[i]->IsEmpty()) continue;
        auto from = std::find_if(_taskCells.begin() + static_cast<std::ptrdiff_t>(i), _taskCells.end(),
                                 [](const auto& cell) { return !cell->IsEmpty(); });
        if (from == _taskCells.end()) break;
        auto& cell = *_taskCells[i];
        cell.taskButton = (*from)->taskButton;
        cell.taskButtonInfo = (*from)->taskButtonInfo;
        (*from)->Clear();
        cell.taskButton->Host().SetParent(&cell.Host());
        cell.taskButton->PlayAnimation(Animation::Move, 0);
        moved = true;
    }
    return moved;
}

// The list is taken by value because the coroutine goes on after the call that started it, and
// because it is cut down below to the new tasks.
Task<> JournalTasksPage::UpdateTaskButtonsAnimation(Tasks tasks) {
    if (RemoveFinished(tasks)) co_await Seconds(1.25);
    // Counted before the list shrinks: with A, B and C open and A and B already shown, open stays
    // 3 while tasks keeps only C.
    std::size_t open = tasks.size();
    Tasks shown;
    for (const auto& cell : _taskCells)
        if (!cell->IsEmpty()) shown.push_back(*cell->taskButtonInfo);
    std::erase_if(tasks, [&](const GameTaskButtonInfo& one) { return IsContains(shown, one); });
    // Read before ShowDoneTasks moves the block, as MoveUpFrom needs the old position.
    Vector2 below = _doneTasks->Host().WorldPosition();
    bool isClosing = CloseGaps();
    ShowDoneTasks(open);
    if (isClosing) {
        MoveUpFrom(below);
        co_await Seconds(0.2);
    }
    std::size_t added = 0;
    for (const auto& cell : _taskCells) {
        if (!cell->IsEmpty() || added == tasks.size()) continue;
        CreateButton(*cell, tasks[added], Animation::ShowAlpha, static_cast<int>(added));
        ++added;
        SoundManager::PlayEffect(ClipType::TaskWoosh);
        co_await Seconds(0.12);
    }
    co_await DelayActivateButtons(0);
}

// What lies below the tasks comes along with them.
void JournalTasksPage::MoveUpFrom(Vector2 before) {
    // If the block stood at 300 and now stands at 400, way is -100: both objects are set back by
    // 100 and then glide to their new anchors.
    Vector2 way = before - _doneTasks->Host().WorldPosition();
    for (const auto& object : {Ref<Object>(&_doneTasks->Host()), _chapterPhoto}) {
        Vector2 place = object->AnchoredPosition(); // on the page, which may be turned meanwhile
        object->SetWorldPosition(object->WorldPosition() + way);
        Tween::Anchor(object, place, 0.25f).Ease(Easing::OutCubic);
    }
}

// In the first place that is free.
void JournalTasksPage::ShowDoneTasks(std::size_t openTasks) {
    auto story = MainStory::Instance();
    auto chapter = story->CurrentChapter();
    bool hasPlace = chapter && openTasks < _taskCells.size();
    _doneTasks->Host().SetActive(hasPlace);
    _chapterPhoto->SetActive(false);
    _drawing->SetActive(true);
    if (!hasPlace) return;
    // The number of open tasks is also the index of the first free cell: two tasks fill cells 0
    // and 1, and the block goes to cell 2.
    const auto& place = *_taskCells[openTasks];
    _doneTasks->Host().SetParent(&place.Host(), false);
    _doneTasks->Init("journal.tasks.done", false, chapter, story->currentChapter, false);
    _doneTasks->Show(true);
    bool isAnyDone = !!_doneTasks->JournalEpisodeFirstSubTask();
    _doneTasks->Host().SetActive(isAnyDone);
    ShowPhoto(place, isAnyDone ? _doneTasks->Host().SizeDelta().y : 0, chapter->ChapterPreviewImage());
}

// Where the page would be empty. The drawing at its foot gives way where both have no room.
void JournalTasksPage::ShowPhoto(const TaskCell& place, float from, const Shared<Sprite>& picture) {
    constexpr float above = 60, margin = 40, drawing = 300;
    // With a cell at y -200 that is 100 high and a block of 150, top is 200 - 50 + 150 + 60 = 360.
    // On a page of 1200 a photo of 500 leaves 340, so the drawing stays; a photo of 600 leaves 240
    // and hides the drawing; one of 820 leaves 20, less than the margin, and is not shown.
    float top = -place.Host().AnchoredPosition().y - place.Host().Size().y / 2 + from + above;
    float left = Host().Size().y - top - _chapterPhoto->Size().y;
    if (!picture || left < margin) return;
    _drawing->SetActive(left > drawing);
    _chapterPhoto->SetActive(true);
    _chapterPhoto->SetParent(&place.Host(), false);
    _chapterPhoto->SetAnchoredPosition({0, -from - above});
    _chapterPhoto->Find("Picture")->Get<Image>()->sprite = picture;
}

Task<> JournalTasksPage::DelayActivateButtons(float seconds) {
    co_await Seconds(seconds);
    IsCanUseButton = true;
    TryShowTutorial();
    PageOpened.Raise(this);
    MainStory::Instance()->CleaningNewTaskListAction();
}

bool JournalTasksPage::TryShowTutorial() {
    auto container = _journalScreen->TutorialContainer();
    // The tutorial lifts the first cell and needs its button, so an empty first cell rules it out.
    if (!container || _taskCells.front()->IsEmpty()) return false;
    for (const auto& step : container->CheckTutorialsForShow()) {
        if (step->stepType != TutorialType::TaskInScreenTasks) continue;
        TutorialManager::Instance()->ShowLiftedTutorial(
            step, {.lifted = {&_taskCells.front()->Host(), &_progressbar->Host()},
                   .buttons = {_taskCells.front()->taskButton->Button()}});
        return true;
    }
    return false;
}

} // namespace Quillmere
