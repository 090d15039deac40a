#pragma once

#include "minigames/trace/LineChainScreen.h"

namespace Quillmere {

// A way from place to place, of which only the next one shows.
class MiniGameCuttingLinePoliceScreen : public LineChainScreen {
public:
    static void Describe(TypeBuilder& type) {
        FIELDS(type.Base<LineChainScreen>(), MiniGameCuttingLinePoliceScreen, _bodyParts);
    }

protected:
    void OnCreate() override;
    void ShowEnds() override;
    void ShowPartsFor(int lineIndex) override;
    float ProgressToWin() const override { return 0.9f; }

private:
    std::vector<Ref<CuttingLineBodyPolice>> _bodyParts; // one more than there are stretches
};

} // namespace Quillmere
