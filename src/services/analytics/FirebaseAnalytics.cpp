/*
 * Reports levels and currency changes in the provider's standard form and other events as a
 * generic payload. Report first copies the levels it finds to the user card and the crash keys,
 * then asks ReportSpecial, whose answer decides whether the generic report is still needed. The
 * area name set when a level starts is used again when it ends. Until the cloud service is
 * initialized, the base class drops events before they get here.
 */
#include "services/analytics/FirebaseAnalytics.h"

namespace Quillmere {

// Written to both places, so that a crash report shows the same player state as the analytics.
void FirebaseAnalytics::SetUserCardParameter(const std::string& name, const std::string& value) {
    facility.userCard[name] = value;
    Part<CrashReports>().keys[name] = value;
}

void FirebaseAnalytics::Report(const EventData& event) {
    for (Parameters kind : {Parameters::StoryLevel, Parameters::RenovationLevel, Parameters::Level})
        if (auto* level = event.GetParameter(kind))
            SetUserCardParameter(level->WireName(), level->ValueText());
    // The order of the test matters: with the flag set, ReportSpecial is not even called and the
    // event goes out generic, levels and currencies included.
    if (event.WithoutCustomEventHandler() || !ReportSpecial(event))
        facility.Report(WireName(event), GenericPayload(event));
}

bool FirebaseAnalytics::ReportSpecial(const EventData& event) {
    switch (event.EventName()) {
    case Events::LevelStarted:
        _currentAreaName = AreaOf(event);
        facility.Report("level_start",
                        {{"level_name", _currentAreaName}, {"level", event.GetInt(Parameters::Level)}});
        return true;
    case Events::LevelEnded: ReportLevelEnd(event); return true;
    case Events::CurrencyChanged:
    case Events::BoosterChanged: ReportChange(event); return true;
    default: return false;
    }
}

// The level comes from the ending event, its name from the last start. Only a win adds level_up,
// with that same level.
void FirebaseAnalytics::ReportLevelEnd(const EventData& event) {
    bool isWon = event.GetString(Parameters::State) == "completed";
    int level = event.GetInt(Parameters::Level);
    facility.Report("level_end", {{"level_name", _currentAreaName},
                                  {"level", level},
                                  {"success", std::string(isWon ? "True" : "False")},
                                  {"duration", event.GetInt(Parameters::Time)}});
    if (isWon) facility.Report("level_up", {{"level", level}});
}

void FirebaseAnalytics::ReportChange(const EventData& event) {
    auto change = ChangeOf(event);
    // These two fields are common to all operations; each case adds its own and sends. A missing
    // parameter throws before Report, so no partial report goes out.
    Fields fields{{"virtual_currency_name", change.currency}, {"value", change.value}};
    auto add = [&](const char* name, Parameter::Value value) { fields.emplace_back(name, std::move(value)); };
    switch (change.operation) {
    case EconomicOperation::Spent:
        add("amount", event.GetInt(Parameters::Amount));
        add("item_id", ItemOf(event));
        return facility.Report("spend_virtual_currency", fields);
    case EconomicOperation::Bought:
        // SetPurchase supplies price, currency, transaction and product; the source has to be
        // added separately.
        add("price", event.GetDouble(Parameters::Price));
        add("currency", event.GetString(Parameters::Currency));
        add("source", event.GetString(Parameters::Source));
        add("transaction_id", event.GetString(Parameters::TransactionId));
        add("product_id", event.GetString(Parameters::ProductId));
        return facility.Report("bought_virtual_currency", fields);
    case EconomicOperation::Earned:
        add("source", event.GetString(Parameters::Source));
        return facility.Report("earn_virtual_currency", fields);
    }
}

} // namespace Quillmere
