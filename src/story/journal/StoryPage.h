/*
 * Declares the page that tells the story chapter by chapter. It joins a PageNavigation, which
 * picks the number, with the journal's list, which turns the leaf, and has three containers for an
 * open, a locked and a coming soon chapter, of which one is active at a time.
 */
#pragma once

#include "story/journal/ChapterGoalsView.h"
#include "story/journal/EpisodeProgressbar.h"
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
    // Nothing to do here, as Initialize, Open, Close and a reached goal redraw the page through
    // Setup.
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
    void SetLockChapter(const std::string& conditionText, const Shared<Sprite>& previewImage);
    void SetComingSoonChapter();
    std::string GetPreviousChapterName(int chapterId) const;
    bool IsOwnChapter(const ChaptersInformation& chapter) const;
    bool IsPassed(const ChaptersInformation& chapter) const;

    // Whichever goal it was, the page is drawn anew and returns to the player's chapter, even if
    // another was open.
    void OnChapterGoalEventAchived(std::string) { Setup(); }
    void OnPageChanged(int pageNumber);
    void OnPageTurning(Ref<JournalPage> copy, Direction direction);
    void OnPageTurned(Direction direction);

    Ref<Object> _titlesContainer, _inactivePoint, _activePoint;
    Ref<PageNavigation> _pageNavigation;
    Ref<ChapterGoalsView> _goals;
    Ref<Object> _activeContainer, _inactiveContainer, _fakeChapterContainer;
    Ref<Image> _inactiveChapterPreviewImage;
    Ref<Text> _viewConditionDescription;
    Ref<GoalInfo> _goalInfo;
    // Empty while the page shows an episode that has no content.
    Shared<EpisodeInformation> _currentEpisode;
    // Both are 0 only until the first Setup; real pages begin at 1.
    int _currentPageNumber = 0, _userProgressPageNumber = 0;
    bool _navigationChanging = false;
};

} // namespace Quillmere
