#pragma once

#include "core/Quillmere.h"
#include "engine/ui/Button.h"
#include "engine/ui/Toggle.h"

namespace Quillmere {

// The cheat tool's page that tries the advertising.
class CheatAds : public Component {
public:
    Ref<Object> adsPanel;

    static void Describe(TypeBuilder& type);
    void Init();

private:
    Ref<Button> _showRewardButton, _showInterstitialButton, _showOfferWallButton;
    Ref<Toggle> _bannerSwitcher;
};

} // namespace Quillmere
