#pragma once

#include "core/Quillmere.h"
#include "engine/objects/Object.h"

namespace Quillmere {

// The player's home behind the story.
class BackgroundHomeSpawner : public Component {
public:
    Ref<Object> PhotoForMiniGame; // flies from here to the middle of the screen

    // Cleans the first room up, once in a game.
    void Clean(Action endAction);

    void Load() { Host().SetActive(true); }
    void Disable() { DisableAll(); }
    void DisableAll() { Host().SetActive(false); }

    static void Describe(TypeBuilder& type) {
        FIELDS(type.Base<Component>(), BackgroundHomeSpawner, PhotoForMiniGame);
    }
};

} // namespace Quillmere
