#pragma once

#include "core/Quillmere.h"
#include "engine/data/Record.h"

namespace Quillmere {

// A record of the level in play that outlives the program's end. It is stored as a plain mirror of itself.
struct IRestored {
    virtual ~IRestored() = default;
    virtual Shared<Record> SerializableObject() const = 0; // what the restore file fills
    virtual void Reset() = 0;                              // to a fresh mirror
    virtual void Restore() = 0;                            // out of the mirror
    virtual Shared<Record> Serialize() = 0;                // into the mirror
};

} // namespace Quillmere
