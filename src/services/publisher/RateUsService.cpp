/*
 * Loads the support and store data, and opens a mail to support that names the player's ids.
 */
#include "services/publisher/RateUsService.h"

#include "core/data/Data.h"
#include "core/save/DataController.h"
#include "engine/data/Resources.h"
#include "engine/platform/Device.h"
#include "engine/platform/Web.h"

#include <fmt/format.h>

namespace Quillmere {

void RateUsService::Initialize() {
    // When the resource is missing, the empty record made with the service stays, so the pointer
    // can be read either way.
    if (auto shipped = Resources::Load<RateUsData>("configs/RateUsData")) _rateUsData = shipped;
}

void RateUsService::SendFeedback() const {
    auto user = DataController::Instance()->getUserData();
    std::string subject = fmt::format("Support request (IDs:userID - {}; facebookId - {}; firebaseId - {})",
                                      user->userId, user->facebookId, user->firebaseId);
    // Subject and body are escaped because their spaces and punctuation would break the address.
    Device::OpenAddress(fmt::format("mailto:{}?subject={}&body={}", _rateUsData->E_Mail, Web::Escape(subject),
                                    Web::Escape("Your message")));
}

} // namespace Quillmere
