#pragma once

#include "core/Quillmere.h"
#include "engine/render/Sprite.h"
#include "story/dialogs/TalkerTypeEnum.h"

namespace Quillmere {

// The faces of one who speaks, by mood, from which authors choose.
struct TalkerInfo : Record {
    struct TalkerEmotion {
        std::string TalkerTag;
        Shared<Sprite> TalkerSprite;
        static void Describe(TypeBuilder& type) { FIELDS(type, TalkerEmotion, TalkerTag, TalkerSprite); }
    };
    TalkerTypeEnum TalkerType{};
    std::vector<TalkerEmotion> TalkerEmotions;

    static void Describe(TypeBuilder& type) { FIELDS(type, TalkerInfo, TalkerType, TalkerEmotions); }
    // The first one when there is no such mood.
    Shared<Sprite> GetEmotionSprite(const std::string& emotionTag) const {
        for (const auto& emotion : TalkerEmotions)
            if (emotion.TalkerTag == emotionTag) return emotion.TalkerSprite;
        return TalkerEmotions.empty() ? Shared<Sprite>() : TalkerEmotions.front().TalkerSprite;
    }
};

} // namespace Quillmere
