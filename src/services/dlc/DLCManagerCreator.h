/*
 * Hands the bundle settings stored on this component to DLCManager as it is created. When a
 * manager is already awake, nothing is copied and its earlier settings stay.
 */
#pragma once

#include "services/dlc/DLCManager.h"

namespace Quillmere {

// Stands in the first scene and tells where bundles come from.
class DLCManagerCreator : public Component {
public:
    static void Describe(TypeBuilder& type) {
        FIELDS(type.Base<Component>(), DLCManagerCreator, dlcUrl, projectName, projectNameAndroid,
               projectNameIOS, isDebug, initMode);
    }

protected:
    void OnCreate() override {
        // The Android name replaces what the scene stored in projectName.
        projectName = projectNameAndroid;
        if (!DLCManager::IsAwake())
            DLCManager::Instance()->CopyParams(dlcUrl, projectName, initMode, isDebug);
    }

private:
    std::string dlcUrl, projectName, projectNameAndroid, projectNameIOS;
    bool isDebug = true;
    InitMode initMode = InitMode::On_Start;
};

} // namespace Quillmere
