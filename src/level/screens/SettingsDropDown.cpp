/*
 * Opens and closes a small settings panel by animation and lets its buttons flip music, sound and
 * vibration or leave the level. _currentState says where the panel is heading and _isPlayingAnim
 * blocks presses on the way; StopAnim ends each movement and frees the buttons again. The switches
 * change the stored setting first and then redraw the icons from it, so the icons hold no state of
 * their own.
 */
#include "level/screens/SettingsDropDown.h"

#include "core/GameManager.h"
#include "core/data/Data.h"
#include "core/save/DataController.h"
#include "core/services/GlobalServiceBase.h"
#include "core/sound/SoundManager.h"
#include "level/GameController.h"
#include "level/screens/LevelScreen.h"
#include "services/analytics/AnalyticsService.h"
#include "ui/GUIController.h"

namespace Quillmere {

// Show and Hide are both tied to StopAnim, which must run at their end: otherwise _isPlayingAnim
// stays true and every button here goes dead.
void SettingsDropDown::Describe(TypeBuilder& type) {
    FIELDS(type.Base<Component>(), SettingsDropDown, _animator, _settingButton, _musicButton, _soundButton,
           _vibrationButton, _exitLevelButton, _musicImage, _soundImage, _vibrationImage, _musicOn, _musicOff,
           _soundOn, _soundOff, _vibrationOn, _vibrationOff)
        .Method("StopAnim", &SettingsDropDown::StopAnim)
        .Awaits("Show", "StopAnim")
        .Awaits("Hide", "StopAnim");
}

void SettingsDropDown::OnStart() {
    // Taken once at start; its CanUseButton later decides whether the panel may open or the level
    // be left.
    _currentScreen = GUIController::Instance()->CurrentScreen();
    _analyticsService = Service<AnalyticsService>();
    _settingButton->clicked.Add(this, &SettingsDropDown::Toggle);
    _musicButton->clicked.Add(this, &SettingsDropDown::SwitchMusic);
    _soundButton->clicked.Add(this, &SettingsDropDown::SwitchSound);
    // The vibration button is optional, so a layout may do without it.
    if (_vibrationButton) _vibrationButton->clicked.Add(this, &SettingsDropDown::SwitchVibration);
    _exitLevelButton->clicked.Add(this, &SettingsDropDown::ExitLevel);
}

// Being switched off can cut an animation short before StopAnim, so the state, lock and pose start
// afresh here.
void SettingsDropDown::OnEnable() {
    _currentState = DropDownStateEnum::Idle;
    _isPlayingAnim = false;
    _animator->Play("Idle");
    UpdateImages();
}

void SettingsDropDown::SubscribeHideDropSetting(bool isSubscribe) {
    auto& closing = GameManager::Instance()->GameController()->OnHideDropSettingAction;
    // Removing first keeps a repeated subscribe from adding ForceHide twice; with isSubscribe
    // false the removal is the whole job.
    closing.Remove(this, &SettingsDropDown::ForceHide);
    if (isSubscribe) closing.Add(this, &SettingsDropDown::ForceHide);
}

void SettingsDropDown::PlayState() {
    _animator->Play(_currentState == DropDownStateEnum::Showing ? "Show" : "Hide");
    _isPlayingAnim = true;
}

void SettingsDropDown::Toggle() {
    if (!_currentScreen->CanUseButton() || _isPlayingAnim) return;
    SoundManager::PlayEffect(ClipType::Click);
    // Both Idle and Hide lead to Showing, so the first press after OnEnable opens the panel.
    _currentState =
        _currentState == DropDownStateEnum::Showing ? DropDownStateEnum::Hide : DropDownStateEnum::Showing;
    PlayState();
}

// Ignores _isPlayingAnim on purpose of closing even a panel that is still opening. If it is closed
// or closing already, nothing happens.
void SettingsDropDown::ForceHide() {
    if (_currentState != DropDownStateEnum::Showing) return;
    _currentState = DropDownStateEnum::Hide;
    PlayState();
}

void SettingsDropDown::StopAnim() {
    // Hide is a passing state and settles to Idle, while Showing remains, since it also stands for
    // an open panel.
    if (_currentState == DropDownStateEnum::Hide) _currentState = DropDownStateEnum::Idle;
    _isPlayingAnim = false;
}

void SettingsDropDown::SwitchMusic() {
    if (_isPlayingAnim) return;
    auto sounds = SoundManager::Instance();
    sounds->SetGlobalMusicVolume(!sounds->IsMusicOn());
    UpdateImages();
}

void SettingsDropDown::SwitchSound() {
    if (_isPlayingAnim) return;
    auto sounds = SoundManager::Instance();
    sounds->SetGlobalSoundVolume(!sounds->IsSoundEffectsOn());
    UpdateImages();
}

void SettingsDropDown::SwitchVibration() {
    if (_isPlayingAnim) return;
    auto settings = DataController::Instance()->GetSettingData();
    // Flips the shared settings object directly, where music and sound go through the sound
    // manager.
    settings->useVibrations = !settings->useVibrations;
    UpdateImages();
}

void SettingsDropDown::UpdateImages() {
    auto sounds = SoundManager::Instance();
    _musicImage->sprite = sounds->IsMusicOn() ? _musicOn : _musicOff;
    _soundImage->sprite = sounds->IsSoundEffectsOn() ? _soundOn : _soundOff;
    // Without the image or either sprite the vibration icon is left as it is.
    if (_vibrationImage && _vibrationOn && _vibrationOff)
        _vibrationImage->sprite =
            DataController::Instance()->GetSettingData()->useVibrations ? _vibrationOn : _vibrationOff;
}

void SettingsDropDown::ExitLevel() {
    if (!_currentScreen->CanUseButton() || _isPlayingAnim) return;
    _analyticsService->CreateEvent(Events::ButtonPressed)
        .AddParameter(Parameters::ButtonName, "exit")
        .AddParameter(Parameters::ScreenName, "game")
        .SendEvent();
    LevelScreen::ExitCurrentLevel();
    // Runs after the exit request, so the panel closes as well if it is open.
    ForceHide();
}

} // namespace Quillmere
