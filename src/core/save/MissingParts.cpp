/*
 * Fills the gaps of a record in place: for each type it makes a new record and takes from it what
 * is absent, then goes on into the parts.
 */
#include "core/save/MissingParts.h"

#include "core/Quillmere.h"

namespace Quillmere {

static void MendList(const ValueType& type, void* list) {
    // Lists of plain values have no absent entries, so they stay as they are.
    if (type.element->kind != ValueKind::Shared) return;
    std::size_t kept = 0;
    for (std::size_t i = 0; i < type.count(list); ++i) {
        AnyShared one = *static_cast<AnyShared*>(type.at(list, i));
        // Skipping leaves kept behind i; with three entries and the first one absent, the others
        // land in slots 0 and 1.
        if (!one.GetRecord()) continue;
        AddMissingParts(type.element->type(), *one.GetRecord());
        *static_cast<AnyShared*>(type.at(list, kept++)) = std::move(one);
    }
    type.resize(list, kept);
}

void AddMissingParts(const TypeInfo& type, Record& record) {
    // Made anew on each call, so no two repaired records come to share a part.
    AnyShared fresh(type.newRecord());
    for (const FieldInfo* field : type.AllFields()) {
        void* value = field->In(&record);
        if (field->type->kind == ValueKind::List || field->type->kind == ValueKind::Array)
            MendList(*field->type, value);
        if (field->type->kind != ValueKind::Shared) continue;
        auto& part = *static_cast<AnyShared*>(value);
        if (!part.GetRecord()) part = *static_cast<AnyShared*>(field->In(fresh.GetRecord()));
        if (part.GetRecord()) AddMissingParts(field->type->type(), *part.GetRecord());
    }
}

} // namespace Quillmere
