/*
 * Names the fields of a conversation and its phrases for the type description, and logs a type set
 * later; the constructor sets it without logging.
 */
#include "renovation/RenovationDialogInfo.h"

#include "engine/data/Log.h"

namespace Quillmere {

void RenovationDialogPhraseInfo::Describe(TypeBuilder& type) {
    FIELDS(type, RenovationDialogPhraseInfo, key, talkerType);
}

void RenovationDialogInfo::Describe(TypeBuilder& type) {
    FIELDS(type, RenovationDialogInfo, _dialogType, phrases);
}

void RenovationDialogInfo::SetDialogType(RenovationDialogType type) {
    Log::Info("Set DialogType {}", NameOf(type));
    _dialogType = type;
}

} // namespace Quillmere
