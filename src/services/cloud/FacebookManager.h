#pragma once

#include "core/Singleton.h"
#include "core/save/IConnectBaseData.h"

namespace Quillmere {

class Data;

// Social login, and the copy of the save in the cloud that goes with it.
class FacebookManager : public Singleton<FacebookManager> {
public:
    static constexpr const char* _FACEBOOK_CONNECTED = "facebook_connected";
    // Whether it worked, and the player's ids in the network and in the cloud.
    using ConnectAction = Callback<bool, std::string, std::string>;

    Callback<const Data&> saveDataToServerAction; // none until the cloud is ready
    Ref<IConnectBaseData> connectDataBaseListener;

    static void Describe(TypeBuilder& type) { type.Base<Component>(); }

    void Init();
    void FirebaseInit(); // the cloud is ready
    bool IsFacebookConnected() const;
    void FacebookLogIn(ConnectAction connectAction);
    void FacebookLogOut();
    void FaceConnectToFacebook(); // as the test player, without asking anybody

    Task<bool> SaveExists(std::string firebaseUid);
    Task<std::string> LoadDataFromServer(std::string firebaseUid); // the copy's JSON
    void SaveDataToServer(const Data& data);

private:
    void OnNetworkReady();
    Routine LogIn();
    Routine SignInToCloud(std::string token);
    void TellConnected(bool connected, std::string facebookId, std::string firebaseId);
    void StoreConnected(bool connected);
    void SendStatus(const std::string& state);

    std::string _firebaseUid, _facebookUserId;
    ConnectAction _connectAction;
    Routine _signIn; // the one under way
};

} // namespace Quillmere
