/*
 * Decides whether a tutorial step may show by testing its conditions against saved progress, the
 * running game and the configs. AllCompleted goes through the list, and IsCompleted sends each
 * condition down one of three paths: a named check, the completion of another tutorial step, or a
 * comparison of GameValue with NeededValue. No result is kept between calls, so the answer follows
 * the state of the game at the moment of asking.
 */
#include "ui/tutorial/TutorialCondition.h"

#include "core/CustomOperator.h"
#include "core/GameManager.h"
#include "core/configs/BalanceConfig.h"
#include "core/data/Data.h"
#include "core/data/RewardItemInfo.h"
#include "core/repositories/ConfigRepository.h"
#include "core/repositories/RepositoryBase.h"
#include "core/save/DataController.h"
#include "core/services/GlobalServiceBase.h"
#include "daily/DailyLevelsConfig.h"
#include "economy/CurrencyService.h"
#include "economy/chests/ChestDataHandler.h"
#include "economy/chests/ChestsConfig.h"
#include "economy/energy/EnergyManager.h"
#include "level/GameController.h"
#include "renovation/HouseBalance.h"
#include "renovation/Renovation.h"
#include "renovation/RenovationBalanceConfig.h"
#include "story/MainStory.h"
#include "story/TaskController.h"
#include "story/journal/GameTaskButtonInfo.h"

#include <algorithm>

