#pragma once

#include "core/Quillmere.h"
#include "engine/data/Record.h"

#include <string>

namespace Quillmere {

// A record of the level in play that outlives the program's end. It is stored as a plain mirror of itself.
struct IRestored {
    virtual ~IRestored() = default;
    virtual Shared<Record> SerializableObject() const = 0; // what the restore file fills
    virtual void Reset() = 0;                              // to a fresh mirror
    virtual void Restore() = 0;                            // out of the mirror
    virtual Shared<Record> Serialize() = 0;                // into the mirror
};

// Makes it what the text of its mirror says. The place is named in errors.
void ReadRestored(IRestored& record, const std::string& json, const std::string& place);

} // namespace Quillmere
