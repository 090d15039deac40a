#pragma once

#include "core/Quillmere.h"
#include "engine/ui/Text.h"

namespace Quillmere {

// Counts a limited time down; at its end the next panel takes the place of the one it belongs to.
class LimitedTimer : public Component {
public:
    static void Describe(TypeBuilder& type);
    void StartTimer() { inProcess = true; }
    void SetTime(double seconds);
    bool TryEndTimer(); // whether its time is over

protected:
    void OnStart() override;
    void OnFrame() override;

private:
    void ShowTime();

    Ref<Text> textTimer;
    Ref<Object> fastenedPanel, nextPanel;
    double limitTime = 0, fullTime = 86'400, stepTime = 1, critTime = 0; // seconds
    float time = 0;                                                      // since the last step
    bool inProcess = false;
};

} // namespace Quillmere
