/*
 * Declares a variant of the out-of-energy screen that changes what it shows and where going on
 * leads.
 */
#pragma once

#include "economy/energy/OutOfEnergyScreen.h"
#include "engine/ui/Image.h"
#include "engine/ui/Text.h"

namespace Quillmere {

// Energy is short, and a chest may hold some.
class EnergyHintScreen : public OutOfEnergyScreen {
public:
    static void Describe(TypeBuilder& type);

protected:
    void OnShow() override;
    void GoOn(bool isLevelCompleted) override;

private:
    // These are keys for Localization::Translate, not texts to show as they are.
    static constexpr const char *OPEN_CHEST_SCREEN_KEY = "chest.available.true",
                                *_OPEN_BOX_UPPER_TITLE = "tutor.chests.open_chest";

    Ref<Text> _actionButtonText, _upperIconLabel;
    Ref<Image> _upperImage;
};

} // namespace Quillmere
