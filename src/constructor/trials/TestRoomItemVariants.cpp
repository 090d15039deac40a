/*
 * Turns clicks on six optional buttons into steps through homes, rooms and items. Each click asks
 * GoTo for a neighbouring place; GoTo checks it, stores the three indexes and calls UpdateUI,
 * which heirs override.
 */
#include "constructor/trials/TestRoomItemVariants.h"

namespace Quillmere {

void TestRoomItemVariants::Describe(TypeBuilder& type) {
    FIELDS(type.Base<Component>(), TestRoomItemVariants, variantImages, homeNameText, roomNameText,
           itemNameText, previousHomeBtn, nextHomeBtn, previousRoomBtn, nextRoomBtn, previousItemBtn,
           nextItemBtn, homeIndex, roomIndex, itemIndex);
}

void TestRoomItemVariants::OnStart() {
    auto bind = [this](const Ref<Button>& button, auto go) {
        if (button) button->clicked.Add(this, go);
    };
    // A new home starts at room 0 and item 0, and a new room at item 0, so an old index is not
    // carried over.
    bind(previousHomeBtn, [this] { GoTo(homeIndex - 1, 0, 0); });
    bind(nextHomeBtn, [this] { GoTo(homeIndex + 1, 0, 0); });
    bind(previousRoomBtn, [this] { GoTo(homeIndex, roomIndex - 1, 0); });
    bind(nextRoomBtn, [this] { GoTo(homeIndex, roomIndex + 1, 0); });
    bind(previousItemBtn, [this] { GoTo(homeIndex, roomIndex, itemIndex - 1); });
    bind(nextItemBtn, [this] { GoTo(homeIndex, roomIndex, itemIndex + 1); });
}

void TestRoomItemVariants::GoTo(int home, int room, int item) {
    // A refused step changes nothing: from room 2 the next button asks for 3, which is above
    // LastRoom.
    if (home < 0 || room < 0 || room > LastRoom || item < 0) return;
    homeIndex = home;
    roomIndex = room;
    itemIndex = item;
    UpdateUI();
}

} // namespace Quillmere
