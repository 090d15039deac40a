/*
 * Rebuilds the plan of local notifications from saved player data, balance settings and event
 * data. RegisterAllNotifications empties the NotificationCenter and then runs the energy, daily
 * bonus, daily level and event planners, which check their own conditions first. What they plan
 * goes through CreateNotification, which fixes the time, and then Add, which fills the group.
 * Preferences hold what must outlast one planning: the last text index of two kinds of notice and
 * the date of an event's first notice.
 */
#include "services/notifications/NotificationController.h"

#include "core/configs/BalanceConfig.h"
#include "core/data/Data.h"
#include "core/data/Dates.h"
#include "core/repositories/ConfigRepository.h"
#include "core/repositories/CoreRepository.h"
#include "core/repositories/RepositoryBase.h"
#include "core/save/DataController.h"
#include "daily/DailyLevelsConfig.h"
#include "engine/data/Log.h"
#include "engine/platform/Localization.h"
#include "engine/platform/Preferences.h"
#include "engine/platform/Random.h"
#include "events/ActiveEventData.h"
#include "events/CoreEventsConfig.h"
#include "events/CoreEventsData.h"
#include "services/outside/NotificationCenter.h"

#include <numeric>

namespace Quillmere {

namespace {

constexpr const char* EnergyTextKey = "last_energy_text_index";
constexpr const char* DailyLevelTextKey = "daily_level_push_number";
// How many days the two daily planners fill. The day is added to a base number, giving identifiers
// 3000 to 3008 and 4000 to 4008.
constexpr int Days = 9;

// What has no translation is not shown.
std::string Text(const std::string& key) {
    return Localization::Has(key) ? Localization::Translate(key) : std::string();
}

// The next one in place of the last one shown.
std::string TextWithoutRepeat(const std::string& keys, int count, const char* lastIndexKey) {
    int index = Random::Int(0, count - 1);
    // With a count of 3 and a last index of 2, drawing 2 again gives (2 + 1) % 3 = 0. The default
    // of -1 equals no index, so a first draw stands. The index starts at 0 but the keys at 1,
    // hence the + 1 below.
    if (index == Preferences::Int(lastIndexKey, -1)) index = (index + 1) % count;
    Preferences::Set(lastIndexKey, index);
    return Text(keys + std::to_string(index + 1));
}

// Gives a channel the same group id at each planning. "AB" becomes 65 * 31 + 66 = 2081. Taking the
// remainder at each letter keeps the product near 31 million at most, well within an int.
int NumberOf(const std::string& channel) {
    return std::accumulate(channel.begin(), channel.end(), 0,
                           [](int number, char letter) { return (number * 31 + letter) % 1'000'003; });
}

void Add(LocalNotification one) {
    // One of the two texts is enough; a notice is dropped only when both lack a translation.
    if (one.title.empty() && one.body.empty()) return;
    // This refers into the notification itself, so the group must be filled before it is moved on.
    const auto& channel = one.channel;
    one.group = {NumberOf(channel), channel, one.title, one.body, "thread_" + channel, "category_" + channel};
    Part<NotificationCenter>().Add(std::move(one));
}

// At that hour and minute of today.
DateTime TodayAt(int hour, int minute) { return DateTime::Today().AddSeconds(hour * 3600 + minute * 60); }

void NotifyOfEvent(const std::string& titleKey, const std::string& bodyKey, int identifier,
                   const DateTime& when) {
    NotificationController::CreateNotification(Text(titleKey), Text(bodyKey), identifier, "EVENT_CHANNEL",
                                               when);
}

// Early in a run, an hour from now; it moves on with each plan until it was shown, and then never comes
// again.
void RegisterFirstNotice(const CoreEventsConfig::Event& event, double progress) {
    std::string key = "notification_event_" + event.Id() + "_first_showed_register_date";
    std::string planned = Preferences::Text(key);
    // A stored date that has come counts as shown. One still ahead is replaced: planned at 10:00
    // for 11:00, then again at 10:30, the notice moves to 11:30. The key names the event and not
    // the run, so the date also holds for later runs of that event.
    if (progress > 45 || (!planned.empty() && DateFromText(planned) <= DateTime::Now())) return;
    DateTime when = DateTime::Now().AddSeconds(3600);
    const auto& texts = event.NotificationsSettings();
    NotifyOfEvent(texts.TitleNotificationKey(), texts.RandomFirstNotificationKey(), 5002, when);
    Preferences::Set(key, DateText(when));
}

void RegisterRunningEvent(const CoreEventsConfig::Event& event, const ActiveEventData& run) {
    using Plan = NotificationController;
    double passed = SecondsBetween(run.StartedDate(), DateTime::Now());
    // Progress is in percent: 12 hours into a run of 48 gives 25.
    RegisterFirstNotice(event, passed / SecondsBetween(run.StartedDate(), run.EndDate()) * 100);
    const auto& texts = event.NotificationsSettings();
    const auto& title = texts.TitleNotificationKey();
    Plan::TryRegisterEventTimeNotification(title, texts.RandomHalfTimeOffNotificationKey(), 5003, run, 50);
    Plan::TryRegisterEventTimeNotification(title, texts.RandomFourthTimeOffNotificationKey(), 5004, run, 75);
    // As a step must be at least an hour away, this one is planned only while two hours or more of
    // the run remain.
    Plan::TryRegisterEventTimeNotification(title, texts.RandomLastHourNotificationKey(), 5005,
                                           run.EndDate().AddSeconds(-3600));
}

} // namespace

void NotificationController::RegisterPushNotifications() {
    // Planning does not read this setting, so whoever calls RegisterAllNotifications directly must
    // check it beforehand.
    DataController::Instance()->GetSettingData()->IsCanUseNotification = true;
    RegisterAllNotifications();
}

void NotificationController::RegisterAllNotifications() {
    // Add only appends and does not compare identifiers, so without this a second planning would
    // double the entries. An evening notice is removed too and is not planned again here.
    Part<NotificationCenter>().RemoveAll();
    RegisterEnergyNotification();
    RegisterDailyNotification();
    RegisterDailyLevelNotification();
    RegisterEventNotification();
}

void NotificationController::CreateNotification(const std::string& title, const std::string& body,
                                                int identifier, const std::string& channel,
                                                const DateTime& when, bool repeats) {
    constexpr auto Minute = 60 * DateTime::TicksPerSecond; // a date is met as its minute begins
    Add({title, body, identifier, channel, {when.ticks - when.ticks % Minute, when.kind}, repeats});
}

void NotificationController::CreateNotification(const std::string& title, const std::string& body,
                                                int identifier, const std::string& channel, long seconds,
                                                bool repeats) {
    // Unlike the overload above, this keeps the seconds of the time.
    DateTime when = DateTime::Now().AddSeconds(static_cast<double>(seconds));
    Add({title, body, identifier, channel, when, repeats});
}

int NotificationController::EnergyLastTextIndex() { return Preferences::Int(EnergyTextKey, -1); }

std::string NotificationController::GetEnergyNotificationText() {
    return TextWithoutRepeat("energy.notification_", 3, EnergyTextKey);
}

std::string NotificationController::GetDailyLevelNotificationText() {
    return TextWithoutRepeat("push.notification.daily.", 3, DailyLevelTextKey);
}

long NotificationController::GetEnergyFullTime() {
    auto energy = RepositoryBase::ConfigRepository().Balance->energyBalance;
    auto game = DataController::Instance()->GetGameData();
    int perPeriod = energy->GetRecoveryEnergy(game->CurrentLevel);
    int missing = energy->maxEnergy - game->CurrentEnergy;
    // With 6 missing, 2 regained per period and a timer of 600, this gives 600 * 3 = 1800. Full
    // energy or no recovery gives 0, which also keeps the division from a zero divisor.
    return missing <= 0 || perPeriod <= 0 ? 0 : long{energy->recoveryTimer} * (missing / perPeriod);
}

void NotificationController::RegisterEnergyNotification() {
    int most = RepositoryBase::ConfigRepository().Balance->energyBalance->maxEnergy;
    // Leaving before the text is drawn keeps the stored text index as it was.
    if (DataController::Instance()->GetGameData()->CurrentEnergy >= most) return;
    CreateNotification(Text("energy.notification_title"), GetEnergyNotificationText(), 2000, "ENERGY_CHANNEL",
                       GetEnergyFullTime());
}

void NotificationController::RegisterDailyNotification() {
    int openLevel = RepositoryBase::ConfigRepository().Balance->gameFeatureInfo->openDailyBonusLevel;
    if (DataController::Instance()->GetGameData()->CurrentLevel < openLevel) return;
    std::string title = Text("push.notification.dailybonus.title");
    // Drawn once, so the whole row of days shares one body. The row starts tomorrow, so 09:59 of
    // its first day is still ahead.
    std::string body = Text("push.notification." + std::to_string(Random::Int(1, 5)));
    for (int day = 0; day < Days; ++day)
        CreateNotification(title, body, 3000 + day, "DAILY_CHANNEL", TodayAt(9, 59).AddDays(day + 1));
}

void NotificationController::RegisterDailyLevelNotification() {
    auto data = DataController::Instance();
    int openLevel = RepositoryBase::ConfigRepository().DailyLevels()->_levelOpenCalendar;
    // The level must be above the opening one: with 10 set, planning starts at level 11. The daily
    // bonus above starts at its level itself.
    if (data->GetGameData()->CurrentLevel <= openLevel) return;
    DateTime first = TodayAt(11, 59);
    // Today is taken only while its level is not passed and 11:59 is still to come; otherwise the
    // row begins tomorrow.
    if (data->GetCalendarData()->IsDayPassed(DateTime::Today()) || DateTime::Now() >= first)
        first = first.AddDays(1);
    std::string title = Text("push.notification.dailylevel.title");
    // The text is drawn anew for each day, and as the last index is stored with each draw,
    // neighbouring days differ.
    for (int day = 0; day < Days; ++day)
        CreateNotification(title, GetDailyLevelNotificationText(), 4000 + day, "DAILY_LEVEL_CHANNEL",
                           first.AddDays(day));
}

void NotificationController::RegisterEventNotification() {
    const auto& events = *RepositoryBase::CoreRepository().CoreEventData;
    auto config = RepositoryBase::ConfigRepository().CoreEvents;
    std::string next = events.GetFirstEventInOrder();
    if (next.empty()) return Log::Info("<color=red>RegisterEvent:</color> Not found events");
    const DateTime& lastEnd = events.LastEventEndDate();
    DateTime start = {lastEnd.ticks + config->DelayReplayTime().ticks, lastEnd.kind}, now = DateTime::Now();
    // Between two events only the start of the next is announced: after an end at noon on Monday
    // and a delay of 24 hours, that is noon on Tuesday. An end of 0 ticks skips this wait.
    if (lastEnd.ticks != 0 && start >= now) {
        if (auto event = config->GetEventById(next))
            NotifyOfEvent(event->NotificationsSettings().TitleNotificationKey(),
                          event->NotificationsSettings().RandomStartNotificationKey(), 5001, start);
        return;
    }
    auto run = events.ActiveEvent();
    // Either can be null, when no event is active or its id is not in the config; then nothing is
    // planned.
    auto event = run ? config->GetEventById(run->Id()) : Shared<CoreEventsConfig::Event>();
    if (event && run->EndDate() > now) RegisterRunningEvent(*event, *run);
}

// Measured from the start: 75 percent of a run of 48 hours is 36 hours after it began.
DateTime NotificationController::CalculateEventStepDateTime(const ActiveEventData& run, int percent) {
    return run.StartedDate().AddSeconds(SecondsBetween(run.StartedDate(), run.EndDate()) * percent / 100);
}

void NotificationController::TryRegisterEventTimeNotification(const std::string& titleKey,
                                                              const std::string& bodyKey, int identifier,
                                                              const DateTime& when) {
    // At 12:00 a step at 13:00 is planned and one at 12:59 is not. This also leaves out steps that
    // have already passed.
    if (when >= DateTime::Now().AddSeconds(3600)) NotifyOfEvent(titleKey, bodyKey, identifier, when);
}

void NotificationController::TryRegisterEventTimeNotification(const std::string& titleKey,
                                                              const std::string& bodyKey, int identifier,
                                                              const ActiveEventData& run, int percent) {
    TryRegisterEventTimeNotification(titleKey, bodyKey, identifier, CalculateEventStepDateTime(run, percent));
}

void NotificationController::RegisterEveningNotice() {
    DateTime when = TodayAt(19, 59);
    // Half an hour or less moves it to tomorrow: at 19:29 it moves, at 19:28 it stays today. After
    // 19:59 the difference is negative, so it moves as well.
    if (SecondsBetween(DateTime::Now(), when) <= 1800) when = when.AddDays(1);
    CreateNotification(Text("push.notification.evening.title"), Text("push.notification.evening.body"), 1000,
                       "DEFAULT_CHANNEL", when);
}

} // namespace Quillmere
