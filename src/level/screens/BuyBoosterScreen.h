#pragma once

#include "level/screens/BuyBoosterItem.h"
#include "ui/WindowScreen.h"

namespace Quillmere {

struct BoosterInfo;

// Sells packs of a booster that the player has run out of: in a row each, or side by side in a small window.
class BuyBoosterScreen : public WindowScreen {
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
    void ShowPacks(const std::vector<Ref<BuyBoosterItem>>& rows, const Shared<Sprite>& icon);
    void ShowSmallTexts(int packs);
    void FitPanel(int packs);

    Ref<Animator> _anim;
    Ref<Object> _panel, bgObject, smallBgObject;
    Ref<Object> descriptionUpPos, descriptionCenterPos; // of the small window, for several packs or one
    std::vector<Ref<BuyBoosterItem>> _buyBoosterItems, _buyBoosterItemsSmall;
    Ref<Image> _boosterImage, _boosterImageSmall;
    Ref<Text> _boosterName, _boosterNameSmall, _boosterDescriptionText, _boosterDescriptionTextSmall;
    Ref<Text> _boosterCountSmall;
    Ref<Button> _closeButton;
    bool _useSmallContent = false;
    Shared<BoosterInfo> _boosterInfo;
};

} // namespace Quillmere
