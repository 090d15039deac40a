/*
 * Names the fields for the type description and draws one key out of a list, for the pickers in
 * the header.
 */
#include "events/CoreEventNotificationsSettings.h"

#include "events/DrawIndex.h"

namespace Quillmere {

void CoreEventNotificationsSettings::Describe(TypeBuilder& type) {
    FIELDS(type, CoreEventNotificationsSettings, _notificationTitleKey, _startNotificationKeys,
           _firstNotificationKeys, _halfTimeOffNotificationKeys, _fourthTimeOffNotificationKeys,
           _lastHourNotificationKeys);
}

std::string CoreEventNotificationsSettings::Draw(const Keys& keys) {
    return keys.empty() ? std::string() : keys[DrawIndex(keys.size())];
}

} // namespace Quillmere
