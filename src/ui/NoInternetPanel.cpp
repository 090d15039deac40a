/*
 * Chooses the translated reason before the panel appears; without a text field it just appears.
 */
#include "ui/NoInternetPanel.h"

#include "engine/platform/Localization.h"

namespace Quillmere {

void NoInternetPanel::Activate(bool isShowInternetDescription) {
    if (_descriptionText)
        _descriptionText->text =
            Localization::Translate(isShowInternetDescription ? NO_INTERNET_KEY : NO_ADS_KEY);
    Activate();
}

} // namespace Quillmere
