#pragma once

#include "engine/ui/Text.h"
#include "minigames/puzzle/MiniGamePuzzleLetterScreen.h"

namespace Quillmere {

// A torn picture of one letter.
class MiniGameFindCodePartsScreen : public MiniGamePuzzleLetterScreen {
public:
    static void Describe(TypeBuilder& type) {
        FIELDS(type.Base<MiniGamePuzzleLetterScreen>(), MiniGameFindCodePartsScreen, _letters);
    }
    void Init(const std::string& symbol);

protected:
    void OnCreate() override {
        MiniGamePuzzleLetterScreen::OnCreate();
        Init("A");
    }

private:
    std::vector<Ref<Text>> _letters; // one behind each piece, and the whole one
};

} // namespace Quillmere
