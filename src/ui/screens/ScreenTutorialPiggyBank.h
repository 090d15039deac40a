#pragma once

#include "ui/screens/TutorialInfoScreen.h"

namespace Quillmere {

// How the piggy bank fills, and what breaking it brings.
class ScreenTutorialPiggyBank : public TutorialInfoScreen {
public:
    static void Describe(TypeBuilder& type) { type.Base<TutorialInfoScreen>(); }

protected:
    void OnShow() override;
};

} // namespace Quillmere
