/*
 * Ties a number field to one of four kinds, so that a single handler can serve several fields and
 * tell them apart by the SearchType it receives. The step buttons are left to the base class.
 */
#pragma once

#include "constructor/letters/SettingSearch.h"

namespace Quillmere {

ENUM(SearchType, Episode, Chapter, Group, Task)

// One of several numbers that together lead to a task.
class StorySettingSearch : public SettingSearch {
public:
    static void Describe(TypeBuilder& type) {
        FIELDS(type.Base<SettingSearch>(), StorySettingSearch, _searchType);
    }
    void Init(Action onPreviousClick, Action onNextClick, Callback<SearchType, int> inputValueUpdateAction) {
        InitButtons(std::move(onPreviousClick), std::move(onNextClick));
        _storyInputValueUpdateAction = std::move(inputValueUpdateAction);
    }

protected:
    void OnUpdateValue() override;

private:
    SearchType _searchType{};
    Callback<SearchType, int> _storyInputValueUpdateAction;
};

} // namespace Quillmere
