/*
 * Fetches the cloud's copy of the save, decides whether it is further on than the local one, and
 * sends the local save up. Compare starts LoadFromServer, which reads the copy into a tree of its
 * own before it touches the local data. Uploads depend on that step through _known: until a
 * comparison has got through for an account, Upload drops what it is given for it.
 */
#include "services/cloud/CloudCopy.h"

#include "core/GameManager.h"
#include "core/data/Data.h"
#include "core/data/UserData.h"
#include "core/save/DataController.h"
#include "engine/async/Scheduler.h"
#include "engine/data/JsonReader.h"
#include "engine/data/Log.h"
#include "services/cloud/FacebookManager.h"

#include <nlohmann/json.hpp>

#include <tuple>

namespace Quillmere {

// Level and place in the story must both be at least equal, so a copy that leads in one and lags
// in the other is not ahead, while an equal one is. The tuple compares from left to right: (2, 3,
// 1, 0) beats (2, 2, 5, 9), as chapter 3 decides before group and tasks.
static bool IsCloudAhead(const Data& cloud, const Data& local) {
    auto position = [](const Data& data) {
        const auto& story = *data.storyData->StoryCompletedData;
        return std::tuple(story.EpisodeNumber, story.ChapterNumber, story.GroupNumber,
                          story.TaskNumbers.size());
    };
    return cloud.gameData->CurrentLevel >= local.gameData->CurrentLevel && position(cloud) >= position(local);
}

void CloudCopy::Compare(Callback<bool> loadContent, std::string firebaseId) {
    Cancel();
    _cloudLoad = LoadFromServer(std::move(loadContent), std::move(firebaseId));
}

void CloudCopy::Cancel() {
    _known.clear();
    _cloudLoad.Stop();
}

Routine CloudCopy::LoadFromServer(Callback<bool> loadContent, std::string firebaseId) {
    std::string json;
    auto cloud = MakeShared<Data>(); // read apart first, as the copy may be damaged
    try {
        json = co_await FetchFromServer(firebaseId);
        if (!json.empty()) DataController::ReadCopy(json, *cloud);
    } catch (const std::exception& error) {
        Log::Error("The cloud copy cannot be read: {}", error.what());
        co_return loadContent(false);
    }
    auto save = DataController::Instance();
    bool isAhead = !json.empty() && IsCloudAhead(*cloud, save->Tree());
    // Without a callback nobody waits, and a game already begun is not replaced. Leaving before
    // _known is set also keeps Upload from writing over the copy that is ahead.
    if (isAhead && !loadContent && save->HasBegun())
        co_return Log::Info("The cloud has a game that is further on; the next start takes it over");
    _known = firebaseId;
    if (!cloud->userData->userId.empty()) save->getUserData()->userId = cloud->userData->userId;
    if (isAhead) save->Adopt(json);
    loadContent(isAhead);
    if (isAhead) save->Save();
}

// Nothing when the cloud has no copy; one that cannot be had throws.
Task<std::string> CloudCopy::FetchFromServer(std::string firebaseId) {
    Log::Info("Start Check Data From Server");
    auto cloud = FacebookManager::Instance();
    if (!cloud->saveDataToServerAction) throw DataError("The cloud is not ready"); // it may hold a copy
    if (!co_await cloud->SaveExists(firebaseId)) {
        Log::Info("Don't found save data in server. User Id: {}", firebaseId);
        co_return std::string();
    }
    std::string json = co_await cloud->LoadDataFromServer(firebaseId);
    if (json.empty()) throw DataError("Load data canceled. Result null");
    if (Json::accept(json)) co_return json;
    Log::Error("What the cloud holds is no save, and is written over");
    co_return std::string();
}

Task<> CloudCopy::Upload(Shared<Data> data) {
    // A call during the cooldown is dropped, not queued.
    if (!_canTransferDataToServer || !World::HasFocus() || !IsKnown(data->userData->firebaseId)) co_return;
    _canTransferDataToServer = false;
    FacebookManager::Instance()->saveDataToServerAction(*data);
    co_await RealSeconds(_TRANSFER_DATA_SERVER_COOLDOWN);
    _canTransferDataToServer = true;
}

} // namespace Quillmere
