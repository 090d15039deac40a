/*
 * Shows the text of one answer and reports its index when it is clicked.
 */
#pragma once

#include "core/Quillmere.h"
#include "engine/ui/Button.h"
#include "engine/ui/Text.h"

namespace Quillmere {

// One thing that the player may answer.
class AnswerButton : public Component {
public:
    static void Describe(TypeBuilder& type) {
        FIELDS(type.Base<Component>(), AnswerButton, _button, _descriptionText);
    }
    void Init(const std::string& description, int index, const Callback<int>& clickAction) {
        _index = index;
        if (_descriptionText) _descriptionText->text = description;
        if (!_button) return;
        // DialogAnswers calls Init again on the same buttons for each question. Without this, one
        // click would also run the handlers of earlier questions.
        _button->clicked.RemoveAll();
        _button->clicked.Add(this, [this, clickAction] { clickAction(_index); });
    }

private:
    Ref<Button> _button;
    Ref<Text> _descriptionText;
    int _index = 0;
};

} // namespace Quillmere
