/*
 * Turns analytics events, reward boxes and prices into signed counts by kind, so that accounts can
 * sum and compare them. Gains are above 0 and costs below. Things::Add drops a kind that sums to
 * 0, since sets are compared kind by kind and a leftover 0 would make equal ones differ.
 */
#include "walk/ledger/Entry.h"

#include "core/data/RewardBox.h"
#include "core/data/RewardItemInfo.h"
#include "economy/QMEnumConvertor.h"
#include "engine/async/Clock.h"
#include "services/analytics/EventData.h"

#include <fmt/format.h>

using namespace Quillmere;

Things Things::In(const RewardBox& box) {
    Things all;
    // Price makes each reward a cost and -1 turns it round: 50 becomes -50 and then 50 again.
    // Items of one kind are summed.
    for (const auto& item : box.GetRewardList()) all.Add(Price(item), -1);
    return all;
}

Things Things::Price(const Shared<RewardItemInfo>& price) {
    Things taken;
    if (price && price->rewardValue) taken[price->rewardType] = -price->rewardValue;
    return taken;
}

void Things::Add(const Things& more, int times) {
    for (auto [type, count] : more)
        if (((*this)[type] += count * times) == 0) erase(type);
}

std::string Things::Tell() const {
    std::string all;
    for (auto [type, count] : *this) all += fmt::format(" {} {}", count, NameOf(type));
    return all.empty() ? " nothing" : all;
}

std::string TextOf(const EventData& event, Parameters name) {
    return event.GetParameter(name) ? event.GetString(name) : "";
}

Entry Entry::Of(const EventData& event) {
    // An entry without things is the sign by which Ledger::SendEvent passes the event to Hear
    // instead.
    if (event.EventName() != Events::CurrencyChanged && event.EventName() != Events::BoosterChanged)
        return {};
    Entry entry{TextOf(event, Parameters::Type),
                TextOf(event, Parameters::Source),
                TextOf(event, Parameters::AdditionInfo),
                {},
                Engine::Clock::RealTime()};
    using enum RewardTypeEnum;
    for (auto type : {Money, Diamond, Tickets, BoosterLamp, BoosterHammer, BoosterFirework}) {
        auto booster = QMEnumConvertor::RewardTypeToBoosterType(type);
        auto name = booster == BoosterType::None ? QMEnumConvertor::RewardTypeToParameter(type)
                                                 : QMEnumConvertor::BoosterTypeToParameter(booster);
        // Only the type "spent" turns the sign: 30 spent is -30, while 30 of another type stays
        // 30.
        if (event.GetParameter(name))
            entry.things[type] = event.GetInt(name) * (entry.type == "spent" ? -1 : 1);
    }
    return entry;
}

std::string Entry::Tell() const { return fmt::format("{} {} {}:{}", type, source, more, things.Tell()); }
