#pragma once

#include "services/analytics/AnalyticsEnums.h"

#include <string>
#include <variant>

namespace Quillmere {

// One value of an event. An untracked one serves the back-ends' own mappings only.
class Parameter {
public:
    using Value = std::variant<float, int, std::string, double>; // in the order of ParameterType

    Parameter(Parameters name, Value value, bool track)
        : _name(name), _value(std::move(value)), _track(track) {}
    Parameter(std::string customName, Value value, bool track)
        : _customName(std::move(customName)), _value(std::move(value)), _track(track) {}

    Parameters ParameterName() const { return _name; }
    Quillmere::ParameterType ParameterType() const {
        return static_cast<Quillmere::ParameterType>(_value.index());
    }
    const std::string& CustomParameterName() const { return _customName; }
    const Value& GetValue() const { return _value; }
    bool Track() const { return _track; }

    std::string WireName() const;
    std::string ValueText() const;

private:
    Parameters _name = Parameters::None;
    std::string _customName;
    Value _value;
    bool _track;
};

} // namespace Quillmere
