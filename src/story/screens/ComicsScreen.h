#pragma once

#include "engine/ui/Button.h"
#include "story/comics/ComicsPage.h"
#include "ui/GUIScreen.h"
#include "ui/GetCorrectText.h"

namespace Quillmere {

// A comic, page by page. Skipping it leads to the next mini-game in it, as those are not to be missed.
class ComicsScreen : public GUIScreen {
public:
    static void Describe(TypeBuilder& type);
    void SetEndAction(Action endAction) { _endAction = std::move(endAction); } // of the next showing
    void StartShowComics() { StartPage(0); }
    void StartPage(int index);
    void GoToNextPage() { StartPage(_currentPageIndex + 1); }
    void TryGoToNextPageOrExit();
    void OnSkipButtonClicked();

    void SetBlockSkip(bool isBlocked) { _blockSkip = isBlocked; }
    void SetSkipButtonActivity(bool isActive) { _skipComicsButton->Host().SetActive(isActive); }
    void SetLocalizationText(const std::string& key);
    void PlayFastHideDialog();

protected:
    void OnStart() override;
    void OnShow() override;
    void OnHide() override;

private:
    static constexpr float _TIME_WAIT_FOR_SYMBOL = 0.018f;

    Task<> LetButtonsIn();
    void SetButtonsInteractable(bool areInteractable);
    Routine TypeCaption(std::string text);
    void SendEnded(const std::string& state);
    void EndComics();

    Ref<Button> _skipComicsButton, _nextPageButton;
    std::vector<Ref<ComicsPage>> pages;
    Ref<Animator> dialogPanelAnim;
    Ref<GetCorrectText> _dialogCorrectText;
    Ref<Text> _dialogText;
    int _currentPageIndex = 0;
    bool _blockSkip = false; // while a page's mini-game runs
    Routine _typing;
    Action _endAction;
};

} // namespace Quillmere
