#pragma once

#include "engine/ui/Button.h"
#include "engine/ui/Image.h"
#include "ui/GUIScreen.h"

namespace Quillmere {

class MiniGameController;

// Base of the screens of mini-games. Their clips end in EndWin or GoToCompleteScreen.
class MiniGameScreen : public GUIScreen {
public:
    static constexpr float TIME_WAIT_FOR_TUTORIAL = 5; // seconds without a touch that counts

    static void Describe(TypeBuilder& type);
    void SetController(Ref<MiniGameController> controller) { miniGameController = std::move(controller); }
    Ref<Animator> Anim() const { return _anim; }
    bool IsWin() const { return _isWin; }
    bool IsSkip() const { return _isSkip; }

    virtual void Skip();
    virtual void EndWin() { ExitMiniGame(); }
    void ExitMiniGame();
    void GoToCompleteScreen();

protected:
    void OnCreate() override;
    void OnDisable() override;
    virtual Ref<Object> PictureAtEnd() const { return {}; } // for the screen that closes the game
    void OnScreenCreated() override { _isIgnoreForHistory = true; }

    // Lays it on the photo in the player's home, from where it flies in; where there is none, it stays.
    static void PutOnPhoto(const Ref<Object>& card);
    void SetWon(); // there is nothing left to skip
    // The clip that leads out of the game, unless it was skipped meanwhile.
    Task<> PlayAfter(double seconds, std::string state);

    Ref<Animator> _anim;
    Ref<Button> _skipButton;
    Ref<MiniGameController> miniGameController;
    bool _isWin = false, _isSkip = false;

private:
    void OnSkipClicked();
};

} // namespace Quillmere
