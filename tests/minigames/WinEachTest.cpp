#include "MiniGameTest.h"

#include "core/data/Data.h"

using namespace Quillmere;

// Wins games by touches alone, each family in its way.
struct WinEachTest : MiniGameTest {
    struct Family {
        std::vector<std::string> games;
        std::function<void()> play;
    };
    const std::vector<Family> families{
        {{"Hog", "HogBag", "HogBag3", "HogBag4", "HogBag5", "HogChest", "HogChestMagnetometer",
          "HogFirstAidKit", "HogGreenChest", "HogInspectBox3", "HogShelves", "HogShelves2", "FindPass",
          "InspectBox", "InspectBox2"},
         Taps("Thing", 6, 1.1f)},
        {{"Puzzle", "PuzzleCamera", "PuzzleLetter", "PuzzleMosaic", "PuzzlePlate", "PuzzleSpotlight",
          "PuzzleTemple"},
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
        {{"Table", "Table2"}, Taps("Drawer", 6)},
        {{"TapMasks", "TapPitchers"}, Taps("Cover", 6)},
        {{"Fireworks"}, Taps("Rocket", 5)},
        {{"HotelBugs"}, Taps("Beetle", 8)},
        {{"OpenPlate"}, Taps("Crack", 3)},
        {{"Lamp"}, Script("drag Cord 0 -300")},
    };

    std::function<void()> Taps(const char* thing, int count, float pause = 0.1f) {
        return [=, this] { TapEach(thing, count, pause); };
    }
    std::function<void()> Script(const char* script) {
        return [=, this] { game->Play(script); };
    }
    int EndsTold() const {
        std::string told = Told(), name = "mini_game_ended";
        int count = 0;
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
                EXPECT_EQ(EndsTold(), ++games);
            }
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
        for (int i = 0; i < 60 && ended == 0; ++i) game->Run(0.1f);
    });
}
