/*
 * Turns a JSON value into compact text, without spaces or line breaks. One visitor appends to a
 * single growing string and visits itself again for list elements and object members, so the
 * recursion goes as deep as the value is nested.
 */
#include "core/JsonText.h"

#include <fmt/format.h>

#include <string_view>

namespace Quillmere {

static std::string Escape(std::string_view text) {
    std::string escaped;
    for (char letter : text) {
        if (static_cast<unsigned char>(letter) < 0x20) {
            escaped += fmt::format("\\u{:04x}", static_cast<int>(letter));
            continue;
        }
        if (letter == '"' || letter == '\\') escaped += '\\';
        escaped += letter;
    }
    return escaped;
}

namespace {

struct Writer {
    std::string text;

    void operator()(bool value) { text += value ? "true" : "false"; }
    void operator()(int value) { text += fmt::to_string(value); }
    void operator()(double value) { text += fmt::format("{}", value); }
    void operator()(const std::string& value) { text += '"' + Escape(value) + '"'; }
    void operator()(const JsonValue::List& list) {
        text += '[';
        for (const JsonValue& element : list) {
            // Addresses are compared, not values, so an element equal to the first still gets its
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
    // The second escaping lets the text stand inside another string: {"a":1} becomes {\"a\":1},
    // without outer quotes.
    return addQuoteEscapes ? Escape(writer.text) : writer.text;
}

} // namespace Quillmere
