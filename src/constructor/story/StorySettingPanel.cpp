/*
 * Keeps the zero-based numbers of episode, chapter, group and task and moves them by steps or
 * typed values. A step to one number sets those below it to their minimum, and the chain ends in
 * OnUpdateSearchSetting. That corrects the numbers, limits the task to the group found, refreshes
 * the fields and hands the group to the constructor, which reads the other indices back from here.
 * Typing changes a number and the fields but loads nothing.
 */
#include "constructor/story/StorySettingPanel.h"

#include "constructor/story/EpisodeConstructor.h"
#include "constructor/story/StoryConstructor.h"
#include "core/ElementAt.h"
#include "core/repositories/ConfigRepository.h"
#include "core/repositories/RepositoryBase.h"
#include "engine/async/Scheduler.h"
#include "story/configs/EpisodesConfig.h"
#include "story/configs/StoryLevel.h"

#include <algorithm>

namespace Quillmere {

void StorySettingPanel::Describe(TypeBuilder& type) {
    FIELDS(type.Base<Component>(), StorySettingPanel, _searchEpisode, _searchChapter, _searchGroup,
           _searchLevel, _searchGroupFullList, _searchLevelFullList, _changeModeButton, _currentModeTitle,
           _changeSearchModeButton, _changeSearchModeTitle, _lockedUI, _searchSettingGroups,
           _searchSettingFull, _minEpisodeIndex, _minChapterIndex, _minGroupIndex, _minLevelIndex);
}

void StorySettingPanel::Init(Ref<StoryConstructor> newConstructor,
                             Callback<Shared<StoryLevel>> onUpdateSearchAction, Action onChangeModeAction) {
    constructor = std::move(newConstructor);
    _onUpdateSearchAction = std::move(onUpdateSearchAction);
    _onChangeModeAction = std::move(onChangeModeAction);
    // Can call back before Init returns, so the constructor and the callback have to be stored
    // first.
    OnUpdateSearchSetting();
}

void StorySettingPanel::OnStart() {
    auto step = [this](void (StorySettingPanel::*go)(int), int StorySettingPanel::* index, int way) {
        // The index is read when the button is clicked, not when it is connected, so a step starts
        // from the value of that moment.
        return Action(this, [this, go, index, way] { (this->*go)(this->*index + way); });
    };
    auto connect = [&](const Ref<StorySettingSearch>& field, auto go, auto index) {
        Connect(field, step(go, index, -1), step(go, index, 1));
    };
    connect(_searchEpisode, &StorySettingPanel::GoToEpisode, &StorySettingPanel::_currentEpisodeIndex);
    connect(_searchChapter, &StorySettingPanel::GoToChapter, &StorySettingPanel::_currentChapterIndex);
    for (const auto& field : {_searchGroup, _searchGroupFullList})
        connect(field, &StorySettingPanel::GoToGroup, &StorySettingPanel::_currentGroupIndexInFullList);
    connect(_searchLevel, &StorySettingPanel::GoToTask, &StorySettingPanel::_currentLevelIndexInFullList);
    // Unlike _searchLevel, whose steps stay within the group, this field steps over the group's
    // borders.
    Connect(_searchLevelFullList, {this, &StorySettingPanel::LoadPreviousTask},
            {this, &StorySettingPanel::LoadNextTask});
    _changeModeButton->clicked.Add(this, &StorySettingPanel::ChangeMode);
    _changeSearchModeButton->clicked.Add(this, &StorySettingPanel::ChangeSearchMode);
    UpdateUIForSearchSetting();
    UpdateSearchModeUI();
}

void StorySettingPanel::Connect(const Ref<StorySettingSearch>& field, Action previous, Action next) {
    field->Init(std::move(previous), std::move(next), {this, &StorySettingPanel::InputUpdateValue});
}

void StorySettingPanel::GoToEpisode(int index) {
    _currentEpisodeIndex = std::max(index, _minEpisodeIndex);
    GoToChapter(_minChapterIndex);
}

void StorySettingPanel::GoToChapter(int index) {
    _currentChapterIndex = std::max(index, _minChapterIndex);
    GoToGroup(_minGroupIndex);
}

void StorySettingPanel::GoToGroup(int index) {
    // The upper limit is fixed and not the chapter's size, so an index just past the chapter's
    // groups gets through and CorrectSearch can turn it into the next chapter.
    _currentGroupIndexInFullList = std::clamp(index, _minGroupIndex, _maxGroupIndex);
    GoToTask(_minLevelIndex);
}

void StorySettingPanel::GoToTask(int index) {
    // An empty group makes _maxLevelIndex -1, and std::clamp must not get an upper bound below the
    // lower one.
    _currentLevelIndexInFullList =
        std::clamp(index, _minLevelIndex, std::max(_maxLevelIndex, _minLevelIndex));
    OnUpdateSearchSetting();
}

// From a group's first task this goes to the first task of the group before, not to its last. At
// the first group it loads the same task again and does not go back a chapter.
void StorySettingPanel::LoadPreviousTask() {
    if (_currentLevelIndexInFullList > _minLevelIndex) return GoToTask(_currentLevelIndexInFullList - 1);
    if (_currentGroupIndexInFullList > _minGroupIndex) return GoToGroup(_currentGroupIndexInFullList - 1);
    OnUpdateSearchSetting();
}

void StorySettingPanel::LoadNextTask() {
    if (_currentLevelIndexInFullList < _maxLevelIndex) return GoToTask(_currentLevelIndexInFullList + 1);
    GoToGroup(_currentGroupIndexInFullList + 1);
}

// Moves on by at most one chapter in a call. With 2 chapters and 4 groups in the second, group 4
// of chapter 1 becomes group 0 of chapter 2; as 2 is past the end too, that becomes chapter 0
// under the next episode number.
void StorySettingPanel::CorrectSearch() {
    _episode = constructor->EpisodeConstructor(_currentEpisodeIndex);
    if (!_episode || _episode->chapters.empty()) {
        _currentEpisodeIndex = _currentChapterIndex = _currentGroupIndexInFullList =
            _currentLevelIndexInFullList = 0;
        constructor->EpisodeConstructor(0);
        return;
    }
    auto chapter = ElementAt(_episode->chapters, _currentChapterIndex);
    if (chapter && _currentGroupIndexInFullList >= static_cast<int>(chapter->storyLevels.size())) {
        _currentGroupIndexInFullList = _currentLevelIndexInFullList = 0;
        ++_currentChapterIndex;
    }
    if (_currentChapterIndex >= static_cast<int>(_episode->chapters.size())) {
        _currentGroupIndexInFullList = _currentLevelIndexInFullList = _currentChapterIndex = 0;
        constructor->EpisodeConstructor(++_currentEpisodeIndex);
    }
}

Shared<StoryLevel> StorySettingPanel::CurrentGroup() const {
    auto chapter = _episode ? ElementAt(_episode->chapters, _currentChapterIndex)
                            : Shared<EpisodeConstructor::ChapterConstructor>();
    return chapter ? ElementAt(chapter->storyLevels, _currentGroupIndexInFullList) : Shared<StoryLevel>();
}

void StorySettingPanel::OnUpdateSearchSetting() {
    CorrectSearch();
    auto group = CurrentGroup();
    if (group) _maxLevelIndex = static_cast<int>(group->storyLevel.size()) - 1;
    // Has to precede the callback, which reads the task index. A group of 3 tasks gives a limit of
    // 2, so index 4 becomes 2; an empty group gives -1 and index 0. Without a group the old limit
    // stays and nothing is loaded.
    _currentLevelIndexInFullList = std::clamp(_currentLevelIndexInFullList, 0, std::max(_maxLevelIndex, 0));
    UpdateUIForSearchSetting();
    if (group) _onUpdateSearchAction(group);
}

int StorySettingPanel::MaxEpisodeIndex() const {
    return RepositoryBase::ConfigRepository().Episodes()->EpisodesCount() - 1;
}

// Shown with the next step.
void StorySettingPanel::InputUpdateValue(SearchType searchType, int visualValue) {
    auto take = [visualValue](int& index, int min, int max) {
        // The fields count from 1: a typed 3 becomes index 2, and a 0 is raised to the minimum. A
        // group number of 5000 ends at the limit of 2000.
        index = std::min(std::max(visualValue - 1, min), max);
    };
    switch (searchType) {
    case SearchType::Episode: take(_currentEpisodeIndex, _minEpisodeIndex, MaxEpisodeIndex()); break;
    case SearchType::Chapter: take(_currentChapterIndex, _minChapterIndex, _maxChapterIndex); break;
    case SearchType::Group: take(_currentGroupIndexInFullList, _minGroupIndex, _maxGroupIndex); break;
    case SearchType::Task: take(_currentLevelIndexInFullList, _minLevelIndex, _maxLevelIndex); break;
    }
    UpdateUIForSearchSetting();
}

// Written so that it is no request: a field that is behind the others would take its number back.
void StorySettingPanel::UpdateUIForSearchSetting() {
    auto show = [](const Ref<StorySettingSearch>& field, int index) {
        field->InputField()->text = std::to_string(index + 1);
    };
    show(_searchEpisode, _currentEpisodeIndex);
    show(_searchChapter, _currentChapterIndex);
    show(_searchGroup, _currentGroupIndexInFullList);
    show(_searchGroupFullList, _currentGroupIndexInFullList);
    show(_searchLevel, _currentLevelIndexInFullList);
    show(_searchLevelFullList, _currentLevelIndexInFullList);
}

void StorySettingPanel::ChangeMode() {
    // Tells about the mode being switched to: it is Task if the old one was Confirm.
    bool isTask = _currentPlaceMode == PlaceMode::Confirm;
    _currentPlaceMode = isTask ? PlaceMode::Task : PlaceMode::Confirm;
    _currentModeTitle->text = isTask ? "Кнопка действия" : "Подтверждение";
    _lockedUI->SetActive(isTask);
    _onChangeModeAction();
}

void StorySettingPanel::ChangeSearchMode() {
    _currentSearchMode = _currentSearchMode == SearchMode::Groups ? SearchMode::FullList : SearchMode::Groups;
    UpdateSearchModeUI();
}

void StorySettingPanel::UpdateSearchModeUI() {
    bool isGroups = _currentSearchMode == SearchMode::Groups;
    _changeSearchModeTitle->text = isGroups ? SEARCH_MODE_GROUPS_TITLE : SEARCH_MODE_FULL_TITLE;
    _searchSettingGroups->SetActive(isGroups);
    _searchSettingFull->SetActive(!isGroups);
}

// No episode or no chapters counts as the end, so that ParseLevels stops. With 3 chapters, 5
// groups in the last and 2 tasks in its last group, the end is chapter 2, group 4, task 1.
bool StorySettingPanel::IsAtLastTask() const {
    return !_episode || _episode->chapters.empty() ||
           (_currentChapterIndex + 1 >= static_cast<int>(_episode->chapters.size()) &&
            _currentGroupIndexInFullList + 1 >=
                static_cast<int>(_episode->chapters.back()->storyLevels.size()) &&
            _currentLevelIndexInFullList >= _maxLevelIndex);
}

// Starts at the current task, so earlier ones are not visited. The constructor stores a place for
// a task with a button but no place as it is loaded; the pause lets other work run between the
// steps.
Task<> StorySettingPanel::ParseLevels() {
    while (_currentGroupIndexInFullList < _maxGroupIndex && !IsAtLastTask()) {
        LoadNextTask();
        co_await Seconds(0.01);
    }
}

} // namespace Quillmere
