/*
 * Copies the original anew each frame, so its changes follow without events. The original is read
 * unchecked and has to be set.
 */
#include "ui/TextOnFill.h"

#include "engine/data/Fields.h"

namespace Quillmere {

void TextOnFill::Describe(TypeBuilder& type) { FIELDS(type.Base<Text>(), TextOnFill, _original); }

void TextOnFill::OnFrame() {
    text = _original->text;
    font = _original->font;
    size = _original->size;
    align = _original->align;
    autoSize = _original->autoSize;
    Host().SetSize(_original->Host().Size());
    Host().SetWorldPosition(_original->Host().WorldPosition());
}

} // namespace Quillmere
