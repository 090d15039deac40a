#pragma once

#include "engine/animation/Particles.h"
#include "minigames/eraser/Dragger.h"
#include "minigames/eraser/Paint.h"

namespace Quillmere {

// Rubs a layer off under the finger, and tells when enough of it is gone.
class GameEraser : public Component {
public:
    static void Describe(TypeBuilder& type);
    Ref<Quillmere::Dragger> Dragger() const { return dragger; }
    void Init(Action firstClickAction, Action gameComplete);
    void ClickAvailable() { dragger->isCanClick = true; } // not before

protected:
    void OnDisable() override;

private:
    void OnDown(bool isDown);
    void OnDrag(Vector2 position);
    void OnRelease();
    void UpdatePositionForDustContainer(PointerEvent event);

    Shared<Sprite> targetTexture;
    Ref<Paint> paint;
    Ref<Quillmere::Dragger> dragger;
    Ref<Particles> _dustContainer;
    Vector2 lastPaintPoint;
    Action _firstClickAction, _gameComplete;
};

} // namespace Quillmere
