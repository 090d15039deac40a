/*
 * Shifts dates anywhere inside a record by walking its type description through structs, shared
 * records and lists, and changes them where they stand.
 */
#include "core/save/MoveDates.h"

#include "core/data/Dates.h"

namespace Quillmere {

namespace {

// Borrows since from the caller, so a Move must not outlive the call that made it.
struct Move {
    const DateTime& since;
    double seconds;

    void In(const ValueType& type, void* value) const {
        switch (type.kind) {
        case ValueKind::Long: {
            auto& stored = *static_cast<std::int64_t*>(value);
            stored = Moved(stored);
            break;
        }
        case ValueKind::Text: {
            auto& text = *static_cast<std::string*>(value);
            DateTime date = DateFromText(text);
            // Only a text that comes out the same when its date is written again counts as a date;
            // other texts stay. A moved date is stored as its binary number in digits.
            if (DateText(date) == text) text = std::to_string(Moved(date.ToBinary()));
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
    std::int64_t Moved(std::int64_t stored) const {
        DateTime date = DateTime::FromBinary(stored);
        // With since at midnight of 10 March and 86,400 seconds, 9 March stays, while 12 March
        // becomes 11 March.
        return date < since ? stored : date.AddSeconds(-seconds).ToBinary();
    }
};

} // namespace

void MoveDatesBack(const TypeInfo& type, void* record, const DateTime& since, double seconds) {
    Move{since, seconds}.Fields(type, record);
}

} // namespace Quillmere
