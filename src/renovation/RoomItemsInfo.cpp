/*
 * Names the fields of a room item's record to the type builder through FIELDS.
 */
#include "renovation/RoomItemsInfo.h"

namespace Quillmere {

void RoomItemsInfo::Describe(TypeBuilder& type) {
    FIELDS(type, RoomItemsInfo, _itemIndex, _actionIcon, _nameKey, _dialogInfo, _groupIndex,
           _isCanUseConditionShowItem, _conditionItemBuildedIndex);
}

} // namespace Quillmere
