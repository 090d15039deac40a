/*
 * Names the four fields of a progress bar marker for the type description.
 */
#include "economy/MiniBoxInfo.h"

#include "engine/data/Fields.h"

namespace Quillmere {

void MiniBoxInfo::Describe(TypeBuilder& type) {
    FIELDS(type, MiniBoxInfo, _levelToOpen, _positionInProgressbar, _rewardBox, _isComplete);
}

} // namespace Quillmere
