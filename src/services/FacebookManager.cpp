/*
 * Guards the way between the save and the CloudStore, where each document is kept under the
 * player's firebase id. Writing needs both the connected flag in the preferences and an id, while
 * reading asks the store directly.
 */
#include "services/FacebookManager.h"

#include "core/data/Data.h"
#include "engine/data/JsonWriter.h"
#include "engine/data/Log.h"
#include "engine/platform/Preferences.h"
#include "services/CloudStore.h"

namespace Quillmere {

bool FacebookManager::IsFacebookConnected() const { return Preferences::Int("facebook_connected") == 1; }

// An empty id is logged and answered with false, without asking the store.
Task<bool> FacebookManager::SaveExists(std::string firebaseUid) {
    if (!firebaseUid.empty()) co_return co_await Part<CloudStore>().Exists(firebaseUid);
    Log::Error("user {} not found", firebaseUid);
    co_return false;
}

Task<std::string> FacebookManager::LoadDataFromServer(std::string firebaseUid) {
    co_return co_await Part<CloudStore>().Load(firebaseUid);
}

void FacebookManager::SaveDataToServer(const Data& data) {
    if (!IsFacebookConnected()) return;
    const std::string& id = data.userData->firebaseId;
    // The id is the key of the document, so without one there is no place to save to.
    if (id.empty())
        return Log::Error("Error: don't save data to server. User ID empty. Need authorization in profile.");
    Log::Info("Save data to server. FirebaseID: {}", id);
    Part<CloudStore>().Save(id, WriteJson(data));
}

} // namespace Quillmere
