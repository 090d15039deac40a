/*
 * Keeps the looks of chests apart from their rules: for each size the sprites, the text keys and
 * the template of the box that opens. ChestsUI holds the entries and finds one by size, and the
 * shop screen takes its icon and name from there.
 */
#pragma once

#include "core/data/RewardEnums.h"
#include "engine/data/ValueType.h"
#include "engine/render/Sprite.h"

#include <string>

namespace Quillmere {

// Declared only, since just a Ref is held here; the .cpp file includes the whole type before it
// describes the fields.
class UiRewardBox;

// Pictures and texts of one size of chest.
struct ChestUIItem : Record {
    static void Describe(TypeBuilder& type);
    Quillmere::ChestType ChestType() const { return _chestType; }
    Ref<UiRewardBox> RewardBoxSpine() const { return _rewardBoxSpine; } // the template of the one that opens
    Shared<Sprite> Icon() const { return _icon; }
    Shared<Sprite> StandIcon() const { return _standIcon; }
    Shared<Sprite> BodyIcon() const { return _bodyIcon; }
    Shared<Sprite> CoverIcon() const { return _coverIcon; }
    const std::string& TutorialTimerOpen() const { return _tutorialTimerOpen; } // of the first chest of all
    // A key and not the text itself: it goes through Localization::Translate before it is shown.
    const std::string& ChestNameKey() const { return _chestNameKey; }
    const std::string& ChestNameRewardKey() const { return _chestNameRewardKey; }
    const std::string& ReceiveDescriptionKey() const { return _receiveDescriptionKey; }
    const std::string& TimeLabelKey() const { return _timeLabelKey; }

private:
    Quillmere::ChestType _chestType{};
    Ref<UiRewardBox> _rewardBoxSpine;
    Shared<Sprite> _icon, _standIcon, _bodyIcon, _coverIcon;
    std::string _tutorialTimerOpen = "3s";
    std::string _chestNameKey, _chestNameRewardKey, _receiveDescriptionKey, _timeLabelKey;
};

struct ChestsUI : Record {
    static void Describe(TypeBuilder& type);
    const Array<Shared<ChestUIItem>>& ChestUIItems() const { return _chestUIItems; }
    Shared<ChestUIItem> GetChestUI(ChestType type) const; // the first of that size, or none

private:
    Array<Shared<ChestUIItem>> _chestUIItems;
};

} // namespace Quillmere
