#pragma once

#include "core/Quillmere.h"
#include "core/data/RewardBox.h"
#include "engine/ui/Button.h"
#include "engine/ui/Image.h"
#include "engine/ui/Slider.h"
#include "engine/ui/Text.h"
#include "ui/InfoPanelCreator.h"

namespace Quillmere {

struct RoomInfo;

// The card of a room: what it brings, and a way into it. For templates that list rooms; no shipped one does.
class RoomInfoView : public Component, public InfoPanelCreator {
public:
    static void Describe(TypeBuilder& type);
    void Init(int homeIndex, int roomIndex, Shared<RoomInfo> roomInfo, int roomNumber,
              Shared<RewardBox> homeReward);
    void InitFakeRoom(Shared<Sprite> roomSprite, const std::string& localizationKey,
                      Shared<RewardBox> fakeReward); // one that is still to come
    void InfoReward();
    void OpenRoom();
    void ActivateTutorial() { _tutorialContainer->SetActive(true); }
    void StopTutorial() { _tutorialContainer->SetActive(false); }
    bool IsUnlock() const { return isUnlock; }
    bool IsComplete() const { return isComplete; }

    void SetRewardInfoForGiftInfoPanel(const Shared<RewardBox>&) override {}

protected:
    void OnStart() override;
    Ref<InfoPanel> GiftInfoPanelTemplate() const override { return _giftInfoPanelPrefab; }
    void OnGiftInfoPanelCreated(InfoPanel& panel, const Ref<Object>& target, int value) override;

private:
    static constexpr const char *_ROOM_NUMBER_KEY = "renovation.room",
                                *_ROOM_REWARD_TEXT_KEY = "renovation.room.reward";

    void UpdateUI();
    void OpenNow();

    Ref<Image> _roomImage;
    Ref<Text> _roomNameText, _progressText;
    Ref<Button> _roomInfoButton, _roomOpenButton;
    Ref<Object> _rewardInfoParent;
    Ref<Slider> _progressSlider;
    Ref<Object> _progressPanel, _completedPanel, _lockPanel;
    Ref<InfoPanel> _giftInfoPanelPrefab;
    Ref<Object> _tutorialContainer;
    float critGiftInfoPanelDistance = 0.9f; // from the middle; beyond it the bubble's field moves inwards

    Shared<RoomInfo> _roomInfo;
    Shared<RewardBox> _homeReward, _fakeRewardBox;
    int _homeIndex = 0, _roomIndex = 0, _roomNumber = 0;
    float _progressValue = 0;
    bool isUnlock = false, isComplete = false;
};

} // namespace Quillmere
