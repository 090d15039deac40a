/*
 * Passes a typed number on with its field's kind; text without a number from WholeNumber is
 * ignored.
 */
#include "constructor/story/StorySettingSearch.h"

#include "constructor/WholeNumber.h"

namespace Quillmere {

void StorySettingSearch::OnUpdateValue() {
    if (auto number = WholeNumber(InputField()->text)) _storyInputValueUpdateAction(_searchType, *number);
}

} // namespace Quillmere
