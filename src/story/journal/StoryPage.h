#pragma once

#include "story/configs/ChapterEventsConfig.h"
#include "story/journal/EpisodeProgressbar.h"
#include "story/journal/EventButton.h"
#include "story/journal/JournalChapterPage.h"
#include "story/journal/JournalList.h"
#include "story/journal/PageNavigation.h"

namespace Quillmere {

class GoalInfo;

// What has happened: a page for each chapter, with the goals that were reached, and a last one for what is to
// come. It opens on the player's own chapter.
class StoryPage : public JournalChapterPage {
public:
    static void Describe(TypeBuilder& type);
    void Initialize(Ref<JournalScreen> journalScreen, Ref<JournalList> journalList,
                    Ref<AnalyticsService> analyticsService) override;
    void UpdateUI() override {}
    void Open() override;
    void Close() override;

protected:
    void OnEnable() override;
    void OnDisable() override;
    void OnGiftInfoPanelCreated(InfoPanel& panel, const Ref<Object>& target, int value) override;

private:
    void Setup();
    void SetChapterView();
    void SetFakeChapterView(const StoryPage& original);
    void SetTitles(const ChaptersInformation& chapter);
    void SetProgressView(const ChaptersInformation& chapter);
    void SetViewByChapterGoalProgress(const ChaptersInformation& chapter);
    void SetPassedView(const ChapterGoals& goals);
    void SetInProgressView(const ChapterGoals& goals, int reached);
    void SetZeroProgressView(const ChaptersInformation& chapter);
    void SetToDefaultGoalButtons();
    void ShowGoal(const ChapterEvent& goal, int progress);
    void LetChoose(std::size_t button, const Shared<ChapterEvent>& goal, int progress);
    void SwitchFocusButtons(const Ref<EventButton>& button);
    void SetLockChapter(const std::string& conditionText, const Shared<Sprite>& previewImage);
    void SetComingSoonChapter();
    std::string GetPreviousChapterName(int chapterId) const;
    int ReachedGoals(const ChapterGoals& goals) const;
    bool IsOwnChapter(const ChaptersInformation& chapter) const;

    void OnChapterGoalEventAchived(std::string) { Setup(); }
    void OnPageChanged(int pageNumber);
    void OnPageTurning(Ref<JournalPage> copy, Direction direction);
    void OnPageTurned(Direction direction);

    Ref<Object> _titlesContainer, _inactivePoint, _activePoint;
    Ref<PageNavigation> _pageNavigation;
    std::vector<Ref<EventButton>> _eventButtons; // one for each possible goal
    Ref<Object> _activeContainer, _chapterEventImageContainer, _chapterPreviewImageContainer;
    Ref<Image> _chapterEventImage, _chapterPreviewImage, _inactiveChapterPreviewImage;
    Ref<Text> _description, _viewConditionDescription;
    Ref<Object> _inactiveContainer, _fakeChapterContainer;
    Ref<GoalInfo> _goalInfo;
    Ref<EventButton> _focusButton;
    Shared<EpisodeInformation> _currentEpisode;
    int _currentPageNumber = 0, _userProgressPageNumber = 0;
    bool _navigationChanging = false;
};

} // namespace Quillmere
