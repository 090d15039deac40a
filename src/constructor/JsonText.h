#pragma once

#include <string>
#include <variant>
#include <vector>

namespace Quillmere {

struct JsonMember;

// A value for JSON text whose members keep the order in which they were added.
struct JsonValue {
    using List = std::vector<JsonValue>;
    using Members = std::vector<JsonMember>;

    std::variant<bool, int, double, std::string, List, Members> value;
};

struct JsonMember {
    std::string key;
    JsonValue value;
};

// Without white space. With addQuoteEscapes the text can stand inside another JSON text.
std::string ConvertToJsonString(const JsonValue& value, bool addQuoteEscapes = false);

} // namespace Quillmere
