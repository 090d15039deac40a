#pragma once

#include "ui/GUIScreen.h"
#include "ui/screens/LoadingContent.h"

namespace Quillmere {

// Downloads a bundle before the player goes on, or loads the main scene anew.
class LoadingScreen : public GUIScreen {
public:
    static void Describe(TypeBuilder& type) {
        FIELDS(type.Base<GUIScreen>(), LoadingScreen, _loadingContent);
    }
    void Init(std::optional<std::string> bundle, Action loadDlcComplete);
    Ref<LoadingContent> GetLoadingContent() const { return _loadingContent; }

protected:
    void OnScreenCreated() override { _loadingContent->Initialize(_analyticsService); }
    void OnShow() override;

private:
    Ref<LoadingContent> _loadingContent;
    Action _loadDlcComplete;
    std::optional<std::string> _bundle;
};

} // namespace Quillmere
