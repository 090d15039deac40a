#include "renovation/RenovationDialogInfo.h"

namespace Quillmere {

void RenovationDialogPhraseInfo::Describe(TypeBuilder& type) {
    FIELDS(type, RenovationDialogPhraseInfo, key, talkerType);
}

void RenovationDialogInfo::Describe(TypeBuilder& type) {
    FIELDS(type, RenovationDialogInfo, _dialogType, phrases);
}

} // namespace Quillmere
