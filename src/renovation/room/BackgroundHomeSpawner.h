#pragma once

#include "core/Quillmere.h"
#include "engine/objects/Object.h"

namespace Quillmere {

class BackgroundHome;

// The player's home behind the hub and the story.
class BackgroundHomeSpawner : public Component {
public:
    static void Describe(TypeBuilder& type);
    void Load(); // shows the selected home
    void Disable() { DisableAll(); }
    void DisableAll();
    void Clean(Action endAction); // the first room, once in a game
    Ref<Object> PhotoForMiniGame() const;

private:
    Array<Ref<BackgroundHome>> _backgroundHomes;
    int currentHomeIndex = 0, currentRoomIndex = 0;
};

} // namespace Quillmere
