#pragma once

#include "engine/ui/Text.h"
#include "story/MessagesConfig.h"

namespace Quillmere {

// A torn letter: its text keeps a gap for each word that is still to be found.
class TornNote : public Component {
public:
    static void Describe(TypeBuilder& type) { FIELDS(type.Base<Component>(), TornNote, noteText); }
    void UpdateUI(int letterIndex, const std::string& letterText);

private:
    Ref<Text> noteText;
};

} // namespace Quillmere
