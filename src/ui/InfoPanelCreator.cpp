/*
 * Keeps one gift bubble at a time for its owner: a request while one is open hides that one
 * instead.
 */
#include "ui/InfoPanelCreator.h"

namespace Quillmere {

void InfoPanelCreator::CreateGiftInfoPanel(const Ref<Object>& target, int value) {
    if (_giftInfoPanel) return _giftInfoPanel->Hide(false);
    _giftInfoPanel = Object::Copy(GiftInfoPanelTemplate(), target);
    _giftInfoPanel->Host().SetActive(true);
    // The bubble gets its creator here, to report its end to.
    _giftInfoPanel->Init(this, _giftReward);
    OnGiftInfoPanelCreated(*_giftInfoPanel, target, value);
}

void InfoPanelCreator::HideGiftInfoPanel(bool isFast) {
    if (_giftInfoPanel) _giftInfoPanel->Hide(isFast);
}

} // namespace Quillmere
