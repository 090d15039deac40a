#pragma once

#include "core/Quillmere.h"
#include "engine/ui/Button.h"
#include "engine/ui/LocalizedText.h"
#include "engine/ui/Slider.h"

namespace Quillmere {

class AnalyticsService;
class CheckForDownloadDlc;

// The progress of loading the main scene, which moves at an even pace so that the wait feels short, or of
// downloading a content bundle, which waits for the network and tries again when that comes back.
class LoadingContent : public Component {
public:
    enum class LoadTypeEnum { Scene, Dlc };
    static constexpr const char* _SCENE_NAME = "MainGame";

    static void Describe(TypeBuilder& type);
    void Initialize(Ref<AnalyticsService> analyticsService) {
        _analyticsService = std::move(analyticsService);
    }
    Task<> LoadScene();
    // The player may turn back; the download goes on without him.
    void LoadDlc(const std::string& bundle, Action downloadCompleteAction, Action leftAction);
    void LoadedComplete();
    Task<> ReConnect();

protected:
    void OnCreate() override;
    void OnFrame() override;

private:
    void StepDlc();
    void Download();
    void Leave();
    void SendDlcEvent(const char* state, const std::string& bundle) const;

    Ref<Slider> progressBarImage;
    Ref<Object> internetConnection, _sliderPanel;
    Ref<CheckForDownloadDlc> checkForDownload;
    Ref<Button> _backButton;   // of a download
    Ref<LocalizedText> _words; // what is waited for
    float _timeLoad = 3, _currentTime = 0;
    Action _downloadCompleteAction, _leftAction;
    Ref<AnalyticsService> _analyticsService;
    LoadTypeEnum _loadType = LoadTypeEnum::Scene;
    std::string _currentBundle;
    bool _isDontConnect = false, _isStartDlcLoad = false, _isStartSceneLoad = false;
};

} // namespace Quillmere
