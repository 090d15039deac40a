#pragma once

#include "cheats/views/ScreenCheatsView.h"

namespace Quillmere {

class CalendarDayCell;
class CalendarScreen;

// Over the calendar: a day that is held turns played or not played, and the last gift does so to the month.
class CalendarCheatsView : public ScreenCheatsView {
public:
    static void Describe(TypeBuilder& type) { type.Base<ScreenCheatsView>(); }
    void Show() override;

protected:
    bool IsDue() const override;

private:
    void SetupEnvoirement();
    void OnCellClicked(CalendarDayCell& cell);
    void OnMonthClicked();

    Ref<CalendarScreen> _calendarScreen; // whose days are listened to
};

} // namespace Quillmere
