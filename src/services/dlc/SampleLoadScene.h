/*
 * Passes the two names set in the scene to DLCManager when StartLoadScene is called, directly or
 * by its registered name; the result is not looked at.
 */
#pragma once

#include "services/dlc/DLCManager.h"

namespace Quillmere {

// Loads a scene out of a bundle.
class SampleLoadScene : public Component {
public:
    static void Describe(TypeBuilder& type) {
        FIELDS(type.Base<Component>(), SampleLoadScene, bundleName, sceneName)
            .Method("StartLoadScene", &SampleLoadScene::StartLoadScene);
    }
    void StartLoadScene() { DLCManager::Instance()->LoadSceneFromDLC(bundleName, sceneName); }

private:
    std::string bundleName, sceneName;
};

} // namespace Quillmere
