#pragma once

#include "engine/base/Event.h"
#include "engine/ui/Button.h"
#include "engine/ui/Text.h"

namespace Engine {

// Shows the chosen one of several texts; a tap opens the list of all.
class Dropdown : public Component, public IPointerClick {
public:
    std::vector<std::string> options;
    int value = 0;
    Ref<Text> caption;
    Ref<Object> list;
    Ref<Button> item; // in the list: the pattern of its lines, itself hidden
    Event<int> changed;

    static void Describe(TypeBuilder& type);
    void SetValue(int index); // tells when it differs; writing the value does not
    bool IsOpen() const { return list && list->IsSwitchedOn(); }
    void OnPointerClick(const PointerEvent& event) override;

protected:
    void OnEnable() override { Close(); }
    void OnFrame() override;

private:
    void Open();
    void Close();

    std::vector<Ref<Object>> _lines;
};

} // namespace Engine
