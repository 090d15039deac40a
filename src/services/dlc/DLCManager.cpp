/*
 * Keeps the catalogue of downloadable bundles, and gets, checks and mounts them. Init drops what
 * belongs to another game version and fills dlcContent from the config, comparing files on disk
 * with marks in the preferences. DLCBackdownloader calls GetDLCUrl, Fetch and TakeIn for its
 * attempts; TakeIn sets the mark only when the bundle could be mounted. Loading a scene goes
 * through LoadBundle, which mounts a downloaded bundle on first use.
 */
#include "services/dlc/DLCManager.h"

#include "core/SingletonBody.h"
#include "core/repositories/ConfigRepository.h"
#include "core/repositories/RepositoryBase.h"
#include "engine/async/Background.h"
#include "engine/async/Scheduler.h"
#include "engine/data/Files.h"
#include "engine/data/Log.h"
#include "engine/platform/Device.h"
#include "engine/platform/Preferences.h"
#include "engine/platform/UserFiles.h"
#include "renovation/HomeConfig.h"
#include "renovation/HomesConfig.h"
#include "renovation/RoomContentConfig.h"
#include "services/dlc/DLCBackdownloader.h"
#include "services/dlc/DLCConfig.h"
#include "story/MainStory.h"
#include "story/configs/ChapterEventsConfig.h"
#include "story/configs/EpisodesConfig.h"
#include "story/configs/StoryLevel.h"

#include <algorithm>
#include <filesystem>

namespace fs = std::filesystem;

