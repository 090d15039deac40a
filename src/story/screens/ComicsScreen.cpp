/*
 * Runs a comic as a list of pages, of which the one at _currentPageIndex is on view, and types out
 * its captions. Showing the screen stops the music, opens page 0 and keeps both buttons dead for
 * half a second. The buttons then move the index through StartPage, until EndComics takes the
 * screen down and calls the end action. While _blockSkip is set the buttons do nothing, and the
 * next OnShow keeps the current page.
 */
#include "story/screens/ComicsScreen.h"

#include "core/sound/SoundManager.h"
#include "engine/data/Letters.h"
#include "engine/data/Log.h"
#include "engine/platform/Localization.h"
#include "engine/ui/Dissolving.h"
#include "services/analytics/AnalyticsService.h"
#include "story/dialogs/LetterPace.h"
#include "ui/GUIController.h"

namespace Quillmere {

void ComicsScreen::Describe(TypeBuilder& type) {
    FIELDS(type.Base<GUIScreen>(), ComicsScreen, _skipComicsButton, _nextPageButton, pages, dialogPanelAnim,
           _dialogCorrectText, _dialogText);
}

void ComicsScreen::OnStart() {
    if (_skipComicsButton) _skipComicsButton->clicked.Add(this, &ComicsScreen::OnSkipButtonClicked);
    if (_nextPageButton) _nextPageButton->clicked.Add(this, &ComicsScreen::TryGoToNextPageOrExit);
    for (const auto& page : pages) page->Init(this);
}

void ComicsScreen::OnShow() {
    SoundManager::Instance()->StopMusic();
    // The flag is read and cleared in one step, so coming back from a mini-game keeps the page and
    // also gives the buttons their effect again.
    if (std::exchange(_blockSkip, false)) return; // back from a page's mini-game
    SetButtonsInteractable(false);
    SetSkipButtonActivity(true);
    StartShowComics();
    LetButtonsIn();
}

void ComicsScreen::OnHide() { SoundManager::Instance()->PlaySoundTrack(true, false); }

// The tap that has led here is not to turn the first page.
Task<> ComicsScreen::LetButtonsIn() {
    co_await Seconds(0.5);
    SetButtonsInteractable(true);
}

void ComicsScreen::SetButtonsInteractable(bool areInteractable) {
    for (const auto& button : {_skipComicsButton, _nextPageButton})
        if (button) button->interactable = areInteractable;
}

void ComicsScreen::StartPage(int index) {
    // The old page is hidden before the index moves, as the index is what finds it. At a fresh
    // start both may be page 0, which is then hidden and shown again. An index out of range, or an
    // empty list, makes at() throw.
    pages.at(static_cast<std::size_t>(_currentPageIndex))->Hide();
    _currentPageIndex = index;
    pages.at(static_cast<std::size_t>(index))->Show();
}

void ComicsScreen::TryGoToNextPageOrExit() {
    if (_blockSkip) return;
    // With 3 pages, index 1 gives 2 < 3 and turns to the last page; index 2 gives 3 < 3, which is
    // false, and the comic ends.
    if (_currentPageIndex + 1 < static_cast<int>(pages.size())) return GoToNextPage();
    SendEnded("completed");
    EndComics();
}

void ComicsScreen::OnSkipButtonClicked() {
    if (_blockSkip) return;
    SendEnded("skipped");
    // The search begins after the current page, so a game on this one is not opened again. With 5
    // pages, index 1 and a ready game on page 3, page 2 is passed over and page 3 opens.
    for (int i = _currentPageIndex + 1; i < static_cast<int>(pages.size()); ++i)
        if (pages[static_cast<std::size_t>(i)]->IsMiniGameReady()) return StartPage(i);
    EndComics();
}

void ComicsScreen::SendEnded(const std::string& state) {
    _analyticsService->CreateEvent(Events::StartComicsEnded)
        .AddParameter(Parameters::State, state)
        .SendEvent();
}

void ComicsScreen::EndComics() {
    Log::Info("Exit");
    pages[static_cast<std::size_t>(_currentPageIndex)]->Hide();
    _currentPageIndex = 0;
    // The action moves into a local before the screen is removed, so the call needs no member of
    // this object, and the action is not kept for a later showing.
    Action end = std::exchange(_endAction, {});
    Hide();
    GUIController::Instance()->RemoveScreen(this); // the next comic begins anew
    end();
}

void ComicsScreen::SetLocalizationText(const std::string& key) {
    // PlayFastHideDialog leaves the panel inactive, so it is switched on again before its animator
    // is told to show it.
    if (!key.empty()) dialogPanelAnim->Host().SetActive(true);
    dialogPanelAnim->SetBool("isShow", !key.empty());
    if (key.empty()) return;
    Dissolving::Begin(dialogPanelAnim->Host()); // the last sentence
    Callback<std::string> type(this, [this](const std::string& text) {
        // The text comes through a callback, when an earlier caption may still be typing. That one
        // is stopped first, or both would add letters to the same field.
        _typing.Stop();
        _typing = TypeCaption(text);
    });
    _dialogCorrectText->GetText(Localization::Translate(key), type);
}

void ComicsScreen::PlayFastHideDialog() {
    dialogPanelAnim->SetBool("isFastHide", true);
    dialogPanelAnim->SetBool("isShow", false);
    dialogPanelAnim->Host().SetActive(false);
}

Routine ComicsScreen::TypeCaption(std::string text) {
    _dialogText->text.clear();
    LetterPace pace(_TIME_WAIT_FOR_SYMBOL, false);
    for (const auto& letter : Letters::Split(text)) {
        _dialogText->text += letter;
        co_await pace.Next();
    }
}

} // namespace Quillmere
