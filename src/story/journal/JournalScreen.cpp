/*
 * Runs the journal screen: it opens the book, keeps one page active and drives the turns between
 * tabs. When the book has fanned out, EndAnimationShowed selects the tasks tab and ChangePage
 * opens the first page. A tap on a tab starts a turn; when the journal list reports its end,
 * ChangePage closes the old page, opens the new one and records the view. _activeButtonIndex
 * counts tabs but also indexes _journalPages, so both lists need the same order, with the tasks at
 * the front.
 */
#include "story/journal/JournalScreen.h"

#include "core/data/Data.h"
#include "core/save/DataController.h"
#include "core/services/GlobalServiceBase.h"
#include "core/sound/SoundManager.h"
#include "engine/ui/CanvasGroup.h"
#include "services/ads/AdsEntryPointService.h"
#include "services/analytics/AnalyticsService.h"
#include "story/EventsHolder.h"
#include "story/journal/JournalLettersPage.h"
#include "ui/GUIController.h"
#include "ui/TopBar.h"
#include "ui/screens/MainScreen.h"
#include "ui/tutorial/TutorialManager.h"

namespace Quillmere {

void JournalScreen::Describe(TypeBuilder& type) {
    FIELDS(type.Base<GUIScreen>(), JournalScreen, closeButton, newBadjLetters, newBadjBackpack, animInvoker,
           journalList, _tutorialContainer)
        .Method("EndShowUI", &JournalScreen::EndShowUI);
}

void JournalScreen::OnScreenCreated() {
    _book = Get<JournalBook>();
    _closeButtonCanvasGroup = closeButton->Get<CanvasGroup>();
    _pageButtons = Host().GetAllDown<PageButton>();
    _journalPages = Host().GetAllDown<JournalPage>();
    _adsEntryPointService = Service<AdsEntryPointService>();
    for (const auto& tab : _pageButtons) tab->SetIsHide();
    // Has to come before a page is enabled: the letters page subscribes to the journal list in
    // OnEnable.
    for (const auto& page : _journalPages) page->Initialize(this, journalList, _analyticsService);
    _taskPage = PageOf(PageType::Tasks).As<JournalTasksPage>();
    PageOf(PageType::Letters).As<JournalLettersPage>()->Init();
    // The flag flips at the first call, so running this again doesn't add the handlers twice.
    if (!std::exchange(_isSubscribe, true)) Subscribe();
}

void JournalScreen::Subscribe() {
    for (const auto& tab : _pageButtons) tab->SetListener({this, &JournalScreen::OnPageButtonClicked});
    for (const auto& page : _journalPages) page->PageOpened.Add(this, &JournalScreen::OnPageOpened);
    closeButton->clicked.Add(this, &JournalScreen::OnCloseClicked);
    _book->FannedOut.Add(this, &JournalScreen::EndAnimationShowed);
    journalList->PagesTurned.Add(this, &JournalScreen::OnPagesTurned);
    SubscribeFastOpeningScreen();
}

void JournalScreen::SubscribeFastOpeningScreen() {
    EventsHolder::Instance().SetFastShowJournalScreen.Add(this, &JournalScreen::SetFastOpeningScreen);
}

void JournalScreen::OnDestroy() {
    // EventsHolder is a global instance, so this handler has to be taken off when the screen goes.
    EventsHolder::Instance().SetFastShowJournalScreen.Remove(this, &JournalScreen::SetFastOpeningScreen);
}

Ref<JournalPage> JournalScreen::PageOf(PageType pageType) const {
    for (const auto& page : _journalPages)
        if (page->PageType() == pageType) return page;
    return {};
}

void JournalScreen::OnShow() {
    PlayFastOpenBook();
    SetCanUseButton(false);
    if (topBar) {
        InitTopBar();
        topBar->ShowAnimation();
    }
    if (animInvoker) animInvoker->SetAction({this, &JournalScreen::EndAnimationHide});
    for (const auto& tab : _pageButtons) tab->SetIsHide();
}

Task<> JournalScreen::PlayFastOpenBook() {
    SetCanUseButton(false);
    // The flag is used up here, so the next opening passes false unless it is set again; Open
    // returns the seconds to wait before the buttons work.
    co_await Seconds(_book->Open(std::exchange(_useOpenedAnimate, false)));
    SetCanUseButton(true);
}

void JournalScreen::EndAnimationShowed() {
    _activeButtonIndex = 0;
    for (const auto& page : _journalPages) // one may be left of a turn that was cut off
        if (page != _activeJournalPage && page->Host().IsSwitchedOn()) page->Close();
    for (const auto& tab : _pageButtons) tab->SetIsHide();
    for (const auto& tab : _pageButtons)
        if (tab->PageType() == PageType::Tasks) {
            SelectTab(tab);
            break;
        }
    ChangePage();
    auto story = DataController::Instance()->GetStoryData();
    // Read after ChangePage, which zeroes the count if it opens the letters or the backpack, so
    // that page's badge stays hidden.
    newBadjLetters->SetElementCount(story->CountNewElementsForLetters);
    newBadjBackpack->SetElementCount(story->CountNewElementsForBackpack);
    EndAnimateShow();
    TryShowTutorials();
}

void JournalScreen::SelectTab(const Ref<PageButton>& pageButton) {
    if (_activePageButton && _activePageButton != pageButton) _activePageButton->AnimateHide();
    _activePageButton = pageButton;
    _activePageButton->AnimateShow();
}

void JournalScreen::ChangePage() {
    if (_activeJournalPage) _activeJournalPage->Close();
    // The old page must be closed before this line replaces it; at() throws on an index beyond the
    // pages.
    _activeJournalPage = _journalPages.at(static_cast<std::size_t>(_activeButtonIndex));
    LookedAt(_activeJournalPage);
    _activeJournalPage->Open();
    TryShowTutorials();
    SendPageEvent(true);
}

void JournalScreen::LookedAt(const Ref<JournalPage>& page) {
    auto story = DataController::Instance()->GetStoryData();
    // Both the stored count and the badge are cleared; a count left standing would bring the badge
    // back at the next opening.
    if (page->PageType() == PageType::Backpack) {
        story->CountNewElementsForBackpack = 0;
        newBadjBackpack->Clear();
    } else if (page->PageType() == PageType::Letters) {
        story->CountNewElementsForLetters = 0;
        newBadjLetters->Clear();
    }
}

void JournalScreen::SendPageEvent(bool isShown) {
    _analyticsService->CreateEvent(isShown ? Events::ScreenShowed : Events::ScreenClosed)
        .AddParameter(Parameters::Name, _activeJournalPage->PageName())
        .SendEvent();
}

// The page counts as changed when the turn has ended.
void JournalScreen::OnPageButtonClicked(Ref<PageButton> pageButton) {
    auto tutorials = TutorialManager::Instance();
    // A journal tutorial step lets the tap through even while the buttons are locked or a page is
    // moving.
    bool isTaught = tutorials->IsShowTutorial() && tutorials->CurrentStepType() == TutorialType::Journal;
    if ((!CanUseButton() || journalList->Moving()) && !isTaught) return;
    TutorialManager::CompleteShownStep();
    SelectTab(pageButton);
    if (auto creator = _activeJournalPage.As<IInfoPanelCreator>()) creator->HideGiftInfoPanel(true);
    if (_activeJournalPage->PageType() == pageButton->PageType()) return;
    // From tab 0, a tap on tab 2 gives 2 > 0 and turns right; from 2 back to 1 it turns left.
    int index = static_cast<int>(std::ranges::find(_pageButtons, pageButton) - _pageButtons.begin());
    auto next = PageOf(pageButton->PageType());
    if (index > _activeButtonIndex)
        TurnAway(next);
    else
        journalList->TurnPagesLeft(BroughtUpToDate(next));
    // Written after the comparison that needs the old value, and read by ChangePage when the turn
    // ends.
    _activeButtonIndex = index;
}

// The next page lies below the one that turns away.
void JournalScreen::TurnAway(const Ref<JournalPage>& next) {
    // Copied while still open; the page underneath is then swapped at once, and ChangePage later
    // finds the next one already on.
    journalList->TurnPagesRight(_activeJournalPage);
    _activeJournalPage->Close();
    next->Open();
}

// What turns in shows the page as it will be. That of the tasks was open before.
Ref<JournalPage> JournalScreen::BroughtUpToDate(const Ref<JournalPage>& page) const {
    if (page != _taskPage) {
        // JournalPage::Open refreshes only a page that is off, and Close leaves it off again, as
        // the list switches on just the copy.
        page->Open();
        page->Close();
    }
    return page;
}

void JournalScreen::OnPagesTurned(Direction) {
    // Sent first, because the event takes its name from _activeJournalPage, which ChangePage
    // replaces.
    SendPageEvent(false);
    ChangePage();
}

void JournalScreen::OnPageOpened(Ref<JournalPage> page) {
    // Without this, a page that reports itself opened during the hide would unlock the buttons
    // again.
    if (InHidingProcess()) return;
    if (page->PageType() == PageType::Tasks || page->PageType() == PageType::Collections)
        SetCanUseButton(true);
}

bool JournalScreen::TryShowTutorials() {
    if (!_tutorialContainer || !_activeJournalPage) return false;
    auto page = _activeJournalPage->PageType();
    // Shows at most one step, the first that fits the active page: index 1 for the letters, 5 for
    // the backpack.
    for (const auto& step : _tutorialContainer->CheckTutorialsForShow()) {
        bool isForPage = (step->stepIndex == 1 && page == PageType::Letters) ||
                         (step->stepIndex == 5 && page == PageType::Backpack);
        if (step->stepType != TutorialType::Journal || !isForPage) continue;
        TutorialManager::Instance()->ShowTutorial(step, {}, {});
        return true;
    }
    return false;
}

void JournalScreen::OnCloseClicked() {
    if (!CanUseButton()) return;
    _adsEntryPointService->HandleInterstitialPoint(InterstitialEntryPoint::JournalCloseButton);
    EventsHolder::OnBlockAutoOpeningJournal(true);
    Hide([] { GUIController::Instance()->ShowScreen<MainScreen>(true); });
}

void JournalScreen::AnimateHide() {
    // Locked first, so OnCloseClicked ignores further taps while the book closes.
    SetCanUseButton(false);
    _isNeedFastOpenBook = false;
    EventsHolder::OnSetOpeningJournal(false);
    HideBook();
}

void JournalScreen::HideBook() {
    if (topBar) topBar->HideAnimation();
    _book->Close();
}

void JournalScreen::HideUI(bool isHideTopBar) {
    if (isHideTopBar && topBar) topBar->HideAnimation();
    HideBook();
}

void JournalScreen::ShowUI(bool isShowTopBar, Action endShowAction) {
    if (isShowTopBar && topBar) topBar->ShowAnimation();
    // Stored before the book opens, so that EndShowUI finds it.
    _endShowMainButtonsAction = std::move(endShowAction);
    PlayFastOpenBook();
}

void JournalScreen::EndShowUI() {
    // Taken out before the call, so it runs once, and an action stored by the callback itself is
    // kept for the next time.
    std::exchange(_endShowMainButtonsAction, {})(); // its clip plays at each opening
    SetCanUseButton(true);
}

void JournalScreen::OnHide() {
    if (_closeButtonCanvasGroup) _closeButtonCanvasGroup->alpha = 0;
    // No page is active until the first ChangePage, and then there is no view to report as closed.
    if (_activeJournalPage) SendPageEvent(false);
}

void JournalScreen::PlayShowUISound() { SoundManager::PlayEffect(ClipType::ShowUI); }
void JournalScreen::PlayHideUISound() { SoundManager::PlayEffect(ClipType::HideUI); }

} // namespace Quillmere