namespace Quillmere {

template class Singleton<DLCManager>;

static std::string BundleOf(int episodeId) { return "episode_" + std::to_string(episodeId); }

void DLCManager::CopyParams(std::string url, std::string project, InitMode mode, bool debug) {
    dlcUrl = std::move(url);
    projectName = std::move(project);
    initMode = mode;
    isDebug = debug;
}

void DLCManager::OnCreate() {
    Host().KeepOnSceneChange();
    backdownloader = Host().Add<DLCBackdownloader>();
}

void DLCManager::OnEnable() {
    Singleton::OnEnable();
    if (initMode == InitMode::ON_Enable) Init();
}

void DLCManager::OnStart() {
    Log::Info("DLC manager start");
    if (initMode == InitMode::On_Start) Init();
}

Task<> DLCManager::Init() {
    // Until the first Init has got past this pause the catalogue is empty, so lookups find nothing
    // and downloads are not queued.
    co_await Seconds(0.2);
    Log::Info("DLC manager init");
    dlcDir = UserFiles::PathOf("dlc");
    DropOldVersion();
    if (auto config = Resources::Load<DLCConfig>("configs/dlcConfig")) {
        // Emptied first, so that a second Init does not list bundles twice.
        dlcContent.clear();
        for (const auto& one : config->dlcList) Register(one.name);
    }
    _isInitialized = true;
}

// Bundles fit the version of the game that they were made for.
void DLCManager::DropOldVersion() const {
    const std::string& version = Device::Version();
    // A first start has no stored version and takes the same way as an update.
    if (Preferences::Has("versionDLC") && Preferences::Text("versionDLC") == version) return;
    Log::Info("DLC is deprecated, removing old DLC...");
    std::error_code error;
    fs::remove_all(dlcDir, error); // first, so that no old one counts when this breaks off
    Preferences::Set("versionDLC", version);
    Preferences::Flush();
}

// What broke off midway leaves a file without its mark, what was deleted a mark without its file.
void DLCManager::Register(const std::string& name) {
    std::string key = BUNDLE_COMPLETE_PREFIX + name, path = dlcDir + "/" + name;
    bool isMarked = Preferences::Int(key, -1) != -1;
    std::error_code error;
    bool isThere = fs::exists(path, error);
    if (isThere && !isMarked) {
        Log::Info("Bundle {} is corrupted! Removing and redownload..", name);
        fs::remove(path, error);
    } else if (isMarked && !isThere) {
        Log::Info("Bundle file {} is lost! Redownload..", name);
        Preferences::Delete(key);
    }
    // Only file and mark together count as downloaded. The entry is added in the other cases as
    // well, since a bundle missing here would not be queued.
    dlcContent.push_back({name, path, isThere && isMarked});
}

const DLCContent* DLCManager::FoundDLC(const std::string& bundleName) const {
    // The result points into the vector, so it is good only until the catalogue is rebuilt.
    auto found = std::ranges::find(dlcContent, bundleName, &DLCContent::Name);
    return found == dlcContent.end() ? nullptr : &*found;
}

bool DLCManager::IsDLCDownloaded(const std::string& bundleName) const {
    auto* content = FoundDLC(bundleName);
    return content && content->IsDownloaded;
}

bool DLCManager::IsDLCLoaded(const std::string& bundleName) const {
    auto* content = FoundDLC(bundleName);
    return content && content->IsLoaded;
}

bool DLCManager::IsAllBundlesDownloaded() const {
    // True for an empty catalogue too, so the answer has meaning only after Init.
    return std::ranges::all_of(dlcContent, &DLCContent::IsDownloaded);
}

std::vector<std::string> DLCManager::GetAllBundles() const {
    std::vector<std::string> names;
    for (const auto& content : dlcContent) names.push_back(content.Name);
    return names;
}

bool DLCManager::IsNeedDownloadStory(int episodeId) const {
    auto episode = RepositoryBase::ConfigRepository().Episodes()->GetEpisodeContent(episodeId);
    // An episode that the configuration does not know, or that is not marked as DLC, needs no
    // download.
    return episode && episode->IsDLC && !IsDLCDownloaded(BundleOf(episodeId));
}

std::string DLCManager::IsNeedDownloadContent() const {
    int episode = MainStory::Instance()->currentEpisode;
    // The empty text means that nothing is to be fetched; with episode 3 missing the answer is
    // "episode_3".
    return IsNeedDownloadStory(episode) ? BundleOf(episode) : "";
}

std::string DLCManager::IsNeedDownloadRenovation(int homeIndex, int roomIndex) const {
    auto home = RepositoryBase::ConfigRepository().Homes()->GetHomeConfig(homeIndex);
    auto art = home ? home->RoomArt(roomIndex) : Shared<RoomBaseArtConfig>();
    return art && art->IsDownloadNeeded() ? art->BundleName() : "";
}

// A bundle brings its own folder and its own scenes, and nothing of the game itself.
bool DLCManager::LoadBundle(const std::string& bundleName) {
    auto content = std::ranges::find(dlcContent, bundleName, &DLCContent::Name);
    if (content == dlcContent.end() || !content->IsDownloaded) return false;
    // Mounted once and kept, so later calls skip this. A file that cannot be mounted is given up
    // through Forget, and the bundle counts as missing again, which lets it be queued anew.
    if (!content->IsLoaded)
        content->IsLoaded = Files::MountBehind(content->Path, {bundleName, "scenes/" + bundleName});
    if (!content->IsLoaded) Forget(*content);
    return content->IsLoaded;
}

void DLCManager::Forget(DLCContent& content) {
    std::error_code error;
    // Should the deletion of the mark not reach the disk, Register makes up for it at the next
    // start, as the file is gone.
    fs::remove(content.Path, error);
    content.IsDownloaded = false;
    Preferences::Delete(BUNDLE_COMPLETE_PREFIX + content.Name);
}

Shared<StoryLevel> DLCManager::GetStoryLevel(const std::string& fileName, std::optional<int> episode) {
    return GetAsset<StoryLevel>(BundleOf(episode.value_or(MainStory::Instance()->currentEpisode)), fileName);
}

Shared<ChapterEventsConfig> DLCManager::GetChapterEventsConfig(const std::string& fileName,
                                                               std::optional<int> episode) {
    return GetAsset<ChapterEventsConfig>(BundleOf(episode.value_or(MainStory::Instance()->currentEpisode)),
                                         fileName);
}

Shared<RoomContentConfig> DLCManager::GetRoomArtConfig(const std::string& bundleName,
                                                       const std::string& fileName) {
    return GetAsset<RoomContentConfig>(bundleName, fileName);
}

// The scene of that name in the bundle, else its first one.
bool DLCManager::LoadSceneFromDLC(const std::string& dlcName, const std::string& sceneName, Action onLoaded,
                                  Callback<float> progressAction) {
    if (!LoadBundle(dlcName)) return false;
    auto scenes = Files::List("scenes/" + dlcName);
    if (scenes.empty()) return false;
    // Looks for the name anywhere in the entry, so a part of it is enough, and an empty name fits
    // the first scene.
    auto named = std::ranges::find_if(scenes, [&](auto& one) { return one.find(sceneName) != one.npos; });
    fs::path scene = named == scenes.end() ? scenes.front() : *named;
    // Not awaited: true tells that loading has begun, and onLoaded that it is over. A file
    // "park.scene" in "episode_3" becomes "episode_3/park".
    LoadScene(dlcName + "/" + scene.stem().string(), std::move(onLoaded), std::move(progressAction));
    return true;
}

Task<> DLCManager::LoadScene(std::string scene, Action onLoaded, Callback<float> progressAction) {
    auto load = World::LoadSceneInBackground(scene);
    load->allow.Finish();
    while (!load->done.Finished()) {
        progressAction(load->progress);
        co_await NextFrame();
    }
    co_await NextFrame();
    onLoaded();
}

void DLCManager::DownloadBundle(const std::string& bundleName) { backdownloader->DownloadBundle(bundleName); }
void DLCManager::DownloadAllBundles() { backdownloader->DownloadAllBundles(); }

std::string DLCManager::GetDLCUrl(const std::string& bundleName) const {
    if (isDebug) return "file://" + fs::absolute("AssetBundles_Editor/" + bundleName).string();
    // For "episode_2" this gives the base address, the project and "episode_2_Android", parted by
    // slashes.
    return dlcUrl + "/" + projectName + "/" + bundleName + "_Android";
}

std::string DLCManager::GetDLCPath(const std::string& bundleName) const {
    auto* content = FoundDLC(bundleName);
    return content ? content->Path : "";
}

Task<WebAnswer> DLCManager::Fetch(std::string bundleName, std::shared_ptr<Web::Progress> progress) const {
    std::string from = GetDLCUrl(bundleName), to = GetDLCPath(bundleName);
    std::error_code error;
    // DropOldVersion may have removed the folder, and writing a file does not create it.
    fs::create_directories(dlcDir, error);
    if (!isDebug) return Web::Download(from, to, std::move(progress));
    return Background::Do(Lane::Other, [file = from.substr(7), to] {
        std::error_code error;
        fs::copy_file(file, to, fs::copy_options::overwrite_existing, error);
        return WebAnswer{error ? 0 : 200, {}, error.message()};
    });
}

// A network that asks for its own login answers as well, so that only what can be opened counts.
bool DLCManager::TakeIn(const std::string& bundleName) {
    auto content = std::ranges::find(dlcContent, bundleName, &DLCContent::Name);
    if (content == dlcContent.end()) return false;
    // Set ahead of the check, as LoadBundle refuses bundles that are not downloaded; when mounting
    // fails, Forget takes it back.
    content->IsDownloaded = true;
    if (!LoadBundle(bundleName)) return false;
    // Written last: a download that breaks off before this leaves a file without a mark, which
    // Register deletes at the next start.
    Preferences::Set(BUNDLE_COMPLETE_PREFIX + bundleName, 1);
    Preferences::Flush();
    return true;
}

} // namespace Quillmere
