#pragma once

#include "level/BoostersConfig.h"
#include "level/screens/HintButton.h"

namespace Quillmere {

class BoosterLockPanel;
class BoosterService;
class CurrencyService;
class SessionGameBoardInfo;
struct SettingData;
class SmartHintArrow;

// The row of boosters of a level, a word-connect or a daily one.
class BoostersContainer : public Component {
public:
    struct BoosterContainer {
        BoosterType _type{};
        Ref<Object> _container;
        static void Describe(TypeBuilder& type) { FIELDS(type, BoosterContainer, _type, _container); }
    };

    static void Describe(TypeBuilder& type);
    void Initialize(); // once a screen
    void Setup();      // at each start of a level
    Ref<Object> GetBoosterTransform(BoosterType type) const;
    Ref<HintButton> GetButton(BoosterType type) const;
    void TryHideInfoPanel();
    // The next use, on a daily level.
    void SetTutorialBoosterFree(bool isFree) { _isTutorialBoosterFree = isFree; }
    void StartSmartHint() {} // the wheel has its own hint by then
    void StopSmartHint();
    const std::vector<Ref<HintButton>>& BoosterList() const { return _boosterButtons; }

private:
    static constexpr const char *_ADS_ICON_KEY = "icn.ads", *_ADS_LABEL_TEXT_KEY = "energy.dialog.look_ads";

    void CreateBoosters();
    void SetupBoosterButtonView(const Ref<HintButton>& button);
    void ShowWithoutAny(const Ref<HintButton>& button);
    void ShowCost(const Ref<HintButton>& button);
    bool IsBoosterAdsUseEnabled(BoosterType type) const;
    Routine ShowEffects();
    void OnBoosterCountChanged(BoosterType type, int count);
    void OnMistake();
    void OnBoosterButtonClicked(Ref<HintButton> button, BoosterType type);
    void UseOnWordConnect(const Ref<HintButton>& button, BoosterType type);
    void UseOnDailyLevel(const Ref<HintButton>& button, BoosterType type);
    void UseForVideo(Ref<HintButton> button, BoosterType type);
    void Buy(const Ref<HintButton>& button, BoosterType type);
    const BuyBoosterInformation::BoosterCostInfo* FirstCost(BoosterType type) const; // or null
    bool CanPay(int cost) const; // else the diamond shop opens
    void Use(const Ref<HintButton>& button, BoosterType type);
    void CreateBoosterLockPanel(const Ref<HintButton>& target);

    Ref<HintButton> _boosterPrefab, _previousTarget;
    Ref<BoosterLockPanel> _lockPanelPrefab, _shiftedLockPanelPrefab, currentPanel;
    Ref<Button> _lastButton; // at the end of the row, where a panel must lean inwards
    Ref<SmartHintArrow> _smartHintArrow;
    Ref<Object> lockPanelParent;
    std::vector<BoosterContainer> _boosterContainers;
    std::vector<Ref<HintButton>> _boosterButtons;
    Shared<SettingData> _settingData;
    Shared<BoostersConfig> _boostersConfig;
    Ref<SessionGameBoardInfo> _sessionGameBoardInfo;
    Ref<BoosterService> _boosterService;
    Ref<CurrencyService> _currencyService;
    Routine _effects;
    bool _isTutorialBoosterFree = false;
};

} // namespace Quillmere
