/*
 * Specialises the shared board for daily puzzles by overriding its hooks for setup, extra words
 * and the end of a level. The base class drives the flow and calls these overrides; the private
 * methods form one chain, from a found extra word through the gathering of shared tiles to their
 * reveal.
 */
#pragma once

#include "daily/GameBoardLogic.h"

namespace Quillmere {

class DailyGameBoardAnimations;
class DailyLevelInfo;
struct DailyLevelsConfig;

// The board of the calendar's puzzles: an extra word reveals the letters that it shares with hidden words.
class DailyGameBoardLogic : public GameBoardLogic {
public:
    static void Describe(TypeBuilder& type);
    void Initialize(Ref<GameController> gameController) override;

protected:
    void OnCreate() override;
    void OnLastWordFound() override;
    Task<> LevelComplete(Task<> wordFoundTask) override;
    void ShowGameScreen() override;
    void HandleExtraWordSelected(const std::string& word, const GridPositions& positions,
                                 bool& wordIsAlreadyFound) override;
    bool IsExtraWordAlreadyFound(const std::string& word) const override;

private:
    using Tiles = std::vector<Ref<GridLetterTile>>;

    void OnExtraWordFound(std::string extraWord, GridPositions positions);
    Routine ShowSharedLetters(GridPositions positions);
    Tiles SharedTiles(const GridPositions& positions) const;
    Task<bool> ShowLetters(Tiles tiles);

    Ref<Object> vfxLetterShownPrefab; // a template of particles
    // In seconds, counted from the start of the loupe's movement and not from its end.
    float delayBeforeExtraWordLetterShown = 0;
    // Set in Initialize, after the base has run, whereas the config and the animator are set in
    // OnCreate.
    Ref<DailyLevelInfo> _dailyLevelInfo;
    Shared<DailyLevelsConfig> _dailyLevelConfig;
    Ref<DailyGameBoardAnimations> _boardAnimator;
};

} // namespace Quillmere
