#pragma once

#include "engine/animation/Tween.h"
#include "engine/ui/Image.h"
#include "minigames/Pointer.h"

namespace Quillmere {

class HiddenObjectLogic;

// A thing to find in the picture.
class VisualHiddenItem : public Pointer {
public:
    static void Describe(TypeBuilder& type);
    void Init(int index, Action clickItem, Ref<HiddenObjectLogic> target);
    void Find();
    void PlayHint(); // it glimmers until it is found or something else is tapped
    void StopHint();

    const std::string& NameKey() const { return _nameKey; }
    int Index() const { return _index; }
    bool IsFound() const { return _isFound; }

private:
    Routine Glimmer();

    std::string _nameKey;
    Shared<Sprite> _fullVariant; // how it looks in the hand
    Ref<Image> _img;
    Color _hintColor{0.5f, 0.5f, 0.5f, 1};

    int _index = 0;
    Ref<HiddenObjectLogic> _target;
    Routine _glimmering;
    bool _isFound = false, _isHintActive = false;
};

} // namespace Quillmere
