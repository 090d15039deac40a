#pragma once

#include "core/Quillmere.h"
#include "engine/data/Enum.h"

namespace Quillmere {

// What the beginning and the end of such a tutorial are counted in.
ENUM(DurationType, GameLevel, Chapters, Episodes)

// A tutorial that comes again every few levels, by itself.
class AutoTutorialConfig : public Record {
public:
    // From its start on, the tutorial comes once in so many levels.
    struct PeriodData {
        int _startIndex = 0;
        DurationType _durationType{};
        int _period = 0;
        static void Describe(TypeBuilder& type);
    };

    bool _useInGame = true;
    std::vector<PeriodData> _periods; // in the order in which they begin
    bool _isLimited = false;
    int _duration = 0; // the last level, chapter or episode, when it is limited
    DurationType _durationType{};
    bool _checkStarsCount = false;
    int _neededStarsCount = 0;

    static void Describe(TypeBuilder& type);
    bool NeedShow(int gameLevel, int chapterIndex, int episodeIndex, int starsCount) const;
};

} // namespace Quillmere
