#pragma once

#include "core/Quillmere.h"

namespace Quillmere {

// Browses the daily puzzles, in scenes that hold it.
class CheatLevelPanel : public Component {
public:
    static Ref<CheatLevelPanel> Instance() { return Part<Known>().instance; }
    static void Describe(TypeBuilder& type) {
        FIELDS(type.Base<Component>(), CheatLevelPanel, setWordsInLetter);
    }
    bool IsSetWordsInLetter() const { return setWordsInLetter; }

protected:
    void OnCreate() override { Part<Known>().instance = this; }

private:
    struct Known {
        Ref<CheatLevelPanel> instance;
    };
    bool setWordsInLetter = false; // found words of bonus levels leave those alone that cross them
};

} // namespace Quillmere
