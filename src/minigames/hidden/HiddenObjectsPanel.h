/*
 * Leads from an item's index to its row, both for the place a found item flies to and for marking
 * it as done.
 */
#pragma once

#include "minigames/hidden/HiddenItemInList.h"

namespace Quillmere {

// The list of what is to be found.
class HiddenObjectsPanel : public Component {
public:
    static void Describe(TypeBuilder& type) {
        FIELDS(type.Base<Component>(), HiddenObjectsPanel, _itemsList);
    }
    void Init(const std::vector<std::string>& names);
    Ref<Object> GetFinalPos(int index) const { return &Row(index)->Host(); }
    void OnItemFound(int index) { Row(index)->Complete(); }

private:
    // An index without a row makes at() throw; a negative one turns into a huge number and throws
    // too.
    Ref<HiddenItemInList> Row(int index) const { return _itemsList.at(static_cast<std::size_t>(index)); }

    std::vector<Ref<HiddenItemInList>> _itemsList;
};

} // namespace Quillmere
