/*
 * Declares a drop-down of level settings driven by an animator, with a three-value state and a
 * flag for movement in progress. The level's closing event reaches it through
 * SubscribeHideDropSetting, and its animations report back through StopAnim.
 */
#pragma once

#include "core/Quillmere.h"
#include "engine/animation/Animator.h"
#include "engine/ui/Button.h"
#include "engine/ui/Image.h"

namespace Quillmere {

class AnalyticsService;
class GUIScreen;

// Music, sound, vibration and the way out of a level. A press anywhere else closes it.
class SettingsDropDown : public Component {
public:
    // Idle is closed and at rest, Showing is opening or open, and Hide lasts while the closing
    // animation runs.
    enum class DropDownStateEnum { Idle, Showing, Hide };

    static void Describe(TypeBuilder& type);
    void SubscribeHideDropSetting(bool isSubscribe);
    void ForceHide();
    void StopAnim();

protected:
    void OnStart() override;
    void OnEnable() override;

private:
    void Toggle();
    void PlayState();
    void SwitchMusic();
    void SwitchSound();
    void SwitchVibration();
    void UpdateImages();
    void ExitLevel();

    Ref<Animator> _animator;
    Ref<Button> _settingButton, _musicButton, _soundButton, _vibrationButton, _exitLevelButton;
    Ref<Image> _musicImage, _soundImage, _vibrationImage;
    Shared<Sprite> _musicOn, _musicOff, _soundOn, _soundOff, _vibrationOn, _vibrationOff;
    Ref<GUIScreen> _currentScreen;
    Ref<AnalyticsService> _analyticsService;
    DropDownStateEnum _currentState = DropDownStateEnum::Idle;
    // True from PlayState until StopAnim; the button handlers do nothing meanwhile.
    bool _isPlayingAnim = false;
};

} // namespace Quillmere
