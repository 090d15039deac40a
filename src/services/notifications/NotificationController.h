#pragma once

#include "core/Quillmere.h"
#include "engine/data/DateTime.h"

#include <string>
#include <vector>

namespace Quillmere {

class ActiveEventData;

// Plans what reminds the player while the game is closed. Each call plans all of it anew, by the state of
// now.
class NotificationController {
public:
    static void RegisterPushNotifications();
    static void RegisterAllNotifications();
    static void RegisterEnergyNotification();
    static void RegisterDailyNotification();
    static void RegisterDailyLevelNotification();
    static void RegisterEventNotification();
    static void RegisterEveningNotice();

    static void CreateNotification(const std::string& title, const std::string& body, int identifier,
                                   const std::string& channel, const DateTime& when, bool repeats = false);
    static void CreateNotification(const std::string& title, const std::string& body, int identifier,
                                   const std::string& channel, long seconds, bool repeats = false);

    // Of a running event; what would come within the hour is left out.
    static void TryRegisterEventTimeNotification(const std::string& titleKey, const std::string& bodyKey,
                                                 int identifier, const DateTime& when);
    static void TryRegisterEventTimeNotification(const std::string& titleKey, const std::string& bodyKey,
                                                 int identifier, const ActiveEventData& run, int percent);
    static DateTime CalculateEventStepDateTime(const ActiveEventData& run, int percent); // of its time

    static std::string GetEnergyNotificationText();     // never the same twice in a row
    static std::string GetDailyLevelNotificationText(); // neither
    static long GetEnergyFullTime();                    // seconds
    static int EnergyLastTextIndex();
};

} // namespace Quillmere
