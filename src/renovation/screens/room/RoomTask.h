#pragma once

#include "core/data/RewardEnums.h"
#include "renovation/screens/room/RoomScreenPart.h"
#include "story/hub/TaskConfirmContainer.h"

namespace Quillmere {

class BuildRoomItemButton;
class VisualRoomItem;

// From the press on a task's button to its confirmation. The price is taken at once and comes back if the
// player changes their mind.
class RoomTask : public RoomScreenPart {
public:
    static void Describe(TypeBuilder& type);
    void OnClickBuildButton(Ref<BuildRoomItemButton> buildButton);
    void ShowTaskConfirm(TaskConfirmContainer::TaskConfirmData data);
    void TryUseBuildButton(Ref<VisualRoomItem> roomItem, RewardTypeEnum currencyType, int cost,
                           Ref<Object> currencyIconInButtonPos, bool skipChangeCurrency, bool skipFlyStar);
    void GivePriceBack();

    Ref<TaskConfirm> Bubble() const { return _taskConfirmContainer->Bubble(); }
    int CurrentItemCost() const { return _currentItemCost; }
    Vector2 ButtonPosition() const { return _currentBuildItemPosition; } // in the world

private:
    void FlyPriceTo(const Ref<BuildRoomItemButton>& buildButton);
    void OnNotEnoughCurrencyToBuildItem(RewardTypeEnum currencyType);

    Ref<TaskConfirmContainer> _taskConfirmContainer;
    int _currentItemCost = 0;
    RewardTypeEnum _currentItemCostType{};
    Vector2 _currentBuildItemPosition;
};

} // namespace Quillmere
