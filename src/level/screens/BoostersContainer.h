#pragma once

#include "core/data/Data.h"
#include "level/BoostersConfig.h"
#include "level/screens/BoosterLockPanel.h"
#include "level/screens/HintButton.h"

namespace Quillmere {

class BoosterService;
class CurrencyService;
class SessionGameBoardInfo;

// The row of boosters below the wheel.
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
    const std::vector<Ref<HintButton>>& BoosterList() const { return _boosterButtons; }

private:
    void CreateBoosters();
    void SetupBoosterButtonView(const Ref<HintButton>& button);
    void ShowWithoutAny(const Ref<HintButton>& button);
    bool IsBoosterAdsUseEnabled(BoosterType type) const;
    Routine ShowEffects();
    void OnBoosterCountChanged(BoosterType type, int count);
    void OnMistake();
    void OnBoosterButtonClicked(Ref<HintButton> button, BoosterType type);
    void UseOnWordConnect(const Ref<HintButton>& button, BoosterType type);
    void UseForVideo(Ref<HintButton> button, BoosterType type);
    void Buy(const Ref<HintButton>& button, BoosterType type);
    void Use(const Ref<HintButton>& button, BoosterType type);
    void CreateBoosterLockPanel(const Ref<HintButton>& target);

    Ref<HintButton> _boosterPrefab, _previousTarget;
    Ref<BoosterLockPanel> _lockPanelPrefab, currentPanel;
    Ref<Object> lockPanelParent;
    std::vector<BoosterContainer> _boosterContainers;
    std::vector<Ref<HintButton>> _boosterButtons;
    Shared<SettingData> _settingData;
    Shared<BoostersConfig> _boostersConfig;
    Ref<SessionGameBoardInfo> _sessionGameBoardInfo;
    Ref<BoosterService> _boosterService;
    Ref<CurrencyService> _currencyService;
    Routine _effects;
};

} // namespace Quillmere
