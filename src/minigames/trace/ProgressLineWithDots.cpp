/*
 * Sets how much of a line's image is filled and from which end the fill grows.
 */
#include "minigames/trace/ProgressLineWithDots.h"

#include "minigames/trace/TraceFill.h"

namespace Quillmere {

void ProgressLineWithDots::SetProgress(float progress, bool isStartFromEnd) {
    _img->amount = progress;
    _img->fill = isStartFromEnd ? Reversed(_startOrigin) : _startOrigin;
}

} // namespace Quillmere
