#pragma once

#include "core/Quillmere.h"
#include "engine/ui/Button.h"

namespace Quillmere {

// A page of older comics: some seconds in, another panel slides into it and brings a caption of its own.
class OldComicsPage : public Component {
public:
    static void Describe(TypeBuilder& type);
    void Init(Action skipPageAction, const Callback<std::string>& setDialogAction);
    void Activate();
    void Deactivate() { Host().SetActive(false); }
    void SkipPage(); // first to the other panel
    float GetTimeActivePage() const { return timePageActive; }

private:
    void RestartAdditionalPage(float pause);
    Routine ShowAdditionalPage(float pause);

    Ref<Button> skipPageButton;
    Ref<Object> aditionalPage;
    std::string dialogKey, aditionalDialogKey;
    float timePageActive = 5, timeOutShowAditionalPage = 4, endYPos = -912, speedShow = 0.5f;
    Action _skipPageAction;
    Callback<std::string> _setDialogAction;
    Routine _additional;
};

} // namespace Quillmere
