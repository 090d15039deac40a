/*
 * Builds a room in steps that lean on each other: Init keeps the callbacks and the task config,
 * LoadArt hands sprites to the items, Load applies the saved state, and LoadBuildButtons makes
 * buttons for what can be done. An item's place in visualItems ties these together, since its art,
 * saved record and price are looked up by that number. A room still to be cleaned gets one
 * cleaning button instead of item buttons. Payment checks and hints work on the buttons that exist
 * at that moment.
 */
#include "renovation/room/Room.h"

#include "core/ElementAt.h"
#include "core/data/RewardItemInfo.h"
#include "core/repositories/ConfigRepository.h"
#include "core/repositories/RepositoryBase.h"
#include "core/services/GlobalServiceBase.h"
#include "economy/CurrencyService.h"
#include "engine/data/Log.h"
#include "renovation/HomeConfig.h"
#include "renovation/HouseBalance.h"
#include "renovation/Renovation.h"
#include "renovation/room/BuildRoomItemButton.h"
#include "renovation/room/RoomItemWithModules.h"
#include "renovation/screens/RoomScreen.h"
#include "story/configs/TaskConfig.h"
#include "ui/GUIController.h"

#include <algorithm>

namespace Quillmere {

void Room::GenerateInfo::Describe(TypeBuilder& type) {
    FIELDS(type, GenerateInfo, generateItemInfos, roomItemsContainer, roomItemPrefab);
}

void Room::Describe(TypeBuilder& type) {
    FIELDS(type.Base<Component>(), Room, visualItems, buildRoomItemButtonPrefab, buildButtonsContainer,
           backImg, cleanEffectPrefab, _miniGamePhoto, generateInfo, parsingConfig);
}

void Room::Init(ClickAction clickBuildButtonAction, TryUseAction tryUseBuildButtonAction,
                ConfirmAction showTaskConfirmAction) {
    _clickBuildButtonAction = std::move(clickBuildButtonAction);
    _tryUseBuildButtonAction = std::move(tryUseBuildButtonAction);
    _showTaskConfirmAction = std::move(showTaskConfirmAction);
    _taskConfig = RepositoryBase::ConfigRepository().Task;
}

void Room::LoadArt(const Art& itemsInConfig, Shared<Sprite> backNormal, Shared<Sprite> backMess,
                   bool testSetSprites) {
    Log::Info("LoadArt");
    // Sprites are taken once; later calls skip this block and their art is ignored until ClearArt
    // resets the flag.
    if (!_artWasLoaded) {
        TakeArt(itemsInConfig, testSetSprites);
        backNormalSprite = std::move(backNormal);
        backMessSprite = std::move(backMess);
        _artWasLoaded = true;
    }
    if (!testSetSprites && !_currentCleanEffect)
        _currentCleanEffect = Object::Copy(cleanEffectPrefab, &Host());
    Log::Info("Complete LoadArt");
}

void Room::TakeArt(const Art& itemsInConfig, bool testSetSprites) {
    // The shorter list sets the limit: with 10 art entries and 8 items, entries 8 and 9 are not
    // used, and with fewer entries the last items keep what they had.
    for (std::size_t i = 0; i < std::min(itemsInConfig.size(), visualItems.size()); ++i) {
        const auto& art = *itemsInConfig[i];
        const auto& item = visualItems[i];
        if (!item) continue;
        item->SetItemType(art.ItemType());
        item->SetVariants(art);
        if (testSetSprites) item->SetSprite(ElementAt(item->OwnVariants(), 0));
        if (art.UseSmartPositions()) item->ButtonPos()->SetLocalPosition(art.SmartPosition());
        if (art.UseConfirmOffset()) item->SetConfirmOffset(art.ConfirmOffset());
    }
}

void Room::Load(int homeIndex, int roomIndex) {
    // Set first, because UpdateBack below looks up the cleaned state by this index.
    _roomIndex = roomIndex;
    for (int i = 0; const auto& item : visualItems) {
        Shared<Renovation::RoomItemData> saved;
        bool isKnown = Renovation::Instance()->TryGetBuildedRoomItem(homeIndex, roomIndex, i, saved);
        // The record is read only when the lookup succeeded; otherwise the item starts as not
        // built, with variant 0.
        if (item) item->Init(roomIndex, i, isKnown && saved->IsBuilded, isKnown ? saved->VariantIndex : 0);
        // Empty slots are counted too, so the items after a gap still match their saved numbers.
        ++i;
    }
    UpdateBack();
    if (_currentCleanEffect) _currentCleanEffect->Stop();
    UpdateDrawingOrder();
}

// Items lie over each other as they stand in the room, whatever is put between them.
Task<> Room::UpdateDrawingOrder() {
    std::vector<Ref<Canvas>> canvases;
    auto take = [&canvases](VisualRoomItem& item) {
        canvases.push_back(item.GetCanvas());
        // The drawing order follows the place among siblings: an item at place 3 gets order 8.
        // Moving an item in the hierarchy therefore changes what it covers after the next Load.
        canvases.back()->order = item.Host().SiblingIndex() + 5;
    };
    for (const auto& item : visualItems) {
        if (!item) continue;
        take(*item);
        if (auto whole = item.As<RoomItemWithModules>())
            for (const auto& module : whole->Modules()) take(*module);
    }
    co_await Seconds(0.1);
    // A canvas may have been destroyed during the wait, so each one is checked again before it is
    // touched.
    for (const auto& canvas : canvases)
        if (canvas) canvas->overrideSorting = true;
}

void Room::UpdateBack() {
    auto renovation = Renovation::Instance();
    backImg->sprite =
        renovation->IsRoomClean(renovation->SelectHomeIndex, _roomIndex) ? backNormalSprite : backMessSprite;
}

Task<> Room::UpdateBackAfterClean(int delay) {
    // Dividing by 1000.0 keeps the fraction: a delay of 1500 waits 1.5 seconds, where whole-number
    // division would give 1. A delay of 0 skips the wait.
    if (delay > 0) co_await Seconds(delay / 1000.0);
    UpdateBack();
    TryShowPhotoForMiniGame();
}

void Room::TryShowPhotoForMiniGame() {
    if (!_miniGamePhoto) return;
    Log::Info("TryShowPhotoForMiniGame");
    bool isTaken = Renovation::Instance()->IsMiniGamePhotoTaken();
    // Shown once room 0 of home 0 is clean and until the photo is taken, whichever home this room
    // belongs to.
    _miniGamePhoto->SetActive(Renovation::Instance()->IsRoomClean(0, 0) && !isTaken);
}

void Room::LoadBuildButtons() {
    Log::Info("Room: Load BuildButtons");
    // Old buttons go before the checks below, so a call that returns early leaves the room without
    // buttons rather than with outdated ones.
    ClearBuildButtons();
    auto renovation = Renovation::Instance();
    int home = renovation->CurrentHomeIndex();
    auto screen = GUIController::Instance()->FoundScreen<RoomScreen>();
    // Buttons belong to the first room of the home in progress; looking at another room or an
    // earlier home gives none.
    if (screen->OpenRoomIndex() != 0 || home != renovation->SelectHomeIndex) return;
    if (renovation->IsRoomClean(home, 0)) {
        // The limit counts buttons made, not tasks seen. With six active tasks of which one is
        // skipped as already built, the next four still fill the four places.
        for (const auto& task : renovation->GetActiveTasksInCurrentHome())
            if (buildItemButtons.size() < MaxBuildButtons) AddBuildButton(*task);
    } else {
        AddCleanButton();
    }
    // Item buttons are created at their item's mark to get their place from it, and are gathered
    // under the common container only when the list is complete.
    MoveAllBuildButtonsToContainer();
}

Ref<BuildRoomItemButton> Room::CreateButton(const Ref<Object>& parent) {
    auto button = Object::Copy(buildRoomItemButtonPrefab, parent);
    button->Host().SetLocalPosition({});
    button->Host().SetActive(true);
    return buildItemButtons.emplace_back(button);
}

void Room::AddBuildButton(const RoomItemsInfo& task) {
    int index = static_cast<int>(task.ItemIndex());
    auto item = ElementAt(visualItems, index);
    auto house = Renovation::Instance()->GetHouseBalance(Renovation::Instance()->CurrentHomeIndex());
    auto balance = house ? house->GetBuildItemBalance(index) : Shared<BuildItemBalance>();
    // A task is passed over quietly when its item is missing or built, or when it has no balance
    // entry. This has to precede CreateButton, which adds to the button list at once.
    if (!item || item->IsBuilded() || !balance) return;
    auto price = balance->CostInfo();
    auto button = CreateButton(item->ButtonPos());
    item->ActivateAndHideImage();
    item->Init(task.GetDialog());
    button->Init(item, false, index, price->rewardType, price->rewardValue, task.NameKey(), false,
                 task.ActionIcon(), _taskConfig->GetSpriteByRewardType(price->rewardType),
                 _clickBuildButtonAction, _tryUseBuildButtonAction, _showTaskConfirmAction);
}

void Room::AddCleanButton() {
    Log::Info("Можно сделать уборку");
    auto renovation = Renovation::Instance();
    int home = renovation->CurrentHomeIndex();
    auto art = renovation->GetHomeConfig(home)->RoomArt(0);
    _clearDialogInfo = art->CleanDialogInfo();
    auto price = renovation->GetHouseBalance(home)->CleanCost();
    // The cleaning has no item, so it passes an empty reference and index -1. The tutorial arrow
    // is requested only in home 0.
    CreateButton(buildButtonsContainer)
        ->Init({}, true, -1, price->rewardType, price->rewardValue, art->CleanNameKey(),
               renovation->SelectHomeIndex == 0, _taskConfig->_clearSprite,
               _taskConfig->GetSpriteByRewardType(price->rewardType), _clickBuildButtonAction,
               _tryUseBuildButtonAction, _showTaskConfirmAction);
}

void Room::MoveAllBuildButtonsToContainer() {
    if (!buildButtonsContainer) return;
    for (const auto& button : buildItemButtons) button->Host().SetParent(buildButtonsContainer);
}

void Room::ClearBuildButtons() {
    Log::Info("ClearBuildButtons");
    // The flight walks over these buttons, so it is stopped before they are destroyed.
    _flyBuildCoroution.Stop();
    // The list is emptied before the first button is destroyed, so code that reads it meanwhile
    // finds no dying buttons.
    for (const auto& button : std::exchange(buildItemButtons, {}))
        if (button) button->Host().Destroy();
}

void Room::PlayFlyButtons() {
    _flyBuildCoroution.Stop();
    _flyBuildCoroution = FlyButtons();
}

Routine Room::FlyButtons() {
    Log::Info("StartFlyBuildButtons");
    // Works on a copy, because the list can be cleared or refilled during the waits. Four buttons
    // take off at 0, 0.5, 1 and 1.5 seconds.
    for (const auto& button : std::vector(buildItemButtons)) {
        if (button) button->StartFly();
        co_await Seconds(0.5);
    }
}

void Room::ShowBuildButtons() {
    for (const auto& button : buildItemButtons) button->Show();
}
void Room::HideBuildButtons() {
    for (const auto& button : buildItemButtons) button->Hide();
}

static bool CanPay(const Ref<BuildRoomItemButton>& button) {
    return Service<CurrencyService>()->CanSpentCurrency(button->CurrencyType(), button->Cost());
}

bool Room::IsEnoughCurrencyToAnyActiveTask() const { return std::ranges::any_of(buildItemButtons, CanPay); }

Routine Room::ShowSmartHint(bool canShowArrow, float period) {
    // The first payable button in list order gets the hint; if none can be paid, an empty routine
    // is returned.
    auto button = std::ranges::find_if(buildItemButtons, CanPay);
    return button == buildItemButtons.end() ? Routine() : (*button)->ShowSmartHint(canShowArrow, period);
}

void Room::StopSmartHint() {
    // The hinted button is not remembered, so the stop goes to each one.
    for (const auto& button : buildItemButtons) button->StopSmartHint();
}

bool Room::IsRoomComplete() const {
    // Empty slots count as built, so a gap in the list can't keep a room from being complete. The
    // cleaning is not considered here.
    return std::ranges::all_of(visualItems, [](auto& item) { return !item || item->IsBuilded(); });
}

void Room::ClearArt() {
    Log::Info("ClearArt");
    // Lets the next LoadArt take art again; without this reset the room would stay without
    // sprites.
    _artWasLoaded = false;
    for (const auto& item : visualItems)
        if (item) item->ClearVariants();
    if (_currentCleanEffect) _currentCleanEffect->Host().Destroy();
    _currentCleanEffect = {};
    backMessSprite = backNormalSprite = backImg->sprite = {};
}

} // namespace Quillmere
