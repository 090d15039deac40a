/*
 * Maps a type of speaker to the file, name key and size flag that go with it. Lookups walk the
 * list from the front, so of two entries with the same type the first wins.
 */
#pragma once

#include "core/Quillmere.h"
#include "story/dialogs/TalkerTypeEnum.h"

namespace Quillmere {

struct TalkerInformation : Record {
    TalkerTypeEnum talkerType{};
    std::string talkerFileName, talkerNameKey;
    bool talkerSmall = false; // drawn lower than the others

    static void Describe(TypeBuilder& type) {
        FIELDS(type, TalkerInformation, talkerType, talkerFileName, talkerNameKey, talkerSmall);
    }
    bool IsNoraWelk() const { return talkerType == TalkerTypeEnum::NoraWelk; }
};

// Who speaks in the story.
class TalkerInfoConfig : public Record {
public:
    std::vector<Shared<TalkerInformation>> _talkerInformations;

    static void Describe(TypeBuilder& type) { FIELDS(type, TalkerInfoConfig, _talkerInformations); }
    Shared<TalkerInformation> GetTalkerInformation(TalkerTypeEnum type) const {
        for (const auto& one : _talkerInformations)
            if (one->talkerType == type) return one;
        return {};
    }
    // A type without an entry counts as not small, so callers need no check of their own before
    // asking.
    bool GetIsTalkerIsSmall(TalkerTypeEnum type) const {
        auto talker = GetTalkerInformation(type);
        return talker && talker->talkerSmall;
    }
};

} // namespace Quillmere
