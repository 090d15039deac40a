/*
 * A calendar cell that shows one day and reports taps on it. Setup gives it a day and resets its
 * look, after which the owner may select it, open it or mark it as today. A tap on the button goes
 * through ClickOnCell to CellClicked, which passes the cell itself, so a listener can read Day and
 * Passed from it.
 */
#pragma once

#include "core/Quillmere.h"
#include "engine/ui/Button.h"
#include "engine/ui/Image.h"
#include "engine/ui/Text.h"

namespace Quillmere {

// One day in the grid of a month. Without its background it takes no taps.
class CalendarDayCell : public Component {
public:
    Event<Ref<CalendarDayCell>> CellClicked;

    static void Describe(TypeBuilder& type);
    void Setup(int day, bool passed);
    // Switches the parent object of the cell, not just its picture.
    void SetEnable(bool isShown) { _cellParent->SetActive(isShown); }
    void SetInteractable(bool isOpen);
    void SetSelectBackground(bool isSelected) { _frameImage->Host().SetActive(isSelected); }
    void SetCurrentDayView(bool isToday);
    void ClickOnCell() { CellClicked.Raise(this); }

    Ref<Quillmere::Button> Button() const { return _selectDayButton; }
    Ref<Object> RectTransform() const { return &_dayGamePassedImage->Host(); } // of the played mark
    int Day() const { return _day; }
    bool Passed() const { return _passed; }

protected:
    void OnCreate() override { _selectDayButton->clicked.Add(this, &CalendarDayCell::ClickOnCell); }

private:
    Ref<Object> _cellParent;
    Ref<Quillmere::Button> _selectDayButton;
    Ref<Text> _dayText;
    Ref<Image> _cellImage, _frameImage, _dayGamePassedImage;
    Shared<Sprite> _currentDayCellSprite, _defaultDayCellSprite;
    Color _defaultTextColor, _currentTextColor;
    // 0 until Setup has run; real days start at 1.
    int _day = 0;
    bool _passed = false;
};

} // namespace Quillmere
