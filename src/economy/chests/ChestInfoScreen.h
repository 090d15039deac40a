#pragma once

#include "economy/chests/ChestItemRewardInfo.h"
#include "economy/chests/ChestsBalance.h"
#include "engine/ui/CanvasGroup.h"

namespace Quillmere {

// The panel of the chests screen that tells what a chest can hold.
class ChestInfoScreen : public Component {
public:
    static void Describe(TypeBuilder& type);
    Task<> Show();
    Task<> Hide();
    void SetAllChestsInfo(ChestType chestType);
    void SetChestInfo(); // of its own size

private:
    static constexpr const char* CHEST_EXTRA_INFO_KEY = "info.chest.extra_reward";
    using Rows = std::vector<Ref<ChestItemRewardInfo>>;

    // How many kinds of reward they show.
    static std::size_t FillRows(const Rows& rows, const ChestsBalance::ChestRewards& rewards);

    float _shownDuration = 0.2f;
    Ref<Text> _chestNameTitle, _chestRecieveDescription, _chestMainInfo, _chestExtraInfo;
    Ref<Image> _chestImage, _chestStand;
    Ref<CanvasGroup> _canvasGroup;
    Rows _itemInfo, _extraItemsInfo;
    ChestType _chestType{};
};

} // namespace Quillmere
