/*
 * Adds the components, configs and screens of the renovation to the registry it is given, in one
 * chain of calls. It keeps no state of its own, and the fields of a type are not listed here but
 * in that type's own Describe, as with Renovation and RoomContentConfig. The includes are there
 * for the chain, since a class must be declared before it can be named in it.
 */
#include "core/GameTypes.h"

#include "renovation/HomesConfig.h"
#include "renovation/Renovation.h"
#include "renovation/RenovationBalanceConfig.h"
#include "renovation/RoomContentConfig.h"
#include "renovation/map/HousePin.h"
#include "renovation/map/HousesMap.h"
#include "renovation/map/MapHouse.h"
#include "renovation/room/BackgroundHome.h"
#include "renovation/room/BackgroundHomeSpawner.h"
#include "renovation/room/BuildRoomItemButton.h"
#include "renovation/room/RoomItemWithModules.h"
#include "renovation/screens/ChooseVariantPanel.h"
#include "renovation/screens/NewRoomInfoScreen.h"
#include "renovation/screens/RenovationAdditionalRewardProgressBar.h"
#include "renovation/screens/RenovationDialog.h"
#include "renovation/screens/RenovationRewardView.h"
#include "renovation/screens/RoomInfoScreen.h"
#include "renovation/screens/RoomInfoView.h"
#include "renovation/screens/RoomItemButton.h"
#include "renovation/screens/RoomScreen.h"
#include "renovation/screens/ScreenHomeComplete.h"
#include "renovation/screens/room/HomeRooms.h"
#include "renovation/screens/room/HouseCompletion.h"
#include "renovation/screens/room/RoomChests.h"
#include "renovation/screens/room/RoomCleaning.h"
#include "renovation/screens/room/RoomHints.h"
#include "renovation/screens/room/RoomItemBuild.h"
#include "renovation/screens/room/RoomItemChoice.h"
#include "renovation/screens/room/RoomLevelStart.h"
#include "renovation/screens/room/RoomProgress.h"
#include "renovation/screens/room/RoomTask.h"
#include "renovation/screens/room/RoomTutorials.h"

namespace Quillmere {

// RenovationBalanceConfig and RoomContentConfig are added by name, while the records held inside
// them, such as HouseBalance or RoomItemArtInfo, are not added here.
void RegisterRenovationTypes(TypeRegistry& types) {
    // In alphabetical order, which gives a new type one place to go. Room, RenovationPhrase,
    // RoomCurrentBuildItem, RoomItemBuildEffect and VisualRoomItem have no header of their own
    // name above; they come in through the others, so an include that looks spare may still be
    // needed.
    types.Add<BackgroundHome>()
        .Add<BackgroundHomeSpawner>()
        .Add<BuildRoomItemButton>()
        .Add<ChooseVariantPanel>()
        .Add<HomeRooms>()
        .Add<HomesConfig>()
        .Add<HouseCompletion>()
        .Add<HousePin>()
        .Add<HousesMap>()
        .Add<MapHouse>()
        .Add<NewRoomInfoScreen>()
        .Add<Renovation>()
        .Add<RenovationAdditionalRewardProgressBar>()
        .Add<RenovationBalanceConfig>()
        .Add<RenovationDialog>()
        .Add<RenovationPhrase>()
        .Add<RenovationRewardView>()
        .Add<Room>()
        .Add<RoomChests>()
        .Add<RoomCleaning>()
        .Add<RoomContentConfig>()
        .Add<RoomCurrentBuildItem>()
        .Add<RoomHints>()
        .Add<RoomInfoScreen>()
        .Add<RoomInfoView>()
        .Add<RoomItemBuild>()
        .Add<RoomItemBuildEffect>()
        .Add<RoomItemButton>()
        .Add<RoomItemChoice>()
        .Add<RoomItemWithModules>()
        .Add<RoomLevelStart>()
        .Add<RoomProgress>()
        .Add<RoomScreen>()
        .Add<RoomTask>()
        .Add<RoomTutorials>()
        .Add<ScreenHomeComplete>()
        .Add<VisualRoomItem>();
}

} // namespace Quillmere
