/*
 * Declares the first screen, whose steps are coroutines started by OnEnable and by the Play
 * button.
 */
#pragma once

#include "engine/ui/Button.h"
#include "ui/GUIScreen.h"
#include "ui/screens/GameLogo.h"
#include "ui/screens/LoadingContent.h"

namespace Quillmere {

// Logo, consent, and Play.
class StartScreen : public GUIScreen {
public:
    static void Describe(TypeBuilder& type);
    void PlaySounds();

protected:
    void OnScreenCreated() override;
    // The task is not awaited, so OnEnable returns while the logo is still playing.
    void OnEnable() override { Open(); }
    Task<> OnOpenedAsync(float awaitTime) override;

private:
    Task<> Open();
    void UpdateInterface();
    void OnPlayButtonClicked();
    void OnFacebookButtonClicked();
    Task<> StartGame();
    Task<> OnGameSceneLoaded();
    void ComeBack(); // without the bundle

    Ref<Object> _entryPanel;
    Ref<LoadingContent> _loadingContent;
    Ref<Button> _playButton, _fbSaveButton;
    Ref<GameLogo> _gameLogo;
    std::string _bundle;
    // True from the first tap on Play; Open and ComeBack clear it.
    bool _isTapStart = false;
};

} // namespace Quillmere
