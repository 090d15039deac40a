#pragma once

#include "core/Quillmere.h"
#include "engine/objects/Entity.h"
#include "services/analytics/IAnalytics.h"

#include <map>
#include <string>

namespace Quillmere {

// Keeps events and user properties on this device: a line an event, in a file of bounded size.
class DevToDevAnalytics : public IAnalytics {
public:
    static constexpr const char* FileName = "analytics.log";
    static constexpr std::size_t LargestFile = 1 << 20; // the older half goes when it is reached

    void SendEvent(const EventData& event) override;
    void SetUserCardParameter(const std::string& name, int value) { _userCard[name] = std::to_string(value); }
    void SetUserCardParameter(const std::string& name, const std::string& value) { _userCard[name] = value; }
    const std::map<std::string, std::string>& UserCard() const { return _userCard; }

private:
    std::map<std::string, std::string> _userCard;
};

} // namespace Quillmere
