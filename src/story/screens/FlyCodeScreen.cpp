/*
 * Flies the found symbol from its parent's place to a cell on the hub and shrinks it on the way.
 * OnShow gets the target from FindCell, switches off the cell's own text for the flight and starts
 * the tweens; EndFlight switches that text on again and turns this screen's object off.
 */
#include "story/screens/FlyCodeScreen.h"

#include "engine/animation/Tween.h"
#include "engine/data/Letters.h"
#include "story/MainStory.h"
#include "story/hub/StoryContainer.h"
#include "ui/GUIController.h"
#include "ui/screens/MainScreen.h"

namespace Quillmere {

void FlyCodeScreen::Describe(TypeBuilder& type) {
    FIELDS(type.Base<GUIScreen>(), FlyCodeScreen, symbolText, flySymbolTran, symbolParentTran, _startScale,
           _endScale, _time);
}

void FlyCodeScreen::OnEnable() {
    symbolText->text = Letters::ToUtf8(std::u16string(1, MainStory::Instance()->FoundedCodeSymbol));
}

// Without a code on the hub it vanishes where it is.
void FlyCodeScreen::OnShow() {
    flySymbolTran->SetScale(_startScale);
    flySymbolTran->SetWorldPosition(symbolParentTran->WorldPosition());
    auto cell = FindCell();
    if (cell) {
        cell->SetEnabled(false);
        Tween::Move(flySymbolTran, cell->Host().WorldPosition(), _time);
    }
    // The end hangs on the scaling and not on the move, because only the scaling runs in both
    // cases. Without a cell there is no move at all.
    Tween::Scale(flySymbolTran, cell ? _endScale : Vector2(), _time).OnEnd({this, &FlyCodeScreen::EndFlight});
}

Ref<Text> FlyCodeScreen::FindCell() {
    auto area = GUIController::Instance()->FoundScreen<MainScreen>()->StoryContainer();
    _crackPanel = area ? area->ActualCrackCodePanel() : Ref<CrackCodePanel>();
    return _crackPanel ? _crackPanel->NewLetter() : Ref<Text>();
}

void FlyCodeScreen::EndFlight() {
    if (_crackPanel && _crackPanel->NewLetter()) _crackPanel->NewLetter()->SetEnabled(true);
    Host().SetActive(false);
}

} // namespace Quillmere
