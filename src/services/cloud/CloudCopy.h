#pragma once

#include "core/Quillmere.h"
#include "engine/async/Task.h"
#include "engine/base/Callback.h"

#include <string>

namespace Quillmere {

class Data;

// The copy of the save that the cloud keeps for a connected player. One that is ahead is adopted. The save
// goes only to an account whose copy was looked at in this run, so that nothing is written over it unread.
class CloudCopy : public Entity {
public:
    // Tells whether a copy was adopted. At a start nobody waits for it: then it is adopted only until the
    // player goes on to his game.
    void Compare(Callback<bool> loadContent, std::string firebaseId);
    void Cancel(); // nothing is adopted or uploaded until the next comparison
    bool IsKnown(const std::string& firebaseId) const { return !firebaseId.empty() && _known == firebaseId; }

    // At most once in three seconds, and only while the game has the focus.
    Task<> Upload(Shared<Data> data);

private:
    static constexpr double _TRANSFER_DATA_SERVER_COOLDOWN = 3;

    Routine LoadFromServer(Callback<bool> loadContent, std::string firebaseId);
    Task<std::string> FetchFromServer(std::string firebaseId);

    Routine _cloudLoad;
    std::string _known; // the account whose copy was looked at
    bool _canTransferDataToServer = true;
};

} // namespace Quillmere
