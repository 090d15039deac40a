#include "core/save/MendDates.h"

#include "core/data/Data.h"
#include "core/data/Dates.h"
#include "engine/data/TypeRegistry.h"

#include <algorithm>
#include <map>

namespace Quillmere {

namespace {

constexpr double Day = 86'400;

// What the player waits for, and for how many days at most. Every other date of the save tells what has been;
// one that is still to come but forgotten here ends early, though only for whoever's clock ran ahead.
std::map<const void*, double> DatesToCome(const Data& data) {
    constexpr double morning = 2, month = 30; // hardly anything in the game takes longer
    const auto& game = *data.gameData;
    const auto& offers = *data.offersData;
    return {{&data.dailyBonusData->NextDailyBonusTime, morning},
            {&data.serializableCoreEventData->_serializableActiveEventData->_endDateBinaryFormat, month},
            {&offers.timeToLockOffer, month},
            {&offers.timeToUnlockOffer, month},
            {&game.TimeEndInfinityEnergy, month},
            {&game.WelcomeBackBonusData->TimeEndWelcomeBackBonus, month}};
}

// Goes through all numbers of 64 bits and all texts of digits: in a save these are dates. Other numbers would
// have to be as large as a date of tomorrow to be taken for one.
struct Mend {
    const DateTime now, latest;
    const std::map<const void*, double> toCome;

    void In(const ValueType& type, void* value) const {
        switch (type.kind) {
        case ValueKind::Long: {
            auto& stored = *static_cast<std::int64_t*>(value);
            stored = Mended(stored, value);
            break;
        }
        case ValueKind::Text: {
            auto& text = *static_cast<std::string*>(value);
            DateTime date = DateFromText(text);
            if (DateText(date) == text) text = std::to_string(Mended(date.ToBinary(), value));
            break;
        }
        case ValueKind::Struct: Fields(type.type(), value); break;
        case ValueKind::Shared:
            if (auto* record = static_cast<AnyShared*>(value)->GetRecord()) Fields(type.type(), record);
            break;
        case ValueKind::List:
        case ValueKind::Array:
            for (std::size_t i = 0; i < type.count(value); ++i) In(*type.element, type.at(value, i));
            break;
        default: break;
        }
    }
    void Fields(const TypeInfo& type, void* record) const {
        for (const FieldInfo* field : type.AllFields()) In(*field->type, field->In(record));
    }
    std::int64_t Mended(std::int64_t stored, const void* place) const {
        DateTime date = DateTime::FromBinary(stored);
        auto wait = toCome.find(place);
        DateTime right =
            wait == toCome.end() ? std::min(date, now) : Awaited(date, now.AddDays(wait->second));
        return right == date ? stored : right.ToBinary();
    }
    // A clock that went back by a day or two may be the one that is wrong, and two days more do no harm.
    // Otherwise the date goes back with the clock; tomorrow is as good where that leads nowhere.
    DateTime Awaited(const DateTime& date, const DateTime& longest) const {
        double ahead = SecondsBetween(now, latest);
        if (ahead <= 2 * Day || date < std::min(longest, latest)) return date;
        DateTime moved = date.AddSeconds(-ahead);
        return now <= moved && moved < longest ? moved : now.AddDays(1);
    }
};

} // namespace

bool IsClockBehind(const DateTime& now, const DateTime& lastLogin) {
    const DateTime released = DateTime::Of(2026, 12, 1); // this version of the game
    return now < released && released <= lastLogin;
}

void MendDates(Data& data, const DateTime& now, const DateTime& latest) {
    if (now < latest) Mend{now, latest, DatesToCome(data)}.Fields(TypeOf<Data>(), &data);
}

} // namespace Quillmere
