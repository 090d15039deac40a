#pragma once

#include "core/Quillmere.h"
#include "engine/ui/Text.h"

namespace Quillmere {

// Repeats a text in the place where that stands, in a colour of its own. Cut off by the fill of a bar, whose
// text lies below, it keeps the words readable wherever the bar ends.
class TextOnFill : public Text {
public:
    static void Describe(TypeBuilder& type);

protected:
    void OnFrame() override;

private:
    Ref<Text> _original;
};

} // namespace Quillmere
