/*
 * Drives the progress view for two jobs, and _loadType decides which one OnFrame serves. For a
 * scene, the bar fills by the clock while the scene loads behind it, and the scene is let in when
 * the time is up. For a bundle, OnFrame watches the network, and ReConnect begins a download that
 * couldn't begin offline. An empty _currentBundle means that nothing is left to fetch.
 */
#include "ui/screens/LoadingContent.h"

#include "engine/async/Scheduler.h"
#include "engine/data/Log.h"
#include "engine/objects/World.h"
#include "engine/platform/Device.h"
#include "engine/render/Renderer.h"
#include "services/analytics/AnalyticsService.h"
#include "services/dlc/CheckForDownloadDlc.h"
#include "services/dlc/DLCBackdownloader.h"
#include "story/locations/LocationSpawner.h"

#include <algorithm>

namespace Quillmere {

void LoadingContent::Describe(TypeBuilder& type) {
    FIELDS(type.Base<Component>(), LoadingContent, progressBarImage, internetConnection, checkForDownload,
           _sliderPanel, _timeLoad, _backButton, _words);
}

void LoadingContent::OnCreate() { _backButton->clicked.Add(this, &LoadingContent::Leave); }

void LoadingContent::OnFrame() {
    if (_loadType == LoadTypeEnum::Dlc) return StepDlc();
    if (!_isStartSceneLoad) return;
    _currentTime = std::min(_currentTime + Clock::Delta(), _timeLoad);
    // Stops at 0.95, which leaves room for the last two steps of LoadScene. With a _timeLoad of 3,
    // a time of 1.5 s gives 0.475.
    progressBarImage->SetValue(_currentTime / _timeLoad * 0.95f);
}

Task<> LoadingContent::LoadScene() {
    _loadType = LoadTypeEnum::Scene;
    // Clears what a download left behind: without a name ReConnect begins nothing, and the old
    // action can't run any more.
    _currentBundle.clear();
    _downloadCompleteAction = {};
    if (checkForDownload) checkForDownload->Host().SetActive(false);
    if (_sliderPanel) _sliderPanel->SetActive(true);
    Host().SetActive(true);
    _backButton->Host().SetActive(false);
    _words->SetKey("start.loading");
    Log::Info("Start load scene");
    _currentTime = 0;
    progressBarImage->SetValue(0);
    _isStartSceneLoad = true;
    LocationSpawner::ReadAhead();
    // Runs beside the bar and is let through by allow below, so a quick load still waits for
    // _timeLoad. A slow one is waited for with the bar at 0.96.
    auto load = World::LoadSceneInBackground(_SCENE_NAME); // its pictures come while the bar fills
    while (_currentTime < _timeLoad) co_await NextFrame();
    _isStartSceneLoad = false;
    progressBarImage->SetValue(0.96f);
    Renderer::Dissolve(0.12f); // into the scene that comes, which has much to do soon
    load->allow.Finish();
    co_await load->done;
    progressBarImage->SetValue(1);
}

void LoadingContent::SendDlcEvent(const char* state, const std::string& bundle) const {
    _analyticsService->CreateEvent(Events::Dlc)
        .AddParameter(Parameters::State, std::string(state))
        .AddParameter(Parameters::Name, bundle)
        .SendEvent();
}

void LoadingContent::LoadDlc(const std::string& bundle, Action downloadCompleteAction, Action leftAction) {
    _leftAction = std::move(leftAction);
    _loadType = LoadTypeEnum::Dlc;
    _isStartDlcLoad = false;
    if (!DLCManager::Instance()->IsDLCDownloaded(bundle)) _currentBundle = bundle;
    SendDlcEvent("loading", _currentBundle);
    // The name is copied into the action, because LoadedComplete empties _currentBundle before it
    // runs this.
    _downloadCompleteAction = {this, [this, name = _currentBundle, downloadCompleteAction] {
                                   SendDlcEvent("completed", name);
                                   if (checkForDownload && checkForDownload->GetSlider())
                                       checkForDownload->GetSlider()->SetActive(false);
                                   downloadCompleteAction();
                               }};
    Host().SetActive(true);
    // What is there already holds nobody up.
    if (!checkForDownload || _currentBundle.empty()) return LoadedComplete();
    _backButton->Host().SetActive(true);
    _words->SetKey(DLCManager::Instance()->FoundDLC(_currentBundle) ? "start.fetching" : "start.missing");
    checkForDownload->Host().SetActive(true);
    checkForDownload->Init(_currentBundle);
    // Offline, nothing is begun here. StepDlc sees the network return and leaves the start to
    // ReConnect.
    _isDontConnect = !Device::IsOnline();
    if (_isDontConnect) return SendDlcEvent("interner_not_reachable", _currentBundle);
    Download();
}

// Once it has begun, it goes on by itself after whatever breaks it off.
void LoadingContent::Download() {
    _isStartDlcLoad = true;
    checkForDownload->DownloadDlc({this, &LoadingContent::LoadedComplete});
}

void LoadingContent::Leave() {
    // Dropped so that a download which ends later no longer carries on a player who has left.
    _downloadCompleteAction = {};
    _currentBundle.clear();
    std::exchange(_leftAction, {})();
}

void LoadingContent::StepDlc() {
    bool isOnline = Device::IsOnline();
    if (internetConnection)
        internetConnection->SetActive(!isOnline || DLCManager::Instance()->Backdownloader()->IsFailing());
    if (!isOnline)
        _isDontConnect = true;
    else if (_isDontConnect)
        ReConnect();
}

Task<> LoadingContent::ReConnect() {
    // Lowered before the wait, or StepDlc would call this again in every frame of that second.
    _isDontConnect = false;
    co_await RealSeconds(1);
    // Asked after the wait, as the player may have left meanwhile, which empties the name.
    if (!_isStartDlcLoad && !_currentBundle.empty()) Download();
}

void LoadingContent::LoadedComplete() {
    progressBarImage->SetValue(1);
    _currentBundle.clear(); // the action may begin the next one
    // Taken out before the call, so that an action set by a new LoadDlc from inside it isn't wiped
    // afterwards.
    std::exchange(_downloadCompleteAction, {})();
}

} // namespace Quillmere
