#pragma once

#include "core/Quillmere.h"
#include "engine/ui/Text.h"

namespace Quillmere {

// A badge with a number or a sign.
class Counter : public Component {
public:
    bool DeactivateCounterByZero = false;

    static void Describe(TypeBuilder& type);
    void SetValue(int value);
    void SetValue(const std::string& value);
    void SetActive(bool active);

private:
    Ref<Text> counterText;
    bool isActive = false;
};

} // namespace Quillmere
