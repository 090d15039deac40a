#pragma once

#include "shop/screens/OneButtonOffer.h"

namespace Quillmere {

class GameDimondOneButtonOffer;
class SessionGameBoardInfo;

// Helps who makes mistakes in a level: a booster that is used at once.
class GameBoosterOneButtonOffer : public OneButtonOffer {
public:
    static void Describe(TypeBuilder& type);
    bool CanShow() const override;
    void HandleView() override { HandleViewAsync(); }

protected:
    void Subscribe() override;
    void SetupView() override;
    void OnRewardVideoCompeted() override;

private:
    Task<> HandleViewAsync();

    Ref<Image> _rewardIcon;
    Ref<GameDimondOneButtonOffer> _dimondOneButtonOffer;
    Ref<SessionGameBoardInfo> _sessionGameBoardInfo;
};

} // namespace Quillmere
