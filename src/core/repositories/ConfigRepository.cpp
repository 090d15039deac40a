/*
 * Gives the game its configurations, in two ways. Initialize picks a base for old or new users and
 * takes a fixed set out of its list, each by its type. Larger or rarer ones are loaded by their
 * getters on first use and then kept. User data must be there before Initialize, as it decides
 * which base is loaded.
 */
#include "core/repositories/ConfigRepository.h"

#include "core/configs/BalanceConfig.h"
#include "core/configs/SharedConfigs.h"
#include "core/data/Data.h"
#include "core/data/RewardItemInfo.h"
#include "core/save/DataController.h"
#include "daily/BoardSettings.h"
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

namespace Quillmere {

// Searches from the start of the list at every call, so with A, B and C in it, taking C registers
// A and B again on the way. The type must match exactly: a class derived from T is passed over. An
// empty entry cannot match.
template <class T> Shared<T> ConfigRepository::GetConfig() {
    for (const auto& one : _configBase->_listConfigs) {
        _configBase->AddConfig(one); // what was passed on the way may be changed remotely
        if (one && typeid(*one) == typeid(T)) return Shared<T>(static_cast<T*>(one.Find()));
    }
    // A missing entry ends Initialize with this exception, and the configurations after it are not
    // taken.
    throw std::invalid_argument("Not found " + ReadableName(typeid(T)));
}

void ConfigRepository::Initialize() {
    bool old = DataController::Instance()->getUserData()->oldUser;
    _configBase = Resources::Load<ConfigBase>(old ? "configs/ConfigBase_old" : "configs/ConfigBase");
    // The type to look for comes from the declared type of the member, so a new configuration
    // needs its member and one more take.
    auto take = [this]<class T>(Shared<T>& config) { config = GetConfig<T>(); };
    take(Task), take(Offers), take(Chests), take(Balance), take(ShopView), take(Purchase), take(Messages);
    take(Boosters), take(Talker), take(PiggyBank), take(GameSettings), take(EnergyShop), take(CoreEvents);
    take(SmartHints), take(ExtraWords), take(DailyReward), take(AdsReward), take(ArtifactsInfo);
    take(ScoreSettings), take(ScreensSettings), take(RenovationBalance), take(NewUserFlow);
    take(OfferwallSetting), take(Tutorials), take(AutoTutorial);
}

// Loads once and keeps the result; while nothing is held, the next call tries again.
template <class T> Shared<T> ConfigRepository::Lazy(Shared<T>& cached) {
    if (!cached) cached = LoadConfig<T>(true);
    return cached;
}

Shared<EpisodesConfig> ConfigRepository::Episodes() {
    // Checks the cache itself, though Lazy does so too, so that chapters are numbered right after
    // the load and not again at each call.
    if (!_episodes) Lazy(_episodes)->NumberChapters();
    return _episodes;
}
// The first caller of each getter bears the time of loading; later ones get the same object.
Shared<SpritesConfig> ConfigRepository::Sprites() { return Lazy(_sprites); }
Shared<DailyLevelsConfig> ConfigRepository::DailyLevels() { return Lazy(_dailyLevels); }
Shared<HomesConfig> ConfigRepository::Homes() { return Lazy(_homes); }
Shared<MainConfig> ConfigRepository::MainLevels() { return Lazy(_mainLevels); }
Shared<RewardSpritesConfig> ConfigRepository::RewardSprites() { return Lazy(_rewardSprites); }

} // namespace Quillmere
