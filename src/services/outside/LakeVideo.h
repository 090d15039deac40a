#pragma once

#include "core/Quillmere.h"

namespace Engine {
class Button;
class Text;
} // namespace Engine

namespace Quillmere {

// What the local network lends for a reward: some seconds of the lake by night. Who leaves it early gets
// none.
class LakeVideo : public Component {
public:
    static void Describe(TypeBuilder& type);
    void Play();

protected:
    void OnCreate() override;
    void OnFrame() override;

private:
    void End(bool isWatched);

    Ref<Button> _closeButton;
    Ref<Text> _secondsLeft;
    float _length = 5, _left = 0;
};

} // namespace Quillmere
