#pragma once

#include "core/Quillmere.h"
#include "economy/ChestsUI.h"

namespace Quillmere {

// Prices, contents and looks of chests.
class ChestsConfig : public Record {
public:
    static void Describe(TypeBuilder& type) { FIELDS(type, ChestsConfig, _chestsUI); }
    Shared<ChestsUI> GetChestsUI() const { return _chestsUI; }

private:
    Shared<ChestsUI> _chestsUI = MakeShared<ChestsUI>();
};

} // namespace Quillmere
