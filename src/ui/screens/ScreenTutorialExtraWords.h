#pragma once

#include "ui/screens/TutorialInfoScreen.h"

namespace Quillmere {

// What the jar of extra words is for.
class ScreenTutorialExtraWords : public TutorialInfoScreen {
public:
    static void Describe(TypeBuilder& type) { type.Base<TutorialInfoScreen>(); }
};

} // namespace Quillmere
