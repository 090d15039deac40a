/*
 * Holds the data of one buildable item of a room: its index and group, icon, name key, dialog and
 * the items its showing can depend on. Values come in through the fields named in Describe or
 * through the Init overloads, and are read back through const getters.
 */
#pragma once

#include "core/Quillmere.h"
#include "engine/render/Sprite.h"
#include "renovation/RenovationDialogInfo.h"
#include "renovation/RoomItemType.h"

namespace Quillmere {

// The task of building one item of a room.
class RoomItemsInfo : public Record {
public:
    static void Describe(TypeBuilder& type);
    void Init(UniqueItemIndex itemIndex) { _itemIndex = itemIndex; }
    // Each Init overload sets one field and leaves the others alone, so their order does not
    // matter.
    void Init(Shared<RenovationDialogInfo> dialog) { _dialogInfo = std::move(dialog); }

    UniqueItemIndex ItemIndex() const { return _itemIndex; }
    const Shared<Sprite>& ActionIcon() const { return _actionIcon; }
    const std::string& NameKey() const { return _nameKey; }
    const Shared<RenovationDialogInfo>& GetDialog() const { return _dialogInfo; } // once it is built
    UniqueItemGroupIndex GroupIndex() const { return _groupIndex; }
    bool UseConditions() const { return _isCanUseConditionShowItem; }
    const std::vector<UniqueItemIndex>& ConditionsToShow() const { return _conditionItemBuildedIndex; }

private:
    UniqueItemIndex _itemIndex{};
    Shared<Sprite> _actionIcon;
    std::string _nameKey;
    // Starts as a default dialog, so GetDialog has an object to return before Init puts another
    // here.
    Shared<RenovationDialogInfo> _dialogInfo = MakeShared<RenovationDialogInfo>();
    UniqueItemGroupIndex _groupIndex{};
    bool _isCanUseConditionShowItem = false;
    std::vector<UniqueItemIndex> _conditionItemBuildedIndex; // must be built before it
};

} // namespace Quillmere
