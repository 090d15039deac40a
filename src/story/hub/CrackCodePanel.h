#pragma once

#include "story/hub/StoryTaskButton.h"

namespace Quillmere {

// A code that several groups of tasks spell, one letter each: those found so far, and the next empty cell
// with its task above it.
class CrackCodePanel : public Component {
public:
    static void Describe(TypeBuilder& type);
    void UpdateInfo(const Shared<StoryLevelInfo>& task, const StoryTaskButton::TaskButtonInfo& info,
                    int length, const std::u16string& completedLetters);
    // For editors, with the task above any letter.
    void UpdateInfoForConstructor(const Shared<StoryLevelInfo>& task,
                                  const StoryTaskButton::TaskButtonInfo& info, int length,
                                  const std::u16string& letters, int currentLetter);
    void DelayUpdatePositionTaskButton();

    Ref<Object> GetCodePanelRect() const { return codePanelRect; }
    Ref<StoryTaskButton> TaskButton() const { return taskButton; }
    Ref<Text> NewLetter() const { return newLetter; } // into which the next letter flies

private:
    void SetUp(const Shared<StoryLevelInfo>& task, const StoryTaskButton::TaskButtonInfo& info, int length,
               const std::u16string& letters);
    void ShowCells(const std::u16string& letters, std::size_t count);
    void MoveButtonTo(std::size_t cell);
    Task<> PlaceButtonLater();

    Ref<StoryTaskButton> taskButton;
    Ref<Object> codePanelRect;
    std::vector<Ref<Text>> _letters;
    std::vector<Ref<Object>> middleLetterFields; // frames of all cells but the first and the last
    Ref<Text> newLetter;
    float _cellWidth = 100, _panelOutlineWidth = 20, _taskButtonDistance = 100;
};

} // namespace Quillmere
