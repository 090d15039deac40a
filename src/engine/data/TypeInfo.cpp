/*
 * Looks up the members of a described type by walking from it through its chain of bases. A search
 * by name meets the most derived member first, while the full list of fields starts with the root
 * base.
 */
#include "engine/data/TypeInfo.h"

namespace Engine {

std::vector<const FieldInfo*> TypeInfo::AllFields() const {
    // The recursion ends at the type without a base.
    auto all = base ? base->AllFields() : std::vector<const FieldInfo*>();
    for (const FieldInfo& field : fields) all.push_back(&field);
    return all;
}

const FieldInfo* TypeInfo::FindField(std::string_view fieldName) const {
    for (const TypeInfo* type = this; type; type = type->base)
        for (const FieldInfo& field : type->fields)
            if (field.name == fieldName) return &field;
    return nullptr;
}

const MethodInfo* TypeInfo::FindMethod(std::string_view methodName) const {
    for (const TypeInfo* type = this; type; type = type->base)
        for (const MethodInfo& method : type->methods)
            if (method.name == methodName) return &method;
    return nullptr;
}

bool TypeInfo::Is(const TypeInfo& other) const {
    const TypeInfo* type = this;
    while (type && type != &other) type = type->base;
    return type;
}

} // namespace Engine
