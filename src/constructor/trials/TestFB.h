/*
 * Offers login, check and logout as plain calls around one coroutine.
 */
#pragma once

#include "core/Quillmere.h"

namespace Quillmere {

// Tries out the login with the social network.
class TestFB : public Component {
public:
    static void Describe(TypeBuilder& type) { type.Base<Component>(); }
    void LogIn();
    void CheckLogin();
    void LogOut();
    const std::string& UserId() const { return _userId; }

protected:
    void OnCreate() override;

private:
    Task<> LogInAsync();
    void InitCallback();
    void AuthCallback(bool isLoggedIn);
    // Game time stops while the network hides the game; on return the scale becomes 1, whatever it
    // was before.
    void OnHide(bool isGameShown) { Clock::SetScale(isGameShown ? 1 : 0); }

    std::string _userId;
};

} // namespace Quillmere
