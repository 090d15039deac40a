#pragma once

#include "minigames/trace/LineChainScreen.h"
#include "minigames/trace/LineGlobalProgressStep.h"

namespace Quillmere {

// The player pulls a rope along its way; the finger must stay on it.
class MiniGameTieRopeScreen : public LineChainScreen {
public:
    static void Describe(TypeBuilder& type) { type.Base<LineChainScreen>(); }

protected:
    void OnCreate() override;
    void ShowEnds() override;
    void ShowPartsFor(int lineIndex) override;
    float ProgressToWin() const override { return 0.85f; }

private:
    using Line = Ref<ProgressLineWithDots>;

    static const std::vector<Ref<CuttingLineBodyPolice>>& PartsOf(const Line& line) {
        return line.As<LineGlobalProgressStep>()->BodyParts();
    }
    template <class IsShown> void ShowParts(IsShown isShown);
};

} // namespace Quillmere
