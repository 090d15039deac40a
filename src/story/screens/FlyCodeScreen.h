#pragma once

#include "engine/ui/Text.h"
#include "ui/GUIScreen.h"

namespace Quillmere {

class CrackCodePanel;

// The letter that was found flies to its place in the code on the hub.
class FlyCodeScreen : public GUIScreen {
public:
    static void Describe(TypeBuilder& type);

protected:
    void OnEnable() override;
    void OnShow() override;

private:
    Ref<Text> FindCell();
    void EndFlight();

    Ref<Text> symbolText;
    Ref<Object> flySymbolTran, symbolParentTran;
    Vector2 _startScale{1, 1}, _endScale{0.2f, 0.2f};
    float _time = 0.4f;
    Ref<CrackCodePanel> _crackPanel;
};

} // namespace Quillmere
