#include "minigames/findcode/MiniGameFindCodePartsScreen.h"

#include "engine/data/Letters.h"

namespace Quillmere {

void MiniGameFindCodePartsScreen::Init(const std::string& symbol) {
    for (const auto& letter : _letters) letter->text = Letters::Upper(symbol);
}

} // namespace Quillmere
