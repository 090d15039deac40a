#pragma once

#include "engine/render/Sprite.h"
#include "story/dialogs/NodeGraph.h"
#include "story/dialogs/TalkerTypeEnum.h"

namespace Quillmere {

// Who speaks, and how they look while they do.
struct DialogTalkerInfo {
    TalkerTypeEnum talkerType = TalkerTypeEnum::NoraWelk;
    std::string talkerEmotion; // for editors, as the file name
    Shared<Sprite> talkerSprite;
    std::string talkerFileName;

    static void Describe(TypeBuilder& type) {
        FIELDS(type, DialogTalkerInfo, talkerType, talkerEmotion, talkerSprite, talkerFileName);
    }
    bool IsNoraWelk() const { return talkerType == TalkerTypeEnum::NoraWelk; }
};

// What the speaker remembers, shown in a cloud.
struct TalkerMemoryCloud {
    bool _isUse = false;
    Shared<Sprite> _rememberSprite;

    static void Describe(TypeBuilder& type) { FIELDS(type, TalkerMemoryCloud, _isUse, _rememberSprite); }
    bool IsUse() const { return _isUse; }
    const Shared<Sprite>& RememberSprite() const { return _rememberSprite; }
};

// A phrase, and what the player may answer: each answer has a port of its own, such as "enAnswers 0".
struct Dialog : BaseNode {
    std::string answersName = "enAnswers";
    DialogTalkerInfo talkerInfo;
    TalkerMemoryCloud talkerMemoryCloud;
    std::string dialogText;             // its key
    std::vector<std::string> enAnswers; // their keys

    static void Describe(TypeBuilder& type) {
        FIELDS(type.Base<BaseNode>(), Dialog, answersName, talkerInfo, talkerMemoryCloud, dialogText,
               enAnswers);
    }
    std::string AnswerPort(int index) const { return answersName + " " + std::to_string(index); }
};

} // namespace Quillmere
