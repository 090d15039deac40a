#pragma once

#include "services/remote/RemoteConfigDataHandler.h"

namespace Quillmere {

// With it, designers make the remote values out of configuration objects.
class RemoteConfigSettings : public Record {
public:
    std::string _customUserCardProperty, _outputPackageKey, _outputJson, _remoteSupportedSettingsJson;
    std::vector<Shared<Record>> _configs;
    RemoteSupportedSettings _remoteSupportedSettings{};

    static void Describe(TypeBuilder& type);
    void ConvertObjectToJson(); // the package of all its objects
    void SettingToJson();       // the shipped values of the chosen settings
};

} // namespace Quillmere
