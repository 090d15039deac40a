#pragma once

#include "cheats/BaseCheatsView.h"

namespace Quillmere {

// There is nothing to cheat in a room yet.
class RenovationCheatsView : public BaseCheatsView {
public:
    static void Describe(TypeBuilder& type) { type.Base<BaseCheatsView>(); }
};

} // namespace Quillmere
