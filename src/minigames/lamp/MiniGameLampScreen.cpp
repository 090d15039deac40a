/*
 * Lets the player drag a lamp's cord down until the light goes on. Grab remembers where the cord
 * was taken, Pull moves it along with the pointer, and Win changes the pictures and closes the
 * screen.
 */
#include "minigames/lamp/MiniGameLampScreen.h"

#include "core/sound/SoundManager.h"
#include "engine/animation/Tween.h"
#include "engine/render/Renderer.h"

namespace Quillmere {

void MiniGameLampScreen::Describe(TypeBuilder& type) {
    FIELDS(type.Base<MiniGameTutorialScreen>(), MiniGameLampScreen, _lampImg, _lampOnSprite,
           _lineDefaultOffset, _line, _darkImg, _darkColorOffLight, _darkColorOnLight, _hintText);
}

void MiniGameLampScreen::OnCreate() {
    MiniGameTutorialScreen::OnCreate();
    _line->InitPointer({this, &MiniGameLampScreen::Grab}, {this, &MiniGameLampScreen::Pull}, {});
    _darkImg->color = _darkColorOffLight;
}

void MiniGameLampScreen::Grab(PointerEvent event) {
    StopTutorial();
    // Keeps the cord from jumping to the pointer: taken 1 above its position, it stays 1 below the
    // pointer in Pull.
    _startOffset = event.world - _line->Host().WorldPosition();
}

void MiniGameLampScreen::Pull(PointerEvent event) {
    // After the win a finger still dragging must not disturb the cord on its way back.
    if (_isWin) return;
    Object& cord = _line->Host();
    cord.SetWorldPosition({cord.WorldPosition().x, event.world.y - _startOffset.y});
    if (cord.LocalPosition().y > Highest) cord.SetLocalPosition({0, Highest});
    if (cord.LocalPosition().y <= 0) Win();
}

void MiniGameLampScreen::Win() {
    SoundManager::PlayEffect(ClipType::Click);
    constexpr float lightsUp = 0.25f;
    Renderer::Dissolve(lightsUp); // all around
    _lampImg->sprite = _lampOnSprite;
    _darkImg->color = _darkColorOnLight;
    SetWon();
    _line->Host().SetLocalPosition({});
    if (_hintText) _hintText->SetActive(false);
    // The cord starts back after 0.25 s and arrives at 0.75 s, well before "Hide" at 1.5 s.
    Tween::MoveLocal(&_line->Host(), {0, _lineDefaultOffset}, 0.5f).Delay(lightsUp);
    PlayAfter(1.5, "Hide");
}

} // namespace Quillmere
