#pragma once

#include "engine/base/Event.h"
#include "engine/objects/Object.h"
#include "engine/render/Sprite.h"

namespace Engine {

// Named sequences of pictures, shown by the image beside it.
class SpriteAnimation : public Component {
public:
    struct Clip {
        std::string name;
        std::vector<Shared<Sprite>> pictures;
        float rate = 12; // pictures a second
        static void Describe(TypeBuilder& type);
    };
    std::vector<Clip> clips;
    std::string first; // plays on activation
    bool loop = true;
    float timeScale = 1;
    Event<> ended; // of a clip that does not loop

    static void Describe(TypeBuilder& type);
    void Play(std::string_view clip, bool loops);
    const std::string& Playing() const { return _playing; }

protected:
    void OnEnable() override;
    void OnFrame() override;

private:
    const Clip* Find(std::string_view name) const;

    std::string _playing;
    float _time = 0;
    bool _loops = true;
};

} // namespace Engine
