/*
 * Runs one wheel of letters. A press arms it, a drag that goes far enough turns it by one step,
 * and Turn slides the letters, puts the container back and relabels it from the new index. When
 * the middle letter is the needed one, the wheel locks and reports its cell index.
 */
#include "minigames/code/EnterCodeSwipeCell.h"

#include "engine/animation/Tween.h"

namespace Quillmere {

void EnterCodeSwipeCell::Describe(TypeBuilder& type) {
    FIELDS(type.Base<Component>(), EnterCodeSwipeCell, _anim, _symbolContainer, _currentSymbol, _upSymbol,
           _bottomSymbol, _aboveUpSymbol, _belowBottomSymbol, _doneLightImage);
}

void EnterCodeSwipeCell::Init(Setup setup) {
    _setup = std::move(setup);
    _isCompelte = false;
    _anim->Play("Idle");
    _doneLightImage->sprite = _setup.doneLightSprite;
    UpdateSymbols();
}

void EnterCodeSwipeCell::OnPointerDown(const PointerEvent& event) {
    // A press during a turn or after completion arms nothing, so OnDrag ignores that whole
    // gesture.
    if (_isMove || _isCompelte) return;
    _startSwipePos = event.world;
    _checkDistance = true;
}

// One step a press.
void EnterCodeSwipeCell::OnDrag(const PointerEvent& event) {
    float way = event.world.y - _startSwipePos.y;
    if (!_checkDistance || std::abs(way) <= _MIN_DISTACE_TO_SWIPE) return;
    _checkDistance = false;
    _setup.onTurnAction();
    Turn(way > 0 ? 1 : -1);
}

Task<> EnterCodeSwipeCell::Turn(int step) {
    _isMove = true;
    Vector2 rest = _symbolContainer->LocalPosition(), place = _symbolContainer->WorldPosition();
    float height = (step > 0 ? _setup.upDot : _setup.downDot)->WorldPosition().y;
    co_await Tween::Move(_symbolContainer, {place.x, height}, _MOVE_TIME);
    // The container jumps back just before the texts shift by one, so the letters seem to stay
    // where the slide left them.
    _symbolContainer->SetLocalPosition(rest);
    int count = static_cast<int>(_setup.symbolsPool.size());
    // Adding count keeps the remainder from going negative: with 5 symbols, index 0 and step -1
    // give (0 - 1 + 5) % 5 = 4.
    _setup.currentSymbolIndex = (_setup.currentSymbolIndex + step + count) % count;
    UpdateSymbols();
    _isMove = false;
    CheckComplete();
}

const std::string& EnterCodeSwipeCell::SymbolAt(int offset) const {
    std::size_t count = _setup.symbolsPool.size();
    return _setup.symbolsPool[(static_cast<std::size_t>(_setup.currentSymbolIndex + offset) + count) % count];
}

void EnterCodeSwipeCell::UpdateSymbols() {
    _upSymbol->text = SymbolAt(-1);
    _currentSymbol->text = SymbolAt(0);
    _bottomSymbol->text = SymbolAt(1);
    _aboveUpSymbol->text = SymbolAt(-2);
    _belowBottomSymbol->text = SymbolAt(2);
}

void EnterCodeSwipeCell::CheckComplete() {
    if (SymbolAt(0) != _setup.neededChar) return;
    _anim->Play("Complete");
    _isCompelte = true;
    _setup.onCompleteAction(_setup.cellIndex);
}

} // namespace Quillmere
