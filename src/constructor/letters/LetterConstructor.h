#pragma once

#include "core/Quillmere.h"
#include "engine/animation/Animator.h"
#include "engine/ui/Button.h"
#include "engine/ui/Text.h"

namespace Quillmere {

class LetterSettingPanel;
class MessagesConfig;
class TornNote;

// Shows the letters of the story one by one. Their stickers are moved by hand; the gaps below them, which
// show in the other mode, are chosen and measured with the arrow keys.
class LetterConstructor : public Component {
public:
    enum class Mode { Sticker, Space };

    static void Describe(TypeBuilder& type);
    int LettersCount() const;
    void LoadLetter();
    void ChangeSettingPanelView();
    void OnChangeModeView(bool isChangeSpaceSize);
    void ChangeNoteApproached();

protected:
    void OnStart() override;
    void OnFrame() override;

private:
    static constexpr float NearScale = 1.61f;

    void Step(int way); // to another letter or gap
    void ChangeSize(int way);
    void StoreSpaceSize();
    void CopyText();

    Ref<Button> _hideAndShowSettingButton;
    Ref<Text> _hideAndShowButtonTitle;
    Ref<LetterSettingPanel> _settingPanel;
    Ref<TornNote> _note;
    Ref<Animator> _anim;
    Shared<MessagesConfig> _messagesConfig;
    Mode _currentMode{};
    int _letterIndex = 0, _spaceIndex = 0, _currentSpaceSize = 0;
    bool _isShowSetting = true, isNoteApproached = false, isCtrlDown = false;
};

} // namespace Quillmere
