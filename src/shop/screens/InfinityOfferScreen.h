#pragma once

#include "core/data/OfferRecords.h"
#include "economy/rewards/RewardBoxContainer.h"
#include "shop/screens/InfinityRewardPack.h"
#include "ui/GUIScreen.h"

namespace Quillmere {

// The infinity offer: some packs of its chain, of which the first can be taken. The others then move up, and
// the next one comes.
class InfinityOfferScreen : public GUIScreen, public IScreenWithHiddenUI {
public:
    static void Describe(TypeBuilder& type);

    void HideUI(bool isHideTopBar) override;
    void ShowUI(bool isShowTopBar, Action endShowAction) override;
    void EndShowUI() override { SetCanUseButton(true); }
    void PlayShowUISound() override;
    void PlayHideUISound() override;

protected:
    void OnScreenCreated() override;
    void OnShow() override;
    void OnHide() override;

private:
    static constexpr float _TIME_MOVE = 0.4f;
    static constexpr float _MEDIUM_SCREEN_RATIO = 2.05f, _MEDIUM_UI_SCALE = 0.9f, _SMALL_UI_SCALE = 0.8f;

    Routine ShowAsync();
    Routine UpdateTimer();
    Task<> OnCloseButtonClicked();

    void PrepareIteration();
    int WrapIndex(int packIndex); // a place beyond the end is in a later pass
    void LoadPacks();
    Task<> MovePacks();
    void Slide(const Ref<InfinityRewardPack>& pack, const Ref<Object>& to) const;
    void AddPack(int packIndex, bool isPayer, bool isAvailable, const Ref<Object>& place);
    void ClearPacks();
    Shared<Sprite> GetColorByType(OfferColor color) const;

    void TryGetPack(Ref<InfinityRewardPack> pack);
    void GivePack(const Ref<InfinityRewardPack>& pack);
    void ShowBox(const Ref<InfinityRewardPack>& pack, const Shared<RewardBox>& rewards);
    void GiveFreePack(const Ref<InfinityRewardPack>& pack, const RewardBox& rewards);
    void OnExitFromRewardContainer();

    Ref<Animator> _anim;
    Ref<Button> _closeButton;
    Ref<InfinityRewardPack> _rewardPackPrefab;
    Ref<Object> _rewardPacksContainer, _createDot, _destroyDot;
    std::vector<Ref<Object>> _standartDots;
    Ref<RewardBoxContainer> _rewardBoxContainer;
    Shared<Sprite> _fieldViolet, _fieldBlue, _fieldYellow;
    Ref<Text> _timerText;

    std::vector<Ref<InfinityRewardPack>> _createdPacks; // in the order of the chain
    Shared<InfinityOffer> _infinityOffer;
    Shared<OffersData> _offersData;
    int iterationIndex = 0; // the pass through the chain to which the latest pack belongs
};

} // namespace Quillmere
