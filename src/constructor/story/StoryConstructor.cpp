/*
 * Shows one task at a time and turns clicks on the place field into stored positions. The setting
 * panel holds the indices and calls LoadGroup, which takes the task and sets four flags from it;
 * title, samples and neighbouring buttons are then drawn from those flags. OnClick moves the
 * button, the code panel or the bubble, writes the position into the task and saves the group.
 */
#include "constructor/story/StoryConstructor.h"

#include "constructor/rooms/PlaceField.h"
#include "constructor/story/EpisodeConstructor.h"
#include "constructor/story/StorySettingPanel.h"
#include "core/ElementAt.h"
#include "core/repositories/ConfigRepository.h"
#include "core/repositories/RepositoryBase.h"
#include "engine/data/Log.h"
#include "engine/ui/Keys.h"
#include "story/configs/EpisodesConfig.h"
#include "story/configs/StoryLevel.h"
#include "story/configs/StoryLevelInfo.h"
#include "story/hub/CrackCodePanel.h"
#include "story/hub/DialogTaskPanel.h"
#include "story/locations/LocationSpawner.h"

namespace Quillmere {

void StoryConstructor::Describe(TypeBuilder& type) {
    FIELDS(type.Base<Component>(), StoryConstructor, _hideAndShowSettingsButton,
           _hideAndShowSettingsButtonTitle, _storySettingPanel, _lockFon, _dialogTaskPanel, _locationSpawner,
           _levelNameText, _normalTitleColor, _specialTitleColor, _testTaskButtonObject, _testTaskButtonFrame,
           _testTaskButtonCanvasGroup, _otherTaskButtonsInGroup, _placeField, _taskConfirmObject,
           _testCrackCodePanel, _crackCodePanelCanvasGroup, _episodeConstructor);
}

void StoryConstructor::OnStart() {
    if (_hideAndShowSettingsButton)
        _hideAndShowSettingsButton->clicked.Add(this, &StoryConstructor::ClickOnShowHide);
    UpdateUi();
    if (_episodeConstructor && _episodeConstructor->chapters.empty())
        _episodeConstructor->TakeChapters(*RepositoryBase::ConfigRepository().Episodes());
    // The chapters have to be filled before this, because Init looks for a group at once and can
    // call LoadGroup before it returns.
    _storySettingPanel->Init(this, {this, &StoryConstructor::LoadGroup},
                             {this, &StoryConstructor::OnModeChanged});
    _placeField->Init({this, &StoryConstructor::OnClick});
}

// The number is only remembered and does not choose an episode: the same object comes back for
// each number.
Shared<EpisodeConstructor> StoryConstructor::EpisodeConstructor(int episodeNumber) {
    _currentEpisodeNumber = episodeNumber;
    return _episodeConstructor;
}

void StoryConstructor::UpdateUi() {
    _lockFon->SetActive(isShowedSettingPanel);
    if (isShowedSettingPanel)
        _storySettingPanel->Show();
    else
        _storySettingPanel->Hide();
    _hideAndShowSettingsButtonTitle->text = isShowedSettingPanel ? "-" : "+";
}

void StoryConstructor::ClickOnShowHide() {
    isShowedSettingPanel = !isShowedSettingPanel;
    UpdateUi();
}

void StoryConstructor::LoadGroup(Shared<StoryLevel> group) {
    _currentBlock = std::move(group);
    _locationSpawner->LocationSpawn(_currentBlock);
    _currentTask = _currentBlock->GetLevel(_storySettingPanel->CurrentLevelIndex());
    // No task at this index counts as an exception too, so HasButton() is false and code behind
    // that check may use _currentTask freely.
    isException = _currentBlock->IsExceptionLevel || !_currentTask;
    isRenovation = _currentTask && _currentTask->gameTaskType == GameTaskType::Renovation;
    isShowTalker = _currentTask && _currentTask->IsShowTalkerBeforeLevel;
    isCrackCode = _currentTask && _currentTask->LevelType == LevelTypeEnum::CrackCode;
    ShowTitle();
    // Has to come before PlaceSample: it sets the parent, to which an anchored position is
    // relative.
    ShowSamples();
    if (HasButton()) PlaceSample();
    UpdateOtherTaskButtonsInGroup();
}

void StoryConstructor::ShowTitle() {
    // The first match wins: a renovation task that also has a talker gets the renovation title.
    // With no match _currentTask is set, which the last branch needs.
    const char* special = isException    ? "[Исключение]"
                          : isRenovation ? "[Реновация]"
                          : isShowTalker ? "[Собеседник]"
                                         : nullptr;
    _levelNameText->color = special ? _specialTitleColor : _normalTitleColor;
    if (special)
        _levelNameText->text = special;
    else
        _levelNameText->text = _currentTask->levelNameKey.empty() ? "Error" : _currentTask->Title();
}

bool StoryConstructor::IsConfirmMode() const {
    return _storySettingPanel->CurrentPlaceMode() == RenovationConstructor::PlaceMode::Confirm;
}

Ref<Object> StoryConstructor::Sample() const {
    return isCrackCode ? Ref<Object>(&_testCrackCodePanel->Host()) : _testTaskButtonObject;
}

void StoryConstructor::ShowSamples() {
    _testTaskButtonObject->SetActive(HasButton() && !isCrackCode);
    _testCrackCodePanel->Host().SetActive(HasButton() && isCrackCode);
    _taskConfirmObject->SetActive(HasButton() && !isCrackCode && IsConfirmMode());
    bool isBesideTalker = HasButton() && isShowTalker;
    if (isBesideTalker)
        _dialogTaskPanel->Activate(_currentTask->TalkerBeforeSprite);
    else
        _dialogTaskPanel->Deactiave();
    Ref<Object> parent = isBesideTalker ? &_dialogTaskPanel->TalkerImage()->Host() : &_placeField->Host();
    _testTaskButtonObject->SetParent(parent);
    _taskConfirmObject->SetParent(parent);
    _testTaskButtonObject->SetSiblingIndex(0);
}

void StoryConstructor::PlaceSample() {
    auto sample = Sample();
    if (_currentTask->UseSmartPosition) {
        sample->SetAnchoredPosition(_currentTask->GetSmartPosition());
    } else {
        // A task without a place starts at this component's position. The world position is set
        // first and read back as an anchored one, the form that is stored, so just showing the
        // task gives it a saved place.
        sample->SetWorldPosition(Host().WorldPosition());
        Vector2 place = sample->AnchoredPosition();
        _currentTask->SetSmartPosition(place.x, place.y);
        _currentBlock->Save();
    }
    if (isCrackCode) ShowCode();
    PlaceBubble();
}

void StoryConstructor::PlaceBubble() {
    Vector2 offset =
        _currentTask->UseSmartPositionForConfirm ? _currentTask->SmartPositionForConfirm : Vector2();
    // The offset counts from the button's frame: with the frame at (100, 50) and an offset of (20,
    // -10) the bubble stands at (120, 40). It has to be placed again whenever the button moves.
    _taskConfirmObject->SetWorldPosition(_testTaskButtonFrame->WorldPosition() + offset);
}

void StoryConstructor::ShowCode() {
    auto run = FindAllCodeLetterForCrack();
    _testCrackCodePanel->UpdateInfoForConstructor(
        _currentTask, {_currentTask, _storySettingPanel->CurrentLevelIndex()},
        static_cast<int>(run.groups.size()), run.symbols, static_cast<int>(run.symbolsBefore.size()));
}

Shared<StoryLevel> StoryConstructor::GroupAt(int index) const {
    auto chapter = ElementAt(_episodeConstructor->chapters, _storySettingPanel->CurrentChapterIndex());
    return chapter ? ElementAt(chapter->storyLevels, index) : Shared<StoryLevel>();
}

// Walks back from the shown group to the start of the unbroken run of codes, then forward to its
// end. With letters A, B and C in groups 3, 4 and 5 and group 4 shown, first becomes 3, groups is
// {3, 4, 5}, symbols is ABC and symbolsBefore is A.
StoryConstructor::CodeRun StoryConstructor::FindAllCodeLetterForCrack() const {
    // Only the first task of a group counts, and an exception group breaks the run. Both loops end
    // on an empty result, so they rely on ElementAt giving one for index -1 and past the end.
    auto codeAt = [this](int index) {
        auto group = GroupAt(index);
        auto task = group && !group->IsExceptionLevel ? group->GetLevel(0) : Shared<StoryLevelInfo>();
        bool isCode = task && task->LevelType == LevelTypeEnum::CrackCode;
        return isCode ? task->GetLevelCrackCodeInfo() : Shared<StoryLevelInfo::StoryLevelInfoCrackCode>();
    };
    int shown = _storySettingPanel->CurrentGroupIndex(), first = shown;
    while (codeAt(first - 1)) --first;
    CodeRun run;
    for (int i = first; auto code = codeAt(i); ++i) {
        run.groups.push_back(i);
        run.symbols += code->GetCrackCode();
        if (i < shown) run.symbolsBefore += code->GetCrackCode();
    }
    return run;
}

void StoryConstructor::UpdateOtherTaskButtonsInGroup() {
    for (int i = 0; const auto& button : _otherTaskButtonsInGroup) {
        auto task = _currentBlock->GetLevel(i);
        // Where GetLevel yields no task for a button, the button is hidden. The shown task is left
        // out because the sample stands for it.
        bool isShown = task && HasButton() && !isShowTalker && i != _storySettingPanel->CurrentLevelIndex() &&
                       task->gameTaskType != GameTaskType::Renovation && !task->IsShowTalkerBeforeLevel;
        // Counted before the continue, so that a hidden button still uses up its number and button
        // 2 keeps standing for task 2.
        ++i;
        button->SetActive(isShown);
        if (!isShown) continue;
        if (task->UseSmartPosition) {
            button->SetAnchoredPosition(task->GetSmartPosition());
        } else {
            Log::Info("This task has no place yet: {}", task->Title());
            button->SetWorldPosition(Host().WorldPosition());
        }
    }
}

void StoryConstructor::OnModeChanged() {
    _testTaskButtonCanvasGroup->alpha = _crackCodePanelCanvasGroup->alpha = IsConfirmMode() ? 0.5f : 1;
    // Changing the mode does not load the group again, so the rule from ShowSamples is applied
    // here too.
    _taskConfirmObject->SetActive(IsConfirmMode() && HasButton() && !isCrackCode);
}

void StoryConstructor::OnClick(Vector2 place) {
    if (!_currentTask || !HasButton()) return;
    if (isCrackCode) {
        if (!IsConfirmMode()) MoveCode(place);
    } else if (IsConfirmMode()) {
        _taskConfirmObject->SetWorldPosition(place);
        // The reverse of PlaceBubble: a frame at (100, 50) and a click at (130, 40) store (30,
        // -10), which leads back to the same spot on loading.
        Vector2 offset = place - _testTaskButtonFrame->WorldPosition();
        _currentTask->SetPositionForConfirm(offset.x, offset.y);
    } else {
        MoveTask(place);
    }
    const Vector2 &button = _currentTask->SmartPosition, &bubble = _currentTask->SmartPositionForConfirm;
    Log::Info("SmartPosition [{}, {}], SmartPositionForConfirm [{}, {}]", button.x, button.y, bubble.x,
              bubble.y);
    _currentBlock->Save();
}

// The code stays where it is while its letters are found.
void StoryConstructor::MoveCode(Vector2 place) {
    Object& panel = _testCrackCodePanel->Host();
    panel.SetWorldPosition(place);
    // Written on its own because the loop below reaches only the first task of each group, which
    // need not be the shown one.
    _currentTask->SetSmartPosition(panel.AnchoredPosition().x, panel.AnchoredPosition().y);
    for (int group : FindAllCodeLetterForCrack().groups)
        GroupAt(group)->GetLevel(0)->SetSmartPosition(panel.AnchoredPosition().x, panel.AnchoredPosition().y);
}

void StoryConstructor::MoveTask(Vector2 place) {
    Object& button = *_testTaskButtonObject;
    // Shifts the button by the gap between frame and click, since button and frame may have
    // different origins: button (10, 10), frame (14, 12) and click (50, 50) give (46, 48).
    button.SetWorldPosition(button.WorldPosition() + place - _testTaskButtonFrame->WorldPosition());
    _currentTask->SetSmartPosition(button.AnchoredPosition().x, button.AnchoredPosition().y);
    PlaceBubble();
}

void StoryConstructor::OnFrame() {
    if (Keys::Pressed("Escape")) ClickOnShowHide();
    if (Keys::Pressed("Left")) _storySettingPanel->LoadPreviousTask();
    if (Keys::Pressed("Right")) _storySettingPanel->LoadNextTask();
    if (Keys::Pressed("F1")) _storySettingPanel->ChangeMode();
}

} // namespace Quillmere
