#pragma once

#include "engine/ui/Button.h"
#include "story/journal/JournalBook.h"
#include "story/journal/JournalList.h"
#include "story/journal/JournalNewBadj.h"
#include "story/journal/JournalTasksPage.h"
#include "story/journal/PageButton.h"
#include "ui/AnimationInvoker.h"
#include "ui/GUIScreen.h"
#include "ui/tutorial/GameTutorialStep.h"

namespace Quillmere {

class AdsEntryPointService;

// The journal: a book of tasks, letters, things that were found and what has happened. One page is open, and
// bookmarks lead to the others. Page and bookmark of one kind stand at the same place among their siblings.
class JournalScreen : public GUIScreen, public IScreenWithHiddenUI {
public:
    static void Describe(TypeBuilder& type);

    Ref<JournalTasksPage> TaskPage() const { return _taskPage; }
    Ref<Button> CloseButton() const { return closeButton; }
    Ref<Quillmere::TutorialContainer> TutorialContainer() const { return _tutorialContainer; }
    void SubscribeFastOpeningScreen();
    void SetFastOpeningScreen(bool isFast) { _isNeedFastOpenBook = isFast; } // every opening is fast by now
    void SetOpenedAnimate() { _useOpenedAnimate = true; } // it opens without being taken out

    void HideUI(bool isHideTopBar) override;
    void ShowUI(bool isShowTopBar, Action endShowAction) override;
    void EndShowUI() override;
    void PlayShowUISound() override;
    void PlayHideUISound() override;

protected:
    void OnScreenCreated() override;
    void OnShow() override;
    void OnHide() override;
    void AnimateHide() override;
    void OnDestroy() override;

private:
    void Subscribe();
    Task<> PlayFastOpenBook();
    void EndAnimationShowed();
    void HideBook();

    void ChangePage();
    void LookedAt(const Ref<JournalPage>& page);
    void OnPageButtonClicked(Ref<PageButton> pageButton);
    void OnPagesTurned(Direction direction);
    void OnPageOpened(Ref<JournalPage> page);
    void OnCloseClicked();
    void SelectTab(const Ref<PageButton>& pageButton);
    Ref<JournalPage> PageOf(PageType pageType) const; // the first
    void TurnAway(const Ref<JournalPage>& next);
    Ref<JournalPage> BroughtUpToDate(const Ref<JournalPage>& page) const;
    bool TryShowTutorials();
    void SendPageEvent(bool isShown);

    Ref<Button> closeButton;
    Ref<JournalNewBadj> newBadjLetters, newBadjBackpack;
    Ref<AnimationInvoker> animInvoker;
    Ref<JournalList> journalList;
    Ref<Quillmere::TutorialContainer> _tutorialContainer;

    Ref<JournalBook> _book;
    std::vector<Ref<PageButton>> _pageButtons;
    std::vector<Ref<JournalPage>> _journalPages;
    Ref<PageButton> _activePageButton;
    Ref<JournalPage> _activeJournalPage;
    int _activeButtonIndex = 0;
    Action _endShowMainButtonsAction;
    Ref<CanvasGroup> _closeButtonCanvasGroup;
    Ref<AdsEntryPointService> _adsEntryPointService;
    Ref<JournalTasksPage> _taskPage;
    bool _isNeedFastOpenBook = false, _isSubscribe = false, _useOpenedAnimate = false;
};

} // namespace Quillmere
