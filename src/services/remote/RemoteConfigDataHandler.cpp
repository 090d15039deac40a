/*
 * Reads remote texts as JSON into the live configuration objects and queues an analytics event for
 * each text it applies. Handle lays the single settings first and the package for this version
 * after them, so the package wins where both set a value. SendAnalyticsEvents belongs after
 * Handle: it reports the label of each settings object and then sends what was queued. Both walk
 * the settings in Order and find the object through TargetOf.
 */
#include "services/remote/RemoteConfigDataHandler.h"

#include "core/StringParser.h"
#include "core/ZampUnifiedControl.h"
#include "core/configs/SharedConfigs.h"
#include "core/repositories/ConfigRepository.h"
#include "core/repositories/OffersRepository.h"
#include "core/repositories/RepositoryBase.h"
#include "core/save/DataController.h"
#include "engine/data/JsonReader.h"
#include "engine/objects/TemplateReader.h"
#include "services/ads/AdsMultiRewardConfig.h"
#include "services/analytics/AppMetricaAnalytics.h"
#include "services/analytics/DevToDevAnalytics.h"
#include "services/remote/FirebaseUtility.h"
#include "services/remote/IncomingData.h"
#include "shop/OffersConfig.h"
#include "shop/PiggyBankConfig.h"
#include "shop/PurchaseConfig.h"

#include <nlohmann/json.hpp>

namespace Quillmere {

namespace {

// Each setting stands here once; one left out would be neither read from the remote values nor
// reported.
constexpr RemoteSupportedSettings Order[] = {
    RemoteSupportedSettings::OffersSettings,      RemoteSupportedSettings::InterstitialSettings,
    RemoteSupportedSettings::RewardVideoSettings, RemoteSupportedSettings::BannerSettings,
    RemoteSupportedSettings::IapSettings,         RemoteSupportedSettings::PiggybankSettings,
    RemoteSupportedSettings::OfferwallSettings};

// In place, so that whoever holds the object sees the new values.
void Overwrite(Record& config, const std::string& json, const std::string& key) {
    JsonReader reader(key);
    reader.isForeign = true;
    reader.readReference = &TemplateReader::ReadReference;
    reader.Read(TypeRegistry::Instance().Of(config), &config, ParseJson(json, key));
    // Compares addresses, not types: the rest is for the one offers configuration that the
    // repository holds.
    if (&config != RepositoryBase::ConfigRepository().Offers.Find()) return;
    auto& offers = RepositoryBase::OffersRepository(); // what it keeps of each belongs to other lists now
    // The repository is emptied first and then set up again from the player's data, so nothing
    // from the old lists remains.
    offers = OffersRepository();
    offers.OnDataInitialized(*DataController::Instance());
}

// Settings carry a label of their variant.
std::string LabelOf(Record& config) {
    auto* field = TypeRegistry::Instance().Of(config).FindField("_userCardProperty");
    // The cast holds only while a field of this name is a std::string in each settings class. A
    // class without the field, or with an empty label, reports default.
    std::string label = field ? *static_cast<std::string*>(field->In(&config)) : "";
    return label.empty() ? "default" : label;
}

} // namespace

std::string RemoteConfigDataHandler::KeyOf(RemoteSupportedSettings setting) {
    return StringParser::NameFormation(NameOf(setting));
}

// Gives the object that the repository holds. The three kinds of ads settings lie inside
// AdsReward, which must exist before they are asked for.
Shared<Record> RemoteConfigDataHandler::TargetOf(RemoteSupportedSettings setting) {
    auto& configs = RepositoryBase::ConfigRepository();
    switch (setting) {
    case RemoteSupportedSettings::IapSettings: return configs.Purchase;
    case RemoteSupportedSettings::OffersSettings: return configs.Offers;
    case RemoteSupportedSettings::BannerSettings: return configs.AdsReward->_bannerSettings;
    case RemoteSupportedSettings::PiggybankSettings: return configs.PiggyBank;
    case RemoteSupportedSettings::RewardVideoSettings: return configs.AdsReward->_rewardVideoSettings;
    case RemoteSupportedSettings::InterstitialSettings: return configs.AdsReward->_interstitialSettings;
    case RemoteSupportedSettings::OfferwallSettings: return configs.OfferwallSetting;
    }
    // Reached only by a value outside the enum. Callers use the result unchecked, so a new setting
    // needs a case above.
    return {};
}

void RemoteConfigDataHandler::Handle(std::map<std::string, std::string> allValues) {
    // Leaves the shipped configuration as it is and queues no event.
    if (ZampUnifiedControl::Instance()->DisableRemoteConfigs()) return;
    _allValues = std::move(allValues);
    for (auto setting : Order) SimpleSetupHandler(setting);
    PackageHandler();
}

void RemoteConfigDataHandler::SimpleSetupHandler(RemoteSupportedSettings setting) {
    std::string key = KeyOf(setting);
    auto value = _allValues.find(key);
    // A setting without a remote value keeps its shipped one and is not reported as set up.
    if (value == _allValues.end()) return;
    Overwrite(*TargetOf(setting), value->second, key);
    QueueEvent(key);
}

void RemoteConfigDataHandler::PackageHandler() {
    std::string key = FirebaseUtility::GetCurrentVersionPackageName();
    // A missing key yields an empty text here, so a missing package and an empty one end alike.
    std::string json = _allValues[key];
    if (json.empty()) return;
    IncomingData package;
    Overwrite(package, json, key);
    // Walks a copy of the list, so the loop holds even if the list changes during an overwrite.
    for (const auto& config : std::vector(RepositoryBase::ConfigRepository().AvailableConfigs())) {
        const std::string& name = TypeRegistry::Instance().Of(*config).name;
        // The package is keyed by class name, as IncomingData writes it; a class it does not
        // mention stays untouched.
        if (std::string fields = package.GetSerializableData(name); !fields.empty())
            Overwrite(*config, fields, key + " " + name);
    }
    QueueEvent(json);
}

// Only stores the event; sending waits for SendAnalyticsEvents.
void RemoteConfigDataHandler::QueueEvent(const std::string& name) {
    auto event = _analyticsService->CreateEvent(Events::RemoteSetup);
    _events.push_back(event.AddParameter(Parameters::Name, name));
}

void RemoteConfigDataHandler::SetConfigStateInUserCard(RemoteSupportedSettings setting,
                                                       const std::string& value) {
    // Either plugin may be absent, and the other still gets the value.
    if (auto* card = _analyticsService->GetAnalyticsPlugin<DevToDevAnalytics>())
        card->SetUserCardParameter(KeyOf(setting), value);
    if (auto* profile = _analyticsService->GetAnalyticsPlugin<AppMetricaAnalytics>())
        profile->SetUserCardParameter(KeyOf(setting), value);
}

// Each event goes once, also when the main scene is loaded again.
void RemoteConfigDataHandler::SendAnalyticsEvents() {
    // Labels are read now, not when the values arrived, so they show the variant in force. Unlike
    // the events, they are reported again on each call.
    for (auto setting : Order) SetConfigStateInUserCard(setting, LabelOf(*TargetOf(setting)));
    for (auto& event : std::exchange(_events, {})) event.SendEvent();
}

} // namespace Quillmere
