#pragma once

#include "core/services/BaseService.h"
#include "services/publisher/RateUsData.h"

namespace Quillmere {

// The ways to the store page and to support.
class RateUsService : public BaseService {
public:
    void Initialize() override;
    std::string StoreUrl() const { return _rateUsData->storePage + _rateUsData->Bundle_ID_Android; }
    void SendFeedback() const; // a mail that tells who the player is

private:
    Shared<RateUsData> _rateUsData = MakeShared<RateUsData>();
};

} // namespace Quillmere
