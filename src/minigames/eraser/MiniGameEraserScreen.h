#pragma once

#include "minigames/MiniGameScreen.h"
#include "minigames/eraser/GameEraser.h"

namespace Quillmere {

// A picture flies in, and the player rubs it free.
class MiniGameEraserScreen : public MiniGameScreen {
public:
    static void Describe(TypeBuilder& type);
    void EndAppearance() { _gameEraser->ClickAvailable(); }
    void Test(); // without a story around it

protected:
    void OnShow() override;
    Ref<Object> PictureAtEnd() const override { return _picture; }

    Ref<GameEraser> _gameEraser;

private:
    void HideTutorial();
    void Win();

    float _showTimeScale = 0.5f;
    Ref<Object> _picture; // below the layer
    Ref<Object> _finalPosition, _photoTransform, _tutorialObject;
};

} // namespace Quillmere
