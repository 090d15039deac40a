#pragma once

#include "core/Quillmere.h"
#include "engine/ui/Text.h"

namespace Quillmere {

// Base of the views of letters.
class Note : public Component {
public:
    int letterIndex = 0;

    static void Describe(TypeBuilder& type) { type.Base<Component>(); }
    virtual void UpdateUI(int) {}
};

// A letter that is whole.
class FathersNote : public Note {
public:
    static void Describe(TypeBuilder& type) { FIELDS(type.Base<Note>(), FathersNote, noteText); }
    using Note::UpdateUI;
    void UpdateUI(int index, const std::string& letterText) {
        letterIndex = index;
        noteText->text = letterText;
    }

private:
    Ref<Text> noteText;
};

} // namespace Quillmere
