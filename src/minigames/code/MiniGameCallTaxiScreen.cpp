/*
 * Runs a dialling screen. Number keys append to the text of _enterText, which is itself the store
 * of what was dialled, the remove button takes one character off, and the call button compares the
 * text with _neededCode. A match wins and swaps the keypad for the completed view; a mismatch only
 * clicks and leaves the text to be corrected.
 */
#include "minigames/code/MiniGameCallTaxiScreen.h"

#include "core/sound/SoundManager.h"
#include "engine/render/Renderer.h"

#include <algorithm>

namespace Quillmere {

void MiniGameCallTaxiScreen::Describe(TypeBuilder& type) {
    FIELDS(type.Base<MiniGameScreen>(), MiniGameCallTaxiScreen, _neededCode, _numButtons, _callButton,
           _removeButton, _enterText, _hintCodeText, _gameHintText, _confirmTutorStep, _enterTutorStep,
           _enterContainer, _completeContainer)
        .Method("ShowEnterTutor", &MiniGameCallTaxiScreen::ShowEnterTutor);
}

void MiniGameCallTaxiScreen::OnCreate() {
    MiniGameScreen::OnCreate();
    if (_hintCodeText) _hintCodeText->text = _neededCode + " " + ADDITIONAL_HINT_TEXT;
    for (const auto& button : _numButtons) button->Init({this, &MiniGameCallTaxiScreen::EnterNumButton});
    _callButton->clicked.Add(this, &MiniGameCallTaxiScreen::TryCall);
    _removeButton->clicked.Add(this, &MiniGameCallTaxiScreen::OnClickRemoveButton);
    _enterText->text.clear();
}

void MiniGameCallTaxiScreen::ShowEnterTutor() {
    if (!_enterText->text.empty()) return;
    auto first = std::ranges::find(_numButtons, _neededCode.substr(0, 1), &TaxiNumButton::Symbol);
    // When no key bears the first digit, the marker still appears, at the place it already had.
    if (first != _numButtons.end()) _enterTutorStep->SetWorldPosition((*first)->Host().WorldPosition());
    _enterTutorStep->SetActive(true);
}

void MiniGameCallTaxiScreen::EnterNumButton(std::string symbol) {
    SoundManager::PlayEffect(ClipType::Click);
    if (_isWin) return;
    // The length is tested before the append, so the limit holds as long as each key has a
    // one-character symbol.
    if (_enterText->text.size() < MAX_ENTER_LENGTH) _enterText->text += symbol;
    UpdateConfirmStep();
    _enterTutorStep->SetActive(false);
}

void MiniGameCallTaxiScreen::OnClickRemoveButton() {
    SoundManager::PlayEffect(ClipType::Click);
    if (_isWin || _enterText->text.empty()) return;
    // The empty case has left above, since pop_back on an empty string is undefined.
    _enterText->text.pop_back();
    UpdateConfirmStep();
}

void MiniGameCallTaxiScreen::UpdateConfirmStep() {
    // Worked out anew after each change, so the step disappears again if the player deletes or
    // dials further.
    _confirmTutorStep->SetActive(_enterText->text == _neededCode);
}

void MiniGameCallTaxiScreen::TryCall() {
    if (_isWin) return;
    _confirmTutorStep->SetActive(false);
    if (_enterText->text == _neededCode)
        Win();
    else
        SoundManager::PlayEffect(ClipType::Click);
}

void MiniGameCallTaxiScreen::Win() {
    SoundManager::PlayEffect(ClipType::ShowTutorial);
    SetWon();
    _gameHintText->SetActive(false);
    Renderer::Dissolve(0.25f); // the keys into what rings
    _enterContainer->SetActive(false);
    _completeContainer->SetActive(true);
    PlayAfter(1, "Win");
}

} // namespace Quillmere
