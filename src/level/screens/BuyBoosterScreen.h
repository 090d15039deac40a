#pragma once

#include "level/BoostersConfig.h"
#include "level/screens/BuyBoosterItem.h"
#include "ui/GUIScreen.h"

namespace Quillmere {

// Sells packs of a booster that the player has run out of.
class BuyBoosterScreen : public GUIScreen {
public:
    static void Describe(TypeBuilder& type);
    void UpdateInfo(const Shared<BoosterInfo>& boosterInfo); // before each showing
    void EndAnimateShow() override;
    void Exit();

protected:
    void OnScreenCreated() override;
    void OnShow() override;
    void AnimateHide() override;

private:
    void Close();

    void FitPanel();

    Ref<Animator> _anim;
    Ref<Object> bgObject;
    std::vector<Ref<BuyBoosterItem>> _buyBoosterItems;
    Ref<Image> _boosterImage;
    Ref<Text> _boosterName, _boosterDescriptionText;
    Ref<Button> _closeButton;
    Shared<BoosterInfo> _boosterInfo;
};

} // namespace Quillmere
