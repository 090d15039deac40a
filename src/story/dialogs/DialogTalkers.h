#pragma once

#include "engine/animation/Animator.h"
#include "engine/ui/Text.h"
#include "story/dialogs/Dialog.h"
#include "story/dialogs/Talker.h"

namespace Quillmere {

// The pictures of those who speak in a dialog: Nora on the left, the others on the right.
class DialogTalkers : public Component {
public:
    static void Describe(TypeBuilder& type);
    void Show(const DialogTalkerInfo& talker);
    void PutAway();

private:
    static constexpr float TalkerHiddenY = -1100;

    static void PutAway(const Ref<Talker>& talker);

    Ref<Talker> talker_1, talker_2, talkerRightSmall; // the heroine; others, by their size
    Ref<Text> nameText;
    Ref<Animator> anim;
};

} // namespace Quillmere
