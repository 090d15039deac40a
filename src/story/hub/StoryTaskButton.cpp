/*
 * Shows one open story task on its button and, on a tap, takes the price and leads on to the task.
 * UpdateInfo must come first, as it stores the task, the cost and the currency that the later
 * steps read. A tap then goes through OpenTask, which pays, StoryLevelPaidSuccessfully, which lets
 * the price fly, and Begin, which asks for confirmation or plays at once. The mark that a task is
 * starting lies in TaskController, and the chosen level in MainStory.
 */
#include "story/hub/StoryTaskButton.h"

#include "core/GameManager.h"
#include "core/configs/SharedConfigs.h"
#include "core/repositories/ConfigRepository.h"
#include "core/repositories/RepositoryBase.h"
#include "core/services/GlobalServiceBase.h"
#include "economy/CurrencyService.h"
#include "economy/hints/TicketsHintScreen.h"
#include "engine/data/Log.h"
#include "story/EventsHolder.h"
#include "story/MainStory.h"
#include "story/TaskController.h"
#include "story/TaskIcon.h"
#include "story/TaskPrice.h"
#include "story/configs/TalkerInfoConfig.h"
#include "story/hub/StoryContainer.h"
#include "ui/FlyCurrencyAfterCollect.h"
#include "ui/GUIController.h"
#include "ui/ScreenInterfaces.h"
#include "ui/TopBar.h"

