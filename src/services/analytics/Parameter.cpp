/*
 * Gives a parameter of an event as two texts, its name and its value, whichever type the value
 * holds.
 */
#include "services/analytics/Parameter.h"

#include "core/StringParser.h"

#include <fmt/format.h>

namespace Quillmere {

std::string Parameter::WireName() const {
    return _name == Parameters::None ? _customName : StringParser::NameFormation(NameOf(_name));
}

std::string Parameter::ValueText() const {
    return std::visit([](const auto& value) { return fmt::format("{}", value); }, _value);
}

} // namespace Quillmere
