#pragma once

#include "core/Quillmere.h"
#include "engine/ui/Image.h"
#include "engine/ui/ScrollView.h"

#include <map>

namespace Quillmere {

class MapHouse;
class RenovationData;
class SmartHintArrow;
struct SmartHintsConfig;

// The hub's map of houses. Pins show over those that stand in a band of the screen; while it is scrolled, at
// most one comes and one goes at a time.
class HousesMap : public Component {
public:
    static void Describe(TypeBuilder& type);
    void Initialize(); // once
    void SetFocusOnLastOpenedHome();
    void ShowPins() { ShowVisiableHouses(); }
    void HidePins();
    void FastShowHouses() { ShowHouses(0.2); }
    void Reload(); // after houses changed
    void SetTutorialVisible(bool isTutor);
    void SetInteractable(bool isInteractable);
    bool IsHouseInScreen(float y) const; // in pixels from the bottom

protected:
    void OnFrame() override;
    void OnDisable() override;

private:
    static constexpr float _FOCUS_HEIGHT = 0.42f; // of the screen

    Task<> ShowHouses(double wait);
    void OnMainScreenOpened() { ShowHouses(0.5); }
    void OnMainScreenClosed();
    void OnValueChanged(Vector2 newPosition);

    void CalculateOpenedHouses();
    void CalculateVisibleHouses();
    void CalculateHousesStatus(int& increaseIndex, int& decreaseIndex, bool movedUp);
    void ShowVisiableHouses();
    bool IsInBand(const MapHouse& house) const;
    void HideStatuses() const;

    void TryStartHintObservable();
    void OnCurrentHouseVisibale();
    Ref<MapHouse> FirstOpenHouse() const;
    Task<> SmartHint();
    void StopSmartHint();
    Task<> RemoveArrow(Ref<SmartHintArrow> arrow);

    Ref<SmartHintArrow> _smartHintArrowPrefab;
    int _previewClosedHousesCount = 1; // beyond the house in renovation
    float _percentTopOffset = 0, _percentBottomOffset = 0;

    std::vector<Ref<MapHouse>> _houses, _openedHouses, _visiableHouses; // the lowest first; as they came
    std::map<int, bool> _houseVisiableStatus;                           // by the place among the opened ones
    Ref<ScrollView> _scrollRect;
    Ref<Image> _backgroundImage;
    Shared<RenovationData> _renovationData;
    Shared<SmartHintsConfig> _smartHintsConfig;
    Ref<SmartHintArrow> _smartHintArrow;
    Task<> _smartHint;
    Subscription _scrolled;
    Vector2 _previousScrollPosition;
    int _topHouseIndex = 0, _bottomHouseIndex = 0, _currentHouseIndex = 0;
    bool _pinsShowed = false, _tutorEnabled = false, _hintObservableStarted = false;
};

} // namespace Quillmere
