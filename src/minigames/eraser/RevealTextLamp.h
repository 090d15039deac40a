#pragma once

#include "engine/ui/Image.h"
#include "minigames/eraser/CustomEraser.h"

namespace Quillmere {

// A lamp that shines while it is held.
class RevealTextLamp : public CustomEraser {
public:
    static void Describe(TypeBuilder& type) { FIELDS(type.Base<CustomEraser>(), RevealTextLamp, _lightImg); }

protected:
    void SetOn() override { _lightImg->Host().SetActive(true); }
    void SetOff() override { _lightImg->Host().SetActive(false); }

private:
    Ref<Image> _lightImg;
};

} // namespace Quillmere
