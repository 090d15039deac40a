/*
 * Lets an author page through letters, see their stickers or gaps, and resize a gap with the keys.
 * The settings panel makes the choice of letter, language and mode and reports it through the
 * callbacks given in OnStart. LoadLetter fills the note anew, and in Space mode OnChangeModeView
 * marks the current gap in red. A new size goes from ChangeSize through OnChangeModeView to
 * StoreSpaceSize, which saves it.
 */
#include "constructor/letters/LetterConstructor.h"

#include "constructor/letters/LetterSettingPanel.h"
#include "core/GameManager.h"
#include "core/repositories/ConfigRepository.h"
#include "core/repositories/RepositoryBase.h"
#include "engine/data/Log.h"
#include "engine/platform/Device.h"
#include "engine/platform/Localization.h"
#include "engine/ui/Keys.h"
#include "story/configs/MessagesConfig.h"
#include "story/journal/letters/TornNote.h"

#include <algorithm>
#include <utility>

namespace Quillmere {

void LetterConstructor::Describe(TypeBuilder& type) {
    FIELDS(type.Base<Component>(), LetterConstructor, _hideAndShowSettingButton, _hideAndShowButtonTitle,
           _settingPanel, _note, _anim);
}

void LetterConstructor::OnStart() {
    _messagesConfig = RepositoryBase::ConfigRepository().Messages;
    if (_hideAndShowSettingButton)
        _hideAndShowSettingButton->clicked.Add(this, &LetterConstructor::ChangeSettingPanelView);
    _note->Init();
    LoadLetter();
    auto showLetter = [this](int index) {
        _letterIndex = index;
        LoadLetter();
    };
    auto showMode = [this](Mode mode) {
        _currentMode = mode;
        OnChangeModeView(false);
    };
    _settingPanel->Init(this, {this, showLetter}, {this, &LetterConstructor::LoadLetter}, {this, showMode});
}

int LetterConstructor::LettersCount() const {
    return static_cast<int>(_messagesConfig->messageInfoList.size());
}

void LetterConstructor::LoadLetter() {
    auto letter = _messagesConfig->GetMessageInfo(_letterIndex);
    // Without such a letter the note keeps what it shows.
    if (!letter) return;
    std::string language = NameOf(GameManager::Instance()->CurrentLanguageType);
    _note->UpdateUI(_letterIndex, Localization::TranslateTo(language, letter->MessageKeyLocalization), true);
    _spaceIndex = 0;
    // The fresh text has no mark yet, so its first gap is marked here.
    if (_currentMode == Mode::Space) OnChangeModeView(false);
}

void LetterConstructor::ChangeSettingPanelView() {
    _isShowSetting = !_isShowSetting;
    _settingPanel->Host().SetActive(_isShowSetting);
    _hideAndShowButtonTitle->text = _isShowSetting ? "-" : "+";
}

void LetterConstructor::ChangeNoteApproached() {
    isNoteApproached = !isNoteApproached;
    _note->Host().SetScale(isNoteApproached ? NearScale : 1);
}

// Where the gap of that number begins and how long it is; 0 when there are fewer.
static std::pair<std::size_t, std::size_t> FindSpace(const std::string& text, int number) {
    std::size_t begin = 0, end = 0;
    for (int i = 0; i <= number; ++i) {
        begin = text.find(TornNote::SYMBOL_FOR_EMPTY, end);
        if (begin == text.npos) return {};
        // A gap that ends the text gives npos, which min turns into the text's size. With . as the
        // symbol, number 1 in a..b... gives begin 4 and length 3.
        end = std::min(text.find_first_not_of(TornNote::SYMBOL_FOR_EMPTY, begin), text.size());
    }
    return {begin, end - begin};
}

void LetterConstructor::OnChangeModeView(bool isChangeSpaceSize) {
    _note->SetStickersVisibilityForTest(_currentMode == Mode::Sticker);
    // The old mark goes first; its tags would otherwise be part of the text that is searched and
    // set again below.
    _note->RemoveColor();
    if (_currentMode == Mode::Sticker) return;
    std::string text = _note->Text();
    auto [begin, size] = FindSpace(text, _spaceIndex);
    // When a gap is merely chosen, its size is read from the text. After ChangeSize the new size
    // is already set and must not be overwritten.
    if (!isChangeSpaceSize) _currentSpaceSize = static_cast<int>(size);
    if (size == 0) return;
    // At least one symbol is shown, so that a gap of size 0 can still be found and widened. The
    // size that is stored stays 0.
    std::string space(static_cast<std::size_t>(std::max(_currentSpaceSize, 1)), TornNote::SYMBOL_FOR_EMPTY);
    _note->SetText(text.replace(begin, size, TornNote::START_RED_TEXT + space + TornNote::END_COLOR_TEXT));
    if (isChangeSpaceSize) StoreSpaceSize();
}

void LetterConstructor::StoreSpaceSize() {
    _messagesConfig->GetMessageInfo(_letterIndex)
        ->GetLanguageKitSmartPosition(GameManager::Instance()->CurrentLanguageType)
        ->GetSmartPosition(_spaceIndex)
        ->SetSpaceSize(_currentSpaceSize);
    Log::Info("Gap {}: _spaceSize {}", _spaceIndex + 1, _currentSpaceSize);
    _messagesConfig->Save();
}

void LetterConstructor::Step(int way) {
    // Goes through the panel, so that its number and the letter on show stay in step.
    if (_currentMode == Mode::Sticker)
        return way < 0 ? _settingPanel->GoToPrevious() : _settingPanel->GoToNext();
    _spaceIndex = std::max(_spaceIndex + way, 0);
    OnChangeModeView(false);
}

// In Sticker mode OnChangeModeView returns early, so nothing is stored, and the next change to
// Space mode reads the size from the text again.
void LetterConstructor::ChangeSize(int way) {
    _currentSpaceSize = std::max(_currentSpaceSize + way, 0);
    OnChangeModeView(true);
}

void LetterConstructor::CopyText() {
    Device::SetClipboard(_note->TextWithoutColor());
    _anim->SetTrigger("Copy");
}

void LetterConstructor::OnFrame() {
    if (Keys::Pressed("Escape")) ChangeSettingPanelView();
    if (Keys::Pressed("Left")) Step(-1);
    if (Keys::Pressed("Right")) Step(1);
    if (Keys::Pressed("Up")) ChangeSize(1);
    if (Keys::Pressed("Down")) ChangeSize(-1);
    if (Keys::Pressed("F1")) _settingPanel->ChangeMode();
    if (Keys::Pressed("F2")) _settingPanel->ChangeLanguage();
    if (Keys::Pressed("Left Shift") || Keys::Pressed("Right Shift")) ChangeNoteApproached();
    // Remembered between press and release, so that C may follow in a later frame.
    if (Keys::Pressed("Left Ctrl")) isCtrlDown = true;
    if (Keys::Released("Left Ctrl")) isCtrlDown = false;
    if (isCtrlDown && Keys::Pressed("C")) CopyText();
}

} // namespace Quillmere
