/*
 * Remembers whether one end of a tape has been cut; the flag turns true in Cut and is not reset
 * here.
 */
#pragma once

#include "core/Quillmere.h"
#include "engine/data/Log.h"

namespace Quillmere {

// One end of a tape.
class RopeLineTape : public Component {
public:
    static void Describe(TypeBuilder& type) { type.Base<Component>(); }
    bool IsCut() const { return _isCut; }
    void Cut() {
        Log::Info("Cut");
        _isCut = true;
    }

private:
    bool _isCut = false;
};

} // namespace Quillmere
