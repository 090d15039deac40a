#include "events/screens/CoreEventInfoScreen.h"

namespace Quillmere {

void CoreEventInfoScreen::Describe(TypeBuilder& type) {
    FIELDS(type.Base<GUIScreen>(), CoreEventInfoScreen, _itemImage, _mainEventImage, _playButton,
           _closeButton, _itemRect, _itemsCountToAddHeight, _titleLable, _stageLable, _timerLable,
           _itemsCountLabel, _playButtonLable, _descriptionLable);
}

void CoreEventInfoScreen::OnScreenCreated() {}
void CoreEventInfoScreen::OnShow() {}
void CoreEventInfoScreen::OnHide() {}
Task<> CoreEventInfoScreen::HideAsync() { co_return; }

} // namespace Quillmere
