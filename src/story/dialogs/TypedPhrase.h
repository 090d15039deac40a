#pragma once

#include "engine/async/Task.h"
#include "engine/ui/Text.h"
#include "ui/GetCorrectText.h"

namespace Quillmere {

// What is said in a dialog, typed letter by letter.
class TypedPhrase : public Component {
public:
    static void Describe(TypeBuilder& type);
    void Say(const std::string& text, Action next); // which comes by itself where the balance says so
    bool Finish();                                  // at once; false when all of it stood there
    void Clear();

protected:
    void OnDisable() override { EndTyping(); }

private:
    static constexpr float _TIME_WAIT_FOR_APPEARANCE_TALKER = 0.2f, _TIME_WAIT_AFTER_PHRASE = 1;

    Routine TypePhrase(std::string text, Action next);
    void EndTyping();

    Ref<GetCorrectText> dialogCalculateSize;
    Ref<Text> dialogText;
    std::string _currentFullText;
    bool _appearanceText = false;
    Routine _typing;
};

} // namespace Quillmere
