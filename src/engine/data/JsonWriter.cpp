/*
 * Turns a described object into compact JSON by walking its type description and appending to one
 * string. AppendFields writes the braces and AppendOwnAndBase the fields; AppendValue writes each
 * value by its kind and comes back to AppendFields for nested structs and records. Shared assets
 * and references become the path that Resources gives for them. The forms chosen here are ones
 * that JsonReader takes back.
 */
#include "engine/data/JsonWriter.h"

#include "engine/data/Resources.h"

#include <fmt/format.h>
#include <nlohmann/json.hpp>

#include <cmath>

namespace Engine {

namespace {

// Nothing checks the cast: the kind in the ValueType has to match what is really stored at the
// address.
template <class T> const T& As(const void* value) { return *static_cast<const T*>(value); }

// The double serves only the test. shortest keeps the type of the field, so a float of 0.1 is
// written as 0.1 and not with the extra digits it has as a double.
void AppendNumber(std::string& out, double number, auto shortest) {
    // JSON has no word for what is no number.
    if (std::isfinite(number))
        fmt::format_to(std::back_inserter(out), "{}", shortest);
    else
        out += '0';
}

std::string ColorText(Color color) {
    auto channel = [](float value) {
        // Rounded, not cut off, so that a channel read as 31/255 is written as 31 again. Values
        // outside 0 to 1 are clamped, as they would not fit two digits.
        return static_cast<int>(std::lround(std::clamp(value, 0.0f, 1.0f) * 255));
    };
    return fmt::format("\"#{:02X}{:02X}{:02X}{:02X}\"", channel(color.r), channel(color.g), channel(color.b),
                       channel(color.a));
}

void AppendFields(std::string& out, const TypeInfo& type, const void* object);

void AppendPath(std::string& out, const std::string& path) {
    if (path.empty())
        out += "null";
    else
        AppendJsonText(out, path);
}

// An heir of the declared class is written with its name.
void AppendRecord(std::string& out, const TypeInfo& declared, const Record& record) {
    const TypeInfo& type = TypeRegistry::Instance().Of(record, declared);
    // Comes before the fields, so that an asset is written as its path. A record without a path is
    // written in full by each field that holds it, so sharing between fields is not kept.
    if (std::string path = Resources::PathOf(type, record); !path.empty()) return AppendPath(out, path);
    if (&type == &declared) return AppendFields(out, type, &record);
    out += '{';
    AppendJsonText(out, type.name);
    out += ':';
    AppendFields(out, type, &record);
    out += '}';
}

void AppendValue(std::string& out, const ValueType& type, const void* value) {
    auto append = [&](auto number) { fmt::format_to(std::back_inserter(out), "{}", number); };
    switch (type.kind) {
    case ValueKind::Bool: out += As<bool>(value) ? "true" : "false"; break;
    case ValueKind::Int:
    case ValueKind::Enum: append(As<std::int32_t>(value)); break;
    case ValueKind::Long: append(As<std::int64_t>(value)); break;
    case ValueKind::Float: AppendNumber(out, As<float>(value), As<float>(value)); break;
    case ValueKind::Double: AppendNumber(out, As<double>(value), As<double>(value)); break;
    // The number of the UTF-16 unit, which may be half of a surrogate pair and then has no valid
    // text of its own.
    case ValueKind::Char: append(static_cast<int>(As<char16_t>(value))); break;
    case ValueKind::Text: AppendJsonText(out, As<std::string>(value)); break;
    case ValueKind::Date:
    case ValueKind::Event: break;
    case ValueKind::Vector: out += fmt::format("[{},{}]", As<Vector2>(value).x, As<Vector2>(value).y); break;
    case ValueKind::Colour: out += ColorText(As<Color>(value)); break;
    case ValueKind::Struct: AppendFields(out, type.type(), value); break;
    case ValueKind::Shared:
        if (Record* record = As<AnyShared>(value).GetRecord())
            AppendRecord(out, type.type(), *record);
        else
            out += "null";
        break;
    // An empty path becomes null, which the reader takes as leaving the reference alone.
    case ValueKind::Reference: AppendPath(out, Resources::PathOf(As<AnyRef>(value))); break;
    case ValueKind::List:
    case ValueKind::Array:
        out += '[';
        for (std::size_t i = 0; i < type.count(value); ++i) {
            if (i) out += ',';
            // The accessor wants a pointer that is not const; the item is only read.
            AppendValue(out, *type.element, type.at(const_cast<void*>(value), i));
        }
        out += ']';
    }
}

bool AppendOwnAndBase(std::string& out, const TypeInfo& type, const void* object, bool first) {
    // first goes through the whole chain of bases and comes back, so a base that wrote nothing
    // does not leave a comma at the front.
    if (type.base) first = AppendOwnAndBase(out, *type.base, object, first);
    for (const FieldInfo& field : type.fields) {
        // Dates mirror a number beside them, and events hold no state.
        if (field.type->kind == ValueKind::Date || field.type->kind == ValueKind::Event) continue;
        // Only after the skip above, so that a field left out adds no comma.
        if (!std::exchange(first, false)) out += ',';
        AppendJsonText(out, field.name);
        out += ':';
        AppendValue(out, *field.type, field.In(object));
    }
    return first;
}

void AppendFields(std::string& out, const TypeInfo& type, const void* object) {
    out += '{';
    AppendOwnAndBase(out, type, object, true);
    out += '}';
}

} // namespace

void AppendJsonText(std::string& out, std::string_view text) {
    // Text without control characters, quotes or backslashes is copied unchanged, which spares
    // building a JSON value for the common case.
    auto plain = [](char c) { return c >= 0x20 && c != '"' && c != '\\'; };
    if (std::ranges::all_of(text, plain)) {
        out += '"';
        out += text;
        out += '"';
    } else { // which also mends what is no letter
        using Json = nlohmann::json;
        // Escapes the text and puts U+FFFD in place of invalid UTF-8, where the default handler
        // would throw.
        out += Json(text).dump(-1, ' ', false, Json::error_handler_t::replace);
    }
}

// The outermost object gets neither its class name nor a path, so whoever reads the text must know
// the type.
std::string WriteJson(const TypeInfo& type, const void* object) {
    std::string out;
    AppendFields(out, type, object);
    return out;
}

} // namespace Engine
