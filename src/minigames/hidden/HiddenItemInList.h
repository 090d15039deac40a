#pragma once

#include "core/Quillmere.h"
#include "engine/animation/Animator.h"
#include "engine/ui/Text.h"

namespace Quillmere {

// The name of a hidden thing, struck out once that is found.
class HiddenItemInList : public Component {
public:
    static void Describe(TypeBuilder& type) {
        FIELDS(type.Base<Component>(), HiddenItemInList, _title, _anim);
    }
    void Init(const std::string& titleText) { _title->text = titleText; }
    void Complete();

private:
    Ref<Text> _title;
    Ref<Animator> _anim;
    bool _isComplete = false;
};

} // namespace Quillmere