namespace Quillmere {

// The task must not be null. TaskDescription can copy TaskName only because TaskName is declared,
// and so initialised, before it.
StoryTaskButton::TaskButtonInfo::TaskButtonInfo(const Shared<StoryLevelInfo>& task, int levelIndex)
    : TaskInfo(task),
      LevelIndex(levelIndex),
      LevelType(task->LevelType),
      TaskName(task->Title()),
      TaskDescription(TaskName),
      RewardInfo(task->CurrentLevelReward) {}

void StoryTaskButton::Describe(TypeBuilder& type) {
    FIELDS(type.Base<Component>(), StoryTaskButton, _canvasGroup, countText, countMinusText, starIconTran,
           frameTran, tutorialArrow, anim, btn, iconImg, _currencyIconImg);
}

void StoryTaskButton::OnStart() { btn->clicked.Add(this, &StoryTaskButton::OpenTask); }

// Someone's task shows with them; the others wait for their turn to appear.
void StoryTaskButton::UpdateInfo(const Shared<StoryLevelInfo>& task, const TaskButtonInfo& info, bool) {
    _info = info;
    // Only the task is replaced; the index and the level type still come from info, and Show and
    // Begin go by that type.
    _info.TaskInfo = task;
    if (_canvasGroup) _canvasGroup->alpha = task->IsShowTalkerBeforeLevel ? 1 : 0;
    cost = task->Cost;
    currency = task->currencyType;
    if (_currencyIconImg)
        _currencyIconImg->sprite =
            RepositoryBase::ConfigRepository().RewardSprites()->GetRewardSprite(currency);
    _confirmOffset = task->UseSmartPositionForConfirm ? task->SmartPositionForConfirm : Vector2{};
    SetIcon(IconOf(*task));
    UpdateCostUI(cost);
}

// Changes the labels only: 3 reads as "3" and "-3", while the stored cost stays as it was.
void StoryTaskButton::UpdateCostUI(int count) {
    if (countText) countText->text = std::to_string(count);
    if (countMinusText) countMinusText->text = "-" + std::to_string(count);
}

void StoryTaskButton::OnOpenTaskCallback(Callback<Ref<StoryTaskButton>> onOpenTask) {
    Log::Info("Set callback open task");
    _onOpenTask = std::move(onOpenTask);
}

void StoryTaskButton::SetTutorialArrowState(bool isActive) {
    if (tutorialArrow) tutorialArrow->SetActive(isActive);
}

void StoryTaskButton::Show() {
    if (anim && Host().IsActiveInScene() && _info.LevelType != LevelTypeEnum::CrackCode) anim->Play("Show");
}

Routine StoryTaskButton::Jump() {
    // The animator is tested again after each wait, so the loop ends once it is gone.
    while (anim) {
        anim->SetTrigger("Jump");
        co_await Seconds(timeWaitForJump);
    }
}

// What the task brings is set when it is played: the player may still back out.
void StoryTaskButton::OpenTask() {
    auto screen = GUIController::Instance()->CurrentScreen();
    if (GameManager::Instance()->IsStartingGame || TaskController::Instance()->IsStartingTask()) return;
    if (!screen || !screen->CanUseButton()) return;
    // Checked before the task is marked as starting, so a player who cannot pay can tap again
    // later.
    if (!TaskPrice::CanPay(*FastenedTask())) {
        if (auto hub = screen.As<IScreenWithHiddenUI>()) hub->HideUI(true);
        return GUIController::Instance()->ShowScreen<TicketsHintScreen>(false);
    }
    EventsHolder::OnBlockAutoOpeningJournal(true);
    // From here a second tap is turned away by the check above, even while the price is still
    // flying.
    TaskController::Instance()->SetIsStartingTask(true);
    MainStory::Instance()->currentStoryLevel = Index();
    _onOpenTask(this);
    TaskPrice::Pay(*FastenedTask(), SpentSource::StartStoryLevel);
    StoryLevelPaidSuccessfully(screen);
    SetTutorialArrowState(false);
}

void StoryTaskButton::StoryLevelPaidSuccessfully(const Ref<GUIScreen>& currentScreen) {
    auto story = currentScreen.As<IStory>();
    Ref<StoryContainer> area = story ? story->StoryContainer() : Ref<StoryContainer>();
    // This counts flying icons, not the amount: a price of 3 tickets flies as one icon, while a
    // price in a currency other than tickets or stars flies as five.
    bool isOne = currency == RewardTypeEnum::Tickets || currency == RewardTypeEnum::Stars;
    // Currency and cost are copied into the action, because the price must be given back even if
    // the button is gone by then.
    FlyPrice(*currentScreen, starIconTran, isOne ? 1 : 5,
             Action::Free([self = Ref<StoryTaskButton>(this), area, paid = currency, price = cost] {
                 // Another screen may have come up while the price was on its way.
                 if (!self || !self->Host().IsActiveInScene()) return TaskPrice::GiveBack(paid, price);
                 self->Begin(area);
             }));
    currentScreen->SetCanUseButton(false);
}

void StoryTaskButton::Begin(const Ref<StoryContainer>& area) const {
    // The play action carries no task of its own, so the current task is set here, and the level
    // in OpenTask, before it can run.
    TaskController::Instance()->SetCurrentTaskInfo(FastenedTask());
    Action play = [] { MainStory::Instance()->PlayStoryLevel(false); };
    // Crack code tasks, and screens without a story area, get no bubble and play at once.
    if (area && _info.LevelType != LevelTypeEnum::CrackCode)
        area->ShowTaskConfirm(ConfirmData(play));
    else
        play();
}

void StoryTaskButton::FlyPrice(const GUIScreen& screen, Ref<Object> target, int count, Action landed) const {
    FlyCurrencyAfterCollect::Instance()->FlyPrice(currency, count,
                                                  screen.GetTopBar()->GetCurrencyTransform(currency),
                                                  std::move(target), std::move(landed));
}

TaskConfirmContainer::TaskConfirmData StoryTaskButton::ConfirmData(Action completeAction) const {
    // The abort action stays empty here, as the screen adds it. While IsProlog holds, the bubble
    // offers no back button.
    const auto& task = FastenedTask();
    return {.targetObject = &Host(),
            .createPos = frameTran->WorldPosition(),
            .offset = _confirmOffset,
            .cost = cost,
            .currency = currency,
            .iconSprite = IconSprite(),
            .nameText = task->Title(),
            .completeAction = std::move(completeAction),
            .isTalker = task->IsShowTalkerBeforeLevel,
            .isLowTalker =
                RepositoryBase::ConfigRepository().Talker->GetIsTalkerIsSmall(task->TalkerBeforeLevelType),
            .canShowBackButton = !MainStory::Instance()->IsProlog()};
}

} // namespace Quillmere
