/*
 * Draws a code as a row of cells, sizes the panel to its length and hangs the task button on one
 * of the cells. Both updates run SetUp, ShowCells and MoveButtonTo in that order and place the
 * button last. UpdateInfo finds the cell itself from the letters already completed and waits
 * before placing the button, while UpdateInfoForConstructor is told the cell and places it at
 * once.
 */
#include "story/hub/CrackCodePanel.h"

#include "engine/async/Scheduler.h"
#include "engine/data/Letters.h"

namespace Quillmere {

void CrackCodePanel::Describe(TypeBuilder& type) {
    FIELDS(type.Base<Component>(), CrackCodePanel, taskButton, codePanelRect, _letters, middleLetterFields,
           _cellWidth, _panelOutlineWidth, _taskButtonDistance);
}

void CrackCodePanel::SetUp(const Shared<StoryLevelInfo>& task, const StoryTaskButton::TaskButtonInfo& info,
                           int length, const std::u16string& letters) {
    if (taskButton) taskButton->UpdateInfo(task, info, false);
    // A length of 5 gives five cell widths plus the outline, which is added once for the whole
    // panel.
    float width = _panelOutlineWidth + _cellWidth * static_cast<float>(length);
    codePanelRect->SetSize({width, codePanelRect->Size().y});
    // The cell after the last letter: with 3 letters it is the one at index 3. It is empty when
    // the letters fill all the cells.
    newLetter = letters.size() < _letters.size() ? _letters[letters.size()] : Ref<Text>();
    // The first and last cells are not counted, so a length of 5 switches on 3 fields. The
    // comparison is signed, as a length of 1 gives -1 and must switch on none.
    for (std::size_t i = 0; i < middleLetterFields.size(); ++i)
        middleLetterFields[i]->SetActive(static_cast<int>(i) < length - 2);
}

void CrackCodePanel::UpdateInfo(const Shared<StoryLevelInfo>& task,
                                const StoryTaskButton::TaskButtonInfo& info, int length,
                                const std::u16string& completedLetters) {
    SetUp(task, info, length, completedLetters);
    // One cell more than there are letters, so the next one to be solved shows up empty: "AB"
    // gives two letters and a blank.
    ShowCells(completedLetters, completedLetters.size() + 1);
    // Relies on newLetter from SetUp; with no cell left to fill, the button goes to the first one.
    MoveButtonTo(newLetter ? completedLetters.size() : 0);
    PlaceButtonLater();
}

void CrackCodePanel::UpdateInfoForConstructor(const Shared<StoryLevelInfo>& task,
                                              const StoryTaskButton::TaskButtonInfo& info, int length,
                                              const std::u16string& letters, int currentLetter) {
    SetUp(task, info, length, letters);
    ShowCells(letters, letters.size());
    // A negative index means the first cell here; cast as it is, it would become a huge number.
    MoveButtonTo(static_cast<std::size_t>(std::max(currentLetter, 0)));
    DelayUpdatePositionTaskButton();
}

// The count may be larger than the number of cells, as the loop ends with the cells.
void CrackCodePanel::ShowCells(const std::u16string& letters, std::size_t count) {
    for (std::size_t i = 0; i < _letters.size(); ++i) {
        _letters[i]->Host().SetActive(i < count);
        _letters[i]->SetEnabled(true);
        _letters[i]->text = i < letters.size() ? Letters::ToUtf8(std::u16string(1, letters[i])) : "";
    }
}

void CrackCodePanel::MoveButtonTo(std::size_t cell) {
    // An index past the last cell leaves the button under its present parent.
    if (taskButton && cell < _letters.size()) taskButton->Host().SetParent(&_letters[cell]->Host());
}

// Once the cells have been laid out.
Task<> CrackCodePanel::PlaceButtonLater() {
    co_await Seconds(0.1);
    DelayUpdatePositionTaskButton();
}

void CrackCodePanel::DelayUpdatePositionTaskButton() {
    // The position is relative to the cell that MoveButtonTo made the parent, so it has to be set
    // after that move.
    if (taskButton) taskButton->Host().SetLocalPosition({0, _taskButtonDistance});
}

} // namespace Quillmere
