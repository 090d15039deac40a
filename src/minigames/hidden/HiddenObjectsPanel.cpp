/*
 * Gives the rows their names in order and switches off those left over: with 10 rows and 7 names,
 * rows 7 to 9 are hidden.
 */
#include "minigames/hidden/HiddenObjectsPanel.h"

namespace Quillmere {

void HiddenObjectsPanel::Init(const std::vector<std::string>& names) {
    for (std::size_t i = 0; i < _itemsList.size(); ++i) {
        if (i < names.size()) _itemsList[i]->Init(names[i]);
        _itemsList[i]->Host().SetActive(i < names.size());
    }
}

} // namespace Quillmere
