#pragma once

#include "core/Quillmere.h"

namespace Quillmere {

// Keeps its place beside the board's other parts; boosters act through the controller.
class WordConnectGameBoardBoosters : public Component {
public:
    static void Describe(TypeBuilder& type) { type.Base<Component>(); }
};

} // namespace Quillmere
