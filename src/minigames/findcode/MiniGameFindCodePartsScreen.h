#pragma once

#include "engine/ui/Text.h"
#include "minigames/puzzle/MiniGamePuzzleLetterScreen.h"

namespace Quillmere {

// A torn slip with a letter or a word.
class MiniGameFindCodePartsScreen : public MiniGamePuzzleLetterScreen {
public:
    static void Describe(TypeBuilder& type) {
        FIELDS(type.Base<MiniGamePuzzleLetterScreen>(), MiniGameFindCodePartsScreen, _letters, _testWord);
    }
    void Init(const std::string& symbol);

protected:
    void OnCreate() override;

private:
    std::vector<Ref<Text>> _letters; // one behind each piece, and the whole one
    std::string _testWord;           // the key of its text
};

} // namespace Quillmere
