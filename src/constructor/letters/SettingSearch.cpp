/*
 * Turns a text field and two step buttons into requests: a typed whole number goes to a callback,
 * and the buttons run the actions given to Init.
 */
#include "constructor/letters/SettingSearch.h"

#include "constructor/WholeNumber.h"

#include <utility>

namespace Quillmere {

void SettingSearch::Describe(TypeBuilder& type) {
    FIELDS(type.Base<Component>(), SettingSearch, _previousButton, _nextButton, _inputField);
}

void SettingSearch::OnCreate() {
    _inputField->changed.Add(this, [this](const std::string&) { OnUpdateValue(); });
}

void SettingSearch::Init(Action onPreviousClick, Action onNextClick, Callback<int> inputValueUpdateAction) {
    InitButtons(std::move(onPreviousClick), std::move(onNextClick));
    _inputValueUpdateAction = std::move(inputValueUpdateAction);
}

void SettingSearch::InitButtons(Action onPreviousClick, Action onNextClick) {
    // Former listeners go first, so that a second call does not make one click step twice.
    _previousButton->clicked.RemoveAll();
    _nextButton->clicked.RemoveAll();
    _previousButton->clicked.Add(std::move(onPreviousClick));
    _nextButton->clicked.Add(std::move(onNextClick));
}

void SettingSearch::OnUpdateValue() {
    // The flag is read and cleared in one go, so it swallows a single change: the next number
    // typed is reported again.
    if (std::exchange(skipActionForChangeText, false)) return;
    if (auto number = WholeNumber(_inputField->text)) _inputValueUpdateAction(*number);
}

} // namespace Quillmere
