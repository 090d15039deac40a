#pragma once

#include "engine/animation/Animator.h"
#include "level/WordBoardCell.h"

namespace Quillmere {

class GameControllerConnectWord;
class GameScreen;
class SelectedLetters;

// What flies between wheel, board and screen.
class WordConnectGameBoardAnimations : public Component {
public:
    Ref<Object> boardContainer; // in front of board and wheel

    static void Describe(TypeBuilder& type);
    void Initialize(Ref<GameScreen> gameScreen, Ref<GameControllerConnectWord> controller);
    virtual Task<> StartAnimateLetters(std::vector<Ref<WordBoardCell>> cells);
    // One after the other from the strip to their cells, in front of what is in the parent.
    static Task<> FlyLetters(std::vector<Ref<WordBoardCell>> cells, Ref<Object> parent,
                             const SelectedLetters& strip);
    Task<> StartAnimateAwards(std::vector<Ref<WordBoardCell>> cells);
    Task<> StartAnimateExtraWord(Ref<SelectedLetters> selectedLetters);

private:
    Ref<GameScreen> _gameScreen;
    Ref<Animator> _extraWordButtonAnimation;
    Ref<GameControllerConnectWord> _gameControllerConnectWord;
};

} // namespace Quillmere
