#pragma once

#include "core/Quillmere.h"
#include "engine/ui/Button.h"
#include "engine/ui/InputField.h"

namespace Quillmere {

// A number that an author types or steps through.
class SettingSearch : public Component {
public:
    bool skipActionForChangeText = false; // the next change of the text is no request

    static void Describe(TypeBuilder& type);
    void Init(Action onPreviousClick, Action onNextClick, Callback<int> inputValueUpdateAction);
    const Ref<Engine::InputField>& InputField() const { return _inputField; }

protected:
    void OnCreate() override;
    virtual void OnUpdateValue(); // what is no number asks for nothing
    void InitButtons(Action onPreviousClick, Action onNextClick);

private:
    Ref<Button> _previousButton, _nextButton;
    Ref<Engine::InputField> _inputField;
    Callback<int> _inputValueUpdateAction;
};

} // namespace Quillmere
