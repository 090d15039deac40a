/*
 * Holds the recipes of the game's effects, as tables from a name to a function that builds the
 * sound. Nothing is rendered until a recipe is called, and its result still needs Finish, which
 * sets the loudness; volumes and forces here therefore only balance the parts of one effect.
 * Effects joins the tables into one. A chain of steps ends in a reference to a temporary, but the
 * lambdas return by value, so the effect is copied out in time; a recipe declared to return a
 * reference would break this. Echo stands last in a chain because it answers only what was played
 * before it.
 */
#include "sounds/Effects.h"

#include "sounds/Effect.h"

namespace Sounds {

using Table = std::map<std::string, std::function<Effect()>>;

// Opposites mirror each other: "window" brightens its air and steps from 7 up to 12, "close"
// darkens it and steps from 12 down to 7. "show" and "hide" do the same with their air. Change
// such a pair together.
static const Table Buttons = {
    {"click", [] { return Effect(0.15).Play("wood", 0, 16).Play("kalimba", 0, 12, 0.12); }},
    {"toggle", [] { return Effect(0.25).Play("wood", 0, 12).Play("wood", 0.07, 19, 0.7); }},
    {"window",
     [] { return Effect(0.6).Air(0, 0.25, 0.04, 0.2).PlayAll("harp", 0.08, 0.06, {7, 12}).Echo(); }},
    {"close", [] { return Effect(0.5).Air(0, 0.22, 0.2, 0.04).PlayAll("harp", 0.04, 0.06, {12, 7}); }},
    {"show", [] { return Effect(0.35).Air(0, 0.3, 0.04, 0.16).Play("harp", 0.12, 16, 0.15); }},
    {"hide", [] { return Effect(0.3).Air(0, 0.26, 0.14, 0.03); }},
    {"offer",
     [] { return Effect(0.9).Air(0, 0.25, 0.04, 0.2).PlayAll("harp", 0.06, 0.07, {7, 12, 14, 19}).Echo(); }},
    {"alert", [] { return Effect(0.7).PlayAll("box", 0, 0.14, {12, 19}).Echo(); }},
    {"tutorial", [] { return Effect(0.8).PlayAll("kalimba", 0, 0.1, {7, 12, 16}).Echo(); }},
    {"finger", [] { return Effect(0.5).Air(0, 0.45, 0.03, 0.12); }},
};

// The four falls climb through 12, 14, 16 and 19 on wood, each with the drum two octaves below, so
// a new one should keep that distance.
static const Table Words = {
    // Played higher by a tenth for each letter: from E these steps meet G, B and C.
    {"swipe", [] { return Effect(0.35).Play("kalimba", 0, 16); }},
    {"swipe_back", [] { return Effect(0.25).Play("kalimba", 0, 9, 0.6).Glide(0, 0.1, 14, 9, 0.3); }},
    {"wrong", [] { return Effect(0.5).PlayAll("guitar", 0, 0.1, {-5, -8}).PlayAll("wood", 0, 0.1, {7, 4}); }},
    // Letters that rattle on wood, or come one by one while somebody speaks.
    {"typing",
     [] {
         // The knocks are 0.09 to 0.11 s apart, and the gap from the last at 0.41 to the next turn
         // at 0.5 fits among them, so the seam is not heard as a pause. Uneven forces keep it from
         // sounding like a machine.
         return Effect(0.5, true)
             .Play("wood", 0, 7, 0.8)
             .Play("wood", 0.1, 4)
             .Play("wood", 0.21, 9, 0.6)
             .Play("wood", 0.3, 5, 0.9)
             .Play("wood", 0.41, 7, 0.7);
     }},
    {"letters",
     [] { return Effect(0.6).Air(0, 0.35, 0.04, 0.22, 0.7).PlayAll("harp", 0.02, 0.05, {12, 16, 19}); }},
    // A drop that falls into the jar.
    {"extra",
     [] { return Effect(0.7).Glide(0, 0.09, 7, 24, 0.8).PlayAll("kalimba", 0.08, 0.09, {16, 21}).Echo(); }},
    {"combo", [] { return Effect(0.6).PlayAll("box", 0, 0.07, {16, 28}); }}, // rises to A, B and C
    {"combo_fail", [] { return Effect(0.8).PlayAll("kalimba", 0, 0.12, {7, 4, 0}); }},
    {"start", [] { return Effect(1.2).PlayAll("harp", 0, 0.09, {7, 9, 16, 14}).Echo(); }},
    // The tune that returns in all pieces, and home.
    {"level_complete",
     [] {
         // The fifth note of the tune falls at 4 * 0.16 = 0.64 s, just when the harp sets in; a
         // new step needs a new start there. The harp's nine notes end at 1 s, and the rest is
         // left for ringing out.
         return Effect(3.2)
             .PlayAll("box", 0, 0.16, {7, 9, 16, 14, 19})
             .PlayAll("harp", 0.64, 0.045, {-12, -5, 0, 4, 7, 12, 16, 19, 24})
             .Echo(0.35);
     }},
    {"fall_1", [] { return Effect(0.2).Play("wood", 0, 12).Play("drum", 0, -12, 0.25); }},
    {"fall_2", [] { return Effect(0.2).Play("wood", 0, 14).Play("drum", 0, -10, 0.25); }},
    {"fall_3", [] { return Effect(0.2).Play("wood", 0, 16).Play("drum", 0, -8, 0.25); }},
    {"fall_4", [] { return Effect(0.2).Play("wood", 0, 19).Play("drum", 0, -5, 0.25); }},
};

static const Table Boosters = {
    {"shuffle", [] { return Effect(0.6).PlayAll("wood", 0, 0.055, {7, 12, 9, 16, 14, 19}); }},
    {"bulb",
     [] { return Effect(0.9).Play("wood", 0, 19, 0.5).PlayAll("box", 0.08, 0.06, {19, 24, 28}).Echo(); }},
    {"hammer",
     [] {
         // Air, drum and wood strike together; the soft box follows 0.03 s later as the ring of
         // the blow.
         return Effect(0.5)
             .Air(0, 0.04, 0.6, 0.2, 0.8)
             .Play("drum", 0, -12, 0.5)
             .Play("wood", 0, 7)
             .Play("box", 0.03, 24, 0.15);
     }},
    {"fireworks",
     [] {
         // The rocket climbs two octaves in 0.4 s. The burst begins at 0.38, while the slide is
         // dying away, and the sparks follow from 0.42 to 0.7.
         return Effect(1.6)
             .Glide(0, 0.4, 0, 24, 0.3)
             .Air(0.38, 0.5, 0.4, 0.08, 0.9)
             .PlayAll("box", 0.42, 0.07, {24, 19, 28, 21, 31})
             .Echo();
     }},
};

// What is gained rises and what is spent falls: "coin" goes from 19 to 24, "coin_spent" from 24 to
// 16, and gems and energy do likewise. "glow" and "shine" are loops of 4 s with eight notes 0.5 s
// apart, so the next turn comes in step: in "glow" 3.75 is followed by 4.25.
static const Table Rewards = {
    {"coin", [] { return Effect(0.45).PlayAll("coin", 0, 0.06, {19, 24}); }},
    {"coin_spent", [] { return Effect(0.45).PlayAll("coin", 0, 0.07, {24, 16}); }},
    {"gem", [] { return Effect(0.8).PlayAll("box", 0, 0.06, {24, 28, 33}).Echo(); }},
    {"gem_spent", [] { return Effect(0.8).PlayAll("box", 0, 0.07, {33, 28, 21}).Echo(); }},
    {"star", [] { return Effect(0.9).PlayAll("box", 0, 0.045, {19, 24, 26, 31}).Echo(); }},
    {"energy", [] { return Effect(0.6).Glide(0, 0.25, 0, 19, 0.4).Play("kalimba", 0.2, 24); }},
    {"energy_spent", [] { return Effect(0.5).Glide(0, 0.25, 19, 4, 0.4).Play("kalimba", 0.2, 4); }},
    {"prize", [] { return Effect(1.5).PlayAll("box", 0, 0.08, {12, 16, 19, 24}).Echo(0.35); }},
    {"found",
     [] {
         // The harp has the first four notes of the tune in "level_complete"; the box answers
         // after the last of them, at 0.39 s.
         return Effect(1.8).PlayAll("harp", 0, 0.13, {7, 9, 16, 14}).Play("box", 0.5, 24, 0.5).Echo(0.35);
     }},
    {"task",
     [] {
         // The harp's chord is complete at 0.15 s, before the box begins its three notes.
         return Effect(2)
             .PlayAll("harp", 0, 0.05, {0, 7, 12, 16})
             .PlayAll("box", 0.22, 0.14, {16, 14, 19})
             .Echo(0.35);
     }},
    {"chest_set",
     [] { return Effect(0.4).Play("drum", 0, -15, 0.6).Play("wood", 0.01, 7).Play("wood", 0.07, 12, 0.5); }},
    {"chest_jump",
     [] {
         // The slide is the leap and ends at 0.09 s; the two knocks after it are the landing and a
         // softer bounce.
         return Effect(0.35).Glide(0, 0.09, -5, 7, 0.5).Play("wood", 0.1, 0, 0.9).Play("wood", 0.16, 4, 0.5);
     }},
    // The lid creaks, and light comes out.
    {"chest_open",
     [] {
         // The box climbs from 0.12 to about 0.4 s, while the air is still growing brighter.
         return Effect(2)
             .Play("wood", 0, -5)
             .Play("drum", 0.02, -17)
             .Air(0.03, 0.5, 0.03, 0.25, 0.8)
             .PlayAll("box", 0.12, 0.055, {12, 16, 19, 24, 28, 31})
             .Echo(0.35);
     }},
    {"piggy", [] { return Effect(0.7).Play("wood", 0, 12, 0.6).PlayAll("coin", 0.05, 0.08, {12, 19, 16}); }},
    {"popper", [] { return Effect(0.5).Glide(0, 0.06, 0, 19, 0.9).Air(0.03, 0.3, 0.4, 0.1, 0.8); }},
    {"clap", [] { return Effect(0.25).Air(0, 0.05, 0.6, 0.35).Air(0.018, 0.1, 0.45, 0.2, 0.7); }},
    {"glow",
     [] { return Effect(4, true).PlayAll("harp", 0.25, 0.5, {0, 7, 12, 14, 12, 7, 4, 7}).Echo(0.6); }},
    {"shine",
     [] { return Effect(4, true).PlayAll("box", 0, 0.5, {24, 31, 28, 36, 31, 33, 26, 28}).Echo(0.5); }},
};

// In "filling" the second stroke ends at 0.85 s in a loop of 0.8, so its last 0.05 s sound over
// the beginning of the next turn. The two strokes of "rubbing" end just before the loop does.
static const Table Things = {
    {"whoosh", [] { return Effect(0.35).Air(0, 0.32, 0.05, 0.3); }},
    {"flight",
     [] {
         return Effect(0.5).Air(0, 0.4, 0.04, 0.2).Play("harp", 0.05, 19, 0.12).Play("harp", 0.12, 24, 0.1);
     }},
    {"cloth", [] { return Effect(0.3).Air(0, 0.12, 0.12, 0.3).Air(0.09, 0.18, 0.25, 0.08, 0.7); }},
    {"page", [] { return Effect(0.4).Air(0, 0.16, 0.4, 0.12).Air(0.12, 0.2, 0.15, 0.4, 0.7); }},
    {"book",
     [] {
         // Drum, wood and a short burst of air make the thud; the second air, brightening from
         // 0.08 s on, is the pages.
         return Effect(0.5)
             .Play("drum", 0, -17, 0.5)
             .Play("wood", 0, 0, 0.6)
             .Air(0, 0.12, 0.3, 0.1, 1.5)
             .Air(0.08, 0.2, 0.2, 0.35, 0.8);
     }},
    {"drop", [] { return Effect(0.4).Glide(0, 0.09, 16, 4, 0.5).Play("kalimba", 0.08, 12); }},
    {"splash",
     [] {
         // The air swells to its height at 0.6 s, and the harp's four notes lie around it, from
         // 0.3 to 0.78.
         return Effect(2.4).Air(0, 1.2, 0.03, 0.18, 0.6).PlayAll("harp", 0.3, 0.16, {7, 9, 16, 14}).Echo(0.4);
     }},
    {"boat", [] { return Effect(1.6).Air(0, 0.8, 0.02, 0.12).Air(0.7, 0.8, 0.12, 0.02, 0.8); }},
    // A pencil that follows a line.
    {"filling", [] { return Effect(0.8, true).Air(0, 0.45, 0.2, 0.3, 0.5).Air(0.35, 0.5, 0.3, 0.2, 0.5); }},
    {"rubbing", [] { return Effect(0.7, true).Air(0, 0.34, 0.08, 0.25).Air(0.35, 0.34, 0.22, 0.07, 0.8); }},
};

const Table& Effects() {
    // Joined at the first call and kept from then on. The tables above are set up before main, so
    // a static of another source file must not call this while it is being set up itself.
    static const Table all = [] {
        Table sum;
        // Names must differ across the tables: insert keeps the entry that is there, so of two
        // equal names the one from the earlier table stays, without a word.
        for (const Table* table : {&Buttons, &Words, &Boosters, &Rewards, &Things})
            sum.insert(table->begin(), table->end());
        return sum;
    }();
    return all;
}

} // namespace Sounds
