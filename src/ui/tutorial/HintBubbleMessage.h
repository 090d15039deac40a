#pragma once

#include "engine/ui/Text.h"
#include "ui/Bubble.h"

namespace Quillmere {

// A speech bubble whose pin points at what it speaks of.
class HintBubbleMessage : public Bubble {
public:
    enum class State { Hided, Showed };

    static void Describe(TypeBuilder& type);
    void Initialize(Vector2 position); // in the world; on the left half it is mirrored
    void SetPosition(Vector2 position) { Host().SetWorldPosition(position); }
    void Show(const std::string& text); // nothing while it shows
    void Hide() override;

private:
    void Mirror();

    float _showDuration = 0.2f, _hideAfterTime = 2;
    Ref<Text> _bubbleText;
    Ref<Object> _pinTransform, _bubbleTransform;
    State _state = State::Hided;
    bool _isInitialized = false, _isMirrored = false;
};

} // namespace Quillmere
