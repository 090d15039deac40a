/*
 * Repairs a record in place by walking its type description, so that the same code serves every
 * described record and reaches parts within parts and records within lists.
 */
#include "core/save/MendRecord.h"

#include "core/Quillmere.h"

#include <algorithm>
#include <limits>

namespace Quillmere {

static void MendList(const ValueType& type, void* list) {
    if (type.element->kind != ValueKind::Shared) return;
    std::size_t kept = 0;
    // Records that are present move forward over the gaps: of A, none, B the slots become A, B, B,
    // and the resize to 2 drops the last.
    for (std::size_t i = 0; i < type.count(list); ++i) {
        AnyShared one = *static_cast<AnyShared*>(type.at(list, i));
        if (!one.GetRecord()) continue;
        MendRecord(type.element->type(), *one.GetRecord());
        *static_cast<AnyShared*>(type.at(list, kept++)) = std::move(one);
    }
    type.resize(list, kept);
}

static void LeaveRoom(int& number) {
    // With an int of 32 bits this is 2,146,483,647, so a million can still be added or taken away
    // without overflow.
    constexpr int Most = std::numeric_limits<int>::max() - 1'000'000;
    number = std::clamp(number, -Most, Most);
}

void MendRecord(const TypeInfo& type, Record& record) {
    AnyShared fresh(type.newRecord());
    for (const FieldInfo* field : type.AllFields()) {
        void* value = field->In(&record);
        if (field->type->kind == ValueKind::Int) LeaveRoom(*static_cast<int*>(value));
        if (field->type->kind == ValueKind::List || field->type->kind == ValueKind::Array)
            MendList(*field->type, value);
        if (field->type->kind != ValueKind::Shared) continue;
        auto& part = *static_cast<AnyShared*>(value);
        // A part that a new record lacks too stays absent, which is why the next line asks again.
        if (!part.GetRecord()) part = *static_cast<AnyShared*>(field->In(fresh.GetRecord()));
        if (part.GetRecord()) MendRecord(field->type->type(), *part.GetRecord());
    }
}

} // namespace Quillmere
