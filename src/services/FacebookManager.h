#pragma once

#include "core/Singleton.h"
#include "core/save/IConnectBaseData.h"

namespace Quillmere {

class Data;

// Social login, and the copy of the save in the cloud that goes with it.
class FacebookManager : public Singleton<FacebookManager> {
public:
    Ref<IConnectBaseData> connectDataBaseListener;

    static void Describe(TypeBuilder& type) { type.Base<Component>(); }

    void Init() { Host().KeepOnSceneChange(); }
    bool IsFacebookConnected() const;
    Task<bool> SaveExists(std::string firebaseUid);
    Task<std::string> LoadDataFromServer(std::string firebaseUid); // the copy's JSON
    void SaveDataToServer(const Data& data);
};

} // namespace Quillmere
