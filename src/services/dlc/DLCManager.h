#pragma once

#include "core/Singleton.h"
#include "engine/data/Resources.h"
#include "engine/platform/Web.h"

#include <optional>
#include <vector>

namespace Quillmere {

struct ChapterEventsConfig;
class DLCBackdownloader;
class RoomContentConfig;
struct StoryLevel;

// When a component sets itself up.
ENUM(InitMode, ON_Enable, On_Start, Other, Never)

struct DLCContent {
    std::string Name, Path;
    bool IsDownloaded = false, IsLoaded = false;
};

// Content that comes as bundles: which there are, which are on this device, and what is in them.
// A bundle is a zip file that holds its content in a folder of its name.
class DLCManager : public Singleton<DLCManager> {
public:
    static constexpr const char* BUNDLE_COMPLETE_PREFIX = "QUILLMERE_DOWNLOAD_COMPLETE_";

    static void Describe(TypeBuilder& type) { type.Base<Component>(); }
    void CopyParams(std::string url, std::string project, InitMode mode, bool debug);
    Task<> Init();
    bool IsInitialized() const { return _isInitialized; } // before that, no bundle is known

    const DLCContent* FoundDLC(const std::string& bundleName) const; // for a moment; null when there is none
    bool IsDLCDownloaded(const std::string& bundleName) const;
    bool IsDLCLoaded(const std::string& bundleName) const;
    bool IsAllBundlesDownloaded() const;
    std::vector<std::string> GetAllBundles() const;

    // The bundle that must be downloaded first, or nothing.
    std::string IsNeedDownloadContent() const; // for the current episode
    bool IsNeedDownloadStory(int episodeId) const;
    std::string IsNeedDownloadRenovation(int homeIndex, int roomIndex) const;
    Task<std::string> TryNeedDownloadBundles() { co_return IsNeedDownloadContent(); }

    // Absent when the bundle is not there or lacks it. Without an episode, the current one is meant.
    Shared<StoryLevel> GetStoryLevel(const std::string& fileName, std::optional<int> episode = {});
    Shared<ChapterEventsConfig> GetChapterEventsConfig(const std::string& fileName,
                                                       std::optional<int> episode = {});
    Shared<RoomContentConfig> GetRoomArtConfig(const std::string& bundleName, const std::string& fileName);
    // False when it cannot begin. Progress runs from 0 to 1.
    bool LoadSceneFromDLC(const std::string& dlcName, const std::string& sceneName, Action onLoaded = {},
                          Callback<float> progressAction = {});

    Ref<DLCBackdownloader> Backdownloader() const { return backdownloader; }
    void DownloadBundle(const std::string& bundleName);
    void DownloadAllBundles();
    std::string GetDLCUrl(const std::string& bundleName) const;
    std::string GetDLCPath(const std::string& bundleName) const;
    Task<WebAnswer> Fetch(std::string bundleName, std::shared_ptr<Web::Progress> progress) const;
    bool TakeIn(const std::string& bundleName); // what was downloaded; false when it is no bundle

protected:
    void OnCreate() override;
    void OnEnable() override;
    void OnStart() override;

private:
    void DropOldVersion() const;
    void Register(const std::string& name);
    void Forget(DLCContent& content); // so that it is asked for anew
    bool LoadBundle(const std::string& bundleName);
    Task<> LoadScene(std::string scene, Action onLoaded, Callback<float> progressAction);
    template <class T> Shared<T> GetAsset(const std::string& bundleName, const std::string& fileName) {
        return LoadBundle(bundleName) ? Resources::Load<T>(bundleName + "/" + fileName) : Shared<T>();
    }

    std::string dlcUrl, projectName, dlcDir;
    bool _isInitialized = false;
    bool isDebug = true; // bundles come from a folder beside the game
    InitMode initMode = InitMode::Other;
    std::vector<DLCContent> dlcContent; // in the order of the catalogue
    Ref<DLCBackdownloader> backdownloader;
};

} // namespace Quillmere
