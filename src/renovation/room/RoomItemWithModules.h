#pragma once

#include "core/Quillmere.h"
#include "renovation/room/VisualRoomItem.h"

namespace Quillmere {

// An item of several parts, which follow all it does. Parts may be missing.
class RoomItemWithModules : public VisualRoomItem {
public:
    static void Describe(TypeBuilder& type);

    using VisualRoomItem::Init;
    void Init(int roomIndex, int index, bool isBuilded, int variant) override;
    void Place(int variant) override;
    void ActivateAndHideImage() override;
    void SetVisualForConstuctor(bool isCurrent, Color invisibleColor, Color visibleColor) override;
    std::vector<Ref<VisualRoomItem>> Modules() const; // those that are there

protected:
    void OnEnable() override { ShowModules(true); }
    void OnDisable() override { ShowModules(false); }

private:
    void ShowModules(bool isShown) const;

    std::vector<Ref<VisualRoomItem>> modules;
};

} // namespace Quillmere
