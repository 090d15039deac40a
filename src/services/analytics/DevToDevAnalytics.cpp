/*
 * Turns events into reports for the provider and keeps the player's card up to date. Initialize
 * has to come first: it starts the facility and gets the currency service that a won level needs.
 * For each event Report updates the card, lets ReportSpecial send a standard report where there is
 * one, and then sends the generic payload as well. _currentAreaName ties the end of a level to its
 * start, and Preferences hold the numbering of tutorials.
 */
#include "services/analytics/DevToDevAnalytics.h"

#include "core/Numbers.h"
#include "core/data/Data.h"
#include "core/repositories/ConfigRepository.h"
#include "core/repositories/RepositoryBase.h"
#include "core/save/DataController.h"
#include "core/services/GlobalServiceBase.h"
#include "economy/CurrencyService.h"
#include "engine/async/Background.h"
#include "engine/data/DateTime.h"
#include "engine/data/Letters.h"
#include "engine/platform/Device.h"
#include "engine/platform/Preferences.h"
#include "ui/tutorial/TutorialConfigs.h"

namespace Quillmere {

void DevToDevAnalytics::Initialize() {
    _currencyService = Service<CurrencyService>();
    auto data = DataController::Instance();
    facility.Start({Device::Version(), data->getUserData()->userId, data->GetGameData()->CurrentLevel});
}

void DevToDevAnalytics::Report(const EventData& event) {
    SetUserCardParameter("user_id", DataController::Instance()->getUserData()->userId); // a login changes it
    // An event without these levels leaves the card as it was, since GetParameter gives null.
    for (Parameters kind : {Parameters::StoryLevel, Parameters::RenovationLevel})
        if (auto* level = event.GetParameter(kind))
            SetUserCardParameter(level->WireName(), level->ValueText());
    // The special report comes on top of the generic one, not in its place as in
    // FirebaseAnalytics. A parameter missing there throws, and then the generic report is not sent
    // either.
    if (!event.WithoutCustomEventHandler()) ReportSpecial(event);
    facility.Report(WireName(event), GenericPayload(event));
}

void DevToDevAnalytics::ReportSpecial(const EventData& event) {
    switch (event.EventName()) {
    case Events::LevelStarted:
        // Kept for ReportLevelEnd, which names this area whatever Level the ending event carries.
        _currentAreaName = AreaOf(event);
        return facility.Report("progression_start",
                               {{"area", _currentAreaName}, {"source", event.GetString(Parameters::Source)}});
    case Events::LevelEnded: return ReportLevelEnd(event);
    case Events::PurchaseSuccess:
        return facility.Report("real_currency_payment",
                               {{"order_id", event.GetString(Parameters::TransactionId)},
                                {"price", event.GetDouble(Parameters::Price)},
                                {"product_id", event.GetString(Parameters::ProductId)},
                                {"currency", event.GetString(Parameters::Currency)}});
    case Events::CustomTutorialStarted: return ReportTutorial(event.GetString(Parameters::Name));
    case Events::CurrencyChanged:
    case Events::BoosterChanged: return ReportChange(event);
    default: return;
    }
}

// Needs State and Time in the event. Time must be an int: a float of 12.5 would be reported as -1,
// because the getters do not convert.
void DevToDevAnalytics::ReportLevelEnd(const EventData& event) {
    bool isWon = event.GetString(Parameters::State) == "completed";
    facility.Report(
        "progression_finish",
        {{"area", _currentAreaName}, {"success", int{isWon}}, {"duration", event.GetInt(Parameters::Time)}});
    // A lost level ends here; the level_up report with the player's balances belongs to wins
    // alone.
    if (!isWon) return;
    Fields levelUp{{"level", event.GetInt(Parameters::Level)}};
    for (CurrencyType type : CurrencyService::CurrencyTypes)
        levelUp.emplace_back(Letters::Lower(NameOf(type)), _currencyService->GetCurrencyCount(type));
    facility.Report("level_up", levelUp);
}

// Each name once: the first ever as -1, those after it numbered, and -2 once all steps were completed.
void DevToDevAnalytics::ReportTutorial(const std::string& name) {
    // The tutorial's own name is the key that marks it as reported, so no tutorial may be called
    // tutorial_step, the key of the counter below.
    if (Preferences::Int(name) != 0) return;
    auto tutorials = DataController::Instance()->GetTutorialData();
    int step = Preferences::Int("tutorial_step", -1);
    bool isAllDone = static_cast<int>(tutorials->TutorialSaveList.size()) >=
                     RepositoryBase::ConfigRepository().Tutorials->TutorialUsedCount();
    facility.Report("tutorial", {{"step", isAllDone ? -2 : step}});
    // The first tutorial reports -1 and stores 1, the second reports 1 and stores 2, the third
    // reports 2 and stores 3; 0 is skipped. The counter also moves on when -2 was reported.
    Preferences::Set("tutorial_step", step == -1 ? 1 : step + 1);
    Preferences::Set(name, 1);
    std::string shortName = name;
    constexpr std::string_view Prefix = "tutorial_";
    // Takes out each occurrence, not just a leading one: tutorial_shop_tutorial_2 becomes
    // shop_tutorial_2 and then shop_2.
    for (auto at = shortName.find(Prefix); at != shortName.npos; at = shortName.find(Prefix))
        shortName.erase(at, Prefix.size());
    SetUserCardParameter("last_tutorial", shortName);
    Increase(tutorials->IndexEventGlobalTutorialStep);
}

// Spending becomes a payment, where price is the currency's value and amount comes from the Amount
// parameter. Bought and earned currency share one report and differ in its kind field. Boosters
// take the same path, as ChangeOf accepts them as currency.
void DevToDevAnalytics::ReportChange(const EventData& event) {
    auto change = ChangeOf(event);
    if (change.operation == EconomicOperation::Spent)
        return facility.Report("virtual_currency_payment", {{"purchase_id", ItemOf(event)},
                                                            {"purchase_type", std::string("standart")},
                                                            {"amount", event.GetInt(Parameters::Amount)},
                                                            {"price", change.value},
                                                            {"currency", change.currency}});
    bool isBought = change.operation == EconomicOperation::Bought;
    facility.Report("currency_accrual", {{"currency", change.currency},
                                         {"amount", change.value},
                                         {"source", event.GetString(Parameters::Source)},
                                         {"kind", std::string(isBought ? "bought" : "earned")}});
}

} // namespace Quillmere
