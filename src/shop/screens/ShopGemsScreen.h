#pragma once

#include "engine/ui/Button.h"
#include "ui/GUIController.h"

namespace Quillmere {

// The diamond shop: what the store holds.
class ShopGemsScreen : public GUIScreen {
public:
    static void Describe(TypeBuilder& type);

protected:
    void OnScreenCreated() override;
    void OnShow() override;
    void AnimateHide() override;

private:
    void ListProducts();
    void Close();

    Ref<Animator> _animator;
    Ref<Button> _closeButton;
    Ref<Object> _list, _product; // where the products stand; the template of one
    Ref<Object> _emptyNote;
};

} // namespace Quillmere
