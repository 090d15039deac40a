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

namespace Quillmere {

void RegisterRenovationTypes(TypeRegistry& types) {
    types.Add<BackgroundHome>()
        .Add<BackgroundHomeSpawner>()
        .Add<BuildRoomItemButton>()
        .Add<ChooseVariantPanel>()
        .Add<HomesConfig>()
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
        .Add<RoomContentConfig>()
        .Add<RoomCurrentBuildItem>()
        .Add<RoomInfoScreen>()
        .Add<RoomInfoView>()
        .Add<RoomItemBuildEffect>()
        .Add<RoomItemButton>()
        .Add<RoomItemWithModules>()
        .Add<RoomScreen>()
        .Add<ScreenHomeComplete>()
        .Add<VisualRoomItem>();
}

} // namespace Quillmere