namespace Quillmere {

void TutorialCondition::Describe(TypeBuilder& type) {
    FIELDS(type, TutorialCondition, _useStandartCondition, conditionType, _operator, value, useProgramValues,
           programValueType, neededTutorialType, neededTutorialStep, _additionalContition);
}

bool TutorialCondition::AllCompleted(const std::vector<TutorialCondition>& conditions) {
    // Stops at the first condition that fails. An empty list passes, so a step without conditions
    // is not held back here.
    return std::ranges::all_of(conditions, &TutorialCondition::IsCompleted);
}

bool TutorialCondition::IsCompleted() const {
    // With the flag off only _additionalContition counts; the operator, the value and the other
    // tutorial's type and step are ignored.
    if (!_useStandartCondition) return IsCheckPassed();
    bool isOtherComplete =
        DataController::Instance()->GetTutorialData()->IsComplete(neededTutorialType, neededTutorialStep);
    // Both OtherTutorial types have to return before the comparison below, because GameValue has
    // no number for them and would give 0.
    if (conditionType == TutorialConditionType::OtherTutorialComplete) return isOtherComplete;
    if (conditionType == TutorialConditionType::OtherTutorialDontComplete) return !isOtherComplete;
    // The game's value is the left side and the needed one the right. For GameLevel with value 5,
    // a player at level 7 gives a comparison of 7 with 5. A float holds whole numbers exactly up
    // to 16,777,216.
    return CustomOperator::ResultCompare(_operator, static_cast<float>(GameValue()),
                                         static_cast<float>(NeededValue()));
}

// Price of build item 0 in house 0. If the house, the item or its cost is missing the result is 0,
// so a condition that asks for at least this much currency then holds even for a player who has
// none.
static int FirstHomeItemCost() {
    auto house = RepositoryBase::ConfigRepository().RenovationBalance->GetHouseBalance(0);
    auto item = house ? house->GetBuildItemBalance(0) : Shared<BuildItemBalance>();
    return item && item->CostInfo() ? item->CostInfo()->rewardValue : 0;
}

int TutorialCondition::NeededValue() const {
    // The fixed number from the condition is used unless it asks for one from the configs. Taking
    // the number from there keeps a condition in step with the balance, for example when the
    // maximum energy changes.
    if (!useProgramValues) return value;
    const auto& balance = *RepositoryBase::ConfigRepository().Balance;
    switch (programValueType) {
    case ProgramValueType::MaxEnergyCount: return balance.energyBalance->maxEnergy;
    case ProgramValueType::OpenRenovationsLevel: return balance.gameFeatureInfo->openRenovationsLevel;
    case ProgramValueType::FirstHomeItemCost: return FirstHomeItemCost();
    }
    return value;
}

// Gives the current number behind conditionType. A new type needs its own case here, or it is
// compared as 0.
int TutorialCondition::GameValue() const {
    auto data = DataController::Instance();
    auto game = data->GetGameData();
    switch (conditionType) {
    case TutorialConditionType::GameLevel: return game->CurrentLevel;
    case TutorialConditionType::EnergyCount: return game->CurrentEnergy;
    // Chapter, episode and completed story levels come from the MainStory instance, not from the
    // game data that supplies level, energy and currencies.
    case TutorialConditionType::CurrentChapter: return MainStory::Instance()->currentChapter;
    case TutorialConditionType::CurrentEpisode: return MainStory::Instance()->currentEpisode;
    case TutorialConditionType::CompletedStoryLevelsCount:
        return MainStory::Instance()->StoryLevelCompleteCount();
    case TutorialConditionType::CoinsCount: return game->CurrentMoney;
    case TutorialConditionType::GemsCount: return game->CurrentDiamond;
    case TutorialConditionType::WordsInGameBoardCount:
        return GameManager::Instance()->GameController()->CurrentWordsCount;
    case TutorialConditionType::StarsCount: return game->CurrentTickets;
    case TutorialConditionType::LettersCount:
        return static_cast<int>(data->GetStoryData()->FoundedTornLetters.size());
    case TutorialConditionType::ItemsCount:
        return static_cast<int>(data->GetStoryData()->ArtifactsFounded.size());
    case TutorialConditionType::ChestsCount: return data->ChestDataHandler().GetAmountPlayerChest();
    case TutorialConditionType::DailyLevel: return data->GetCalendarData()->CurrentDailyLevel;
    case TutorialConditionType::CompletedHousesCount:
        // Counts only the homes whose flag is set: flags of true, false, true give 2.
        return static_cast<int>(std::ranges::count_if(data->GetRenovationData()->HomesData,
                                                      [](auto& home) { return home->IsComplete; }));
    // Named so that the switch covers each type; IsCompleted has answered both before it would ask
    // for a number.
    case TutorialConditionType::OtherTutorialComplete:
    case TutorialConditionType::OtherTutorialDontComplete: break; // they compare nothing
    }
    return 0;
}

static bool CanSpend(const Shared<RewardItemInfo>& price) {
    // A missing price counts as one that can't be paid, not as free.
    return price && Service<CurrencyService>()->CanSpentCurrency(price->rewardType, price->rewardValue);
}

static bool IsEnoughCurrencyStory() {
    auto tasks = TaskController::Instance()->LoadTasksInformation();
    // Only the first task is judged: if the first costs 3 and the second 1, a player with 2 fails.
    // The check for an empty list must come first, since front() on an empty vector is undefined.
    return !tasks.empty() &&
           Service<CurrencyService>()->CanSpentCurrency(tasks.front()._currencyType, tasks.front().cost);
}

// Answers the one check that _additionalContition names. The pairs for energy, renovation and old
// or new users are exact opposites, so one of the two holds at any time. A value without a case
// gives false and keeps the step from showing.
bool TutorialCondition::IsCheckPassed() const {
    auto data = DataController::Instance();
    auto& configs = RepositoryBase::ConfigRepository();
    switch (_additionalContition) {
    case AdditionalContition::CanCompleteChapter:
        return MainStory::Instance()->IsEnoughCurrencyToChapterComplete();
    case AdditionalContition::IsEnergyInfinity: return EnergyManager::Instance().IsEnergyInfinity();
    case AdditionalContition::IsEnergyNotInfinity: return !EnergyManager::Instance().IsEnergyInfinity();
    case AdditionalContition::CompleteShowComics: return data->GetGameData()->ComicsWasShowed;
    // Inverted on purpose of the check: it holds until some daily level has been completed.
    case AdditionalContition::FirstDailyLevel: return !data->GetGameData()->AnyDailyLevelWasCompleted;
    case AdditionalContition::PlayerReceivedFirstChest:
        return data->ChestDataHandler().IsPlayerReceivedFirstChest();
    case AdditionalContition::IsRenovationAvailable: return !Renovation::Instance()->IsRenovationLocked();
    case AdditionalContition::IsRenovationLocked: return Renovation::Instance()->IsRenovationLocked();
    case AdditionalContition::IsRenovationLockedLevelComplete:
        return Renovation::Instance()->IsRenovationLocked_TutorialLevelComplete();
    case AdditionalContition::IsCalendarUnlock:
        // Whether the calendar is open is worked out from the player's current level, not read
        // from a saved flag.
        return RepositoryBase::ConfigRepository().DailyLevels()->CanPlayDaily(
            data->GetGameData()->CurrentLevel);
    case AdditionalContition::IsEnoughCurrencyStory: return IsEnoughCurrencyStory();
    case AdditionalContition::IsEnoughCurrencyDailyLevel:
        return CanSpend(configs.DailyLevels()->GetCostMissedDay());
    case AdditionalContition::IsEnoughCurrencyBuyChest: {
        auto chest = configs.Chests->GetChestsSettings()->GetChestSettings(ChestType::small);
        // The test of chest comes first so that BuyPrice is not called without settings; no
        // settings for the small chest means no.
        return chest && CanSpend(chest->BuyPrice());
    }
    case AdditionalContition::IsEnoughCurrencyLevel: return Service<CurrencyService>()->CanPayLevel();
    case AdditionalContition::IsOldUser: return data->getUserData()->oldUser;
    case AdditionalContition::IsNewUser: return !data->getUserData()->oldUser;
    }
    return false;
}

} // namespace Quillmere
