#pragma once

#include "core/Quillmere.h"
#include "engine/animation/Animator.h"
#include "engine/ui/Image.h"
#include "engine/ui/Text.h"

namespace Quillmere {

// The piggy bank on the level-completed screen. Its "Appearance" clip asks whether it fills.
class PiggyBankContainer : public Component {
public:
    static void Describe(TypeBuilder& type);
    static int RewardForLevel();

    void SimpleActivate();
    void StartFill(int value);
    void ShowFill(int added, bool isFull); // of what is in the bank already
    void FullBadjEnable(bool enable);
    void AnimateShow();
    void AnimateHide();
    void TryStartFillAnim();
    void EndFill();
    void PlayCoinsSound();

protected:
    void OnStart() override;

private:
    Ref<Animator> anim;
    Ref<Object> badjFull;
    Ref<Text> addCountText;
    Ref<Image> _fillCurrencyIcon_1, _fillCurrencyIcon_2, _addedCurrencyIcon;
    Shared<Sprite> _coinSprite, _gemsSprite;
    bool _isDropCoins = false; // it was too full for the last ones
    bool _needUseFillAnim = false;
};

} // namespace Quillmere
