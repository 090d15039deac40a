/*
 * Lays out a text word by word in the measuring text and hands the result, with its line breaks,
 * to the caller. GetText settles the font size first, then lets AppendWord build the lines.
 * OnFrame follows the measured size and passes it on to the host, the panel and the target text.
 */
#include "ui/GetCorrectText.h"

#include "engine/data/Log.h"

#include <algorithm>
#include <sstream>

namespace Quillmere {

void GetCorrectText::Describe(TypeBuilder& type) {
    FIELDS(type.Base<Component>(), GetCorrectText, _targetText, _text, _currentPanel, _maxHeight, _maxWidth);
}

void GetCorrectText::GetText(const std::string& fullText, const Callback<std::string>& getTextAction) {
    // Here and at the checks below the call ends without running getTextAction.
    if (fullText.empty()) return Log::Error("text empty");
    if (!_text) _text = Get<Text>();
    if (!_text) return Log::Error("{}: the text that measures is missing", Host().Path());
    if (!_targetText) return Log::Error("{}: the target text is missing", Host().Path());
    if (_currentPanel) _maxWidth = _currentPanel->Size().x;
    SettleFontSize(fullText);
    _text->text.clear();
    _targetText->text.clear();
    std::istringstream words(fullText);
    for (std::string word; std::getline(words, word, ' ');)
        if (!word.empty()) AppendWord(word);
    getTextAction(_text->text);
}

// Lines are measured at the size at which the whole text fits.
void GetCorrectText::SettleFontSize(const std::string& fullText) {
    if (!_text->autoSize) return;
    _text->text = fullText;
    _text->size = _text->Layout().Size();
    // Left on, automatic sizing could choose another size for each partial text while the words
    // are added.
    _text->autoSize = false;
}

void GetCorrectText::AppendWord(const std::string& word) {
    std::string before = _text->text;
    _text->text += word;
    _currentWidth = _text->PreferredSize().x;
    // With a _maxWidth of 840, a text that measures 820 with the new word stays on its line, and
    // one that measures 900 gets a break before that word. A first word that is too wide stays as
    // it is, since there is nothing to break after.
    if (_currentWidth > _maxWidth && !before.empty()) _text->text = before + "\n" + word;
    _text->text += " ";
}

void GetCorrectText::OnFrame() {
    if (!_targetText || !_text) return;
    Vector2 preferred = _text->PreferredSize();
    if (preferred.y == _height && Host().Size().x == preferred.x) return;
    // Kept uncapped for the comparison in the next frame: a height of 400 is remembered as 400,
    // though the panel gets at most _maxHeight.
    _height = preferred.y;
    Vector2 size{std::min(_currentWidth, _maxWidth), std::min(_height, _maxHeight)};
    Host().SetSize(size);
    if (_currentPanel) _currentPanel->SetSize({_currentPanel->Size().x, size.y});
    _targetText->Host().SetSize(size);
    _targetText->size = _text->size;
}

} // namespace Quillmere
