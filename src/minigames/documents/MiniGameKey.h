#pragma once

#include "engine/ui/CanvasGroup.h"
#include "engine/ui/Image.h"
#include "minigames/NumberedPointer.h"

namespace Quillmere {

// One key of a bunch.
class MiniGameKey : public NumberedPointer {
public:
    static void Describe(TypeBuilder& type);
    void Hide();
    void SetFullSprite() { _img->sprite = _fullSprite; }
    Shared<Sprite> EnterSprite() const { return _enterSprite; }
    bool IsHide() const { return _isHide; }

private:
    static constexpr float HIDE_KEY_TIME = 0.25f;

    Ref<CanvasGroup> _canvasGroup;
    Shared<Sprite> _fullSprite;  // as the right key
    Shared<Sprite> _enterSprite; // the lock that it fits
    Ref<Image> _img;
    bool _isHide = false;
};

} // namespace Quillmere
