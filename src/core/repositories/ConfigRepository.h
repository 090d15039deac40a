/*
 * Gives the program one place to reach its configuration objects, held as shared pointers. The
 * public fields that the core, offers and UI repositories use must be filled before the second
 * start-up pass, because those repositories read them there. The loading templates read a config
 * from resources by its class name or a given name, and one of them can also enter it in the
 * ConfigBase list, which AvailableConfigs shows.
 */
#pragma once

#include "core/configs/ConfigBase.h"
#include "core/repositories/IRepository.h"

#include <concepts>

namespace Quillmere {

// Declared only, so code that reads inside a config must include that config's own header, as
// OffersRepository.cpp does for the offers.
struct AdsMultiRewardConfig;
struct ArtifactsInfoConfig;
class AutoTutorialConfig;
class BalanceConfig;
struct BoostersConfig;
class ChestsConfig;
class CoreEventsConfig;
struct DailyLevelsConfig;
class DailyRewardConfig;
struct EnergyShopConfig;
struct EpisodesConfig;
struct ExtraWordsConfig;
class GameSettings;
class HomesConfig;
class MainConfig;
class MessagesConfig;
struct NewUserFlowConfig;
class OffersConfig;
struct OfferwallSetting;
struct PiggyBankConfig;
class PurchaseConfig;
class RenovationBalanceConfig;
struct RewardSpritesConfig;
struct ScoreSettingsConfig;
struct ScreensSettingsConfig;
class ShopViewConfig;
struct SmartHintsConfig;
struct SpritesConfig;
class TalkerInfoConfig;
class TaskConfig;
struct TutorialConfigs;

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
    // Qualified because the field has the same name as its class and hides it in this scope.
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

    Shared<EpisodesConfig> Episodes();
    Shared<SpritesConfig> Sprites();
    Shared<DailyLevelsConfig> DailyLevels();
    Shared<HomesConfig> Homes();
    Shared<MainConfig> MainLevels();
    Shared<RewardSpritesConfig> RewardSprites();

    void Initialize() override;
    void OnDataInitialized(DataController&) override {}

    // Throws when the list holds none of exactly that class.
    template <class T> Shared<T> GetConfig();
    // From the file named after its class, unless another name is given; remotely changeable when in the
    // list.
    template <class T>
    Shared<T> LoadConfig(std::same_as<bool> auto isAddToList, const std::string& customName = "") {
        // The flag has to be a real bool. A plain bool parameter would also accept a string
        // literal, and a call that gives only a folder would then land here instead of in the
        // overload below.
        auto config =
            customName.empty() ? ConfigBase::LoadConfig<T>() : Resources::Load<T>("configs/" + customName);
        // Needs _configBase to be set by now; with false it is not touched here.
        if (isAddToList) _configBase->AddConfig(config);
        return config;
    }
    // Joins folder and class name, so folder "a" and a class named B load "a/B". The result is not
    // entered in the list.
    template <class T> Shared<T> LoadConfig(const std::string& folder) {
        return Resources::Load<T>(folder + "/" + ReadableName(typeid(T)));
    }
    const std::vector<Shared<Record>>& AvailableConfigs() const { return _configBase->AllListConfigs(); }

private:
    // Takes the cache field by reference, so that the loaded config can stay there for later
    // calls.
    template <class T> Shared<T> Lazy(Shared<T>& cached);

    Shared<ConfigBase> _configBase;
    Shared<EpisodesConfig> _episodes;
    Shared<SpritesConfig> _sprites;
    Shared<DailyLevelsConfig> _dailyLevels;
    Shared<HomesConfig> _homes;
    Shared<MainConfig> _mainLevels;
    Shared<RewardSpritesConfig> _rewardSprites;
};

} // namespace Quillmere
