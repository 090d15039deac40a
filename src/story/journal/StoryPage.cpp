#include "story/journal/StoryPage.h"

#include "core/repositories/ConfigRepository.h"
#include "core/repositories/RepositoryBase.h"
#include "core/repositories/StoryRepository.h"
#include "engine/platform/Localization.h"
#include "story/MainStory.h"
#include "story/configs/EpisodesConfig.h"
#include "story/configs/GoalInfo.h"
#include "story/journal/StoryPages.h"
#include "ui/InfoPanelWithDescription.h"

#include <algorithm>
#include <limits>

namespace Quillmere {

static constexpr int WholeText = std::numeric_limits<int>::max() - 1;

static EpisodesConfig& Episodes() { return *RepositoryBase::ConfigRepository().Episodes(); }

void StoryPage::Describe(TypeBuilder& type) {
    FIELDS(type.Base<JournalChapterPage>(), StoryPage, _titlesContainer, _inactivePoint, _activePoint,
           _pageNavigation, _eventButtons, _activeContainer, _chapterEventImageContainer, _chapterEventImage,
           _chapterPreviewImageContainer, _chapterPreviewImage, _description, _inactiveContainer,
           _inactiveChapterPreviewImage, _viewConditionDescription, _fakeChapterContainer);
}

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
    if (!chapter) return SetComingSoonChapter();
    SetTitles(*chapter);
    if (!chapter->ChapterEvents() && IsOwnChapter(*chapter))
        return SetLockChapter(Localization::Translate("coming_soon.title"), chapter->ChapterPreviewImage());
    if (_userProgressPageNumber < _currentPageNumber)
        return SetLockChapter(GetPreviousChapterName(chapterId), chapter->ChapterPreviewImage());
    SetProgressView(*chapter);
    SetViewByChapterGoalProgress(*chapter);
}

void StoryPage::SetTitles(const ChaptersInformation& chapter) {
    _titlesContainer->SetAnchoredPosition(_activePoint->AnchoredPosition());
    Titles titles{"", chapter.ChapterName()};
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
    bar->UpdateProgress(false, {}, false);
    bar->UpdateMiniBoxes(false);
}

int StoryPage::ReachedGoals(const ChapterGoals& goals) const {
    const std::string& last = RepositoryBase::StoryRepository().GoalInfo->LastAchievedChapterGoalGUID();
    for (const auto& goal : goals)
        if (!last.empty() && goal->_guid == last) return goal->_id;
    return 0;
}

void StoryPage::SetViewByChapterGoalProgress(const ChaptersInformation& chapter) {
    auto goals = chapter.ChapterEvents();
    if (!goals) return SetComingSoonChapter();
    _description->Host().SetActive(true);
    _chapterEventImageContainer->SetActive(true);
    _chapterPreviewImageContainer->SetActive(false);
    SetToDefaultGoalButtons();
    auto saved = MainStory::Instance()->StoryCompletedData();
    bool isPassed = _currentPageNumber < _userProgressPageNumber ||
                    (!saved->IsUnlockChapter && chapter.ChapterId == saved->ChapterNumber);
    int reached = std::min(ReachedGoals(*goals), static_cast<int>(goals->size()));
    if (isPassed && !goals->empty())
        SetPassedView(*goals);
    else if (reached > 0)
        SetInProgressView(*goals, reached);
    else
        SetZeroProgressView(chapter);
    for (std::size_t i = goals->size(); i < _eventButtons.size(); ++i)
        _eventButtons[i]->Host().SetActive(false);
}

void StoryPage::SetToDefaultGoalButtons() {
    _focusButton = {};
    for (const auto& button : _eventButtons) {
        button->Host().SetActive(true);
        button->RemoveListener();
        button->DisablePreviewImage();
    }
}

void StoryPage::ShowGoal(const ChapterEvent& goal, int progress) {
    _description->text = goal.GetDescription(progress);
    _chapterEventImage->sprite = goal._eventImage;
}

