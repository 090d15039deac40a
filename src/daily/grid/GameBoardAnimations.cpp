/*
 * Runs the animations that involve many tiles at once. Letters of a found word move into a shared
 * animation container, fly to their slots and are shown in the word list on landing. For an extra
 * word, pooled copies of the letter texts fly instead and return to the pool when their fade ends.
 * A new board drops in column by column. Initialize has to run before any flight, as it makes the
 * container that the flying objects are parented to.
 */
#include "daily/grid/GameBoardAnimations.h"

#include "core/repositories/ConfigRepository.h"
#include "core/repositories/RepositoryBase.h"
#include "core/sound/SoundManager.h"
#include "daily/GameBoardLogic.h"
#include "daily/grid/GridHandler.h"
#include "daily/grid/WordListHandler.h"
#include "engine/animation/Animator.h"
#include "engine/async/Scheduler.h"
#include "engine/data/Letters.h"
#include "engine/data/Log.h"
#include "engine/platform/Random.h"
#include "engine/ui/LayoutItem.h"
#include "level/screens/ExtraWordsButton.h"
#include "ui/GUIController.h"

namespace Quillmere {

static const GameSettings::WordAnimation& Times() {
    return RepositoryBase::ConfigRepository().GameSettings->GetWordAnimation();
}

void GameBoardAnimations::Describe(TypeBuilder& type) {
    FIELDS(type.Base<Component>(), GameBoardAnimations, boardContainer, _gridCanvasGroup, flyingLetterColor);
}

void GameBoardAnimations::CreateAnimationContainer() {
    _animationContainer = Object::New("animation_container", boardContainer);
    _animationContainer->Add<LayoutItem>()->ignored = true;
}

// Takes the centre of the target's rectangle through world space, so the target may hang under
// another parent and have any pivot.
Vector2 GameBoardAnimations::PlaceInContainer(const Object& target) const {
    return _animationContainer->ToLocal(target.ToWorld(target.LocalRect().Centre()));
}

// At which a tile fills a slot, wherever both stand.
static float ScaleInto(const Object& slot, const Object& tile) {
    // The world scale of the tile's parent is divided out, so the tile must already hang in its
    // new parent. A slot 60 wide at scale 1 and a tile 120 wide under a parent of scale 2 give 60
    // / (2 * 120) = 0.25. Heights are not looked at.
    float container = tile.Parent()->WorldMatrix().Scale().x;
    return slot.WorldMatrix().Scale().x * slot.Size().x / (container * tile.Size().x);
}

Task<> GameBoardAnimations::StartAnimateLetters(std::string word, GridPositions gridPositions) {
    Log::Info("Animate Letters");
    auto tiles = GameBoardLogic::Current()->GridHandler()->GetLetterTiles(gridPositions);
    auto slots = GameBoardLogic::Current()->WordListHandler()->GetLetterTiles(word);
    // Done before the checks below, so the hints go even when no letter flies.
    for (const auto& tile : tiles)
        if (tile) tile->HideHint();
    // The loop pairs tiles[i] with slots[i], so both counts must agree with the length of the
    // word. Otherwise the task ends here without the closing wait.
    if (word.empty() || tiles.size() != slots.size() ||
        static_cast<int>(tiles.size()) != Daily::LengthOf(word))
        co_return;
    const auto& times = Times();
    // The first letter has a delay and duration of its own. The others are spaced by their index:
    // with a fly delay of 0.1, letters 1 and 2 start at 0.1 and 0.2.
    for (std::size_t i = 0; i < tiles.size(); ++i)
        PlayLetterAnimation(tiles[i], slots[i], word,
                            i == 0 ? times.GetFirstLetterFlyDelay()
                                   : times.GetLetterFlyDelay() * static_cast<float>(i),
                            i == 0 ? times.GetFirstLetterFlyDuration() : times.GetLetterFlyDuration());
    // A fixed half second whatever the length of the word. Landings are reported through the
    // callbacks of the single flights.
    co_await Seconds(TIME_WAIT_FOR_ANIMATE_BOARD);
}

void GameBoardAnimations::PlayLetterAnimation(const Ref<GridLetterTile>& gridLetterTile,
                                              const Ref<LetterTile>& wordLetterTile, const std::string& word,
                                              float delay, float duration) {
    SoundManager::PlayEffect(ClipType::Fly);
    // The grid gives an empty reference for a cell that has no tile.
    if (!gridLetterTile) return;
    // Has to come before the flight is worked out: ScaleInto reads the tile's parent, and the
    // target place is in this container's coordinates.
    gridLetterTile->Host().SetParent(_animationContainer);
    // Word and letter are copied into the callback, so the landing does not depend on what the
    // tile shows by then. The text must not be empty, since front() needs a first character.
    auto landed = [word, letter = Letters::ToUtf16(gridLetterTile->LetterText()->text)](Ref<Object>) {
        GameBoardLogic::Current()->WordListHandler()->LetterShow(word, letter.front());
    };
    gridLetterTile->FlyLetter(PlaceInContainer(wordLetterTile->Host()), {this, landed}, delay, duration,
                              ScaleInto(wordLetterTile->Host(), gridLetterTile->Host()));
}

// The letters themselves stay on the grid.
void GameBoardAnimations::StartAnimateLettersToExtraWord(
    const std::string& word, const GridPositions&, const std::vector<Ref<GridLetterTile>>& gridLetterTiles) {
    auto button = GUIController::Instance()->CurrentScreen()->GetDown<ExtraWordsButton>();
    // A count that matches a word with letters also means that front() below finds a tile.
    if (!button || word.empty() || static_cast<int>(gridLetterTiles.size()) != Daily::LengthOf(word)) return;
    if (auto animator = button->Get<Animator>()) animator->Play("ExtraWordFind");
    // FlyCopy draws from this pool, so it must exist before the loop. The tiles are followed
    // without a test, so the list may hold no empty references.
    CreateTileLetterTextPool(*gridLetterTiles.front());
    for (std::size_t i = 0; i < gridLetterTiles.size(); ++i)
        FlyCopy(*gridLetterTiles[i], *button->GetExtraWordMark(),
                Times().GetLetterFlyDelay() * static_cast<float>(i), Times().GetLetterFlyDuration());
}

void GameBoardAnimations::CreateTileLetterTextPool(const GridLetterTile& letterTile) {
    // The first call builds the pool. Later ones keep it, whichever tile they bring.
    if (_tileLetterTextPool) return;
    auto original = Object::Copy(letterTile.LetterText(), &Host());
    original->Host().SetName("letter_tile_text_template");
    original->Host().SetActive(false);
    _tileLetterTextPool = MakeOwned<ObjectsPool>(
        &original->Host(), 10, ObjectsPool::CreatePoolContainer(&Host(), "letter_tile_text_pool_container"));
}

void GameBoardAnimations::FlyCopy(const GridLetterTile& tile, Object& target, float delay, float duration) {
    auto text = _tileLetterTextPool->GetObject<Text>(_animationContainer);
    Ref<Object> copy = &text->Host();
    const Object& original = tile.LetterText()->Host();
    text->text = tile.LetterText()->text;
    text->color = flyingLetterColor;
    copy->SetSize(original.Size());
    // The copy is not a child of the tile, so the tile's scale has to be multiplied in: a text of
    // scale 1 on a tile of scale 0.5 starts at 0.5.
    copy->SetScale(original.Scale() * tile.Host().Scale());
    // Set in world space, because the copy and the original have different parents.
    copy->SetWorldPosition(original.WorldPosition());
    // A copy from the pool may have flown before, and old animations would pull against the new
    // ones.
    UIAnimation::DestroyAllAnimations(copy);
    Vector2 place = PlaceInContainer(target);
    PlayLetterAnimation(UIAnimation::PositionX(copy, place.x, duration), delay, false);
    PlayLetterAnimation(UIAnimation::PositionY(copy, place.y, duration), delay, false);
    PlayLetterAnimation(UIAnimation::ScaleX(copy, target.Scale().x, duration), delay, false);
    PlayLetterAnimation(UIAnimation::ScaleY(copy, target.Scale().y, duration), delay, false);
    // The fade fills the last third of the flight. With a delay of 0.2 and a duration of 0.6 it
    // takes 0.2 seconds and starts at 0.2 + 0.6 - 0.2 = 0.6, so it ends together with the movement
    // at 0.8.
    float fade = duration / 3;
    PlayLetterAnimation(UIAnimation::Alpha(copy, 1, 0, fade), delay + duration - fade, true);
}

void GameBoardAnimations::PlayLetterAnimation(const Ref<UIAnimation>& anim, float startDelay,
                                              bool returnToPoolWhenDone) {
    anim->style = UIAnimationStyle::EaseIn;
    anim->startOnFirstFrame = true;
    anim->startDelay = startDelay;
    // FlyCopy sets this for one of a copy's five animations, the fade that ends it. The copy is
    // thus returned once, and one sound is asked for per letter, with the delay of the fade.
    if (returnToPoolWhenDone) {
        anim->OnAnimationFinished = [](Ref<Object> copy) { ObjectsPool::ReturnObjectToPool(copy); };
        SoundManager::PlayEffect(ClipType::ExtraWords, 1, startDelay);
    }
    anim->Play();
}

Task<> GameBoardAnimations::StartAppearanceCells(Action animCompleted) {
    ChangeBoardContainerVisual(false, false);
    // A copy of the rows, so the walk below survives a grid that is cleared during the waits. The
    // cells themselves are shared with the handler.
    const auto grid = GameBoardLogic::Current()->GridHandler()->Grid();
    auto forEachTile = [&grid](auto call) {
        for (const auto& row : grid)
            for (const auto& cell : row)
                if (auto tile = cell->Tile()) call(*tile);
    };
    // Lifts the tiles by 2000 and locks them before the first column is let go.
    forEachTile([](GridLetterTile& tile) {
        tile.Host().SetAnchoredPosition(tile.Host().AnchoredPosition() + Vector2{0, 2000});
        tile.SetCanSelect(false);
    });
    std::vector<Task<>> falling;
    // The width of the first row serves for the others too, since GrowGrid fills the rows up to
    // one width.
    for (std::size_t col = 0; !grid.empty() && col < grid[0].size(); ++col) {
        for (const auto& row : grid)
            if (auto tile = row[col]->Tile()) {
                tile->Show();
                // Row 0 is the lowest and starts first. The tile in row 4 of column 3 starts after
                // 3 * 0.05 + 4 * 0.03 = 0.27 seconds.
                falling.push_back(
                    PlayAnimationAppearance(tile, static_cast<float>(row[col]->row) * 0.03f, 0.6f));
            }
        // In milliseconds: 600 matches the 0.6 seconds of a fall, so the sound belongs to the
        // arrival of the column's lowest tile.
        DelayPlayFallSound(600);
        co_await Seconds(0.05);
    }
    // Letters can be selected once the last column has been released, while tiles may still be
    // falling.
    forEachTile([](GridLetterTile& tile) { tile.SetCanSelect(true); });
    // These tasks end when their tweens have started, not when the tiles have landed. The wait
    // after them covers the first 0.5 of the last tile's 0.6 seconds.
    co_await All(std::move(falling));
    co_await Seconds(TIME_WAIT_FOR_ANIMATE_BOARD);
    // The fade is not awaited, so animCompleted runs while the board is still coming into view.
    ChangeBoardContainerVisual(true, true);
    animCompleted();
}

Task<> GameBoardAnimations::PlayAnimationAppearance(Ref<GridLetterTile> tile, float startDelay,
                                                    float moveAnimDuration) {
    co_await Seconds(startDelay);
    // The tile is tested after the wait, as it may have gone meanwhile. The shared id lets
    // StopTweenAnimations end the fall.
    if (tile) AddTweenAnimationIndex(tile->MoveLetterToStartPosition(0, moveAnimDuration));
}

Task<> GameBoardAnimations::DelayPlayFallSound(int delay) {
    co_await Seconds(delay / 1000.0);
    static constexpr ClipType clips[] = {ClipType::FallingBlock,   ClipType::FallingBlock_1,
                                         ClipType::FallingBlock_2, ClipType::FallingBlock_3,
                                         ClipType::FallingBlock_4, ClipType::FallingBlock_5,
                                         ClipType::FallingBlock_6};
    SoundManager::PlayEffect(clips[Random::Int(0, 6)]);
}

void GameBoardAnimations::ChangeBoardContainerVisual(bool isView, bool useAnim) {
    ChangeVisual(boardContainer->Get<CanvasGroup>(), isView, useAnim);
}

void GameBoardAnimations::ChangeGridContainerVisual(bool isView, bool useAnim) {
    ChangeVisual(_gridCanvasGroup, isView, useAnim);
}

void GameBoardAnimations::ChangeVisual(const Ref<CanvasGroup>& group, bool isView, bool useAnim) {
    if (!group) return;
    // A fade still running would go on writing its own alpha over the new one.
    Tween::KillAll(&group->Host());
    float target = isView ? 1 : 0;
    // An animated change starts from the opposite end, whatever the alpha was: showing sets 0 and
    // fades to 1 in 0.3 seconds.
    group->alpha = useAnim ? 1 - target : target;
    if (useAnim) Tween::Fade(group, target, 0.3f);
}

} // namespace Quillmere
