#pragma once

#include "engine/ui/Image.h"
#include "minigames/MiniGameTutorialScreen.h"
#include "minigames/findcode/FindCodeCircle.h"

namespace Quillmere {

// The letters that can be seen on rings.
ENUM(AvailableLetterToShow, None, A, B, E, F, H, K, M, N, P, R, S, W, X, Y, Z)

// Rings that show a letter once all stand upright.
class MiniGameFindCodeLetterCirclesScreen : public MiniGameTutorialScreen {
public:
    static void Describe(TypeBuilder& type);
    void Init(const std::string& symbol);
    void TestInit() { Init(testSymbol); }
    static AvailableLetterToShow ConvertCharToAvailableLetter(const std::string& symbol);

protected:
    void OnShow() override;
    void PlaceTutorial() override;

private:
    struct VisualLetterKit {
        AvailableLetterToShow _letterType{};
        Shared<Sprite> _bigSprite, _middleSprite, _smallSprite, _lightSprite;
        static void Describe(TypeBuilder& type) {
            FIELDS(type, VisualLetterKit, _letterType, _bigSprite, _middleSprite, _smallSprite, _lightSprite);
        }
    };

    void OnCircleWin();
    // The Latin letter that looks most like it.
    static std::string FormatSymbolToAvailable(const std::string& symbol);

    std::vector<Ref<FindCodeCircle>> _findCodeCircles;
    std::vector<VisualLetterKit> _visualData; // the first one for letters that have none
    Ref<Image> _bigRoundImg, _middleRoundImg, _smallRoundImg, _lightImg;
    std::string testSymbol;
    int _completedCirclesCount = 0;
};

} // namespace Quillmere
