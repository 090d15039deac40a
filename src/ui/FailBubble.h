#pragma once

#include "engine/async/Task.h"
#include "engine/ui/Text.h"
#include "ui/Bubble.h"

namespace Quillmere {

// Says for a moment why something did not work.
class FailBubble : public Bubble {
public:
    static void Describe(TypeBuilder& type);
    void Initialize() { Host().SetScale(0); }
    FailBubble& SetText(const std::string& textKey); // an empty key throws
    void Show() { ShowAsync(); }
    Task<> ShowAsync(); // until it is grown
    void ShowInstantly();
    void Hide() override { HideAsync(); }
    Task<> HideAsync();
    void HideWithoutDisable() { HideAsync(); }
    void HideInstantly() { OnDisable(); }

private:
    Ref<Text> _descriptionText;
    float _scaleDuration = 0.2f, _awaitBeforeHideDuration = 2;
};

} // namespace Quillmere
