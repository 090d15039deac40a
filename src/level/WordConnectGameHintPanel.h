#pragma once

#include "core/Quillmere.h"
#include "engine/ui/Text.h"

namespace Quillmere {

// The number of the level above the board.
class WordConnectGameHintPanel : public Component {
public:
    static void Describe(TypeBuilder& type);
    void Init(int levelNumber);

private:
    Ref<Text> _levelNumberText;
};

} // namespace Quillmere
