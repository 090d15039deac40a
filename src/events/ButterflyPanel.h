/*
 * Declares the counter panel: what it shows comes from the event and the item record that
 * StartModifier stores, and Disable ends its updates.
 */
#pragma once

#include "core/data/EventRecords.h"
#include "engine/animation/Tween.h"
#include "engine/ui/Image.h"
#include "engine/ui/Text.h"
#include "events/CoreEventsData.h"

namespace Quillmere {

class ButterflyModifier;

// Counts the items of the present stage beside the board.
class ButterflyPanel : public Component {
public:
    static void Describe(TypeBuilder& type);

    void StartModifier(const Shared<Sprite>& sprite, Ref<ButterflyModifier> modifier);
    void UpdateView();
    void Disable();
    void SetActive(bool active) { Host().SetActive(active); }
    Task<> PlayFoundedEffect();
    Ref<Object> GetIconRectTransform() const { return _iconTransform; }

private:
    // Below 1, so the icon shrinks for a moment when an item arrives.
    Vector2 _toScale{0.85f, 0.85f};
    Ref<Image> _icon;
    Ref<Object> _iconTransform, _foundedEffect;
    Ref<Text> _valueText;
    float _scaleDuration = 0.5f;
    // Empty until StartModifier; UpdateView returns early without it.
    Ref<ActiveEventData> _activeEventData;
    Shared<ButterflyData::ButterflyInfo> _butterflyInfo;
    int _itemsCount = 0, _needItems = 0;
    // While it is off, PlayFoundedEffect does nothing, though UpdateView still writes the text.
    bool _isShowing = false;
    Tween _pulse;
    Subscription _received;
};

} // namespace Quillmere
