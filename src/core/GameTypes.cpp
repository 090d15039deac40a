/*
 * Fills the type registry in one pass: the core types are listed here, and each room adds its own
 * through the function it defines. All of them write to the one registry that the caller passes
 * in.
 */
#include "core/GameTypes.h"

#include "core/AppBehaviour.h"
#include "core/GameManager.h"
#include "core/MainSceneBehaviour.h"
#include "core/ZampUnifiedControl.h"
#include "core/ZampUnifiedCreator.h"
#include "core/configs/BalanceConfig.h"
#include "core/configs/CutSceneConfig.h"
#include "core/configs/SharedConfigs.h"
#include "core/sound/SoundConfig.h"
#include "core/sound/SoundManager.h"
#include "ui/screens/GDPRPopup.h"

namespace Quillmere {

// Sorted by class name without the namespace, so MainSceneBehaviour stands under M. A new core
// type needs its header above and a line here.
static void RegisterCoreTypes(TypeRegistry& types) {
    types.Add<AppBehaviour>()
        .Add<ArtifactsInfoConfig>()
        .Add<BalanceConfig>()
        .Add<CutSceneConfig>()
        .Add<EnergyShopConfig>()
        .Add<GDPRPopup>()
        .Add<GameManager>()
        .Add<Scenes::MainSceneBehaviour>()
        .Add<OfferwallSetting>()
        .Add<RewardSpritesConfig>()
        .Add<SoundConfig>()
        .Add<SoundManager>()
        .Add<SpritesConfig>()
        .Add<ZampUnifiedControl>()
        .Add<ZampUnifiedCreator>();
}

// A new room needs its call here besides its declaration in the header; without the call the
// program still builds, but the types of that room stay unregistered.
void RegisterGameTypes(TypeRegistry& types) {
    RegisterCoreTypes(types);
    RegisterCheatsTypes(types);
    RegisterConstructorTypes(types);
    RegisterDailyTypes(types);
    RegisterEconomyTypes(types);
    RegisterEventsTypes(types);
    RegisterJournalTypes(types);
    RegisterLevelTypes(types);
    RegisterMiniGamesTypes(types);
    RegisterRenovationTypes(types);
    RegisterServicesTypes(types);
    RegisterShopTypes(types);
    RegisterStoryTypes(types);
    RegisterUITypes(types);
}

} // namespace Quillmere
