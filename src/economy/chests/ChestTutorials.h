#pragma once

#include "economy/chests/ChestButton.h"

namespace Quillmere {

class ChestsScreen;
class ChestViewer;
class GameTutorialStep;

// What the chests screen teaches: first how a chest is opened, then where the next one comes from.
class ChestTutorials : public Component {
public:
    using Slots = std::vector<Ref<ChestButton>>;

    static void Describe(TypeBuilder& type);
    bool TryShow(const Slots& slots); // whether one shows

private:
    void ShowOpening(const Ref<GameTutorialStep>& step, const Slots& slots);
    void ShowBuying(const Ref<GameTutorialStep>& step, const Slots& slots);

    Ref<ChestsScreen> _chestsScreen;
    Ref<ChestViewer> _chestViewer;
};

} // namespace Quillmere
