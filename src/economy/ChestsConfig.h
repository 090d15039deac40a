/*
 * Bundles the rules and the looks of chests into one described record that hands out both parts.
 */
#pragma once

#include "core/Quillmere.h"
#include "economy/ChestsSettings.h"
#include "economy/ChestsUI.h"

namespace Quillmere {

// Prices, contents and looks of chests.
class ChestsConfig : public Record {
public:
    static void Describe(TypeBuilder& type) { FIELDS(type, ChestsConfig, _chestsSettings, _chestsUI); }
    Shared<ChestsSettings> GetChestsSettings() const { return _chestsSettings; }
    Shared<ChestsUI> GetChestsUI() const { return _chestsUI; }

private:
    // Both parts begin as default objects, so the getters have something to return before data is
    // filled in.
    Shared<ChestsSettings> _chestsSettings = MakeShared<ChestsSettings>();
    Shared<ChestsUI> _chestsUI = MakeShared<ChestsUI>();
};

} // namespace Quillmere
