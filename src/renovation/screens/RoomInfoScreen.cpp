/*
 * Shows how far the first room of the selected home is built, together with the home's name and
 * the chest for completing the house. The values are read anew on each showing, so nothing has to
 * be kept in step while the screen is hidden. Both buttons lead back to the previous screen.
 */
#include "renovation/screens/RoomInfoScreen.h"

#include "core/repositories/ConfigRepository.h"
#include "core/repositories/RepositoryBase.h"
#include "economy/chests/ChestsConfig.h"
#include "engine/platform/Localization.h"
#include "renovation/HomeConfig.h"
#include "renovation/HouseBalance.h"
#include "renovation/Renovation.h"
#include "ui/GUIController.h"

#include <algorithm>
#include <cmath>

namespace Quillmere {

void RoomInfoScreen::Describe(TypeBuilder& type) {
    FIELDS(type.Base<GUIScreen>(), RoomInfoScreen, _anim, _infoButton, _closeButton, _progressSlider,
           _progressText, _homeNameText, _chestImg)
        .Awaits("Hide", "EndAnimationHide");
}

void RoomInfoScreen::OnScreenCreated() {
    _infoButton->clicked.Add(this, &RoomInfoScreen::OnCloseClick);
    _closeButton->clicked.Add(this, &RoomInfoScreen::OnCloseClick);
}

void RoomInfoScreen::UpdateUI() {
    auto renovation = Renovation::Instance();
    const auto& items = renovation->SelectedHome()->Rooms.front()->RoomItems;
    auto built = std::ranges::count_if(items, [](const auto& item) { return item->IsBuilded; });
    auto home = renovation->GetHomeConfig();
    // The total comes from the configuration, while the built ones are counted among the items of
    // the selected home.
    std::size_t total = home->RoomArt(0)->GetInformationItems().size();
    // Five built of eight give 0.625 on the slider, and 62.5 is printed as 62. A configuration
    // without items gives 0 instead of a division by zero.
    float part = total == 0 ? 0 : static_cast<float>(built) / static_cast<float>(total);
    _progressSlider->SetValue(part);
    _progressText->text = Localization::Format("percent", std::lrint(part * 100)); // a half to the even one
    auto chest = renovation->GetHouseBalance(renovation->CurrentHomeIndex())->CompleteHouseChest();
    // A chest without a look of its own leaves the picture as it was.
    if (auto look = RepositoryBase::ConfigRepository().Chests->GetChestsUI()->GetChestUI(chest))
        _chestImg->sprite = look->Icon();
    _homeNameText->text = home->HomeName();
}

void RoomInfoScreen::OnCloseClick() { GUIController::Instance()->ExitToPreviousScreen(this, false); }

} // namespace Quillmere
