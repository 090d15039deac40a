#pragma once

#include "engine/ui/Image.h"
#include "engine/ui/Text.h"
#include "minigames/Pointer.h"

namespace Quillmere {

// A card with a letter; on one of them there is a fingerprint.
class FingerPrintButton : public Pointer {
public:
    static void Describe(TypeBuilder& type) {
        FIELDS(type.Base<Pointer>(), FingerPrintButton, _fingerImage, _letterText);
    }
    void Init(const std::string& symbol, bool containsFinger);
    Ref<Image> FingerImage() const { return _fingerImage; }
    bool IsUnder(Vector2 world) const { return Host().LocalRect().Contains(Host().ToLocal(world)); }

private:
    Ref<Image> _fingerImage;
    Ref<Text> _letterText;
};

} // namespace Quillmere
