/*
 * Holds a title key and five lists of text keys, one list for each occasion on which a notice is
 * sent. A caller can read a whole list or let a picker draw from it; all five pickers go through
 * Draw, so they treat an empty list alike. The lists come back by reference and live as long as
 * the settings object, while a drawn key is a copy.
 */
#pragma once

#include "core/Quillmere.h"

#include <string>
#include <vector>

namespace Quillmere {

// Keys of the notices that a live event sends while the game is closed; each picker draws one of several.
class CoreEventNotificationsSettings {
public:
    using Keys = std::vector<std::string>;

    static void Describe(TypeBuilder& type);

    // The title is a single key, so it has no picker.
    const std::string& TitleNotificationKey() const { return _notificationTitleKey; }
    const Keys& StartNotificationKeys() const { return _startNotificationKeys; }
    const Keys& FirstNotificationKeys() const { return _firstNotificationKeys; }
    const Keys& HalfTimeOffNotificationKeys() const { return _halfTimeOffNotificationKeys; }
    const Keys& FourthTimeOffNotificationKeys() const { return _fourthTimeOffNotificationKeys; }
    const Keys& LastHourNotificationKeys() const { return _lastHourNotificationKeys; }

    std::string RandomStartNotificationKey() const { return Draw(_startNotificationKeys); }
    std::string RandomFirstNotificationKey() const { return Draw(_firstNotificationKeys); }
    std::string RandomHalfTimeOffNotificationKey() const { return Draw(_halfTimeOffNotificationKeys); }
    std::string RandomFourthTimeOffNotificationKey() const { return Draw(_fourthTimeOffNotificationKeys); }
    std::string RandomLastHourNotificationKey() const { return Draw(_lastHourNotificationKeys); }

private:
    static std::string Draw(const Keys& keys); // an empty list gives the empty key

    std::string _notificationTitleKey;
    Keys _startNotificationKeys, _firstNotificationKeys, _halfTimeOffNotificationKeys;
    Keys _fourthTimeOffNotificationKeys, _lastHourNotificationKeys;
};

} // namespace Quillmere
