/*
 * Runs the scrolling map of houses: it orders them, focuses the one in work, clears clouds and
 * decides whose pins show. Opening the hub recalculates the opened houses, waits, finds those
 * within the band of the screen and subscribes to scrolling. From then on OnValueChanged moves the
 * two edge indices instead of scanning all houses again. These indices, _houseVisiableStatus and
 * _visiableHouses describe the same state and have to change together. Indices count within
 * _openedHouses, which is the lower end of the sorted _houses, so an index means the same house in
 * both.
 */
#include "renovation/map/HousesMap.h"

#include "core/ElementAt.h"
#include "core/data/Data.h"
#include "core/repositories/ConfigRepository.h"
#include "core/repositories/RepositoryBase.h"
#include "core/save/DataController.h"
#include "engine/objects/World.h"
#include "engine/render/View.h"
#include "renovation/HomeConfig.h"
#include "renovation/Renovation.h"
#include "renovation/map/HousePin.h"
#include "renovation/map/MapHouse.h"
#include "ui/GUIController.h"
#include "ui/screens/MainScreen.h"
#include "ui/tutorial/SmartHintArrow.h"

#include <algorithm>
#include <limits>

namespace Quillmere {

void HousesMap::Describe(TypeBuilder& type) {
    FIELDS(type.Base<Component>(), HousesMap, _smartHintArrowPrefab, _previewClosedHousesCount,
           _percentTopOffset, _percentBottomOffset);
}

void HousesMap::Initialize() {
    _scrollRect = GetDown<ScrollView>();
    _houses = Host().GetAllDown<MapHouse>();
    // The order from the bottom up gives each house its index, and that index selects its home's
    // config and saved data. Moving a house past another on the map therefore changes which home
    // it stands for.
    std::ranges::sort(_houses, {}, [](auto& house) { return house->Host().WorldPosition().y; });
    _backgroundImage = _scrollRect->Get<Image>();
    _renovationData = DataController::Instance()->GetRenovationData();
    _smartHintsConfig = RepositoryBase::ConfigRepository().SmartHints;
    auto hub = GUIController::Instance()->FoundScreen<MainScreen>();
    hub->ContentShown.Add(this, &HousesMap::ShowVisiableHouses);
    hub->ContentHidden.Add(this, &HousesMap::HidePins);
    hub->Opened.Add(this, &HousesMap::OnMainScreenOpened);
    hub->Closed.Add(this, &HousesMap::OnMainScreenClosed);
    for (int i = 0; const auto& house : _houses) {
        house->Initialize();
        house->SetHouse(i, Renovation::Instance()->GetHomeConfig(i));
        // With a preview count of 1, houses 0 and 1 start without a cloud and those from 2 on are
        // covered.
        if (i++ <= _previewClosedHousesCount)
            house->DisableCloud();
        else
            house->EnableCloud();
    }
    OnMainScreenOpened();
}

// The house in work stands between the name of the game and its buttons, as far as the map reaches.
void HousesMap::SetFocusOnLastOpenedHome() {
    auto house = ElementAt(_houses, Renovation::Instance()->CurrentHomeIndex());
    float height = _scrollRect->Host().Size().y, hidden = _scrollRect->content->Size().y - height;
    // Example: a view 1000 high over content of 3000 hides 2000. A house at 1420 gives below =
    // 1420 - 420 = 1000, so the scroll position is 0.5. Houses near either end are clamped to 0 or
    // 1, and content that fits the view stays at 0.
    float below = house ? house->Host().AnchoredPosition().y - _FOCUS_HEIGHT * height : 0;
    _scrollRect->StopGliding();
    _scrollRect->SetPosition({0.5f, hidden > 0 ? std::clamp(below / hidden, 0.0f, 1.0f) : 0});
}

// Each house looks as it is from the first moment; the pins come later, unless the hub leaves again.
Task<> HousesMap::ShowHouses(double wait) {
    SetFocusOnLastOpenedHome();
    CalculateOpenedHouses();
    co_await Seconds(wait);
    auto hub = GUIController::Instance()->FoundScreen<MainScreen>();
    // The hub may have closed during the wait; going on would bring back pins and scrolling that
    // OnMainScreenClosed has just ended.
    if (!hub->IsShowed() || hub->InHidingProcess()) co_return;
    CalculateVisibleHouses();
    _backgroundImage->touchable = true;
    // Dropping the old subscription first keeps a repeated showing from handling each scroll
    // twice.
    _scrolled.Dispose();
    _scrolled = _scrollRect->scrolled.Add(this, &HousesMap::OnValueChanged);
    ShowVisiableHouses();
}

void HousesMap::OnMainScreenClosed() {
    _tutorEnabled = false;
    _backgroundImage->touchable = false;
    _scrolled.Dispose();
    HideStatuses();
}

void HousesMap::OnDisable() {
    StopSmartHint();
    // Renovation and the scroll view are checked because this can run when either is absent.
    if (_scrollRect && World::HasFocus() && Renovation::Instance()) SetFocusOnLastOpenedHome();
}

void HousesMap::Reload() {
    CalculateOpenedHouses();
    CalculateVisibleHouses();
    HideStatuses();
    for (const auto& house : _visiableHouses) house->ShowHouseStatus();
}

void HousesMap::CalculateOpenedHouses() {
    auto renovation = Renovation::Instance();
    // With home 2 in work and a preview of 1 this is 3, so houses 0 to 3 are opened. While
    // renovation is locked there is no preview, and the result is 2. The clamp below keeps the
    // range within both the saved homes and the houses on the map.
    _currentHouseIndex =
        renovation->CurrentHomeIndex() + (renovation->IsRenovationLocked() ? 0 : _previewClosedHousesCount);
    int last = static_cast<int>(std::min(_renovationData->HomesData.size(), _houses.size())) - 1;
    _openedHouses.assign(_houses.begin(), _houses.begin() + std::clamp(_currentHouseIndex, 0, last) + 1);
    for (const auto& house : _openedHouses) {
        house->DisableCloud();
        house->ShowCondition(); // also where its pin does not show
    }
}

bool HousesMap::IsHouseInScreen(float y) const {
    float percent = 100 * y / View::Pixels().y; // the window may have changed
    return _percentBottomOffset <= percent && percent <= 100 - _percentTopOffset;
}

bool HousesMap::IsInBand(const MapHouse& house) const {
    // IsHouseInScreen measures from the bottom, so the screen position is turned over. On a screen
    // 2000 high, y = 500 becomes 1500, or 75 percent, which is inside the band if the top offset
    // is 25 or less.
    return IsHouseInScreen(View::Pixels().y - View::ToScreen(house.Host().WorldPosition()).y);
}

void HousesMap::CalculateVisibleHouses() {
    _visiableHouses.clear();
    _houseVisiableStatus.clear();
    // Starting from the opposite extremes lets the first visible house set both edges.
    _topHouseIndex = std::numeric_limits<int>::min();
    _bottomHouseIndex = std::numeric_limits<int>::max();
    for (int i = 0; const auto& house : _openedHouses) {
        if ((_houseVisiableStatus[i] = IsInBand(*house))) {
            _topHouseIndex = std::max(_topHouseIndex, i);
            _bottomHouseIndex = std::min(_bottomHouseIndex, i);
            _visiableHouses.push_back(house);
        }
        ++i;
    }
    if (_visiableHouses.empty()) _topHouseIndex = _bottomHouseIndex = _currentHouseIndex;
}

void HousesMap::OnValueChanged(Vector2 newPosition) {
    bool movedUp = newPosition.y > _previousScrollPosition.y;
    // The edge that gains a house comes first: the top one when the position grows, the bottom one
    // otherwise. Both are passed by reference, so the call moves the members themselves.
    if (movedUp)
        CalculateHousesStatus(_topHouseIndex, _bottomHouseIndex, movedUp);
    else
        CalculateHousesStatus(_bottomHouseIndex, _topHouseIndex, movedUp);
    _previousScrollPosition = newPosition;
}

// One house may come at the leading edge, and one go at the other.
void HousesMap::CalculateHousesStatus(int& increaseIndex, int& decreaseIndex, bool movedUp) {
    int step = movedUp ? 1 : -1, last = static_cast<int>(_openedHouses.size()) - 1;
    auto trailing = ElementAt(_openedHouses, decreaseIndex);
    int trailingIndex = decreaseIndex;
    if (!ElementAt(_openedHouses, increaseIndex) || !trailing) return;
    // If the edge house is showing, its neighbour is the candidate; if it is not, the edge house
    // itself is tried again. Moving up with edges 1 and 3 tries house 4: once in the band it
    // becomes the top edge, and if house 1 has left the band, the bottom edge becomes 2.
    int candidate = std::clamp(increaseIndex + (_houseVisiableStatus[increaseIndex] ? step : 0), 0, last);
    auto leading = ElementAt(_openedHouses, candidate);
    if (!_houseVisiableStatus[candidate] && IsInBand(*leading)) {
        increaseIndex = candidate;
        _houseVisiableStatus[candidate] = true;
        _visiableHouses.push_back(leading);
        leading->ShowHouseStatus();
    }
    if (!_houseVisiableStatus[trailingIndex] || IsInBand(*trailing)) return;
    trailing->HideHouseStatus();
    std::erase(_visiableHouses, trailing);
    _houseVisiableStatus[trailingIndex] = false;
    decreaseIndex = std::clamp(trailingIndex + step, 0, last);
}

void HousesMap::ShowVisiableHouses() {
    for (const auto& house : _visiableHouses) house->ShowHouseStatus();
    // During the tutorial the first house shows its pin even outside the band. It joins the list
    // so that HideStatuses also reaches it.
    if (_tutorEnabled && std::ranges::find(_visiableHouses, _houses.front()) == _visiableHouses.end()) {
        _houses.front()->ShowHouseStatus();
        _visiableHouses.push_back(_houses.front());
    }
    _pinsShowed = true;
    TryStartHintObservable();
}

void HousesMap::HideStatuses() const {
    for (const auto& house : _visiableHouses) house->HideHouseStatus();
}

void HousesMap::HidePins() {
    HideStatuses();
    _pinsShowed = false;
}

void HousesMap::SetTutorialVisible(bool isTutor) {
    _tutorEnabled = isTutor;
    _houses.front()->SetVisibleForTutorial(isTutor);
}

void HousesMap::SetInteractable(bool isInteractable) { _scrollRect->SetEnabled(isInteractable); }

} // namespace Quillmere
