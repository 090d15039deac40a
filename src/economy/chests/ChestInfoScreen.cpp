/*
 * Fills and fades the panel that describes one kind of chest. SetAllChestsInfo stores the kind,
 * then SetChestInfo takes its looks and balance from the config repository and spreads them over
 * images, texts and two sets of reward rows. FillRows serves both sets, and the number of distinct
 * kinds it returns decides the wording for the main rewards. Show and Hide deal with visibility
 * alone, so the contents have to be set separately.
 */
#include "economy/chests/ChestInfoScreen.h"

#include "core/configs/SharedConfigs.h"
#include "core/repositories/ConfigRepository.h"
#include "core/repositories/RepositoryBase.h"
#include "economy/chests/ChestsConfig.h"
#include "engine/animation/Tween.h"
#include "engine/data/Log.h"
#include "engine/platform/Localization.h"

#include <algorithm>

namespace Quillmere {

void ChestInfoScreen::Describe(TypeBuilder& type) {
    FIELDS(type.Base<Component>(), ChestInfoScreen, _shownDuration, _chestNameTitle, _chestRecieveDescription,
           _chestMainInfo, _chestExtraInfo, _chestImage, _chestStand, _canvasGroup, _itemInfo,
           _extraItemsInfo, _chestType);
}

Task<> ChestInfoScreen::Show() {
    Log::Info("Show");
    Host().SetActive(true);
    _canvasGroup->alpha = 0;
    // Input stays off until the fade is over, so a half visible panel takes no taps.
    _canvasGroup->interactable = false;
    co_await Tween::Fade(_canvasGroup, 1, _shownDuration);
    _canvasGroup->interactable = true;
}

Task<> ChestInfoScreen::Hide() {
    Log::Info("Animate Hide");
    _canvasGroup->interactable = false;
    co_await Tween::Fade(_canvasGroup, 0, _shownDuration);
    // Comes after the fade, because switching the host off earlier would cut the animation short.
    Host().SetActive(false);
}

void ChestInfoScreen::SetAllChestsInfo(ChestType chestType) {
    _chestType = chestType;
    SetChestInfo();
}

// One reward of a chest is a main one.
static std::string ExtraRewardsCount(const ChestsBalance::ChestItemBalance& balance) {
    // Each count includes the main reward, so counts of 2 and 4 read as "1-3" extras and a lone
    // count of 3 as "2". With no counts the text is "0".
    const auto& counts = balance.RewardCountSettings();
    if (counts.empty()) return ChestItemRewardInfo::AmountText(0, 0);
    auto [least, most] = std::ranges::minmax(counts, {}, &ChestsBalance::RewardsCountSettings::RewardsCount);
    return ChestItemRewardInfo::AmountText(least.RewardsCount() - 1, most.RewardsCount() - 1);
}

void ChestInfoScreen::SetChestInfo() {
    const auto& chests = RepositoryBase::ConfigRepository().Chests;
    auto looks = chests->GetChestsUI()->GetChestUI(_chestType);
    _chestImage->sprite = looks->Icon();
    _chestStand->sprite = looks->StandIcon();
    _chestNameTitle->text = Localization::Translate(looks->ChestNameKey());
    _chestRecieveDescription->text = Localization::Translate(looks->ReceiveDescriptionKey());
    auto balance = chests->GetChestsBalance()->GetItemBalance(_chestType);
    bool isOneOfMany = FillRows(_itemInfo, balance->MainRewards()) > 1;
    _chestMainInfo->text = Localization::Translate(isOneOfMany ? "info.chest.one_of" : "info.chest.always");
    FillRows(_extraItemsInfo, balance->AdditionalRewards());
    _chestExtraInfo->text = Localization::Format(CHEST_EXTRA_INFO_KEY, ExtraRewardsCount(*balance));
}

// Each kind once, from its smallest amount to its largest.
std::size_t ChestInfoScreen::FillRows(const Rows& rows, const ChestsBalance::ChestRewards& rewards) {
    struct Range {
        RewardTypeEnum type;
        int least, most;
    };
    // Kinds keep the order in which they first appear: 50 coins, 5 diamonds and 100 coins become
    // two ranges, 50 to 100 and 5 to 5.
    std::vector<Range> ranges;
    for (const auto& item : rewards.RewardItems()) {
        int value = item.RewardValue();
        auto known = std::ranges::find(ranges, item.RewardType(), &Range::type);
        if (known == ranges.end())
            ranges.push_back({item.RewardType(), value, value});
        else
            *known = {known->type, std::min(known->least, value), std::max(known->most, value)};
    }
    auto sprites = RepositoryBase::ConfigRepository().RewardSprites();
    for (std::size_t i = 0; i < rows.size(); ++i) {
        // SetInfo switches a used row on again, so rows left over from a fuller chest stay hidden.
        rows[i]->Host().SetActive(false);
        if (i < ranges.size())
            rows[i]->SetInfo(sprites->GetRewardSprite(ranges[i].type), ranges[i].least, ranges[i].most);
    }
    return ranges.size();
}

} // namespace Quillmere
