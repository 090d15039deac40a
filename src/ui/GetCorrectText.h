#pragma once

#include "core/Quillmere.h"
#include "engine/ui/Text.h"

namespace Quillmere {

// Breaks a text into lines for a speech panel and fits the panel to it. The text beside it measures,
// so that the one that is read may appear letter by letter in a panel of the final size.
class GetCorrectText : public Component {
public:
    Ref<Text> _targetText;
    Ref<Object> _currentPanel;
    float _maxHeight = 343, _maxWidth = 840; // the panel's own width replaces the latter

    static void Describe(TypeBuilder& type);
    void GetText(const std::string& fullText, const Callback<std::string>& getTextAction);

protected:
    void OnFrame() override;

private:
    void SettleFontSize(const std::string& fullText);
    void AppendWord(const std::string& word);

    Ref<Text> _text;
    float _currentWidth = 0, _height = -1;
};

} // namespace Quillmere
