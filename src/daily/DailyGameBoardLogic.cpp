/*
 * Adapts the shared board to the calendar's puzzles: it passes the day on the last word, ends
 * through DailyLevelComplete and gives extra words a use. An accepted extra word raises
 * ExtraWordFound, OnExtraWordFound records it in the daily level info, and ShowSharedLetters may
 * then uncover tiles that hidden words share with it. Both steps depend on switches in the daily
 * config, which OnCreate must have loaded before a word is handled.
 */
#include "daily/DailyGameBoardLogic.h"

#include "core/GameManager.h"
#include "core/repositories/ConfigRepository.h"
#include "core/repositories/CoreRepository.h"
#include "core/repositories/RepositoryBase.h"
#include "daily/DailyLevelInfo.h"
#include "daily/GameHintPanel.h"
#include "daily/grid/DailyGameBoardAnimations.h"
#include "daily/grid/GameBoardTutorial.h"
#include "daily/grid/SelectedWordHandler.h"
#include "daily/screens/DailyGameScreen.h"
#include "engine/animation/EffectPool.h"
#include "engine/data/Letters.h"
#include "engine/data/Log.h"
#include "engine/platform/Localization.h"
#include "level/GameController.h"
#include "level/MainConfig.h"

#include <algorithm>

namespace Quillmere {

void DailyGameBoardLogic::Describe(TypeBuilder& type) {
    FIELDS(type.Base<GameBoardLogic>(), DailyGameBoardLogic, vfxLetterShownPrefab,
           delayBeforeExtraWordLetterShown);
}

void DailyGameBoardLogic::OnCreate() {
    _dailyLevelConfig = RepositoryBase::ConfigRepository().DailyLevels();
    _enableExtraWordFoundedEffects = false;
    _boardAnimator = gameBoardAnimations.As<DailyGameBoardAnimations>();
    // With extra words off nothing subscribes, so neither the recording nor the reveal can start
    // from this event.
    if (_dailyLevelConfig->_enableExtraWords)
        ExtraWordFound.Add(this, &DailyGameBoardLogic::OnExtraWordFound);
}

void DailyGameBoardLogic::Initialize(Ref<GameController> gameController) {
    GameBoardLogic::Initialize(std::move(gameController));
    _dailyLevelInfo = &RepositoryBase::CoreRepository().DailyLevelInfo();
}

void DailyGameBoardLogic::ShowGameScreen() {
    Log::Info("DailyGameBoard Init");
    auto language = LanguageTag(GameManager::Instance()->CurrentLanguageType);
    // OnBoardCreatedSetup has already filled the panel with the plain hint. This second Init
    // replaces it with the title and a hint in capitals, made by the rules of the current
    // language, before the screen shows.
    gameHintPanel->Init(Localization::Translate("daily.title"),
                        Letters::Upper(ActiveLevelData()->Hint(), language));
    GameBoardLogic::ShowGameScreen();
}

// The save that holds the coins of the last word has the day as well.
void DailyGameBoardLogic::OnLastWordFound() { _gameController->PassDay(); }

Task<> DailyGameBoardLogic::LevelComplete(Task<> wordFoundTask) {
    return EndLevel(std::move(wordFoundTask), {_gameController.Find(), &GameController::DailyLevelComplete});
}

// In this level: its jar never pays, so that words of earlier ones would count for ever.
bool DailyGameBoardLogic::IsExtraWordAlreadyFound(const std::string& word) const {
    return std::ranges::find(_dailyLevelInfo->ExtraWordsFound(), word) !=
           _dailyLevelInfo->ExtraWordsFound().end();
}

// With extra words off, the selection goes the way of an invalid word and the out parameter is
// cleared, so the caller doesn't take the word for a repeat.
void DailyGameBoardLogic::HandleExtraWordSelected(const std::string& word, const GridPositions& positions,
                                                  bool& wordIsAlreadyFound) {
    if (_dailyLevelConfig->_enableExtraWords)
        return GameBoardLogic::HandleExtraWordSelected(word, positions, wordIsAlreadyFound);
    wordIsAlreadyFound = false;
    HandleInvalidWordSelected(positions); // but no mistake
}

void DailyGameBoardLogic::OnExtraWordFound(std::string extraWord, GridPositions positions) {
    // The check keeps the list free of duplicates when the same word is raised again.
    if (!IsExtraWordAlreadyFound(extraWord)) _dailyLevelInfo->AddFoundExtraWord(extraWord);
    if (_dailyLevelConfig->_enableExtraWordsHint) ShowSharedLetters(std::move(positions));
}

Routine DailyGameBoardLogic::ShowSharedLetters(GridPositions positions) {
    // Selection stays locked until both the loupe and the reveals are done. The positions must
    // hold at least one cell, since the first and last tiles give the loupe its path.
    IsCanSelected = false;
    auto selected = gridHandler->GetLetterTiles(positions);
    // Started here but awaited further down, so the loupe moves while the delay and the reveals
    // run.
    auto loupe = _boardAnimator->AsyncPlayLoupeMovement(selected.front()->Host().AnchoredPosition(),
                                                        selected.back()->Host().AnchoredPosition());
    // Gathered before the first wait, so the reveal works from the words that were selectable when
    // the extra word was found.
    auto tiles = SharedTiles(positions);
    co_await Seconds(delayBeforeExtraWordLetterShown);
    bool anyShown = co_await ShowLetters(std::move(tiles));
    co_await loupe;
    IsCanSelected = true;
    // The bonus word tutorial needs a letter that has just appeared, so it is offered only after a
    // real reveal and while no other tutorial runs.
    if (!anyShown || !gameBoardTutorial->IsWaitShowTutorialBonusWord || gameBoardTutorial->IsTutorialActive())
        co_return;
    gameBoardTutorial->CanShowTutorialBonusWord = true;
    dailyGameScreen->TryShowTutorials();
}

// A tile comes once for every word that runs through it.
DailyGameBoardLogic::Tiles DailyGameBoardLogic::SharedTiles(const GridPositions& positions) const {
    Tiles tiles;
    // Compares each selected cell with each letter of each selectable word. A cell where two words
    // cross is therefore listed twice.
    for (auto position : positions)
        for (const auto& word : _selectableWords)
            for (int i = 0; i < word->Length(); ++i)
                if (GridHandler::GetSelectableWordLetterPosition(*word, i) == position)
                    tiles.push_back(gridHandler->GetLetterCell(position.row, position.col));
    return tiles;
}

Task<bool> DailyGameBoardLogic::ShowLetters(Tiles tiles) {
    bool anyShown = false;
    for (const auto& tile : tiles) {
        // Tested when the tile's turn comes and not while gathering, so a tile listed twice is
        // checked again after its first reveal.
        if (tile->IsHintDisplayed()) continue;
        auto effect = EffectPool::Play(vfxLetterShownPrefab, &Host(), tile->Host().WorldPosition());
        // The letter appears just before its effect ends: after 1.94 seconds for an effect of 2.
        // Waiting inside the loop makes the tiles appear one after another.
        co_await Seconds(0.97 * effect->duration);
        tile->PunchLetter(0.1f, 1.1f);
        tile->ShowHint(true);
        anyShown = true;
    }
    co_return anyShown;
}

} // namespace Quillmere
