#pragma once

#include "constructor/rooms/RenovationConstructor.h"
#include "constructor/story/StorySettingSearch.h"

namespace Quillmere {

struct EpisodeConstructor;
class StoryConstructor;
struct StoryLevel;

// Leads through the tasks of an episode, one after the other or by the numbers of chapter, group and task,
// and picks what a click places. Episodes are only counted.
class StorySettingPanel : public Component {
public:
    using PlaceMode = RenovationConstructor::PlaceMode;
    enum class SearchMode { Groups, FullList };
    static constexpr const char *SEARCH_MODE_GROUPS_TITLE = "▤", *SEARCH_MODE_FULL_TITLE = "☐";

    static void Describe(TypeBuilder& type);
    void Init(Ref<StoryConstructor> newConstructor, Callback<Shared<StoryLevel>> onUpdateSearchAction,
              Action onChangeModeAction);
    void LoadPreviousTask();
    void LoadNextTask();
    void ChangeMode();
    void ChangeSearchMode();
    void OnUpdateSearchSetting();
    void CorrectSearch(); // past the end of a chapter, on to the next one
    void InputUpdateValue(SearchType searchType, int visualValue);
    void UpdateUIForSearchSetting();
    void UpdateSearchModeUI();
    Task<> ParseLevels(); // shows all tasks up to the last one, which gives each a place
    void Show() { Host().SetActive(true); }
    void Hide() { Host().SetActive(false); }

    int CurrentEpisodeIndex() const { return _currentEpisodeIndex; }
    int CurrentChapterIndex() const { return _currentChapterIndex; }
    int CurrentGroupIndex() const { return _currentGroupIndexInFullList; }
    int CurrentLevelIndex() const { return _currentLevelIndexInFullList; }
    PlaceMode CurrentPlaceMode() const { return _currentPlaceMode; }

protected:
    void OnStart() override;

private:
    void Connect(const Ref<StorySettingSearch>& field, Action previous, Action next);
    void GoToEpisode(int index);
    void GoToChapter(int index);
    void GoToGroup(int index);
    void GoToTask(int index);
    int MaxEpisodeIndex() const;
    Shared<StoryLevel> CurrentGroup() const;
    bool IsAtLastTask() const;

    Ref<StorySettingSearch> _searchEpisode, _searchChapter, _searchGroup, _searchLevel, _searchGroupFullList,
        _searchLevelFullList;
    Ref<Button> _changeModeButton, _changeSearchModeButton;
    Ref<Text> _currentModeTitle, _changeSearchModeTitle;
    Ref<Object> _lockedUI; // where the hub's own buttons lie
    Ref<Object> _searchSettingGroups, _searchSettingFull;

    int _currentEpisodeIndex = 0, _currentChapterIndex = 0, _currentGroupIndexInFullList = 0,
        _currentLevelIndexInFullList = 0;
    int _maxChapterIndex = 5, _maxGroupIndex = 2000, _maxLevelIndex = 10;
    int _minEpisodeIndex = 0, _minChapterIndex = 0, _minGroupIndex = 0, _minLevelIndex = 0;
    SearchMode _currentSearchMode = SearchMode::FullList;
    PlaceMode _currentPlaceMode{};
    Ref<StoryConstructor> constructor;
    Shared<EpisodeConstructor> _episode;
    Callback<Shared<StoryLevel>> _onUpdateSearchAction;
    Action _onChangeModeAction;
};

} // namespace Quillmere
