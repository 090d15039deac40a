/*
 * Shows a single task row, filled by its owner and measured by it for the layout.
 */
#pragma once

#include "core/Quillmere.h"
#include "engine/ui/Image.h"
#include "engine/ui/Text.h"

namespace Quillmere {

// A task below the line of its chapter.
class JournalEpisodeSubtask : public Component {
public:
    static void Describe(TypeBuilder& type) {
        FIELDS(type.Base<Component>(), JournalEpisodeSubtask, itemImage, descriptionText, iconComplete,
               currentRectTransform);
    }
    // The description is shown as it is.
    void Init(const Shared<Sprite>& itemSprite, const std::string& descriptionKeyLocalization,
              bool isComplete) {
        // Empty arguments leave what the row already shows, so a reused row would keep its old
        // picture or text.
        if (itemSprite) itemImage->sprite = itemSprite;
        if (!descriptionKeyLocalization.empty()) descriptionText->text = descriptionKeyLocalization;
        // The mark is optional; the row works without one.
        if (iconComplete) iconComplete->SetActive(isComplete);
    }
    // JournalEpisodeTask reads the first row's height from this object to size the whole panel.
    Ref<Object> GetCurrentRectTransform() const { return currentRectTransform; }

private:
    Ref<Image> itemImage;
    Ref<Text> descriptionText;
    Ref<Object> iconComplete, currentRectTransform;
};

} // namespace Quillmere
