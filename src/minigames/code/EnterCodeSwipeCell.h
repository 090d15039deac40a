#pragma once

#include "core/Quillmere.h"
#include "engine/animation/Animator.h"
#include "engine/ui/Image.h"
#include "engine/ui/PointerEvents.h"
#include "engine/ui/Text.h"

namespace Quillmere {

// A wheel of letters that a swipe turns by one.
class EnterCodeSwipeCell : public Component, public IPointerDown, public IPointerDrag, public IPointerUp {
public:
    struct Setup {
        int cellIndex = 0;
        std::string neededChar;
        std::vector<std::string> symbolsPool;
        int currentSymbolIndex = 0;
        Ref<Object> upDot, downDot; // how far the letters go
        Action onTurnAction;
        Callback<int> onCompleteAction;
        Shared<Sprite> doneLightSprite;
    };

    static void Describe(TypeBuilder& type);
    void Init(Setup setup);

    void OnPointerDown(const PointerEvent& event) override;
    void OnDrag(const PointerEvent& event) override;
    void OnPointerUp(const PointerEvent&) override { _checkDistance = false; }

private:
    static constexpr float _MIN_DISTACE_TO_SWIPE = 0.1f; // world units
    static constexpr float _MOVE_TIME = 0.2f;

    Task<> Turn(int step); // 1 is up, to the next letter
    const std::string& SymbolAt(int offset) const;
    void UpdateSymbols();
    void CheckComplete();

    Ref<Animator> _anim;
    Ref<Object> _symbolContainer;
    Ref<Text> _currentSymbol, _upSymbol, _bottomSymbol;
    Ref<Text> _aboveUpSymbol, _belowBottomSymbol; // seen only while the wheel turns
    Ref<Image> _doneLightImage;

    Setup _setup;
    Vector2 _startSwipePos;
    bool _checkDistance = false, _isMove = false, _isCompelte = false;
};

} // namespace Quillmere
