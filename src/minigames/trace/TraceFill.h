#pragma once

#include "core/Quillmere.h"
#include "engine/ui/Image.h"

namespace Quillmere {

// The same fill from its other end.
inline ImageFill Reversed(ImageFill fill) {
    switch (fill) {
    case ImageFill::Left: return ImageFill::Right;
    case ImageFill::Right: return ImageFill::Left;
    case ImageFill::Up: return ImageFill::Down;
    case ImageFill::Down: return ImageFill::Up;
    default: return fill;
    }
}

} // namespace Quillmere