void StoryPage::LetChoose(std::size_t index, const Shared<ChapterEvent>& goal, int progress) {
    if (index >= _eventButtons.size()) return;
    auto button = _eventButtons[index];
    button->EnablePreviewImage(goal->_eventImage);
    button->AddListener({this, [this, button, goal, progress] {
                             ShowGoal(*goal, progress);
                             SwitchFocusButtons(button);
                         }});
}

void StoryPage::SetPassedView(const ChapterGoals& goals) {
    for (std::size_t i = 0; i < goals.size(); ++i) LetChoose(i, goals[i], WholeText);
    ShowGoal(*goals.back(), WholeText);
    SwitchFocusButtons(_eventButtons.at(goals.size() - 1));
}

void StoryPage::SetInProgressView(const ChapterGoals& goals, int reached) {
    auto progressOf = [](const ChapterEvent& goal) {
        return RepositoryBase::StoryRepository().GoalInfo->GetCurrentGoalDescriptionProgress(goal._guid);
    };
    auto last = static_cast<std::size_t>(reached) - 1;
    for (std::size_t i = 0; i <= last; ++i) LetChoose(i, goals[i], progressOf(*goals[i]));
    ShowGoal(*goals[last], progressOf(*goals[last]));
    SwitchFocusButtons(_eventButtons.at(last));
}

void StoryPage::SetZeroProgressView(const ChaptersInformation& chapter) {
    _description->text = Localization::Translate("journal.notes.empty");
    _chapterEventImageContainer->SetActive(false);
    _chapterPreviewImageContainer->SetActive(true);
    _chapterPreviewImage->sprite = chapter.ChapterPreviewImage();
}

void StoryPage::SwitchFocusButtons(const Ref<EventButton>& button) {
    if (button == _focusButton) return;
    if (_focusButton) _focusButton->SetState(ButtonState::Defocus);
    _focusButton = button;
    _focusButton->SetState(ButtonState::Focus);
}

void StoryPage::SetComingSoonChapter() {
    _activeContainer->SetActive(false);
    _inactiveContainer->SetActive(false);
    _fakeChapterContainer->SetActive(true);
    _titlesContainer->SetAnchoredPosition(_inactivePoint->AnchoredPosition());
    episodeText->text = Localization::Translate("coming_soon_episode.title");
    chapterText->text = Localization::Translate("coming_soon.title");
}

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
    auto [episode, before] = StoryPages::At(_currentPageNumber - 1);
    return Localization::Format("chapter.locked", "<color=#F78C00>" +
                                                      MainStory::Instance()->GetChapterName(episode, before) +
                                                      "</color>");
}

void StoryPage::OnPageChanged(int pageNumber) {
    if (_journalList->Moving() || _navigationChanging)
        return _pageNavigation->SetNavigationNumbers(_currentPageNumber, StoryPages::Count());
    _navigationChanging = true;
    HideGiftInfoPanel(true);
    bool isForward = pageNumber > _currentPageNumber;
    _currentPageNumber = pageNumber;
    if (isForward)
        _journalList->TurnPageRight(this);
    else
        _journalList->TurnPageLeft(this);
}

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
    _currentPageNumber = original._currentPageNumber;
    SetChapterView();
    for (const auto& button : _eventButtons) button->SetState(ButtonState::Blocked);
}

void StoryPage::OnPageTurned(Direction direction) {
    if (direction == Direction::Left && _navigationChanging) SetChapterView();
    _navigationChanging = false;
}

void StoryPage::OnGiftInfoPanelCreated(InfoPanel& panel, const Ref<Object>& target, int value) {
    if (auto* described = dynamic_cast<InfoPanelWithDescription*>(&panel))
        described->SetDescriptionState(true);
    JournalChapterPage::OnGiftInfoPanelCreated(panel, target, value);
}

} // namespace Quillmere
