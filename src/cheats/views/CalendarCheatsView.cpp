/*
 * Lets a long press on the calendar change which days count as passed. A press on a day toggles
 * that day, and one on the final gift box fills or empties the whole month. Both change the saved
 * record of the selected month and then call ShowChange.
 */
#include "cheats/views/CalendarCheatsView.h"

#include "core/data/Data.h"
#include "core/repositories/CoreRepository.h"
#include "core/repositories/RepositoryBase.h"
#include "core/save/DataController.h"
#include "daily/DailyLevelInfo.h"
#include "daily/screens/CalendarScreen.h"
#include "ui/GUIController.h"
#include "ui/ObservableLongPointerDownTrigger.h"

namespace Quillmere {

static DailyLevelInfo& Selected() { return RepositoryBase::CoreRepository().DailyLevelInfo(); }

static CalendarData::MonthData& SelectedMonth() {
    return *DataController::Instance()->GetCalendarData()->GetMonth(Selected().Year(), Selected().Month());
}

// Sets the month to the value it already has, for the sake of what the setter sets off. It
// therefore has to come after the record was changed.
static void ShowChange() { Selected().SetMonth(Selected().Month()); }

bool CalendarCheatsView::IsDue() const {
    return GUIController::Instance()->CurrentScreen().As<CalendarScreen>().Present();
}

void CalendarCheatsView::Show() {
    // The listeners are added once only. With two on a cell, one long press would toggle the day
    // twice and leave it as it was.
    if (!_calendarScreen) SetupEnvoirement();
    BaseCheatsView::Show();
}

void CalendarCheatsView::SetupEnvoirement() {
    _calendarScreen = GUIController::Instance()->CurrentScreen().As<CalendarScreen>();
    auto listen = [](Object& held, Action call) {
        held.Add<ObservableLongPointerDownTrigger>()->OnLongPointerDownAsObservable().Add(std::move(call));
    };
    for (const auto& cell : _calendarScreen->Cells())
        listen(cell->Button()->Host(), {this, [this, cell] { OnCellClicked(*cell); }});
    listen(*_calendarScreen->Progressbar()->FinalBoxTran(), {this, &CalendarCheatsView::OnMonthClicked});
}

// Gifts that the month no longer earns can be earned again.
void CalendarCheatsView::OnCellClicked(CalendarDayCell& cell) {
    auto& record = SelectedMonth();
    CalendarMonth month(Selected().CalendarDate());
    if (month.IsPassed(cell.Day())) {
        record.RemovePassedDay(cell.Day());
        const auto& boxes = _calendarScreen->Progressbar()->MiniBoxes();
        // The final gift is kept only at full progress, 1. Another goes once progress falls below
        // its box: at 0.4 the gift of a box at 0.5 is dropped and that of one at 0.3 stays. An
        // index without a box is kept.
        std::erase_if(record.rewardsCollected, [&](int gift) {
            if (gift == month.FinalIndex()) return month.Progress() != 1;
            auto at = static_cast<std::size_t>(gift);
            return at < boxes.size() && month.Progress() < boxes[at]->PositionInProgressbar();
        });
    } else {
        record.AddDayPassed(cell.Day());
    }
    ShowChange();
}

void CalendarCheatsView::OnMonthClicked() {
    auto& record = SelectedMonth();
    CalendarMonth month(Selected().CalendarDate());
    // With 12 open days and 12 passed the month is emptied; with 11 passed the missing day is
    // added instead.
    if (month.PassedCount() == month.LastOpenDay()) {
        record.daysPassed.clear();
        record.rewardsCollected.clear();
        return ShowChange();
    }
    // Days count from 1 and gifts from 0, both up to and including the last. What is already
    // passed or claimed is skipped, so nothing is entered twice.
    for (int day = 1; day <= month.LastOpenDay(); ++day)
        if (!month.IsPassed(day)) record.AddDayPassed(day);
    for (int gift = 0; gift <= month.FinalIndex(); ++gift)
        if (!month.IsClaimed(gift)) month.Claim(gift);
    ShowChange();
}

} // namespace Quillmere
