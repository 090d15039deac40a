// Prints what the game's operators enter for it:  MakeRemoteValues configs/Variant
// That file is a RemoteConfigSettings: configurations for the package of this version, and which settings
// shall also be printed by themselves.

#include "core/GameSetup.h"
#include "core/repositories/ConfigRepository.h"
#include "core/repositories/RepositoryBase.h"
#include "engine/base/App.h"
#include "engine/data/Resources.h"
#include "services/remote/RemoteConfigSettings.h"

#include <fmt/format.h>

#include <filesystem>

using namespace Quillmere;

int main(int argc, char** argv) try {
    if (argc != 2) return fmt::print(stderr, "MakeRemoteValues RESOURCE\n"), 1;
    App app;
    BeginRun({.data = (std::filesystem::temp_directory_path() / "remote-values").string()}, GameSetup(),
             false);
    RepositoryBase::ConfigRepository().Initialize();
    auto settings = Resources::Load<RemoteConfigSettings>(argv[1]);
    if (!settings) return 1;
    settings->ConvertObjectToJson();
    settings->SettingToJson();
    fmt::print("{}\n{}\n\n{}\n{}\n", settings->_outputPackageKey, settings->_outputJson,
               RemoteConfigDataHandler::KeyOf(settings->_remoteSupportedSettings),
               settings->_remoteSupportedSettingsJson);
} catch (const std::exception& error) {
    fmt::print(stderr, "{}\n", error.what());
    return 1;
}
