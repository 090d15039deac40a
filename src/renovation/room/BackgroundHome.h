#pragma once

#include "core/Quillmere.h"
#include "renovation/room/RoomItemBuildEffect.h"
#include "renovation/room/VisualRoomItem.h"

namespace Quillmere {

// One home behind the hub and the story, as the player has furnished it.
class BackgroundHome : public Component {
public:
    static void Describe(TypeBuilder& type);
    void Load(int homeIndex, int roomIndex);
    void Disable();
    void Clean(Action endAction);
    void TryShowPhotoForMiniGame();
    Ref<Object> GetBackgroundImage() const { return &_backgroundImage->Host(); }
    const std::vector<Ref<VisualRoomItem>>& Items() const { return _items; }
    const Ref<Object>& PhotoForMiniGame() const { return _photoForMiniGame; }

private:
    void LoadArt();
    void LoadItems(bool isEmpty);
    void ShowProps(bool isProlog);

    Ref<Image> _backgroundImage;
    std::vector<Ref<VisualRoomItem>> _items;
    Ref<RoomItemBuildEffect> _cleanEffect; // a template
    Ref<Object> _cleanEffectParent;
    Ref<Object> _messObject, _paperOnTableObject, _photoForMiniGame;

    bool isLoadingArt = false; // it is there, and stays for the run
    Shared<Sprite> _backMessSprite, _backNormalSprite;
    int currentHomeIndex = 0, currentRoomIndex = 0;
};

} // namespace Quillmere
