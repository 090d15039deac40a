/*
 * Places a level's letters on a circle and turns a swipe over them into a word. Initialize builds
 * the tile pool that Setup draws from, so it comes first. Press and drag go through UpdateDrag,
 * which adds tiles to selectedLetterUIs or takes the last one off; release raises the word they
 * spell and clears them. A scramble moves the tiles between swipes, and state, _scrambling and
 * _isWrongAnimate keep these activities apart.
 */
#include "level/LetterWheel.h"

#include "core/GameManager.h"
#include "core/Vector2Extension.h"
#include "core/save/DataController.h"
#include "core/sound/SoundManager.h"
#include "engine/async/Scheduler.h"
#include "engine/data/Letters.h"
#include "engine/data/Log.h"
#include "engine/platform/Device.h"
#include "engine/platform/Random.h"
#include "level/GameController.h"
#include "level/GameControllerConnectWord.h"
#include "level/LetterWheelHintController.h"
#include "ui/UIAnimation.h"

#include <algorithm>

namespace Quillmere {

void LetterWheel::ScaleInfo::Describe(TypeBuilder& type) {
    FIELDS(type, ScaleInfo, letterCount, letterScale, rectTransformSize);
}

void LetterWheel::Describe(TypeBuilder& type) {
    FIELDS(type.Base<UIMonoBehaviour>(), LetterWheel, uiLine, letterUIPrefab, selectThreshold,
           oneLetterSelectThreshold, cancelSelectThreshold, lineFollowsFinger, normalTextColor,
           selectedTextColor, scaleInfos, _letterWheelHintController);
}

void LetterWheel::Initialize() {
    auto idle = ObjectsPool::CreatePoolContainer(&Host(), "letter_tile_pool");
    letterUIPool = MakeOwned<ObjectsPool>(&letterUIPrefab->Host(), 0, idle);
    letterUIs.clear();
    selectedLetterUIs.clear();
    _settingData = DataController::Instance()->GetSettingData();
    _gameController = GameManager::Instance()->GameController();
    if (_letterWheelHintController) _letterWheelHintController->Initialize();
}

void LetterWheel::Setup(const Shared<ActiveLevel>& level) {
    letterUIPool->ReturnAllObjectsToPool();
    letterUIs.clear();
    selectedLetterUIs.clear();
    // This and the Idle state must come before CreateLetters: its Scramble(false) refuses during a
    // swipe or a running scramble and would leave the new tiles unplaced.
    _scrambling.Stop();
    state = State::Idle;
    uiLine->color = level->selectedColor;
    const std::string& letters = level->levelData->Letters();
    auto* info = GetScaleInfo(static_cast<int>(Letters::Split(letters).size()));
    // Sized before the tiles are made, since GetLetterPositions takes the radius from this size.
    if (info) Host().SetSize({info->rectTransformSize, info->rectTransformSize});
    CreateLetters(letters, info ? info->letterScale : 1);
    ClearSelectedLetters(true);
    allWordsFounded = false;
    _interactable = true;
    if (_letterWheelHintController && GameManager::Instance()->CurrentGameType != GameTypeEnum::MiniGameLevel)
        _letterWheelHintController->EnableHint();
}

// Falls back to the last row for a count that has none; null only when the list is empty, and
// Setup then keeps the current size and scale 1.
const LetterWheel::ScaleInfo* LetterWheel::GetScaleInfo(int count) const {
    auto found = std::ranges::find(scaleInfos, count, &ScaleInfo::letterCount);
    if (found != scaleInfos.end()) return &*found;
    return scaleInfos.empty() ? nullptr : &scaleInfos.back();
}

void LetterWheel::CreateLetters(const std::string& letters, float scale) {
    for (const std::string& letter : Letters::Split(letters)) {
        auto tile = letterUIPool->GetObject<LetterUI>(&Host());
        tile->letterText->text = letter;
        tile->letterText->color = normalTextColor;
        tile->ChangeState(false);
        // Scale comes before the scramble below, because SetOrigin records it as the size of rest.
        tile->Host().SetScale(scale);
        letterUIs.push_back(tile);
    }
    Scramble(false);
}

// The first letter stands above the centre, the others follow counter-clockwise.
std::vector<Vector2> LetterWheel::GetLetterPositions(int count) const {
    Vector2 size = Host().Size();
    // For 400 by 300 and four letters the radius is 150 and the slots are (0, 150), (-150, 0), (0,
    // -150) and (150, 0).
    float radius = std::min(size.x, size.y) / 2;
    std::vector<Vector2> slots;
    for (int i = 0; i < count; ++i)
        slots.push_back(
            Vector2Extension::Rotate({0, 1}, static_cast<float>(i) * 360 / static_cast<float>(count)) *
            radius);
    return slots;
}

// Certain to move the first letter; any other may keep its place.
std::vector<Vector2> LetterWheel::PickRandomPositionsForLetters() const {
    int count = static_cast<int>(letterUIs.size());
    auto slots = GetLetterPositions(count);
    if (count < 2) return slots;
    auto any = [&](int from) { return static_cast<std::size_t>(Random::Int(from, count - 1)); };
    for (int i = 0; i < 10 * count; ++i) std::swap(slots[any(0)], slots[any(0)]);
    // If the shuffle leaves the first tile where it stands, its slot is swapped with one of the
    // others. The tolerance of 1 absorbs rounding in the positions.
    if (Distance(slots[0], letterUIs[0]->Host().AnchoredPosition()) < 1) std::swap(slots[0], slots[any(1)]);
    return slots;
}

bool LetterWheel::Scramble(bool animate) {
    if (state == State::Selecting || !_scrambling.Finished()) return false;
    auto positions = PickRandomPositionsForLetters();
    if (animate)
        _scrambling = AnimateScramble(std::move(positions));
    else
        for (std::size_t i = 0; i < letterUIs.size(); ++i) letterUIs[i]->SetOrigin(positions[i]);
    return true;
}

Routine LetterWheel::AnimateScramble(std::vector<Vector2> positions) {
    constexpr float moveTime = 0.35f, restTime = 0.45f;
    for (std::size_t i = 0; i < letterUIs.size(); ++i) {
        Ref<Object> tile = &letterUIs[i]->Host();
        UIAnimation::DestroyAllAnimations(tile);
        for (const auto& move : {UIAnimation::PositionX(tile, positions[i].x, moveTime),
                                 UIAnimation::PositionY(tile, positions[i].y, moveTime)}) {
            move->style = UIAnimationStyle::EaseOut;
            move->Play();
        }
        // Gives the tile its new origin at once, so EndScramble can jump it there. It counts as
        // moving for 0.45 s, 0.1 s beyond the routine, and the public Scramble refuses for that
        // long.
        letterUIs[i]->SetPositionsAsync(positions[i], restTime);
    }
    co_await Seconds(moveTime);
}

// A finger that comes before it is over means the letters' new places.
void LetterWheel::EndScramble() {
    if (_scrambling.Finished()) return;
    _scrambling.Stop();
    // Stopping the routine does not stop the tile animations it started; Reset ends those and puts
    // each tile at its new origin.
    for (const auto& tile : letterUIs) tile->Reset();
}

// Stricter than the private overload: it also refuses while a wrong word shakes or any tile moves.
// The hint is stopped even if a busy tile then prevents the shuffle.
bool LetterWheel::Scramble() {
    if (_isWrongAnimate || !_scrambling.Finished()) return false;
    if (_letterWheelHintController) _letterWheelHintController->StopHint();
    bool busy = std::ranges::any_of(letterUIs, [](auto& tile) { return tile->IsAnimatePlaying(); });
    Log::Info("{}", busy ? "Shuffle false" : "Shuffle USEEEEEE");
    return !busy && Scramble(true);
}

// A press counts when it comes, or its whole swipe does not.
void LetterWheel::OnPointerDown(const PointerEvent& event) {
    if (allWordsFounded || !_interactable) return;
    // The touch test reads tile positions, so they must be final before UpdateDrag.
    EndScramble();
    state = State::Selecting;
    UpdateDrag(event);
    if (_gameController) _gameController->OnHideDropSettingAction.Raise();
}

void LetterWheel::OnDrag(const PointerEvent& event) {
    // No look at _interactable is needed: ChangeInteractable(false) has set the state to Idle.
    if (state == State::Selecting && !allWordsFounded) UpdateDrag(event);
}

void LetterWheel::OnPointerUp(const PointerEvent&) {
    if (state != State::Selecting || allWordsFounded) return;
    state = State::Idle;
    std::string word = GetSelectedWord();
    // Raised before the selection is cleared, so a handler can call SelectedWrong, which shakes
    // the selected tiles. One letter is enough to raise it.
    if (!word.empty()) OnWordSelected.Raise(word);
    ClearSelectedLetters(false);
}

// A swipe that something cut off is forgotten, or the next one would begin with its letters.
void LetterWheel::ChangeInteractable(bool interactable) {
    _interactable = interactable;
    if (interactable) return;
    ClearSelectedLetters(false);
    state = State::Idle;
}

void LetterWheel::UpdateDrag(const PointerEvent& event) {
    Vector2 point = Host().ToLocal(event.world);
    // Cancelling goes first and excludes selecting, so the dropped tile is not picked up again by
    // the same event.
    if (!TryCancelLetter(point)) TrySelectLetter(point);
    if (lineFollowsFinger && selectedLetterUIs.size() < letterUIs.size()) UpdateLine(&point);
}

bool LetterWheel::TryCancelLetter(Vector2 point) {
    std::size_t count = selectedLetterUIs.size();
    if (count < 2) return false;
    // The finger must return to the letter before the last: with A, B, C selected, coming within
    // 30 of B by default drops C.
    if (Distance(point, selectedLetterUIs[count - 2]->Host().AnchoredPosition()) > cancelSelectThreshold)
        return false;
    CancelSelectedLetter(selectedLetterUIs.back());
    return true;
}

void LetterWheel::TrySelectLetter(Vector2 point) {
    for (const auto& tile : letterUIs) {
        if (std::ranges::find(selectedLetterUIs, tile) != selectedLetterUIs.end()) continue;
        _isOneSelect = selectedLetterUIs.empty();
        // By default the first letter is caught within 90 + 30 = 120, later ones within 90. The
        // loop goes on after a hit, so one event can add several tiles.
        float reach = selectThreshold + (_isOneSelect ? oneLetterSelectThreshold : 0);
        if (Distance(point, tile->Host().AnchoredPosition()) <= reach) AddSelectedLetter(tile);
    }
}

void LetterWheel::AddSelectedLetter(const Ref<LetterUI>& tile) {
    // Before the sound, whose pitch comes from the count: 1.0 for the first letter, 1.2 for the
    // third.
    selectedLetterUIs.push_back(tile);
    SetStateSelectedLetter(tile, true);
    PlaySound(true);
    tile->Scale(true);
    _settingData->Vibrate(Haptic::Light);
}

// By value: TryCancelLetter passes a reference into selectedLetterUIs, which the erase would
// invalidate while the tile is still needed.
void LetterWheel::CancelSelectedLetter(Ref<LetterUI> tile) {
    std::erase(selectedLetterUIs, tile);
    PlaySound(false);
    SetStateSelectedLetter(tile, false);
    tile->Scale(false);
}

void LetterWheel::SetStateSelectedLetter(const Ref<LetterUI>& tile, bool selected) {
    tile->letterText->color = selected ? selectedTextColor : normalTextColor;
    tile->ChangeState(selected);
    if (!_isOneSelect || !selected) UpdateLine();
    OnSelectedLettersUpdated.Raise(GetSelectedWord());
}

// Does not raise OnSelectedLettersUpdated. With isLoad the shrinking animation is left out, since
// Setup and Reset set the scale themselves.
void LetterWheel::ClearSelectedLetters(bool isLoad) {
    for (const auto& tile : selectedLetterUIs) {
        tile->letterText->color = normalTextColor;
        tile->ChangeState(false);
        if (!isLoad) tile->Scale(false);
    }
    selectedLetterUIs.clear();
    UpdateLine();
}

void LetterWheel::PlaySound(bool selecting) const {
    // Each letter sounds higher than the one before.
    if (selecting)
        SoundManager::PlayEffect(ClipType::Swipe,
                                 1 + 0.1f * static_cast<float>(selectedLetterUIs.size() - 1));
    else
        SoundManager::PlayEffect(ClipType::SwipeRevers);
}

void LetterWheel::UpdateLine(const Vector2* finger) {
    std::vector<Vector2> points;
    for (const auto& tile : selectedLetterUIs) points.push_back(tile->Host().LocalPosition());
    if (finger && !points.empty() && Distance(points.back(), *finger) > selectThreshold)
        points.push_back(*finger);
    uiLine->SetPoints(points);
}

std::string LetterWheel::GetSelectedWord() const {
    std::string word;
    for (const auto& tile : selectedLetterUIs) word += tile->letterText->text;
    return word;
}

Task<> LetterWheel::SelectedWrong() {
    if (_isWrongAnimate || !_scrambling.Finished()) co_return;
    _isWrongAnimate = true;
    constexpr float step = 0.05f;
    // Counted before the wait, because the release clears the selection meanwhile. Four letters
    // start at 0, 0.05, 0.1 and 0.15 s, and the flag falls at 0.2 s.
    auto count = static_cast<float>(selectedLetterUIs.size());
    for (std::size_t i = 0; i < selectedLetterUIs.size(); ++i)
        selectedLetterUIs[i]->Shake(static_cast<float>(i) * step);
    SoundManager::PlayEffect(ClipType::Typing);
    co_await Seconds(count * step);
    _isWrongAnimate = false;
}

void LetterWheel::Reset() {
    ClearSelectedLetters(true);
    for (const auto& tile : letterUIs) tile->Reset();
    state = State::Idle;
}

std::vector<Vector2> LetterWheel::WayOf(const std::string& word) const {
    std::vector<Vector2> way;
    std::vector<Ref<LetterUI>> used;
    for (const std::string& letter : Letters::Split(word)) {
        auto tile = std::ranges::find_if(letterUIs, [&](auto& one) {
            // Each tile serves once, so a word with a double letter needs two such tiles.
            return one->letterText->text == letter && std::ranges::find(used, one) == used.end();
        });
        if (tile == letterUIs.end()) return {};
        used.push_back(*tile);
        way.push_back((*tile)->Host().WorldPosition());
    }
    return way;
}

} // namespace Quillmere
