#include "ui/screens/LoadingContent.h"

#include "engine/async/Scheduler.h"
#include "engine/data/Log.h"
#include "engine/objects/World.h"
#include "engine/platform/Device.h"
#include "services/analytics/AnalyticsService.h"
#include "services/dlc/CheckForDownloadDlc.h"

#include <algorithm>

namespace Quillmere {

void LoadingContent::Describe(TypeBuilder& type) {
    FIELDS(type.Base<Component>(), LoadingContent, progressBarImage, internetConnection, checkForDownload,
           _sliderPanel, _timeLoad);
}

void LoadingContent::OnFrame() {
    if (_loadType == LoadTypeEnum::Dlc) return StepDlc();
    if (!_isStartSceneLoad) return;
    _currentTime = std::min(_currentTime + Clock::Delta(), _timeLoad);
    progressBarImage->SetValue(_currentTime / _timeLoad * 0.95f);
}

Task<> LoadingContent::LoadScene() {
    _loadType = LoadTypeEnum::Scene;
    _currentBundle.clear();
    _downloadCompleteAction = {};
    if (checkForDownload) checkForDownload->Host().SetActive(false);
    if (_sliderPanel) _sliderPanel->SetActive(true);
    Host().SetActive(true);
    Log::Info("Start load scene");
    _currentTime = 0;
    progressBarImage->SetValue(0);
    _isStartSceneLoad = true;
    while (_currentTime < _timeLoad) co_await NextFrame();
    _isStartSceneLoad = false;
    auto load = World::LoadSceneInBackground(_SCENE_NAME);
    progressBarImage->SetValue(0.96f);
    load->allow.Finish();
    co_await load->done;
    progressBarImage->SetValue(1);
}

void LoadingContent::SendDlcEvent(const char* state) const {
    _analyticsService->CreateEvent(Events::Dlc)
        .AddParameter(Parameters::State, std::string(state))
        .AddParameter(Parameters::Name, _currentBundle)
        .SendEvent();
}

void LoadingContent::LoadDlc(const std::string& bundle, Action downloadCompleteAction) {
    _loadType = LoadTypeEnum::Dlc;
    _isStartDlcLoad = false;
    if (!DLCManager::Instance()->IsDLCDownloaded(bundle)) _currentBundle = bundle;
    SendDlcEvent("loading");
    _downloadCompleteAction = {this, [this, downloadCompleteAction] {
                                   SendDlcEvent("completed");
                                   if (checkForDownload && checkForDownload->GetSlider())
                                       checkForDownload->GetSlider()->SetActive(false);
                                   downloadCompleteAction();
                               }};
    Host().SetActive(true);
    // What is there already, or cannot be had, holds nobody up.
    if (!checkForDownload || _currentBundle.empty()) return LoadedComplete();
    checkForDownload->Host().SetActive(true);
    checkForDownload->Init(_currentBundle);
    if (!Part<Device>().isOnline()) return SendDlcEvent("interner_not_reachable");
    _isDontConnect = false;
    Download();
}

// Once it has begun, it goes on by itself after whatever breaks it off.
void LoadingContent::Download() {
    _isStartDlcLoad = true;
    checkForDownload->DownloadDlc({this, &LoadingContent::LoadedComplete});
}

void LoadingContent::StepDlc() {
    bool isOnline = Part<Device>().isOnline();
    if (internetConnection) internetConnection->SetActive(!isOnline);
    if (!isOnline)
        _isDontConnect = true;
    else if (_isDontConnect)
        ReConnect();
}

Task<> LoadingContent::ReConnect() {
    _isDontConnect = false;
    co_await RealSeconds(1);
    if (!_isStartDlcLoad && !_currentBundle.empty()) Download();
}

void LoadingContent::LoadedComplete() {
    progressBarImage->SetValue(1);
    std::exchange(_downloadCompleteAction, {})();
    _currentBundle.clear();
}

} // namespace Quillmere
