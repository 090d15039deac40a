#pragma once

#include "core/Quillmere.h"

namespace Quillmere {

// Whether the next way to the hub ends in the journal, where a player finds a task to buy.
class JournalAutoOpeningConditions : public Entity {
public:
    JournalAutoOpeningConditions();
    void Clear();
    bool IsCanShowJournal() const;

private:
    void SetBlock(bool block) { _blockAutoOpening = block; }
    void SetOpening(bool open) { _isOpeningJournal = open; }

    bool _blockAutoOpening = false, _isOpeningJournal = false;
};

} // namespace Quillmere
