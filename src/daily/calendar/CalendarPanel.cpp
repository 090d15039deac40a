/*
 * Runs the calendar button of the hub: whether it shows, whether it is locked and whether it
 * carries the mark for unplayed days. Init works these out from the configuration, the player's
 * level and the language each time the panel is enabled. A tap then opens either the calendar or,
 * while locked, a bubble that names the level needed.
 */
#include "daily/calendar/CalendarPanel.h"

#include "core/GameManager.h"
#include "core/data/Data.h"
#include "core/repositories/ConfigRepository.h"
#include "core/repositories/RepositoryBase.h"
#include "core/save/DataController.h"
#include "daily/calendar/CalendarMonth.h"
#include "daily/screens/CalendarScreen.h"
#include "engine/platform/Localization.h"
#include "story/TaskController.h"
#include "ui/GUIController.h"
#include "ui/InfoPanelWithDescription.h"
#include "ui/screens/MainScreen.h"
#include "ui/tutorial/TutorialManager.h"

namespace Quillmere {

void CalendarPanel::Describe(TypeBuilder& type) {
    FIELDS(type.Base<Component>(), CalendarPanel, _openButton, _badjNewTran, _lockIconObject, _iconImg,
           _infoPanelPrefab, _offsetInfoPanelEng, _offsetInfoPanelRus, _bubbleContainerTransform);
}

static bool HasDaysToPlay(const DailyLevelsConfig& config) {
    // With earlier months switched off only the current one is checked, as back = 0 is still
    // visited.
    int monthsBack = config.ShowPreviousMonths() ? config.PreviousMonthsCount() : 0;
    for (int back = 0; back <= monthsBack; ++back) {
        CalendarMonth month(DateTime::Today().AddMonths(-back));
        // Comparing counts is enough to tell that a day is missing, without looking for which one.
        if (month.PassedCount() != month.LastOpenDay()) return true;
    }
    return false;
}

// Who has played a day keeps the calendar, wherever it opens for others.
static int LevelOfPlayer(const DailyLevelsConfig& config) {
    auto game = DataController::Instance()->GetGameData();
    int level = game->CurrentLevel;
    // If the calendar opens at level 10, such a player at level 4 counts as 11, while one at level
    // 20 stays at 20.
    return game->AnyDailyLevelWasCompleted ? std::max(level, config.LevelOpenCalendar() + 1) : level;
}

// A language without daily levels has no calendar.
void CalendarPanel::Init() {
    auto config = RepositoryBase::ConfigRepository().DailyLevels();
    int level = LevelOfPlayer(*config);
    auto* levels = config->GetDailyLevels(GameManager::Instance()->CurrentLanguageType);
    // The null check has to come before GameLevels, as a language may have no entry.
    bool isShown = config->CanShowDailyButton(level) && levels && !levels->GameLevels().empty();
    _openButton->Host().SetActive(isShown);
    // _isLock and the icons keep their former state here, which does not show while the button is
    // hidden.
    if (!isShown) return;
    _isLock = !config->CanPlayDaily(level);
    _lockIconObject->SetActive(_isLock);
    _iconImg->grey = _isLock;
    _badjNewTran->SetActive(!_isLock && HasDaysToPlay(*config));
}

void CalendarPanel::OnClickButton() {
    // Taps are ignored while a game or a story task is starting, so that no second screen opens
    // over it.
    if (GameManager::Instance()->IsStartingGame || TaskController::Instance()->IsStartingTask()) return;
    if (_isLock)
        CreateGiftInfoPanel(&_iconImg->Host(), 0);
    else
        ShowCalendar();
}

void CalendarPanel::ShowCalendar() {
    auto screens = GUIController::Instance();
    auto hub = screens->FoundScreen<MainScreen>();
    // Checked before anything changes: a refused tap neither completes the tutorial step nor hides
    // the hub.
    if (!hub->CanUseButton()) return;
    TutorialManager::Instance()->SetComplete(TutorialType::Calendar, 0); // it leads here
    hub->HideUI(true);
    screens->ShowScreen<CalendarScreen>(false, {}, true, false);
}

void CalendarPanel::OnGiftInfoPanelCreated(InfoPanel& panel, const Ref<Object>&, int) {
    panel.Host().SetParent(_bubbleContainerTransform);
    bool isEnglish = GameManager::Instance()->CurrentLanguageType == LanguageTypeEnum::English;
    panel.SetFieldOffset(isEnglish ? _offsetInfoPanelEng : _offsetInfoPanelRus);
    int level = RepositoryBase::ConfigRepository().DailyLevels()->LevelOpenCalendar();
    // A panel of another type gets its parent and offset but no text, as the cast then gives null.
    if (auto* bubble = dynamic_cast<InfoPanelWithDescription*>(&panel))
        bubble->SetDescription(Localization::Format(_LOCK_DAILY_LEVELS_TITLE_KEY, level));
}

} // namespace Quillmere
