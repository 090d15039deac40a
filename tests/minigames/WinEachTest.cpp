/*
 * Plays the games listed in a table of families and checks that each ends exactly once, whether
 * its celebration runs out or is skipped. WinAll starts a game, runs the touches of its family and
 * then the wait that the test hands in. The games of one test share one GameRun, so an end that
 * comes late or twice would show up in the counts of the next game.
 */
#include "CodeGameTest.h"

#include "core/data/Data.h"
#include "engine/data/Files.h"

using namespace Quillmere;

// Wins games by touches alone, each family in its way.
struct WinEachTest : CodeGameTest {
    // Games that are won by the same touches. When play returns, the end must not have been told
    // yet, since WinAll expects ended to be 0 at that moment.
    struct Family {
        std::vector<std::string> games;
        std::function<void()> play;
    };
    // The table is built with the fixture, before a mini-game is open. That is why places are
    // looked up inside the functions, which run after Start, and not while the table is made.
    const std::vector<Family> families{
        {{"Hog", "HogBag", "HogBag3", "HogBag4", "HogBag5", "HogChest", "HogChestMagnetometer",
          "HogFirstAidKit", "HogGreenChest", "HogInspectBox3", "HogShelves", "HogShelves2", "FindPass",
          "InspectBox", "InspectBox2"},
         Taps("Thing", 6, 1.1f)},
        {{"Puzzle", "PuzzleCamera", "PuzzleLetter", "PuzzleMosaic", "PuzzlePlate", "PuzzleSpotlight",
          "PuzzleTemple", "FindCodeParts"},
         [this] {
             for (int i = 1; i <= 6; ++i) PlacePiece(i);
         }},
        {{"Raise", "RaiseBarrel", "RaiseBoxPapers", "RaiseExamineBag", "RaiseFatherPapers", "RaiseFile",
          "RaiseFindDossier", "RaiseFindMirror", "RaiseMail", "RaiseNightmare", "RaiseNightmare2",
          "RaisePostcard", "RaiseRedDoc", "RaiseSafePapers", "RaiseSecret", "RaiseShipName",
          "RaiseTheaterItems", "InspectBarrel"},
         [this] {
             for (int i = 5; i >= 1; --i)
                 if (std::string thing = fmt::format("Thing{}", i); FindShown(thing))
                     game->Play("drag " + thing + " 60 260\nwait 0.3");
         }},
        {{"Sign", "Arrow", "Bowl", "CatCard"}, [this] { Stroke(Around(PlaceOf("Zone"), 1, 1)); }},
        {{"TieRope"},
         [this] { Stroke({PlaceOf("Knot1"), PlaceOf("Knot2"), PlaceOf("Knot3"), PlaceOf("Knot4")}); }},
        {{"Queue"}, Script("tap Boat5")},
        {{"QueueBrowser"}, Script("tap Window3")},
        {{"QueueSymbols"}, Script("tap Sign5\ntap Sign1\ntap Sign3\ntap Sign6")},
        {{"QueueSymbols2"}, Script("tap Sign2\ntap Sign4\ntap Sign2\ntap Sign6\ntap Sign1")},
        {{"FelixsDocs", "FatherDoc", "PoliceDoc"}, Taps("Doc", 5)},
        {{"Keys"}, Taps("Key", 5)},
        {{"Table"}, Taps("Drawer", 4)},
        {{"Table2"}, Taps("Drawer", 6)},
        {{"TapMasks", "TapPitchers"}, Taps("Cover", 6)},
        {{"Fireworks"}, Taps("Rocket", 5)},
        {{"HotelBugs"}, Taps("Beetle", 8)},
        {{"OpenPlate"}, Taps("Crack", 3)},
        {{"Lamp"}, Script("drag Cord 0 -300")},
        {{"WordConnect"}, Script("swipe BEACON\nwait 1\nswipe BECKON\nwait 1\nswipe OCEAN")},
        {{"Eraser", "EraserBox", "EraserFloor", "EraserFootprint", "EraserFrame", "EraserIlluminator",
          "EraserMosaic", "EraserNameplate", "EraserPhoto", "EraserPowder", "EraserSafe", "EraserShield",
          "EraserWall"},
         [this] { Rub({}, {}); }},
        {{"CustomEraserObject", "EraserColumn", "EraserPostament"},
         [this] { Rub({PlaceOf("Tool")}, PlaceOf("WorkingPoint") - PlaceOf("Tool")); }},
        {{"CuttingLine", "Board", "Road", "Recover", "RestoreRoute", "TrackDownLucien", "OpenMail"},
         [this] { Stroke({PlaceOf("From"), PlaceOf("To")}); }},
        {{"CuttingLinePolice", "CuttingLinePolice2"},
         [this] {
             std::vector<Vector2> way;
             // Stops at the first number that is not shown, so the pins must be numbered from 1
             // without a gap.
             for (int i = 1; FindShown(fmt::format("Pin{}", i)); ++i)
                 way.push_back(PlaceOf(fmt::format("Pin{}", i)));
             Stroke(way);
         }},
        {{"CutRope", "CutRopeDog", "CutRopePicture", "CutRopeBox"}, [this] { Stroke({{-2, 0}, {2, 0}}); }},
        {{"CutRopeLetter"},
         [this] {
             const Vector2 corners[] = {{1, 1}, {1, -1}, {-1, -1}, {-1, 1}};
             for (int i = 0; i < 4; ++i) Stroke({corners[i], corners[(i + 1) % 4]});
         }},
        {{"CutTape"},
         [this] {
             for (const char* end : {"LeftEnd", "RightEnd"})
                 Stroke({PlaceOf(end) + Vector2{0, 1}, PlaceOf(end) - Vector2{0, 1}});
         }},
        {{"CallTaxi", "CallTobias"},
         [this] {
             // The number to call is read from the card on the screen, so its text has to begin
             // with those five digits.
             for (char digit : TextOf("CardWords").substr(0, 5)) game->Play(fmt::format("tap Key{}", digit));
             game->Play("tap Call");
         }},
        {{"EnterCodeSwipe"}, [this] { TurnWheels("ODA"); }},
        {{"EnterCodeTap"}, Keys("ODA")},
        {{"EnterCodeTap2"}, Keys("2741")},
        {{"FindCodeFinger"}, [this] { Dust(1.1f); }},
        {{"FindCodeLetterCircles"}, [this] { TurnRings(); }},
        {{"Chess"},
         [this] {
             game->Play("wait 0.5");
             for (int i = 1; i <= 4; ++i) game->Play(fmt::format("tap Figure{0}\ntap Cell{0}", i));
         }},
        {{"BreakMounts"}, Taps("Bolt", 3)},
        {{"Bush"},
         [this] {
             // across is the knob mirrored at the upright line through the pivot: with the pivot
             // at x 0 and the knob at -1, it lies at 1. The stroke goes from the knob over the top
             // and down the other side, then 1 further.
             Vector2 knob = PlaceOf("Knob"), pivot = PlaceOf("Lever"), across{2 * pivot.x - knob.x, knob.y};
             Stroke({knob, pivot + Vector2{0, Distance(knob, pivot)}, across, across - Vector2{0, 1}});
         }},
    };

