/*
 * Declares the settings of a run and the singleton component that keeps them and starts the game
 * with them. Init takes the settings and begins the startup; afterwards other code reads them
 * through the getters. OnGameSceneLoaded is the entry to the second half, for when the game scene
 * is there.
 */
#pragma once

#include "core/SceneName.h"
#include "core/Singleton.h"
#include "engine/async/FrameLoop.h"

namespace Quillmere {

// What the first scene decides for the whole run.
struct StartSettings {
    bool _isClearData = false, _isLockSaves = false, disableRemoteConfigs = false,
         _disableAutoTutorial = false;
    SceneName _loadSceneName = SceneName::FirstScene;
    bool useDebugAds = false, requestGDPR = false, useFacebookConnect = false, _testConnectToFacebook = false;
    std::string _testFirebaseUid, _testFacebookId;
    Ref<Object> cheatTool; // a template; with it, the developers' tool is there

    static void Describe(TypeBuilder& type);
};

// Brings the game from an empty process to a playable main scene, in a fixed order.
class ZampUnifiedControl : public Singleton<ZampUnifiedControl> {
public:
    // Stored answers are found under this key; with another one, players who have already answered
    // would count as not asked.
    static constexpr const char* GDPR_PLAYER_PREFS_KEY = "Quillmere_UserAcceptGDPR";

    bool useCheatTool = false, useDebugAds = false;

    static void Describe(TypeBuilder& type) { type.Base<Component>(); }

    void Init(StartSettings settings);
    void OnStartScreenShowed();
    Task<> ShowGdpr();
    // The task isn't awaited here, so the caller isn't told when the main scene is ready.
    void OnGameSceneLoaded() { SetUpMainScene(); }
    void RequestAppTrackingTransparency() {}
    void AppSetup(int frameRate) { Part<FrameLoop>().targetRate = frameRate; }
    void CustomLog(const std::string& methodName, bool isStart);
    void SetupRemoteConfigDataOnFirstLaunch();

    bool UseFacebookConnect() const { return _settings.useFacebookConnect; }
    bool IsDisableTutorial() const { return _settings._disableAutoTutorial; }
    bool DisableRemoteConfigs() const { return _settings.disableRemoteConfigs; }
    bool IsTestConnectToFacebook() const { return _settings._testConnectToFacebook; }
    // Refers into _settings, so the text lasts only as long as this object and changes with
    // another Init.
    const std::string& TestFacebookUserId() const { return _settings._testFacebookId; }
    const std::string& TestFirebaseUid() const { return _settings._testFirebaseUid; }
    SceneName LoadSceneName() const { return _settings._loadSceneName; }
    // Not const, since it loads the stored consent again before it answers.
    bool IsNeedShowGdpr();

protected:
    // The host outlives scene changes, because settings and consent are still needed after the
    // first scene.
    void OnCreate() override { Host().KeepOnSceneChange(); }

private:
    void OnStartup();
    void StartScene();
    void LoadConsent();
    void OnClosedGdpr(bool userClick, bool clickResult);
    Task<> SetUpMainScene();
    Task<> WaitForCatalogue();
    Task<> ShowInterruptedStory();

    StartSettings _settings;
    int _userAcceptGDPR = -1; // -1 not asked, 0 declined, 1 accepted
    // Begins as requestGDPR and is cleared once a stored answer is found.
    bool _needShowGdpr = false;
};

} // namespace Quillmere
