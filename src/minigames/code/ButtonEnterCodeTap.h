/*
 * Shows a symbol on a button and hands that symbol to a callback at each click.
 */
#pragma once

#include "core/Quillmere.h"
#include "engine/animation/Animator.h"
#include "engine/ui/Button.h"
#include "engine/ui/Text.h"

namespace Quillmere {

// A key of a lock.
class ButtonEnterCodeTap : public Component {
public:
    static void Describe(TypeBuilder& type) {
        FIELDS(type.Base<Component>(), ButtonEnterCodeTap, _button, _anim, _symbolText);
    }
    const std::string& Symbol() const { return _symbolText->text; }
    void Init(const std::string& symbol, Callback<std::string> enterAction) {
        _symbolText->text = symbol;
        // Init may run again on the same key; without this the old handler would stay and one tap
        // would enter two symbols.
        _button->clicked.RemoveAll();
        _button->clicked.Add(this, [symbol, enterAction] { enterAction(symbol); });
    }

private:
    Ref<Button> _button;
    Ref<Animator> _anim;
    Ref<Text> _symbolText;
};

} // namespace Quillmere
