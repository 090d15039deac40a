#pragma once

#include "events/ButterflyObject.h"

namespace Quillmere {

class WordBoardCell;

// Shows and moves the item on the board, of which there is one at a time.
class ButterflyAnimation : public Entity {
public:
    void Initialize();
    Task<> CreateButterflyObject(Ref<Object> container, Ref<WordBoardCell> cell, Shared<Sprite> sprite);
    Task<> StartAnimationAsync(Ref<Object> target);          // to another cell
    Task<> StartCollectedAnimationAsync(Ref<Object> target); // a copy flies into the target
    void StopAnimate();
    void Dispose();

private:
    Task<> Swell(Ref<Object> flyer);

    Ref<ButterflyObject> _butterflyPrefab, _currentButterflyObj;
    Tween _activeTween;
};

} // namespace Quillmere
