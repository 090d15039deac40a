/*
 * Turns a tree of JsonValue into JSON text by visiting each node with one Writer, which appends to
 * a single string on its way down. Escaping strings is left to AppendJsonText. A key that was
 * added twice is written twice.
 */
#include "constructor/JsonText.h"

#include "core/Quillmere.h"
#include "engine/data/JsonWriter.h"

#include <fmt/format.h>

namespace Quillmere {

namespace {

struct Writer {
    std::string text;

    void operator()(bool value) { text += value ? "true" : "false"; }
    void operator()(int value) { text += fmt::to_string(value); }
    void operator()(double value) { text += fmt::format("{}", value); }
    void operator()(const std::string& value) { AppendJsonText(text, value); }
    void operator()(const JsonValue::List& list) {
        text += '[';
        for (const JsonValue& element : list) {
            // Compares addresses, not values, so that an element equal to the first still gets its
            // comma.
            if (&element != &list.front()) text += ',';
            std::visit(*this, element.value);
        }
        text += ']';
    }
    void operator()(const JsonValue::Members& members) {
        text += '{';
        for (const JsonMember& member : members) {
            if (&member != &members.front()) text += ',';
            (*this)(member.key);
            text += ':';
            std::visit(*this, member.value.value);
        }
        text += '}';
    }
};

} // namespace

std::string ConvertToJsonString(const JsonValue& value, bool addQuoteEscapes) {
    Writer writer;
    std::visit(writer, value.value);
    if (!addQuoteEscapes) return writer.text;
    // Escaped as if it were a string, then stripped of the surrounding quotes: {"a":1} becomes
    // {\"a\":1}.
    std::string quoted;
    AppendJsonText(quoted, writer.text);
    return quoted.substr(1, quoted.size() - 2);
}

} // namespace Quillmere
