#pragma once

#include "core/Quillmere.h"
#include "engine/data/Enum.h"
#include "engine/data/Record.h"
#include "services/analytics/AnalyticsService.h"

#include <map>
#include <string>
#include <vector>

namespace Quillmere {

// Their names, formed by the naming rule, are the keys of the remote values.
ENUM(RemoteSupportedSettings, IapSettings, OffersSettings, BannerSettings, PiggybankSettings,
     RewardVideoSettings, InterstitialSettings, OfferwallSettings)

// Lays remote values over the shipped configuration, and tells analytics which variant a player has.
class RemoteConfigDataHandler {
public:
    explicit RemoteConfigDataHandler(Ref<AnalyticsService> analyticsService)
        : _analyticsService(std::move(analyticsService)) {}

    void Handle(std::map<std::string, std::string> allValues);
    void SendAnalyticsEvents();
    void SetConfigStateInUserCard(RemoteSupportedSettings setting, const std::string& value);
    static Shared<Record> TargetOf(RemoteSupportedSettings setting);
    static std::string KeyOf(RemoteSupportedSettings setting);

private:
    void SimpleSetupHandler(RemoteSupportedSettings setting);
    void PackageHandler();
    void QueueEvent(const std::string& name);

    std::map<std::string, std::string> _allValues;
    std::vector<EventData> _events;
    Ref<AnalyticsService> _analyticsService;
};

} // namespace Quillmere
