#pragma once

#include "core/sound/ClipType.h"
#include "engine/animation/Tween.h"
#include "engine/ui/Image.h"
#include "minigames/MiniGameTutorialScreen.h"
#include "minigames/raise/GameRaiseObject.h"

namespace Quillmere {

// A card full of things flies in, and the player clears it.
class MiniGameRaiseScreen : public MiniGameTutorialScreen {
public:
    static void Describe(TypeBuilder& type);

protected:
    void OnCreate() override;
    void OnShow() override;
    void PlaceTutorial() override;

private:
    void FlyIn();
    void SetObjectComplete();
    Task<> HideAnimation();

    Array<Ref<GameRaiseObject>> _gameRaiseObjects;
    Ref<Image> _photoImage; // grows at the end
    Ref<Object> _contentTransform, _finalPosition, _hintText;
    float _showTimeScale = 0.5f, _timePhotoScale = 0.25f;
    bool _useRaiseSound = false;
    ClipType _raiseSound{};
    int _currentObjectsCompleted = 0;
};

} // namespace Quillmere
