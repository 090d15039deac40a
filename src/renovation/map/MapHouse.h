/*
 * Declares a map house, which joins its picture, cloud, pin and hint bubble with the saved data of
 * one home. The owner calls Initialize, then SetHouse, and only then the methods that show a
 * status. The status is kept here between showings, where the map's hints read it and taps are
 * decided by it.
 */
#pragma once

#include "core/Quillmere.h"
#include "core/data/RenovationData.h"
#include "core/timers/TimerModel.h"
#include "engine/ui/Image.h"

namespace Quillmere {

class AnalyticsService;
class HintBubbleMessage;
class HomeConfig;
class HousePin;

// Close waits for levels, story or an earlier home; Open is ready for work; Completed has its home
// finished.
ENUM(HouseStatus, Close, Open, Completed)

// A house of the map. A tap on its pin leads into it, or tells what it waits for.
class MapHouse : public Component {
public:
    static void Describe(TypeBuilder& type);
    void Initialize();
    void SetHouse(int houseIndex, Shared<HomeConfig> homeConfig);
    void DisableCloud() { SetCloud(false); }
    void EnableCloud() { SetCloud(true); }
    void ShowCondition(); // renovated once its home is complete
    void ShowHouseStatus();
    void HideHouseStatus();
    void SetStatus(HouseStatus newStatus);
    void SetVisibleForTutorial(bool isTutorial); // above its dark overlay
    void SetChest();                             // one every day, once the house is complete
    void OnChestPinClicked();
    Ref<HousePin> Pin() const { return _housePin; }
    HouseStatus Status() const { return _status; }

protected:
    void OnDestroy() override;

private:
    static constexpr const char *_LOCKED_BY_LEVELS = "hub.map.renovation.locked_levels",
                                *_HOUSE_HINT = "hub.map.renovation.warning",
                                *_LOCKED_BY_STORY = "hub.map.renovation.locked_story";

    void SetCloud(bool isActive);
    void OnClicked();
    void OnCompletePinClicked();
    void OnNewChestScreenClosed();
    std::string GetBubbleHintText() const;

    Ref<HousePin> _housePinPrefab;
    Ref<HintBubbleMessage> _bubbleMessagePrefab;
    // _newHouse is a described field, while _oldHouse is taken from the image in Initialize.
    Shared<Sprite> _newHouse, _oldHouse;
    Ref<Image> _houseImage;
    Ref<Object> _cloud, _pinTarget, _pinContainer, _bubbleContainer;

    int _houseIndex = 0;
    Shared<HomeConfig> _homeConfig;
    // Can be null when no saved home has this index, which ShowCondition allows for.
    Shared<RenovationData::HomeData> _homeData;
    Shared<RenovationData> _renovationData;
    Ref<HousePin> _housePin;
    Ref<HintBubbleMessage> _bubbleMessage;
    Ref<AnalyticsService> _analyticsService;
    // Owned here and disposed of in OnDestroy; the pin receives only a reference to it.
    Owned<TimerModel> _timer;
    HouseStatus _status = HouseStatus::Close;
    bool _isVisibleForTutorial = false;
};

} // namespace Quillmere
