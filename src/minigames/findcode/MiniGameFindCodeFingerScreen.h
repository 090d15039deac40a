#pragma once

#include "minigames/MiniGameTutorialScreen.h"
#include "minigames/findcode/FingerPrintButton.h"

namespace Quillmere {

// The player dusts cards with a brush until a fingerprint shows on one of them.
class MiniGameFindCodeFingerScreen : public MiniGameTutorialScreen {
public:
    static void Describe(TypeBuilder& type);
    void Init(const std::string& symbol);
    void TestInit() { Init(_testSymbol); }

protected:
    void OnShow() override;
    void OnFrame() override;

private:
    void TakeBrush(PointerEvent event);
    void MoveBrush(PointerEvent event);
    void LetBrushGo(PointerEvent event);

    std::vector<Ref<FingerPrintButton>> _buttons;
    Ref<Pointer> _brushPointer;
    Ref<Object> _visualBrush; // its hair, which dusts
    std::string _testSymbol;

    Ref<FingerPrintButton> _fingerCard;
    bool _pressedBrush = false, _isEnterFingerBody = false;
    Vector2 _brushOffset;
};

} // namespace Quillmere
