/*
 * Collects the parameters of one event and hands it to the service once. The Add and Set methods
 * append to one list and return the event, so that calls can be chained; the getters search that
 * list from the front. The Set methods copy the current state of story, renovation, player or
 * chest, so later changes do not reach the event. Back-ends read it through typed getters for
 * their standard reports, and through the whole list for the generic payload.
 */
#include "services/analytics/EventData.h"

#include "core/data/Data.h"
#include "core/save/DataController.h"
#include "economy/chests/ChestDataHandler.h"
#include "renovation/Renovation.h"
#include "services/analytics/AnalyticsService.h"
#include "services/analytics/AnalyticsUtil.h"
#include "story/MainStory.h"

#include <algorithm>
#include <stdexcept>

namespace Quillmere {

// Appends without replacing: a second value of the same kind stays in the list, but GetParameter
// goes on finding the first.
EventData& EventData::AddParameter(Parameters parameter, Parameter::Value value, bool track) {
    _parameters.emplace_back(parameter, std::move(value), track);
    return *this;
}

EventData& EventData::AddCustomParameter(std::string name, Parameter::Value value, bool track) {
    _parameters.emplace_back(std::move(name), std::move(value), track);
    return *this;
}

// Makes the back-ends with special reports skip them and send just the generic payload.
EventData& EventData::EnableWithoutCustomEventHandler() {
    _withoutCustomEventHandler = true;
    return *this;
}

// StoryLevel is also added by SetGameProgress. An event that uses both holds it twice, and
// AppMetricaAnalytics refuses it.
EventData& EventData::SetStoryProgress() {
    auto story = MainStory::Instance();
    return AddParameter(Parameters::EpisodeId, story->currentEpisode)
        .AddParameter(Parameters::ChapterId, story->currentChapter)
        .AddParameter(Parameters::GroupId, story->currentLevelGroup)
        .AddParameter(Parameters::TaskId, story->currentStoryLevel)
        .AddParameter(Parameters::StoryLevel,
                      DataController::Instance()->GetStoryData()->StoryCompletedData->StoryLevel);
}

// Shares RenovationLevel with SetGameProgress, so the two do not go together in one event for the
// same reason as above.
EventData& EventData::SetRenovationProgress() {
    return AddParameter(Parameters::HouseId, Renovation::Instance()->CurrentHomeIndex())
        .AddParameter(Parameters::RoomId, 0)
        .AddParameter(Parameters::RenovationLevel,
                      DataController::Instance()->GetRenovationData()->RenovationLevel);
}

EventData& EventData::SetGameProgress() {
    auto data = DataController::Instance();
    return AddParameter(Parameters::StoryLevel, data->GetStoryData()->StoryCompletedData->StoryLevel)
        .AddParameter(Parameters::RenovationLevel, data->GetRenovationData()->RenovationLevel)
        .AddParameter(Parameters::Payer, std::string(data->getUserData()->payer ? "True" : "False"));
}

// Tracking is off for all four: they stay out of generic payloads, and back-ends take them by
// getter for their payment reports. The price is stored as a double, so GetDouble is the one to
// read it; GetFloat would give -1.
EventData& EventData::SetPurchase(const std::string& transactionId, const std::string& productId,
                                  double price, const std::string& currencyCode) {
    return AddParameter(Parameters::TransactionId, transactionId, false)
        .AddParameter(Parameters::ProductId, productId, false)
        .AddParameter(Parameters::Price, price, false)
        .AddParameter(Parameters::Currency, currencyCode, false);
}

EventData& EventData::SetChestProgress(ChestType chestType) {
    auto chest = DataController::Instance()->ChestDataHandler().GetPlayerChestData(chestType);
    return AddParameter(Parameters::Received, chest->chestsReceivedCount)
        .AddParameter(Parameters::OpenedCount, chest->chestOpened)
        .AddParameter(Parameters::BuyOut, chest->chestsBuyOutCount)
        .AddParameter(Parameters::BoughtCount, chest->chestsBoughtCount)
        .AddParameter(Parameters::OpenedDuringTimeCount, chest->chestsOpenedDuringTimeCount);
}

// It counts as sent before the first back-end sees it, so that a failure there cannot send it twice.
void EventData::SendEvent() {
    // exchange returns the old flag, so the first call passes and later ones throw, even when the
    // first one failed.
    if (std::exchange(_sended, true)) throw std::logic_error("You try send event second time");
    _service->SendEvent(*this);
}

// The pointer leads into the event's own vector and holds until the next parameter is added, which
// may move the elements.
const Parameter* EventData::GetParameter(Parameters parameter) const {
    auto found = std::ranges::find(_parameters, parameter, &Parameter::ParameterName);
    return found == _parameters.end() ? nullptr : &*found;
}

const Parameter* EventData::GetParameter(std::string_view customName) const {
    auto found = std::ranges::find(_parameters, customName, &Parameter::CustomParameterName);
    return found == _parameters.end() ? nullptr : &*found;
}

// A missing parameter throws, while one of another type gives -1 or an empty string. Nothing is
// converted: a Price of 4.99 read with GetInt gives -1, not 4.
template <class T> T EventData::Get(Parameters parameter) const {
    auto* found = GetParameter(parameter);
    if (!found) throw std::invalid_argument("The event has no parameter " + NameOf(parameter));
    auto* value = std::get_if<T>(&found->GetValue());
    if constexpr (std::is_arithmetic_v<T>)
        return value ? *value : T{-1}; // it is of another type
    else
        return value ? *value : T();
}

// The template's body is in this file while the header's getters call it from others, so each type
// they use must be instantiated here. A getter for a new type needs its own line.
template int EventData::Get<int>(Parameters) const;
template float EventData::Get<float>(Parameters) const;
template double EventData::Get<double>(Parameters) const;
template std::string EventData::Get<std::string>(Parameters) const;

static bool IsVirtualCurrency(const Parameter& one) {
    return AnalyticsUtil::IsParameterVirtualCurrency(one.ParameterName());
}

// With several currencies in one event, the one added first wins. The pointer is bound to the
// event's list, as in GetParameter.
const Parameter* EventData::TryGetVirtualCurrency() const {
    auto found = std::ranges::find_if(_parameters, IsVirtualCurrency);
    return found == _parameters.end() ? nullptr : &*found;
}

// Returns copies, which outlive the event; the list is empty when there are none.
std::vector<Parameter> EventData::TryGetVirtualCurrencies() const {
    std::vector<Parameter> all;
    std::ranges::copy_if(_parameters, std::back_inserter(all), IsVirtualCurrency);
    return all;
}

} // namespace Quillmere
