#pragma once

#include "core/data/RewardEnums.h"
#include "engine/animation/Animator.h"
#include "engine/base/Event.h"
#include "engine/ui/Button.h"
#include "engine/ui/Image.h"
#include "engine/ui/Text.h"

namespace Quillmere {

// The energy in the top bar. A tap leads to where more is sold.
class EnergyPanel : public Component {
public:
    Event<> PanelClicked;

    static void Describe(TypeBuilder& type);
    Ref<Engine::Button> Button() const { return _energyInfoButton; }
    void UpdateCurrentEnergy(int currentEnergy, int energyMax);
    void UpdateEnergyTimer(float energyTimerSecond);
    void SetIsInfinity(bool value);
    void OnCurrencyChanged(RewardTypeEnum rewardType, int value);
    void PlayAddAnimation(Action endAddAnimAction); // the new count shows at its end
    void EndAddAnimation();

    // Infinite energy as an amount: its hours, else its minutes, else its seconds.
    static std::string GetTimeStringForReward(float t, bool isNeedMilli, bool isNeedSecond);

protected:
    void OnEnable() override;
    void OnStart() override;

private:
    void ShowEnergy(int currentEnergy, int energyMax);
    void ShowTimer(bool isShown);
    void OnClicked();
    bool CanOpenShop() const;

    Ref<Object> _defaultEnergyPanel, _infinityEnergyPanel, _timePanel;
    Ref<Text> _energyCountText, _energyTimerText;
    Ref<Engine::Button> _energyInfoButton;
    Ref<Image> _slider;
    Ref<Animator> _anim;
    bool ignoreButton = false;

    Action _endAddAnimAction;
    int _maxEnergy = -1, _currentEnergy = 0;
    bool _currentEnergyWasUpdated = false;
};

} // namespace Quillmere
