#pragma once

#include "engine/ui/Text.h"
#include "minigames/MiniGameScreen.h"
#include "minigames/code/TaxiNumButton.h"

namespace Quillmere {

// The player dials a number that stands above the keys.
class MiniGameCallTaxiScreen : public MiniGameScreen {
public:
    static void Describe(TypeBuilder& type);
    void ShowEnterTutor(); // at the first digit, as long as nothing is dialled

protected:
    void OnCreate() override;

private:
    static constexpr const char* ADDITIONAL_HINT_TEXT = "TAXI";
    static constexpr std::size_t MAX_ENTER_LENGTH = 7;

    void EnterNumButton(std::string symbol);
    void OnClickRemoveButton();
    void UpdateConfirmStep();
    void TryCall();
    void Win();

    std::string _neededCode;
    std::vector<Ref<TaxiNumButton>> _numButtons;
    Ref<Button> _callButton, _removeButton;
    Ref<Text> _enterText, _hintCodeText;
    Ref<Object> _gameHintText, _confirmTutorStep, _enterTutorStep, _enterContainer, _completeContainer;
};

} // namespace Quillmere
