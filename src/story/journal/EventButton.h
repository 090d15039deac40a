#pragma once

#include "core/Quillmere.h"
#include "engine/ui/Button.h"
#include "engine/ui/Image.h"

namespace Quillmere {

ENUM(ButtonState, Defocus, Focus, Blocked)

// A goal of a chapter in the journal. One that is reached shows its picture and can be chosen.
class EventButton : public Component {
public:
    static void Describe(TypeBuilder& type);
    void AddListener(Action clickAction);
    void RemoveListener() { _button->clicked.Remove(this, &EventButton::OnButtonClicked); }
    void EnablePreviewImage(const Shared<Sprite>& preview);
    void DisablePreviewImage() { ShowPreview(false); }
    void SetState(Quillmere::ButtonState buttonState);
    Quillmere::ButtonState ButtonState() const { return _buttonState; }

private:
    void OnButtonClicked();
    void ShowPreview(bool isReached);

    Shared<Sprite> _defaultButtonBackground, _selectedButtonBackground;
    Ref<Image> _previewIconImage, _buttonImage;
    Ref<Button> _button;
    Ref<Object> _previewImage, _previewLockImage;
    Action _clickAction;
    Quillmere::ButtonState _buttonState{};
};

} // namespace Quillmere
