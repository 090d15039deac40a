#pragma once

#include "story/journal/letters/TornNoteKeyWord.h"

namespace Quillmere {

// Stickers that stand in the places of one language.
class KeyWordsLanguage : public Component {
public:
    std::vector<Ref<TornNoteKeyWord>> keyWords;

    static void Describe(TypeBuilder& type) { FIELDS(type.Base<Component>(), KeyWordsLanguage, keyWords); }
    void AutoGetKeyWords() { keyWords = Host().GetAllDown<TornNoteKeyWord>(); } // for editors
};

} // namespace Quillmere
