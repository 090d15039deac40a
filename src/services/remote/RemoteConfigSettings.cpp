/*
 * Produces the texts that RemoteConfigDataHandler reads. One method packs the listed objects under
 * a versioned key, the other writes out a single setting; both leave their results in fields of
 * this record.
 */
#include "services/remote/RemoteConfigSettings.h"

#include "engine/data/Fields.h"
#include "engine/data/JsonWriter.h"
#include "services/remote/FirebaseUtility.h"
#include "services/remote/IncomingData.h"

namespace Quillmere {

void RemoteConfigSettings::Describe(TypeBuilder& type) {
    FIELDS(type, RemoteConfigSettings, _customUserCardProperty, _configs, _outputPackageKey, _outputJson,
           _remoteSupportedSettings, _remoteSupportedSettingsJson);
}

void RemoteConfigSettings::ConvertObjectToJson() {
    // The handler asks for its package by this same function, so the key fits only games whose
    // version gives the same one.
    _outputPackageKey = FirebaseUtility::GetCurrentVersionPackageName();
    _outputJson = WriteJson(IncomingData(_customUserCardProperty, _configs));
}

void RemoteConfigSettings::SettingToJson() {
    _remoteSupportedSettingsJson = WriteJson(*RemoteConfigDataHandler::TargetOf(_remoteSupportedSettings));
}

} // namespace Quillmere
