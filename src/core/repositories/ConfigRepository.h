#pragma once

#include "core/configs/BalanceConfig.h"
#include "core/configs/ConfigBase.h"
#include "core/configs/SharedConfigs.h"
#include "core/repositories/IRepository.h"
#include "daily/DailyLevelsConfig.h"
#include "daily/GameSettings.h"
#include "economy/chests/ChestsConfig.h"
#include "economy/dailybonus/DailyRewardConfig.h"
#include "events/CoreEventsConfig.h"
#include "level/BoostersConfig.h"
#include "level/ExtraWordsConfig.h"
#include "level/MainConfig.h"
#include "level/ScoreSettingsConfig.h"
#include "level/ScreensSettingsConfig.h"
#include "renovation/HomesConfig.h"
#include "renovation/RenovationBalanceConfig.h"
#include "services/ads/AdsMultiRewardConfig.h"
#include "shop/OffersConfig.h"
#include "shop/PiggyBankConfig.h"
#include "shop/PurchaseConfig.h"
#include "shop/ShopViewConfig.h"
#include "story/configs/EpisodesConfig.h"
#include "story/configs/MessagesConfig.h"
#include "story/configs/TalkerInfoConfig.h"
#include "story/configs/TaskConfig.h"
#include "ui/tutorial/AutoTutorialConfig.h"
#include "ui/tutorial/NewUserFlowConfig.h"
#include "ui/tutorial/SmartHintsConfig.h"
#include "ui/tutorial/TutorialConfigs.h"

#include <concepts>

namespace Quillmere {

// Every configuration object. Most are there from the start; the last six are read when first asked for.
class ConfigRepository : public IRepository {
public:
    Shared<TaskConfig> Task;
    Shared<OffersConfig> Offers;
    Shared<ChestsConfig> Chests;
    Shared<BalanceConfig> Balance;
    Shared<ShopViewConfig> ShopView;
    Shared<PurchaseConfig> Purchase;
    Shared<MessagesConfig> Messages;
    Shared<BoostersConfig> Boosters;
    Shared<TalkerInfoConfig> Talker;
    Shared<PiggyBankConfig> PiggyBank;
    Shared<Quillmere::GameSettings> GameSettings;
    Shared<EnergyShopConfig> EnergyShop;
    Shared<CoreEventsConfig> CoreEvents;
    Shared<SmartHintsConfig> SmartHints;
    Shared<ExtraWordsConfig> ExtraWords;
    Shared<DailyRewardConfig> DailyReward;
    Shared<AdsMultiRewardConfig> AdsReward;
    Shared<ArtifactsInfoConfig> ArtifactsInfo;
    Shared<ScoreSettingsConfig> ScoreSettings;
    Shared<ScreensSettingsConfig> ScreensSettings;
    Shared<RenovationBalanceConfig> RenovationBalance;
    Shared<NewUserFlowConfig> NewUserFlow;
    Shared<Quillmere::OfferwallSetting> OfferwallSetting;
    Shared<TutorialConfigs> Tutorials;
    Shared<AutoTutorialConfig> AutoTutorial;

    Shared<EpisodesConfig> Episodes() { return Lazy(_episodes); }
    Shared<SpritesConfig> Sprites() { return Lazy(_sprites); }
    Shared<DailyLevelsConfig> DailyLevels() { return Lazy(_dailyLevels); }
    Shared<HomesConfig> Homes() { return Lazy(_homes); }
    Shared<MainConfig> MainLevels() { return Lazy(_mainLevels); }
    Shared<RewardSpritesConfig> RewardSprites() { return Lazy(_rewardSprites); }

    void Initialize() override;
    void OnDataInitialized(DataController&) override {}

    // Throws when the list holds none of exactly that class.
    template <class T> Shared<T> GetConfig();
    // From the file named after its class, unless another name is given; remotely changeable when in the
    // list.
    template <class T>
    Shared<T> LoadConfig(std::same_as<bool> auto isAddToList, const std::string& customName = "") {
        auto config =
            customName.empty() ? ConfigBase::LoadConfig<T>() : Resources::Load<T>("configs/" + customName);
        if (isAddToList) _configBase->AddConfig(config);
        return config;
    }
    template <class T> Shared<T> LoadConfig(const std::string& folder) {
        return Resources::Load<T>(folder + "/" + ReadableName(typeid(T)));
    }
    const std::vector<Shared<Record>>& AvailableConfigs() const { return _configBase->AllListConfigs(); }

private:
    template <class T> Shared<T> Lazy(Shared<T>& cached) {
        if (!cached) cached = LoadConfig<T>(true);
        return cached;
    }

    Shared<ConfigBase> _configBase;
    Shared<EpisodesConfig> _episodes;
    Shared<SpritesConfig> _sprites;
    Shared<DailyLevelsConfig> _dailyLevels;
    Shared<HomesConfig> _homes;
    Shared<MainConfig> _mainLevels;
    Shared<RewardSpritesConfig> _rewardSprites;
};

} // namespace Quillmere
