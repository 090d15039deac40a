/*
 * Brings in the logo of the start screen and tells the caller when that is over. StartAnimation
 * either plays the appearance clip, at whose end EndAnimation starts the move, or starts the move
 * at once. It then waits for a flag that is raised when the black has faded.
 */
#include "ui/screens/GameLogo.h"

#include "core/sound/SoundManager.h"
#include "engine/animation/Tween.h"
#include "engine/async/Scheduler.h"
#include "engine/ui/Image.h"

#include <algorithm>

namespace Quillmere {

void GameLogo::Describe(TypeBuilder& type) {
    FIELDS(type.Base<Component>(), GameLogo, _anim, _logoObject, _startLogoContainer, _lastLogoContainer,
           _lastScale)
        .Method("EndAnimation", &GameLogo::EndAnimation)
        .Method("PlayAppearanceSound", &GameLogo::PlayAppearanceSound)
        .Awaits("Appearance", "EndAnimation");
}

Task<> GameLogo::StartAnimation(bool isKnown) {
    _isAnimateCompleted = false;
    co_await NextFrame();
    if (isKnown)
        TransferLogoToNewContainer(1, 0.4f, 0.4f);
    else
        _anim->Play("Appearance");
    while (!_isAnimateCompleted) co_await NextFrame();
}

void GameLogo::PlayAppearanceSound() { SoundManager::PlayEffect(ClipType::AppearanceSplash); }

// The black is whole while its value is above 1.
void GameLogo::TransferLogoToNewContainer(float darkness, float fade, float move) {
    _anim->Play("Waiting"); // its last clip would keep the size
    _logoObject->SetParent(_lastLogoContainer);
    if (auto black = _startLogoContainer->Get<Image>()) {
        // The value may start above 1 while alpha is capped there. From 1.3 over 0.9 s, an even
        // run keeps full black for 0.3 / 1.3 of the time, about 0.2 s, and then fades.
        Tween::Value(this, darkness, 0, fade, [black](float alpha) {
            black->color.a = std::min(alpha, 1.f);
        }).OnEnd({this, [this] {
                      // The fade alone decides the end. The move must not take longer: it has 0.7
                      // s against 0.9 s, or 0.4 s against 0.4 s.
                      _isAnimateCompleted = true;
                      _startLogoContainer->SetActive(false);
                      if (SoundManager::Exists()) SoundManager::Instance()->Play(ClipType::SplashTrack, true);
                  }});
    }
    Tween::Scale(_logoObject, {_lastScale, _lastScale}, move).Ease(Easing::InOutSine);
    Tween::AnchorY(_logoObject, 0, move).Ease(Easing::InOutSine);
}

} // namespace Quillmere
