#pragma once

namespace Quillmere {

// Tells the publisher where a player comes from. This one is local: it only knows that it was started.
struct Attribution {
    bool isStarted = false;

    void Start() { isStarted = true; }
};

} // namespace Quillmere
