/*
 * Keeps whether a rope is cut and shows the picture for that state; nothing here makes it whole
 * again.
 */
#pragma once

#include "core/Quillmere.h"
#include "engine/ui/Image.h"

namespace Quillmere {

// One rope around something, whole or cut.
class LetterRopeLine : public Component {
public:
    static void Describe(TypeBuilder& type) {
        FIELDS(type.Base<Component>(), LetterRopeLine, _normalImg, _cutImg);
    }
    bool IsCut() const { return _isCut; }
    void Cut() {
        // A second cut finds the flag already set and changes nothing.
        if (std::exchange(_isCut, true)) return;
        _normalImg->Host().SetActive(false);
        _cutImg->Host().SetActive(true);
    }

private:
    Ref<Image> _normalImg, _cutImg;
    bool _isCut = false;
};

} // namespace Quillmere
