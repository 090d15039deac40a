/*
 * Keeps the task prices of a chapter as a flat list of entries, which remember the group and task
 * they belong to and report a change through a callback.
 */
#pragma once

#include "core/data/RewardEnums.h"
#include "engine/base/Callback.h"
#include "engine/data/Fields.h"

namespace Quillmere {

ENUM(CostViewType, Normal, Exception, Renovation)

// The prices of a chapter's tasks on one list, for those who balance them.
struct StoryLevelCostConfig : Record {
    struct CostView : Record {
        int _index = 0;
        std::string _name;
        int _cost = 0;
        CostViewType _viewType{};
        int _groupIndex = 0, _taskIndex = 0;
        // Left out of FIELDS, so it has to be attached again to an entry built from described
        // data.
        Callback<int> _changed; // with its index

        static void Describe(TypeBuilder& type) {
            FIELDS(type, CostView, _index, _name, _cost, _viewType, _groupIndex, _taskIndex);
        }
        // Indexes count from 0 and the shown numbers from 1: group 0 shows as 1.
        int VisualGroupIndex() const { return _groupIndex + 1; }
        int VisualTaskIndex() const { return _taskIndex + 1; }
        // The price is stored first, so a listener already reads the new one. It is called even
        // when the price stays the same.
        void SetCost(int cost) {
            _cost = cost;
            _changed(_index);
        }
    };
    int _episodeIndex = 0, _chapterIndex = 0, _chapterCost = 0;
    RewardTypeEnum _priceType = RewardTypeEnum::Tickets;
    std::vector<Shared<CostView>> _costs;
    std::vector<int> _indexesElementsToSave;

    static void Describe(TypeBuilder& type) {
        FIELDS(type, StoryLevelCostConfig, _episodeIndex, _chapterIndex, _chapterCost, _priceType, _costs,
               _indexesElementsToSave);
    }
};

} // namespace Quillmere
