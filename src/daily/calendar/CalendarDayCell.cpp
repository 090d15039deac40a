/*
 * Sets how a day looks: number or played mark, today's colours, and faded when closed.
 */
#include "daily/calendar/CalendarDayCell.h"

namespace Quillmere {

void CalendarDayCell::Describe(TypeBuilder& type) {
    FIELDS(type.Base<Component>(), CalendarDayCell, _cellParent, _selectDayButton, _dayText, _cellImage,
           _frameImage, _dayGamePassedImage, _currentDayCellSprite, _defaultDayCellSprite, _defaultTextColor,
           _currentTextColor);
}

// Resets the whole cell, so it can be used again for another day. Only a passed day ends up open
// here; the caller opens others with SetInteractable.
void CalendarDayCell::Setup(int day, bool passed) {
    _day = day;
    _passed = passed;
    SetSelectBackground(false);
    _dayGamePassedImage->Host().SetActive(passed);
    _dayText->text = std::to_string(day);
    _dayText->Host().SetActive(!passed);
    SetEnable(true);
    // Goes before SetInteractable, which sets the alpha of the text colour that this call replaces
    // as a whole.
    SetCurrentDayView(false);
    SetInteractable(passed);
}

void CalendarDayCell::SetInteractable(bool isOpen) {
    _cellImage->SetEnabled(isOpen);
    _dayText->color.a = isOpen ? 1 : 0.45f;
}

void CalendarDayCell::SetCurrentDayView(bool isToday) {
    _dayText->color = isToday ? _currentTextColor : _defaultTextColor;
    _cellImage->sprite = isToday ? _currentDayCellSprite : _defaultDayCellSprite;
}

} // namespace Quillmere
