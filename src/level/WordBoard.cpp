/*
 * Changes the look of whole words or single letters on a board whose layout a derived class
 * provides. Methods that are given a word first ask GetWordGridCells for its tiles. Words found in
 * play and hints go through SetWordBoardState, which leaves opened tiles alone, while
 * LoadFoundedWords puts saved progress on the tiles directly.
 */
#include "level/WordBoard.h"

#include "engine/async/Scheduler.h"
#include "ui/UIAnimation.h"

namespace Quillmere {

using State = WordBoardCell::State;
using SelectedType = WordBoardCell::SelectedType;

void WordBoard::Describe(TypeBuilder& type) {
    FIELDS(type.Base<UIMonoBehaviour>(), WordBoard, animateInCells, animationDuration, delayBetweenCells,
           animationCurve);
}

WordBoard::Cells WordBoard::ShowWord(const WordData& levelWordData, SelectedType selectedType) {
    auto cells = GetWordGridCells(levelWordData);
    for (std::size_t i = 0; i < cells.size(); ++i)
        SetWordBoardState(*cells[i], State::Found, selectedType, delayBetweenCells * static_cast<float>(i));
    return cells;
}

void WordBoard::ShowLetterForHint(const WordData& levelWordData, int index) {
    auto cell = GetWordGridCells(levelWordData).at(static_cast<std::size_t>(index));
    SetWordBoardState(*cell, State::Hint, SelectedType::Hint, 0);
    cell->SetFrameState(false);
}

void WordBoard::SetWordBoardState(WordBoardCell& cell, State state, SelectedType selectedType, float delay) {
    // A crossing tile may have been opened by another word or from the save, and must not fall
    // back from found to hint.
    if (cell.IsFound()) return;
    // Read before SetState, which overwrites CurrentState.
    bool appears = cell.CurrentState == State::Blank && state == State::Hint;
    cell.SetState(state, selectedType);
    if (appears && animateInCells) AnimateCell(cell, delay);
}

void WordBoard::AnimateCell(WordBoardCell& cell, float delay) {
    // SetState has just given the letter its final colour, so only the alpha has to run from 0 to
    // 1.
    Color color = cell.letterText->color;
    Ref<Object> letter = &cell.letterText->Host();
    for (const auto& one :
         {UIAnimation::Color(cell.letterText, color.WithAlpha(0), color.WithAlpha(1), animationDuration),
          UIAnimation::ScaleX(letter, 0, 1, animationDuration),
          UIAnimation::ScaleY(letter, 0, 1, animationDuration)}) {
        one->style = UIAnimationStyle::Custom;
        one->animationCurve = animationCurve;
        one->startDelay = delay;
        one->startOnFirstFrame = true;
        one->Play();
    }
}

void WordBoard::ShowLoadedLetter(WordBoardCell& cell) {
    // A tile that a found word has already opened keeps its state; only frame, coin and background
    // are settled again.
    if (!cell.IsFound()) cell.SetState(State::LoadFounded, SelectedType::None);
    cell.SetFrameState(false);
    cell.SetCoinState(false).SetBackground(State::Found);
}

void WordBoard::LoadFoundedWords(const ActiveLevel& level) {
    for (const auto& word : level.levelData->Words()) {
        auto cells = GetWordGridCells(*word);
        if (level.levelSaveData->IsFound(word->Word)) {
            for (const auto& cell : cells)
                cell->SetState(State::LoadFounded, SelectedType::None)
                    .SetCoinState(false)
                    .SetBackground(State::Found);
            continue;
        }
        // An unfinished word may still have letters opened by hints. Both sizes bound the loop, so
        // a shorter saved list leaves the remaining letters as they are.
        auto hints = level.levelSaveData->hintIndicesUsed.find(word->Word);
        if (hints == level.levelSaveData->hintIndicesUsed.end()) continue;
        for (std::size_t i = 0; i < cells.size() && i < hints->second.size(); ++i)
            if (hints->second[i]) ShowLoadedLetter(*cells[i]);
    }
}

void WordBoard::ShakeWord(const WordData& levelWordData) {
    Shaking(GetWordGridCells(levelWordData), levelWordData.IsVerticalOnBoard);
}

// Neighbours go opposite ways, across the word.
Routine WordBoard::Shaking(Cells cells, bool isVertical) {
    constexpr float amount = 10, step = 0.05f;
    auto move =
        isVertical
            ? static_cast<Ref<UIAnimation> (*)(const Ref<Object>&, float, float)>(UIAnimation::PositionX)
            : static_cast<Ref<UIAnimation> (*)(const Ref<Object>&, float, float)>(UIAnimation::PositionY);
    // Four swings and the return to 0 take 5 * 0.05 = 0.25 seconds. In the first step tiles with
    // an even index get 10 and the odd ones -10. The routine has its own copy of cells, since it
    // runs on after ShakeWord has returned.
    for (float way : {amount, -amount, amount, -amount, 0.f}) {
        for (std::size_t i = 0; i < cells.size(); ++i)
            if (cells[i]) move(&cells[i]->Host(), i % 2 == 0 ? way : -way, step)->Play();
        co_await Seconds(step);
    }
}

} // namespace Quillmere