    std::function<void()> Taps(const char* thing, int count, float pause = 0.1f) {
        // The arguments are copied, because the function runs long after this call has returned.
        // Of the name only the pointer is kept, so it has to be a literal or live as long.
        return [=, this] { TapEach(thing, count, pause); };
    }
    std::function<void()> Script(const char* script) {
        return [=, this] { game->Play(script); };
    }
    std::function<void()> Keys(const char* code) {
        return [=, this] {
            for (char symbol : std::string(code)) TapKeyWith({symbol});
        };
    }
    // To and fro over the whole picture, and on from what is found below.
    void Rub(std::vector<Vector2> way, Vector2 grip) {
        // Seven rows, from -1.5 to 1.5, are crossed in one stroke. The grip is how far the working
        // point of a tool lies from where the finger holds it. Taking it off lets that point pass
        // over the picture: if it lies 1 to the right, the finger goes 1 further left. For a tool,
        // way already begins at its handle.
        for (float y = -1.5f; y <= 1.5f; y += 0.5f)
            for (float x : {-1.6f, 1.6f}) way.push_back(PlaceOf("Layer") + Vector2{x, y} - grip);
        Stroke(way);
        game->Play("until Continue 5\nwait 0.7\ntap Continue");
    }
    int EndsTold() const {
        std::string told = Told(), name = "mini_game_ended";
        int count = 0;
        // The search goes on one character after each find, or it would find the same one for
        // ever.
        for (auto at = told.find(name); at != told.npos; at = told.find(name, at + 1)) ++count;
        return count;
    }
    void WinAll(const std::function<void()>& afterwards) {
        int games = 0;
        for (const auto& family : families)
            for (const std::string& name : family.games) {
                SCOPED_TRACE(name);
                ended = 0;
                Start(name);
                family.play();
                EXPECT_EQ(ended, 0); // also by what is left of the game before
                afterwards();
                EXPECT_EQ(ended, 1);
                // Unlike ended, the log is not emptied between games, so the third game must bring
                // its count to 3.
                EXPECT_EQ(EndsTold(), ++games);
            }
        // A new game has to be entered in a family, or the numbers differ here.
        EXPECT_EQ(games, static_cast<int>(Files::List("minigames").size())); // none is forgotten
    }
};

TEST_F(WinEachTest, ByTouches) {
    WinAll([this] { game->Play("wait 6"); });
    EXPECT_EQ(Told().find("skipped"), std::string::npos);
}

// Some can be skipped while they still celebrate. That is one end too, and the next game does not hear of it.
TEST_F(WinEachTest, EvenWhenTheEndIsSkipped) {
    WinAll([this] {
        game->Play("wait 0.3");
        if (FindShown("Skip")) game->Play("tap Skip");
        // Looks every 0.1 seconds, for 6 seconds at most, and leaves as soon as the end is told.
        // The next game then starts right behind it, while something of this one could still be
        // running.
        for (int i = 0; i < 60 && ended == 0; ++i) game->Run(0.1f);
    });
}
