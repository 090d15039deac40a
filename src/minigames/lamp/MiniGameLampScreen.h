#pragma once

#include "engine/ui/Image.h"
#include "minigames/MiniGameTutorialScreen.h"
#include "minigames/lamp/LineLampMiniGame.h"

namespace Quillmere {

// A dark room, and a lamp whose cord the player pulls.
class MiniGameLampScreen : public MiniGameTutorialScreen {
public:
    static void Describe(TypeBuilder& type);

protected:
    void OnCreate() override;

private:
    static constexpr float Highest = 250; // where the cord can be pushed; pulled to 0 it lights the lamp

    void Grab(PointerEvent event);
    void Pull(PointerEvent event);
    void Win();

    Ref<Image> _lampImg, _darkImg;
    Shared<Sprite> _lampOnSprite;
    float _lineDefaultOffset = 0; // where the cord hangs
    Ref<LineLampMiniGame> _line;
    Color _darkColorOffLight, _darkColorOnLight;
    Ref<Object> _hintText;
    Vector2 _startOffset;
};

} // namespace Quillmere
