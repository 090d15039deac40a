#pragma once

#include "constructor/rooms/RenovationConstructor.h"

namespace Quillmere {

class CrackCodePanel;
class DialogTaskPanel;
struct EpisodeConstructor;
class LocationSpawner;
struct StoryLevel;
struct StoryLevelInfo;
class StorySettingPanel;

// Shows the tasks of an episode one by one, as they look on the hub. A click puts the task's button there, or
// the bubble that confirms it.
class StoryConstructor : public Component {
public:
    // The groups whose letters spell a code together.
    struct CodeRun {
        std::vector<int> groups;
        std::u16string symbols, symbolsBefore; // of all of them, and of those before the shown one
    };

    static void Describe(TypeBuilder& type);
    Shared<Quillmere::EpisodeConstructor> EpisodeConstructor(int episodeNumber);
    void UpdateUi();
    void ClickOnShowHide();
    CodeRun FindAllCodeLetterForCrack() const;
    void UpdateOtherTaskButtonsInGroup();

protected:
    void OnStart() override;
    void OnFrame() override;

private:
    void LoadGroup(Shared<StoryLevel> group);
    void ShowTitle();
    void ShowSamples();
    void PlaceSample();
    void PlaceBubble();
    void ShowCode();
    void OnModeChanged();
    void OnClick(Vector2 place);
    void MoveCode(Vector2 place);
    void MoveTask(Vector2 place);
    bool HasButton() const { return !isException && !isRenovation; }
    bool IsConfirmMode() const;
    Shared<StoryLevel> GroupAt(int index) const; // of the shown chapter
    Ref<Object> Sample() const;                  // of the shown task

    Ref<Button> _hideAndShowSettingsButton;
    Ref<Text> _hideAndShowSettingsButtonTitle;
    Ref<StorySettingPanel> _storySettingPanel;
    Ref<Object> _lockFon;
    Ref<DialogTaskPanel> _dialogTaskPanel;
    Ref<LocationSpawner> _locationSpawner;
    Ref<Text> _levelNameText;
    Color _normalTitleColor, _specialTitleColor;
    Ref<Object> _testTaskButtonObject, _testTaskButtonFrame;
    Ref<CanvasGroup> _testTaskButtonCanvasGroup;
    std::vector<Ref<Object>> _otherTaskButtonsInGroup;
    Ref<PlaceField> _placeField;
    Ref<Object> _taskConfirmObject;
    Ref<CrackCodePanel> _testCrackCodePanel;
    Ref<CanvasGroup> _crackCodePanelCanvasGroup;
    Shared<Quillmere::EpisodeConstructor> _episodeConstructor;
    int _currentEpisodeNumber = 0;
    Shared<StoryLevelInfo> _currentTask;
    Shared<StoryLevel> _currentBlock;
    bool isShowedSettingPanel = true;
    bool isException = false, isRenovation = false, isShowTalker = false, isCrackCode = false;
};

} // namespace Quillmere
