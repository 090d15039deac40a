#pragma once

#include "core/Quillmere.h"

namespace Quillmere {

class GUIController;
class PopupController;

// Wants the banner while a screen that carries it is shown.
class BannerBehaviour : public Component {
public:
    static void Describe(TypeBuilder& type) { type.Base<Component>(); }

protected:
    void OnStart() override;
    void OnFrame() override;

private:
    bool IsCarried() const;

    Ref<GUIController> _guiController;
    Ref<PopupController> _popupController;
};

} // namespace Quillmere
