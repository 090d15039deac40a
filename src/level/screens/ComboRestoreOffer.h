#pragma once

#include "level/screens/ComboPanel.h"
#include "level/screens/ComboRestoreButton.h"

namespace Quillmere {

class ComboDropContainer;
class GameScreen;

// The best combo of the level can be bought back after a mistake.
class ComboRestoreOffer : public Component {
public:
    static void Describe(TypeBuilder& type);
    void Initialize();
    void Setup(); // for a level that is entered with a broken combo
    void Clear();
    void Show() { _offer = ShowAsync(); }
    void HideWhenNotNeeded();
    bool CanShowComboRestoreButton() const { return !_comboRestoreButton->IsActive() && IsOpen(); }
    bool CanRestore() const; // the best combo is better than the present one
    Ref<Button> RestoreButton() const { return _comboRestoreButton->Button(); }

private:
    bool IsOpen() const;
    float BestPart() const; // of a whole combo
    Task<> ShowAsync();
    void FlashRedPanel();
    void SlideRestoredProgress(float part);
    void OnComboRestoreButtonClicked();
    void RestoreForVideo();
    void SendRestoreEvents();
    Task<> Restore();

    Ref<Slider> _comboRestoredProgress;
    Ref<Image> _failComboRedPanel;
    Ref<ComboRestoreButton> _comboRestoreButton;
    Ref<Object> _failComboRecoverDropStart;
    Ref<ComboDropContainer> dropContainer;
    float _redPanelFlashDuration = 0.2f, _comboRecoverDropMovementDuration = 0.5f;

    Ref<ComboPanel> _panel;
    Ref<GameScreen> _screen;
    Ref<SessionGameBoardInfo> _sessionGameBoardInfo;
    Shared<GameFeature> _gameFeature;
    Task<> _offer;
    Tween _restoredSlide;
};

} // namespace Quillmere
