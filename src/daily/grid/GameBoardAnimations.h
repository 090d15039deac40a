#pragma once

#include "daily/GridPosition.h"
#include "daily/grid/GridLetterTile.h"
#include "ui/ObjectsPool.h"
#include "ui/UIAnimation.h"

namespace Quillmere {

// Whole-board animations of the daily puzzle: letters fly away, tiles fall into place, the board fades.
class GameBoardAnimations : public Component {
public:
    static void Describe(TypeBuilder& type);
    void Initialize() { CreateAnimationContainer(); }
    void CreateAnimationContainer(); // once

    // The letters of a found word fly into the word list; over a little before the last one lands.
    virtual Task<> StartAnimateLetters(std::string word, GridPositions gridPositions);
    // Copies of the letters fly into the jar.
    virtual void StartAnimateLettersToExtraWord(const std::string& word, const GridPositions& gridPositions,
                                                const std::vector<Ref<GridLetterTile>>& gridLetterTiles);
    Task<> StartAppearanceCells(Action animCompleted);

    void ChangeBoardContainerVisual(bool isView, bool useAnim);
    void ChangeGridContainerVisual(bool isView, bool useAnim);

    // Tweens of tiles, which a new board ends.
    static void AddTweenAnimationIndex(Tween tween) { tween.Id(_tweenId); }
    static void StopTweenAnimations() { Tween::KillAll(_tweenId); }

protected:
    static constexpr double TIME_WAIT_FOR_ANIMATE_BOARD = 0.5;

    virtual void PlayLetterAnimation(const Ref<GridLetterTile>& gridLetterTile,
                                     const Ref<LetterTile>& wordLetterTile, const std::string& word,
                                     float delay, float duration);
    void PlayLetterAnimation(const Ref<UIAnimation>& anim, float startDelay, bool returnToPoolWhenDone);
    Vector2 PlaceInContainer(const Object& target) const;

    Ref<Object> boardContainer;
    Ref<CanvasGroup> _gridCanvasGroup;
    Color flyingLetterColor; // of an extra word
    Ref<Object> _animationContainer;

private:
    static constexpr const char* _tweenId = "tiles of the daily board";

    static void ChangeVisual(const Ref<CanvasGroup>& group, bool isView, bool useAnim);
    void CreateTileLetterTextPool(const GridLetterTile& letterTile);
    void FlyCopy(const GridLetterTile& tile, Object& target, float delay, float duration);
    Task<> PlayAnimationAppearance(Ref<GridLetterTile> tile, float startDelay, float moveAnimDuration);
    Task<> DelayPlayFallSound(int delay);

    Owned<ObjectsPool> _tileLetterTextPool;
};

} // namespace Quillmere
