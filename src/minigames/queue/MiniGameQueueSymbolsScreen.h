#pragma once

#include "minigames/MiniGameTutorialScreen.h"
#include "minigames/queue/QueuePointer.h"

namespace Quillmere {

// Signs to tap in the right order; a wrong one clears them all.
class MiniGameQueueSymbolsScreen : public MiniGameTutorialScreen {
public:
    static void Describe(TypeBuilder& type) {
        FIELDS(type.Base<MiniGameTutorialScreen>(), MiniGameQueueSymbolsScreen, _elements,
               _neededIndexCombination);
    }

protected:
    void OnCreate() override;
    virtual void OnClickQueueElement(int index);

private:
    void ClearCombination();

    std::vector<Ref<QueuePointer>> _elements;
    std::vector<int> _neededIndexCombination;
    std::vector<int> _combonation; // right taps so far
};

} // namespace Quillmere
