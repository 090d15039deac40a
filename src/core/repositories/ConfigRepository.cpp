#include "core/repositories/ConfigRepository.h"

#include "core/save/DataController.h"

namespace Quillmere {

template <class T> Shared<T> ConfigRepository::GetConfig() {
    for (const auto& one : _configBase->_listConfigs) {
        _configBase->AddConfig(one); // what was passed on the way may be changed remotely
        if (one && typeid(*one) == typeid(T)) return Shared<T>(static_cast<T*>(one.Get()));
    }
    throw std::invalid_argument("Not found " + ReadableName(typeid(T)));
}

void ConfigRepository::Initialize() {
    bool old = DataController::Instance()->getUserData()->oldUser;
    _configBase = Resources::Load<ConfigBase>(old ? "configs/ConfigBase_old" : "configs/ConfigBase");
    auto take = [this]<class T>(Shared<T>& config) { config = GetConfig<T>(); };
    take(Task), take(Offers), take(Chests), take(Balance), take(ShopView), take(Purchase), take(Messages);
    take(Boosters), take(Talker), take(PiggyBank), take(GameSettings), take(EnergyShop), take(CoreEvents);
    take(SmartHints), take(ExtraWords), take(DailyReward), take(AdsReward), take(ArtifactsInfo);
    take(ScoreSettings), take(ScreensSettings), take(RenovationBalance), take(NewUserFlow);
    take(OfferwallSetting), take(Tutorials), take(AutoTutorial);
}

} // namespace Quillmere
