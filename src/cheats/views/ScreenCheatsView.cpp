#include "cheats/views/ScreenCheatsView.h"

#include "ui/FakeLoading.h"
#include "ui/GUIController.h"

namespace Quillmere {

// Between two scenes there is no screen at all.
void ScreenCheatsView::OnFrame() {
    bool isDue = IsInitialized() && GUIController::IsAwake() && FakeLoading::IsAwake() &&
                 !FakeLoading::Instance()->Enabled() && IsDue();
    if (isDue && !Shown()) Show();
    if (!isDue && Shown()) Hide();
}

} // namespace Quillmere
