#pragma once

#include "ui/ProgressbarWithMiniBoxes.h"

namespace Quillmere {

// A chapter's bar, with the rewards that the balance puts between its tasks.
class ProgressbarWithAdditionalRewards : public ProgressbarWithMiniBoxes {
public:
    static void Describe(TypeBuilder& type) { type.Base<ProgressbarWithMiniBoxes>(); }
    void UpdateMiniBoxes(bool isShowForCompleteTask) override;
    Ref<ProgressbarMiniBox> CurrentBoxInProgressBar() const; // the first that is not complete, or none
};

} // namespace Quillmere
