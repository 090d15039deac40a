/*
 * Supplies a number code to the keypad base and answers a wrong key with a flashing red light.
 */
#pragma once

#include "minigames/code/CodeKeypadScreen.h"

namespace Quillmere {

// A number on keys from 1 on.
class MiniGameEnterCodeTap2Screen : public CodeKeypadScreen {
public:
    static void Describe(TypeBuilder& type) {
        FIELDS(type.Base<CodeKeypadScreen>(), MiniGameEnterCodeTap2Screen, _neededWord, _redLightAnim);
    }

protected:
    void OnShow() override;
    void OnWrongSymbol(DisplayCellEnterCodeTap&) override { _redLightAnim->SetTrigger("Flash"); }

private:
    // Used as it stands, without a translation.
    std::string _neededWord;
    Ref<Animator> _redLightAnim;
};

} // namespace Quillmere
