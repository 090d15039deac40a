/*
 * Bundles four separate records on chests, so that whoever has the config reaches contents, rules,
 * fixed rewards and looks through one object.
 */
#pragma once

#include "core/Quillmere.h"
#include "economy/chests/ChestsCustomReward.h"
#include "economy/chests/ChestsSettings.h"
#include "economy/chests/ChestsUI.h"

namespace Quillmere {

// Contents, prices and looks of chests.
class ChestsConfig : public Record {
public:
    static void Describe(TypeBuilder& type) {
        FIELDS(type, ChestsConfig, _chestsBalance, _chestsSettings, _chestsCustomReward, _chestsUI);
    }
    Shared<ChestsBalance> GetChestsBalance() const { return _chestsBalance; }
    Shared<ChestsSettings> GetChestsSettings() const { return _chestsSettings; }
    Shared<ChestsCustomReward> GetChestsCustomReward() const { return _chestsCustomReward; }
    Shared<ChestsUI> GetChestsUI() const { return _chestsUI; }

private:
    // Each part begins as a default object instead of an empty pointer, so a getter has something
    // to return before data comes in. The lists inside are then empty, and lookups by size find
    // nothing.
    Shared<ChestsBalance> _chestsBalance = MakeShared<ChestsBalance>();
    Shared<ChestsSettings> _chestsSettings = MakeShared<ChestsSettings>();
    Shared<ChestsCustomReward> _chestsCustomReward = MakeShared<ChestsCustomReward>();
    Shared<ChestsUI> _chestsUI = MakeShared<ChestsUI>();
};

} // namespace Quillmere
