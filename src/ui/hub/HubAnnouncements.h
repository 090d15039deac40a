#pragma once

#include "core/Quillmere.h"

namespace Quillmere {

class HubTutorials;
class MainScreen;

// What the hub shows by itself, one thing at a time: as it is entered, in place of its controls, and once
// these are up.
class HubAnnouncements : public Component {
public:
    static void Describe(TypeBuilder& type);
    bool TryShowAtEntry(); // false when nothing is in the way of the controls
    void ShowFirst();      // once they have come
    void ShowNext();

protected:
    void OnEnable() override;

private:
    bool TryShowChapterDialog();
    bool TryShowOffer();
    bool TryShowRateUs();
    void ShowAfterNewTasks();

    Ref<MainScreen> _hub;
    Ref<HubTutorials> _tutorials;
    bool _isBackFromOffer = false;
};

} // namespace Quillmere
