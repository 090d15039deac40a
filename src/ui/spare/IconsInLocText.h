#pragma once

#include "core/Quillmere.h"
#include "engine/objects/Object.h"

namespace Quillmere {

// Icons that stand in a text, placed for the languages that have them.
class IconsInLocText : public Component {
public:
    static void Describe(TypeBuilder& type) {
        FIELDS(type.Base<Component>(), IconsInLocText, _englishKit, _russianKit);
    }

protected:
    void OnEnable() override;

private:
    Ref<Object> _englishKit, _russianKit;
};

} // namespace Quillmere
