/*
 * Puts the picture and name of the speaker in place and picks the clip that brings them in. Nora
 * has talker_1, while the others share two pictures, chosen by the size flag in the talker config.
 * Who spoke before is not stored: Show reads it from which pictures are switched on, so PutAway
 * also resets that memory.
 */
#include "story/dialogs/DialogTalkers.h"

#include "core/repositories/ConfigRepository.h"
#include "core/repositories/RepositoryBase.h"
#include "core/sound/SoundManager.h"
#include "engine/data/Log.h"
#include "engine/platform/Localization.h"
#include "engine/render/Renderer.h"
#include "story/configs/TalkerInfoConfig.h"

namespace Quillmere {

void DialogTalkers::Describe(TypeBuilder& type) {
    FIELDS(type.Base<Component>(), DialogTalkers, talker_1, talker_2, talkerRightSmall, nameText, anim);
}

void DialogTalkers::PutAway() {
    for (const auto& talker : {talker_1, talker_2, talkerRightSmall}) PutAway(talker);
}

void DialogTalkers::PutAway(const Ref<Talker>& talker) {
    talker->Deactivate();
    talker->Host().SetAnchoredPosition({talker->Host().AnchoredPosition().x, TalkerHiddenY});
}

// They rise from behind the panel and sink again; who is there already only changes their face.
void DialogTalkers::Show(const DialogTalkerInfo& talker) {
    // Both flags are read before the pictures change, as the lines below switch some of them on
    // and off.
    bool isOtherThere = talker_2->Host().IsSwitchedOn() || talkerRightSmall->Host().IsSwitchedOn();
    // True when somebody on the other side has to leave. If Nora speaks twice in a row with nobody
    // opposite, it is false and "ShowNora" plays again.
    bool isTurn = talker.IsNoraWelk() ? isOtherThere : talker_1->Host().IsSwitchedOn();
    SoundManager::PlayEffect(ClipType::Dialog);
    if (talker.IsNoraWelk()) {
        talker_1->SetSprite(talker.talkerSprite);
        // Nora leaves here, so she needs no entry in the config, and the name text keeps the last
        // other speaker.
        return anim->Play(isTurn ? "HideOther" : "ShowNora");
    }
    const auto& talkers = *RepositoryBase::ConfigRepository().Talker;
    auto info = talkers.GetTalkerInformation(talker.talkerType);
    if (!info) Log::Error("There is no talker {}", NameOf(talker.talkerType));
    // Without an entry the name is empty and the speaker gets talker_2, as an unknown one does not
    // count as small.
    std::string name = info ? Localization::Translate(info->talkerNameKey) : "";
    // Who sinks would be seen twice, and so would who changes their face.
    if (!isTurn && name != nameText->text) Renderer::Dissolve(0.15f);
    nameText->text = name;
    bool isSmall = talkers.GetIsTalkerIsSmall(talker.talkerType);
    // Only one of the two may stand there, or a small speaker would share the place with the
    // larger one before them.
    PutAway(isSmall ? talker_2 : talkerRightSmall);
    const auto& shown = isSmall ? talkerRightSmall : talker_2;
    // Only for a picture that is off; one already in view would drop to TalkerHiddenY in the
    // middle of the talk.
    if (!shown->Host().IsSwitchedOn()) PutAway(shown); // clips have moved it along
    shown->SetSprite(talker.talkerSprite);
    shown->Host().SetActive(true);
    anim->Play(isTurn ? "HideNora" : "ShowOther");
}

} // namespace Quillmere
