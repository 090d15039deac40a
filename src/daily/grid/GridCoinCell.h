/*
 * Declares a board piece with a cost and an icon that can shrink away. Setup stores the cost and
 * restores the icon's full size, which a coin needs after it has vanished.
 */
#pragma once

#include "daily/grid/BoardCell.h"
#include "engine/ui/Image.h"

namespace Quillmere {

// A coin among the letters. No puzzle has one yet.
class GridCoinCell : public BoardCell {
public:
    static void Describe(TypeBuilder& type);
    int Cost() const { return cost; }

    void Setup(int newCost);
    void AnimateDisappearance(Action onEnd);
    void AnimateInvisible();
    void AnimateAppearance(float appearanceScale);
    void ViewCoinEffect(bool isActive, Ref<Object> parent);
    void MoveForSpawn(Vector2 toPos, float appearancePos);

private:
    Ref<Object> iconTran;
    Ref<Image> iconImg;
    Ref<Object> _giveCoinEffect;
    int cost = 0;
    // In seconds, and not among the described fields.
    float DISAPPEARANCE_TIME = 0.2f;
};

} // namespace Quillmere
