#pragma once

#include "shop/screens/OneButtonOffer.h"

namespace Quillmere {

class GameBoosterOneButtonOffer;

// Diamonds in a level. The booster's offer has the same place, and goes before it.
class GameDimondOneButtonOffer : public OneButtonOffer {
public:
    static void Describe(TypeBuilder& type);
    bool CanShow() const override;

protected:
    void Subscribe() override;
    void SetupView() override;

private:
    Ref<Image> _rewardIcon;
    Ref<Text> _badgeLabel; // videos left today
    Ref<GameBoosterOneButtonOffer> _boosterOneButtonOffer;
};

} // namespace Quillmere
