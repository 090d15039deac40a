/*
 * Shows one chapter of the story at a time and leafs between chapters by turning the journal's
 * leaf. Setup puts the page on the player's chapter, and SetChapterView draws the current number
 * as an open, locked or coming soon chapter. A step in the navigation only changes the number and
 * starts the turn; the drawing follows in OnPageTurning or OnPageTurned, depending on the
 * direction. _navigationChanging links these steps and marks a turn that this page began itself.
 */
#include "story/journal/StoryPage.h"

#include "core/repositories/ConfigRepository.h"
#include "core/repositories/RepositoryBase.h"
#include "core/repositories/StoryRepository.h"
#include "engine/platform/Localization.h"
#include "story/GoalInfo.h"
#include "story/MainStory.h"
#include "story/configs/EpisodesConfig.h"
#include "story/journal/StoryPages.h"
#include "ui/InfoPanelWithDescription.h"

namespace Quillmere {

static EpisodesConfig& Episodes() { return *RepositoryBase::ConfigRepository().Episodes(); }

void StoryPage::Describe(TypeBuilder& type) {
    FIELDS(type.Base<JournalChapterPage>(), StoryPage, _titlesContainer, _inactivePoint, _activePoint,
           _pageNavigation, _goals, _activeContainer, _inactiveContainer, _inactiveChapterPreviewImage,
           _viewConditionDescription, _fakeChapterContainer);
}

// Must run before the page is enabled, because OnEnable subscribes to _goalInfo, which is set
// here.
void StoryPage::Initialize(Ref<JournalScreen> journalScreen, Ref<JournalList> journalList,
                           Ref<AnalyticsService> analyticsService) {
    JournalPage::Initialize(std::move(journalScreen), std::move(journalList), std::move(analyticsService));
    _pageNavigation->Subscribe();
    _goalInfo = RepositoryBase::StoryRepository().GoalInfo.get();
    Setup();
}

void StoryPage::Open() {
    JournalPage::Open();
    Setup();
}

void StoryPage::Close() {
    // Goes back to the player's chapter before the base class closes the page, so a chapter leafed
    // to earlier is not kept.
    Setup();
    JournalPage::Close();
}

void StoryPage::OnEnable() {
    _pageNavigation->PageNavigated.Add(this, &StoryPage::OnPageChanged);
    _journalList->PageTurned.Add(this, &StoryPage::OnPageTurned);
    _journalList->PageTurning.Add(this, &StoryPage::OnPageTurning);
    _goalInfo->ChapterGoalAchieved.Add(this, &StoryPage::OnChapterGoalEventAchived);
}

void StoryPage::OnDisable() {
    _navigationChanging = false; // a turn that is cut off must not leave the page deaf
    _pageNavigation->PageNavigated.Remove(this, &StoryPage::OnPageChanged);
    _journalList->PageTurned.Remove(this, &StoryPage::OnPageTurned);
    _journalList->PageTurning.Remove(this, &StoryPage::OnPageTurning);
    _goalInfo->ChapterGoalAchieved.Remove(this, &StoryPage::OnChapterGoalEventAchived);
}

void StoryPage::Setup() {
    // The first number is the page on show and moves with leafing; the second stays as the mark
    // that divides passed chapters from locked ones.
    _currentPageNumber = _userProgressPageNumber = StoryPages::PageOfPlayer();
    SetChapterView();
}

bool StoryPage::IsOwnChapter(const ChaptersInformation& chapter) const {
    auto story = MainStory::Instance();
    return _currentEpisode->EpisodeId == story->currentEpisode && chapter.ChapterId == story->currentChapter;
}

void StoryPage::SetChapterView() {
    _pageNavigation->SetNavigationNumbers(_currentPageNumber, StoryPages::Count());
    _activeContainer->SetActive(true);
    _inactiveContainer->SetActive(false);
    _fakeChapterContainer->SetActive(false);
    auto [episode, chapterId] = StoryPages::At(_currentPageNumber);
    auto content = Episodes().GetEpisodeContent(episode);
    bool isThere = content && content->CurrentEpisodeConfig; // an episode may be announced and not shipped
    _currentEpisode = isThere ? Episodes().GetEpisode(episode) : Shared<EpisodeInformation>();
    auto chapter = isThere ? _currentEpisode->GetChapter(chapterId) : Shared<ChaptersInformation>();
    // The last page always ends here, as it stands in no episode. From here on _currentEpisode is
    // set, which the methods below depend on.
    if (!chapter) return SetComingSoonChapter();
    SetTitles(*chapter);
    // This comes before the lock check on purpose. While the player's chapter is still to be
    // unlocked, its page lies after the player's page, and without this case it would ask for the
    // previous chapter although it has no goals to offer yet.
    if (!chapter->ChapterEvents() && IsOwnChapter(*chapter))
        return SetLockChapter(Localization::Translate("coming_soon.title"), chapter->ChapterPreviewImage());
    // With the player on page 4, page 5 is locked and names the chapter of page 4 as the
    // condition.
    if (_userProgressPageNumber < _currentPageNumber)
        return SetLockChapter(GetPreviousChapterName(chapterId), chapter->ChapterPreviewImage());
    SetProgressView(*chapter);
    auto goals = chapter->ChapterEvents();
    if (!goals) return SetComingSoonChapter();
    _goals->Show(*chapter, *goals, IsPassed(*chapter));
}

bool StoryPage::IsPassed(const ChaptersInformation& chapter) const {
    // Pages before the player's are passed. The player's own page is passed too while the next
    // chapter waits to be unlocked, which the saved chapter number tells.
    auto saved = MainStory::Instance()->StoryCompletedData();
    return _currentPageNumber < _userProgressPageNumber ||
           (!saved->IsUnlockChapter && chapter.ChapterId == saved->ChapterNumber);
}

void StoryPage::SetTitles(const ChaptersInformation& chapter) {
    _titlesContainer->SetAnchoredPosition(_activePoint->AnchoredPosition());
    Titles titles{"", chapter.ChapterName()};
    // Episode 0 is the prologue, which shows its chapter name without an episode title.
    if (_currentEpisode->EpisodeId != 0)
        titles = TitlesOf(_currentEpisode->EpisodeId, chapter.ChapterId, chapter.ChapterName());
    episodeText->text = titles.episode;
    chapterText->text = titles.chapter;
}

// Only the player's own chapter has a bar; once it is done, all its boxes are paid.
void StoryPage::SetProgressView(const ChaptersInformation& chapter) {
    bool isOwn = IsOwnChapter(chapter);
    _progressbar->Host().SetActive(isOwn);
    if (!isOwn) return;
    auto bar = _progressbar.As<EpisodeProgressbar>();
    bar->Init(this, ChapterReward());
    if (_currentPageNumber < _userProgressPageNumber ||
        !MainStory::Instance()->StoryCompletedData()->IsUnlockChapter)
        return bar->SetPreviousProgressbarRewards(_currentEpisode->EpisodeId, chapter.ChapterId);
    // Only a chapter that is still being played gets this far, so the bar shows live progress.
    bar->UpdateProgress(false, {}, false);
    bar->UpdateMiniBoxes(false);
}

void StoryPage::SetComingSoonChapter() {
    _activeContainer->SetActive(false);
    _inactiveContainer->SetActive(false);
    _fakeChapterContainer->SetActive(true);
    _titlesContainer->SetAnchoredPosition(_inactivePoint->AnchoredPosition());
    episodeText->text = Localization::Translate("coming_soon_episode.title");
    chapterText->text = Localization::Translate("coming_soon.title");
}

// The titles set by SetTitles stay and only move to the inactive point, whereas
// SetComingSoonChapter replaces them.
void StoryPage::SetLockChapter(const std::string& conditionText, const Shared<Sprite>& previewImage) {
    _activeContainer->SetActive(false);
    _inactiveContainer->SetActive(true);
    _fakeChapterContainer->SetActive(false);
    _viewConditionDescription->text = conditionText;
    _inactiveChapterPreviewImage->sprite = previewImage;
    _titlesContainer->SetAnchoredPosition(_inactivePoint->AnchoredPosition());
}

std::string StoryPage::GetPreviousChapterName(int chapterId) const {
    if (_currentEpisode->EpisodeId == 1 && chapterId == 1)
        return Localization::Translate("chapter.locked.prolog");
    // Going back one page also crosses episodes: with 1 chapter in the prologue and 3 in episode
    // 1, page 5 is episode 2, chapter 1, and page 4 gives episode 1, chapter 3. Page 1 is never
    // locked, so the number here is at least 2.
    auto [episode, before] = StoryPages::At(_currentPageNumber - 1);
    return Localization::Format("chapter.locked", "<color=#F78C00>" +
                                                      MainStory::Instance()->GetChapterName(episode, before) +
                                                      "</color>");
}

void StoryPage::OnPageChanged(int pageNumber) {
    // The navigation has already counted on by itself, so a refused step must set its number back
    // to the page still on show.
    if (_journalList->Moving() || _navigationChanging)
        return _pageNavigation->SetNavigationNumbers(_currentPageNumber, StoryPages::Count());
    // Set before the turn starts, since OnPageTurning takes a turn without this flag for someone
    // else's.
    _navigationChanging = true;
    HideGiftInfoPanel(true);
    bool isForward = pageNumber > _currentPageNumber;
    _currentPageNumber = pageNumber;
    if (isForward)
        _journalList->TurnPageRight(this);
    else
        _journalList->TurnPageLeft(this);
}

// Going right, this page takes the new chapter at once. Going left, the copy shows the new chapter
// while this page keeps the old one until OnPageTurned. If the copy is no StoryPage or the turn
// was not begun here, nothing is redrawn.
void StoryPage::OnPageTurning(Ref<JournalPage> copy, Direction direction) {
    auto page = copy.As<StoryPage>();
    if (!page || !_navigationChanging) {
        _navigationChanging = false;
        return;
    }
    if (direction == Direction::Right)
        SetChapterView();
    else
        page->SetFakeChapterView(*this);
}

void StoryPage::SetFakeChapterView(const StoryPage& original) {
    _userProgressPageNumber = original._userProgressPageNumber;
    // The original already holds the new number, so the copy draws the chapter that is being
    // turned to.
    _currentPageNumber = original._currentPageNumber;
    SetChapterView();
    _goals->Block();
}

void StoryPage::OnPageTurned(Direction direction) {
    if (direction == Direction::Left && _navigationChanging) SetChapterView();
    _navigationChanging = false;
}

void StoryPage::OnGiftInfoPanelCreated(InfoPanel& panel, const Ref<Object>& target, int value) {
    // Panels of another kind go on to the base class unchanged.
    if (auto* described = dynamic_cast<InfoPanelWithDescription*>(&panel))
        described->SetDescriptionState(true);
    JournalChapterPage::OnGiftInfoPanelCreated(panel, target, value);
}

} // namespace Quillmere
