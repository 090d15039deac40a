#pragma once

#include "minigames/trace/CuttingLineBodyPolice.h"
#include "minigames/trace/ProgressLineWithDots.h"

namespace Quillmere {

// A stretch with the places along it that take the finger.
class LineGlobalProgressStep : public ProgressLineWithDots {
public:
    static void Describe(TypeBuilder& type) {
        FIELDS(type.Base<ProgressLineWithDots>(), LineGlobalProgressStep, _bodyParts);
    }
    const std::vector<Ref<CuttingLineBodyPolice>>& BodyParts() const { return _bodyParts; }

private:
    std::vector<Ref<CuttingLineBodyPolice>> _bodyParts;
};

} // namespace Quillmere
