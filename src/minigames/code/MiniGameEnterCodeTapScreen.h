/*
 * Plugs a translated word into the keypad base. The hint text follows each right entry and each
 * clearing, while a wrong key that clears nothing only plays the cell's animation.
 */
#pragma once

#include "minigames/code/CodeKeypadScreen.h"

namespace Quillmere {

// A word on keys with letters.
class MiniGameEnterCodeTapScreen : public CodeKeypadScreen {
public:
    static void Describe(TypeBuilder& type) {
        FIELDS(type.Base<CodeKeypadScreen>(), MiniGameEnterCodeTapScreen, _hintText, testWord);
    }

protected:
    void OnShow() override;
    void OnRightSymbol(DisplayCellEnterCodeTap& cell) override;
    void OnWrongSymbol(DisplayCellEnterCodeTap& cell) override { cell.AnimateWrond(); }
    void OnCleared() override { UpdateHint(); }
    // Holds back the Hide after the last letter, which leaves its Complete animation time to show.
    double WinDelay() const override { return 0.5; }

private:
    static constexpr const char* HIDE_COLOR_START = "<color=#B98E8A>";

    std::vector<std::string> KeysFor(const std::vector<std::string>& word) const;
    void UpdateHint();

    Ref<Text> _hintText;
    std::string testWord; // the key of its text
};

} // namespace Quillmere
