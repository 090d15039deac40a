#pragma once

#include "minigames/MiniGameTutorialScreen.h"
#include "minigames/code/CodeLetters.h"
#include "minigames/code/EnterCodeSwipeCell.h"

namespace Quillmere {

// A word on wheels of letters.
class MiniGameEnterCodeSwipeScreen : public MiniGameTutorialScreen {
public:
    static void Describe(TypeBuilder& type);
    void Init(const std::string& word);
    void TestInit();

protected:
    void OnShow() override;
    void PlaceTutorial() override; // on the next wheel

private:
    static constexpr const char* HIDE_COLOR_START = "<color=#A78764>";

    struct Panel { // for words of that many letters
        int letters = 0;
        Shared<Sprite> sprite;
        float width = 0;
        static void Describe(TypeBuilder& type) { FIELDS(type, Panel, letters, sprite, width); }
    };

    void InitCell(std::size_t index);
    void FitPanel();
    void OnCellComplete(int cellIndex);

    std::vector<Ref<EnterCodeSwipeCell>> _cells;
    Ref<Text> _hintText;
    std::string _testWord; // the key of its text
    int randomSymbolsCount = 4, _minDistanceToNeededSymbol = 2;
    Ref<Object> _upDot, _downDot, _mainPanelTransform;
    Ref<Image> _cellsImage;
    std::vector<Panel> _panels; // the last one for any other word
    CodeLetters::Lights _doneLights;

    std::vector<std::string> neededLetters;
    std::vector<bool> _completed;
};

} // namespace Quillmere
