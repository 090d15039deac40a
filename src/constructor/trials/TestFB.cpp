/*
 * Drives a login through the shared SocialNetwork part and logs how it went. OnCreate starts the
 * initialization, which reports to InitCallback; LogIn starts LogInAsync, which waits for the
 * answer and passes it to AuthCallback, where _userId is filled.
 */
#include "constructor/trials/TestFB.h"

#include "engine/data/Log.h"
#include "services/outside/SocialNetwork.h"

namespace Quillmere {

static SocialNetwork& Network() { return Part<SocialNetwork>(); }

void TestFB::OnCreate() {
    // A network that is already initialized is left as it is, so OnHide is not subscribed for this
    // component either.
    if (Network().isInitialized) return;
    Network().GameShown.Add(this, &TestFB::OnHide);
    Network().Initialize({this, &TestFB::InitCallback});
}

void TestFB::InitCallback() {
    if (Network().isInitialized)
        Network().ActivateApp();
    else
        Log::Error("Failed to initialize the social network");
}

void TestFB::LogIn() { LogInAsync(); }

Task<> TestFB::LogInAsync() { AuthCallback(co_await Network().LogIn({"public_profile", "email"})); }

void TestFB::AuthCallback(bool isLoggedIn) {
    if (!isLoggedIn) return Log::Error("User cancelled login");
    _userId = Network().token->userId;
    Log::Info("{}", _userId);
    for (const auto& permission : Network().permissions) Log::Info("{}", permission);
}

void TestFB::CheckLogin() {
    Log::Info("{}", Network().IsLoggedIn() ? "User ID: " + Network().token->userId : "User cancelled login");
}

void TestFB::LogOut() { Network().LogOut(); }

} // namespace Quillmere
