#include "core/GameTypes.h"

#include "services/CheckForDownloadDlc.h"
#include "services/DLCManager.h"
#include "services/FacebookManager.h"

namespace Quillmere {

void RegisterServicesTypes(TypeRegistry& types) {
    types.Add<CheckForDownloadDlc>().Add<DLCManager>().Add<FacebookManager>();
}

} // namespace Quillmere
