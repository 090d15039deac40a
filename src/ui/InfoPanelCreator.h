#pragma once

#include "ui/InfoPanel.h"

namespace Quillmere {

// What every owner of gift bubbles does. It says which template serves and may dress a new bubble:
//     class ScoreScreen : public GUIScreen, public InfoPanelCreator { ... };
class InfoPanelCreator : public IInfoPanelCreator {
public:
    void SetRewardInfoForGiftInfoPanel(const Shared<RewardBox>& reward) override { _giftReward = reward; }
    void CreateGiftInfoPanel(const Ref<Object>& target, int value) override;
    void HideGiftInfoPanel(bool isFast) override;
    void OnDestoryGiftInfoPanel() override { _giftInfoPanel = {}; }

protected:
    virtual Ref<InfoPanel> GiftInfoPanelTemplate() const = 0;
    virtual void OnGiftInfoPanelCreated(InfoPanel&, const Ref<Object>& /*target*/, int /*value*/) {}
    const Shared<RewardBox>& GiftReward() const { return _giftReward; } // none for a bubble of words

private:
    Shared<RewardBox> _giftReward;
    Ref<InfoPanel> _giftInfoPanel;
};

} // namespace Quillmere
