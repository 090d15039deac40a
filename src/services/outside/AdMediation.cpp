/*
 * Counts each request but acts on two: Start announces itself, and ShowRewarded plays the lake,
 * which raises its own closing notices.
 */
#include "services/outside/AdMediation.h"

#include "engine/objects/Templates.h"
#include "services/outside/LakeVideo.h"

namespace Quillmere {

void AdMediation::Ask(AdRequest request) {
    ++requests[request];
    if (request == AdRequest::Start) {
        // Set before the notice, so that its listeners already find it.
        isRewardedReady |= lendsLake;
        Noticed.Raise(AdNotice::Started, {});
    }
    if (request != AdRequest::ShowRewarded || !lendsLake) return;
    if (!_lake) _lake = Templates::Create("widgets/LakeVideo")->Get<LakeVideo>();
    _lake->Play();
}

} // namespace Quillmere
