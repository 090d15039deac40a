#pragma once

#include "engine/ui/CanvasGroup.h"
#include "minigames/MiniGameScreen.h"
#include "minigames/drawers/TableDrawer.h"

namespace Quillmere {

// The player opens drawers, and the last one holds what is sought.
class MiniGameTableScreen : public MiniGameScreen {
public:
    static void Describe(TypeBuilder& type);

protected:
    void OnCreate() override;

private:
    static constexpr int TIME_WAIT_AFTER_FIND_ITEM = 700; // milliseconds
    static constexpr float FLY_TIME = 0.5f;

    void OnDrawerClick(int index);
    Task<> FlyItem(int index);

    std::vector<Ref<TableDrawer>> _drawers;
    Ref<CanvasGroup> _tableCanvasGroup;
    Ref<Object> _flyItem, _hintText, _tutorObject;
    int _openDrawersCount = 0;
};

} // namespace Quillmere
