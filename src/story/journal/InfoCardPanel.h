/*
 * Shows the name, text and picture of a card in a panel. SetInfo fills the widgets, Open activates
 * the object, and Close starts the Disappearance animation, to which Describe ties Exit.
 */
#pragma once

#include "core/configs/SharedConfigs.h"
#include "engine/animation/Animator.h"
#include "engine/platform/Localization.h"
#include "engine/ui/Button.h"
#include "engine/ui/Image.h"
#include "engine/ui/Text.h"

namespace Quillmere {

// Shows one card of a collection.
class InfoCardPanel : public Component {
public:
    static void Describe(TypeBuilder& type) {
        FIELDS(type.Base<Component>(), InfoCardPanel, continueBtn, anim, nameText, infoText, cardImage,
               actualArtifactInfo)
            .Method("Exit", &InfoCardPanel::Exit)
            .Awaits("Disappearance", "Exit");
    }
    // Takes texts ready to show, since nothing is translated here. It should come before Open,
    // which only activates the object and would show the previous card.
    void SetInfo(const std::string& name, const std::string& info, const Shared<Sprite>& cardSprite) {
        nameText->text = name;
        infoText->text = info;
        cardImage->sprite = cardSprite;
    }
    void Open() { Host().SetActive(true); }
    void Close() { anim->SetTrigger("Disappearance"); }
    void Exit() { Host().SetActive(false); }
    // One key that is not empty is enough. The answer depends on actualArtifactInfo alone, which
    // SetInfo does not touch.
    bool IsNeedShow() const {
        return actualArtifactInfo && (!actualArtifactInfo->ArtifactNameKey.empty() ||
                                      !actualArtifactInfo->ArtifactDescriptionKey.empty());
    }
    static std::string GetTranslation(const std::string& key) { return Localization::Translate(key); }

protected:
    void OnStart() override { continueBtn->clicked.Add(this, &InfoCardPanel::Close); }

private:
    Ref<Button> continueBtn;
    Ref<Animator> anim;
    Ref<Text> nameText, infoText;
    Ref<Image> cardImage;
    Shared<ArtifactInfo> actualArtifactInfo;
};

} // namespace Quillmere
