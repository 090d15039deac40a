/*
 * Declares the letter wheel as a pointer target with its layout, selection and scramble state. The
 * owner calls Initialize, then Setup for each level; OnWordSelected then delivers a finished
 * swipe, and OnSelectedLettersUpdated the letters while it grows or shrinks. The wheel only
 * spells: whether a word is right is left to the listeners.
 */
#pragma once

#include "core/data/Data.h"
#include "engine/ui/PointerEvents.h"
#include "level/ActiveLevel.h"
#include "level/LetterUI.h"
#include "level/UILine.h"
#include "ui/ObjectsPool.h"

namespace Quillmere {

class GameController;
class LetterWheelHintController;

// The letters on a circle, over which the player swipes a word.
class LetterWheel : public UIMonoBehaviour, public IPointerDown, public IPointerDrag, public IPointerUp {
public:
    enum class State { Idle, Selecting };
    // Layout sizes for one letter count; rectTransformSize is both width and height, hence the
    // diameter of the circle.
    struct ScaleInfo {
        int letterCount = 0;
        float letterScale = 1, rectTransformSize = 0;
        static void Describe(TypeBuilder& type);
    };

    Event<std::string> OnWordSelected;           // on release
    Event<std::string> OnSelectedLettersUpdated; // with each letter
    // While true, presses, drags and releases are ignored; Setup clears it.
    bool allWordsFounded = false;

    static void Describe(TypeBuilder& type);
    void Initialize();
    void Setup(const Shared<ActiveLevel>& level);
    bool Scramble(); // false when nothing moved
    Task<> SelectedWrong();
    void Reset();
    void ChangeInteractable(bool interactable);
    bool Interactable() const { return _interactable; }
    bool IsSelectedLetters() const { return !selectedLetterUIs.empty(); }
    const std::vector<Ref<LetterUI>>& GetLetterUis() const { return letterUIs; }
    // The way of a finger that spells the word: world points. Empty when the wheel lacks a letter.
    std::vector<Vector2> WayOf(const std::string& word) const;

    void OnPointerDown(const PointerEvent& event) override;
    void OnDrag(const PointerEvent& event) override;
    void OnPointerUp(const PointerEvent& event) override;

private:
    void CreateLetters(const std::string& letters, float scale);
    const ScaleInfo* GetScaleInfo(int count) const;
    std::vector<Vector2> GetLetterPositions(int count) const;
    std::vector<Vector2> PickRandomPositionsForLetters() const;
    // Places the tiles at once or with animation; false during a swipe or a running scramble.
    bool Scramble(bool animate);
    Routine AnimateScramble(std::vector<Vector2> positions);
    void EndScramble();

    void UpdateDrag(const PointerEvent& event);
    bool TryCancelLetter(Vector2 point);
    void TrySelectLetter(Vector2 point);
    void AddSelectedLetter(const Ref<LetterUI>& tile);
    void CancelSelectedLetter(Ref<LetterUI> tile);
    void SetStateSelectedLetter(const Ref<LetterUI>& tile, bool selected);
    void ClearSelectedLetters(bool isLoad);
    void PlaySound(bool selecting) const;
    void UpdateLine(const Vector2* finger = nullptr);
    std::string GetSelectedWord() const;

    Ref<UILine> uiLine;
    Ref<LetterUI> letterUIPrefab;
    // In the wheel's local units. The second adds to the first for the opening letter; the third
    // is measured to the letter before the last.
    float selectThreshold = 90, oneLetterSelectThreshold = 30, cancelSelectThreshold = 30;
    bool lineFollowsFinger = false;
    Color normalTextColor{0, 0, 0, 1}, selectedTextColor;
    std::vector<ScaleInfo> scaleInfos;

    Ref<LetterWheelHintController> _letterWheelHintController;
    Owned<ObjectsPool> letterUIPool;
    std::vector<Ref<LetterUI>> letterUIs;         // in the order of the level's letters
    std::vector<Ref<LetterUI>> selectedLetterUIs; // in the order of the swipe
    State state = State::Idle;
    Ref<GameController> _gameController;
    Shared<SettingData> _settingData;
    // Runs only while tiles move to new slots; once it has finished, the next scramble may start.
    Routine _scrambling;
    // _interactable starts false, so presses count only after Setup or ChangeInteractable(true).
    bool _isWrongAnimate = false, _isOneSelect = false, _interactable = false;
};

} // namespace Quillmere
