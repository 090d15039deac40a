#pragma once

#include "minigames/MiniGameStrokeScreen.h"
#include "minigames/trace/CuttingLineBodyPolice.h"
#include "minigames/trace/ProgressLineWithDots.h"

namespace Quillmere {

// The finger follows a way of several stretches in one stroke, from either end.
class LineChainScreen : public MiniGameStrokeScreen {
public:
    static void Describe(TypeBuilder& type) {
        FIELDS(type.Base<MiniGameStrokeScreen>(), LineChainScreen, _progressLines);
    }

protected:
    // Two places to begin show while nothing is drawn, then those that lead on.
    virtual void ShowEnds() = 0;
    virtual void ShowPartsFor(int lineIndex) = 0;
    virtual float ProgressToWin() const = 0;

    void InitPart(const Ref<CuttingLineBodyPolice>& part, int index, Callback<int> downAction);
    void StartStroke(bool isFromEnd);
    bool IsStartFromEnd() const { return _isStartFromEnd; }

    std::vector<Ref<ProgressLineWithDots>> _progressLines;

private:
    void CalculateProgress(PointerEvent event);
    void OnBodyUp();

    int _enterBodyPartsCount = 0, _progressLineIndex = 0;
    bool _isBodyDown = false, _isStartFromEnd = false;
};

} // namespace Quillmere
