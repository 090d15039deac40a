#pragma once

#include "core/data/RewardBox.h"
#include "core/data/RewardBoxType.h"
#include "economy/rewards/RewardFlight.h"
#include "economy/rewards/UiRewardItem.h"
#include "engine/ui/Button.h"

namespace Quillmere {

class ChestRewardPanel;
class PlayGameButton;
class RewardPackage;
class TopBar;
class UiRewardBox;

// The gift that every reward screen embeds: a box that opens, its contents, and their flight to where they
// are counted. Init says what is in it, Show lets it appear; the exit action runs when all has been paid.
class RewardBoxContainer : public Component {
public:
    Event<> RewardBoxOpened, RewardClaimed;

    static void Describe(TypeBuilder& type);

    // Earned; `source` is its name in analytics.
    void Init(const Shared<RewardBox>& reward, const std::string& source, const std::string& descriptionKey);
    // Bought, with or without contents.
    void Init(const std::string& productId, const Shared<RewardBox>& reward, const std::string& source);
    void Init(const std::string& productId, const std::string& source);

    void Show(RewardBoxType boxType, Action exitAction,
              TypeOpenBox typeOpenBox = TypeOpenBox::TapOpenBox_AutoFly) {
        Show(boxType, std::move(exitAction), {}, {1, 1}, typeOpenBox, true, true);
    }
    // It flies in from `startFlyBoxPos`, when there is one.
    void Show(RewardBoxType boxType, Action exitAction, const Ref<Object>& startFlyBoxPos,
              Vector2 startFlyBoxScale, TypeOpenBox typeOpenBox, bool useExplosionEffect,
              bool useStandartContinueButton);
    void ShowWithoutBox(Action exitAction, bool useStandartContinueButton);

    void CompleteButtonClick(); // opens the box, or claims what is in it
    void GiveReward();
    void MultiplyReward(int multiplier);
    // Pays what is in it, for who marks now why it was given; opening and claiming only show it then.
    void GrantNow();
    void SetGranted() { _isGranted = true; } // it was paid elsewhere
    Shared<RewardBox> CurrentRewardBox() const { return CloneOf(_currentRewardBox); }
    void Exit();

    // Steps of the clip in which a chest joins the others.
    void UpdateChestBadge();
    void PlayFlySoundForChest();
    void PlayAddChestSound();

protected:
    void OnCreate() override;
    void OnDisable() override;

private:
    static constexpr float _TIME_WAIT_FOR_AUTO_HIDE_BOX = 1.5f, _TIME_FLY_BOX = 0.8f;
    static constexpr float _TIME_SHOW_REWARD_ITEMS_AFTER_MANUAL_OPEN = 1;
    static constexpr std::size_t _MAX_REWARD_ITEMS_IN_GROUP = 3;

    bool IsChest() const { return _currentBoxType == RewardBoxType::Chest; }
    void Begin(Action exitAction, bool useStandartContinueButton);
    void PlayShowSounds();
    void ShowNewChestScreen();
    void ShowChestPanel(ChestType chestType);

    Ref<UiRewardBox> BoxTemplate() const;
    void ShowBox(const Ref<Object>& startFlyBoxPos, Vector2 startFlyBoxScale);
    void DestroyBox();
    Task<> AnimateHideBox();
    void EndHideBox();
    void OpenByTap();
    Task<> ManualOpenBox();
    void ShowContinueButton() { _startFlyButton->Host().SetActive(_useStandartContinueButton); }
    void ShowExplosion() { _explosionEffectObject->SetActive(_useExplosionEffect); }

    Task<> UpdateRewardUi(float timeWait);
    void LayOutRewards();
    void HideRewards();

    void Pay(int times);
    void GrantItems();
    RewardPackage MakePackage() const;
    Ref<Object> PlaceOf(RewardTypeEnum type) const;
    Ref<Object> ShowPlayButton() const;
    Task<> AnimateHideTopBar();
    void Clear();

    Ref<Animator> _anim, _playButtonAnimator;
    Ref<Text> _descriptionText, _titleText;
    Ref<ChestRewardPanel> _chestRewardPanel;
    Ref<Object> _boxParent, _centerTran, _explosionEffectObject, _playButtonContainer;
    Ref<UiRewardBox> _boxPrefabStandart, _boxPrefabRed, _boxPrefabGreen, _boxPrefabBlue;
    std::vector<Ref<Object>> _rewardGroups;
    std::vector<Ref<UiRewardItem>> _uiRewardItems;
    Ref<PlayGameButton> _playGameButton;
    Ref<TopBar> _topBar;
    Ref<Button> _startFlyButton;

    std::vector<Ref<UiRewardItem>> _activeUiRewardItems;
    Shared<RewardBox> _currentRewardBox;
    Ref<UiRewardBox> _createdUiRewardBox;
    RewardBoxType _currentBoxType{};
    EconomicOperation _economicOperation = EconomicOperation::Earned;
    TypeOpenBox _currentOpenBoxType = TypeOpenBox::TapOpenBox_AutoFly;
    Action _exitAction, _updateChestBadgeAction;
    std::string _source, _productId;
    RewardFlight _flight;
    bool _isGranted = false;
    bool _isUpdatedChestBadge = false, _useExplosionEffect = true;
    bool _secondActivateFlyButton = false; // the next tap grants
    bool _useStandartContinueButton = true;
};

} // namespace Quillmere
