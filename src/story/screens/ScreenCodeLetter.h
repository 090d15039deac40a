#pragma once

#include "engine/ui/Text.h"
#include "story/screens/StoryElementScreen.h"

namespace Quillmere {

// A letter of a secret code is found, to applause.
class ScreenCodeLetter : public StoryElementScreen {
public:
    static void Describe(TypeBuilder& type);

    // For clips.
    void StopClaps() { isClapsOn = false; }
    void Close();

protected:
    void OnShow() override;
    void OnHide() override;
    void OnContinue() override;

private:
    static constexpr float _TIME_WAIT_FOR_FIRST_CLAP = 0.3f, _TIME_WAIT_FOR_CLAP = 0.5f;

    Routine Clap();

    Ref<Text> codeLetterText;
    bool isClapsOn = false;
    Routine _claps;
};

} // namespace Quillmere
