#include "MiniGameTest.h"

#include "core/data/Data.h"
#include "engine/ui/Text.h"
#include "minigames/findcode/MiniGameFindCodeLetterCirclesScreen.h"

#include <numbers>

using namespace Quillmere;

struct CodesTest : MiniGameTest {
    static std::string TextOf(const std::string& object) { return FindShown(object)->GetDown<Text>()->text; }
    void TapKeyWith(const std::string& symbol) {
        for (int i = 1; i <= 9; ++i)
            if (TextOf(fmt::format("Key{}", i)) == symbol) return game->Play(fmt::format("tap Key{}", i));
        FAIL() << "no key " << symbol;
    }
};

TEST_F(CodesTest, ANumberIsDialled) {
    Start("CallTaxi");
    game->Play("wait 1");
    EXPECT_NEAR(Distance(PlaceOf("KeyHint"), PlaceOf("Key4")), 0, 0.01f);
    for (char digit : std::string("42913333")) game->Play(fmt::format("tap Key{}", digit));
    EXPECT_EQ(TextOf("Number"), "4291333"); // no longer than that
    game->Play("tap Call\ntap Remove\ntap Remove\ntap Remove\ntap Key1");
    EXPECT_FALSE(FindShown("CallHint"));
    game->Play("tap Key7\nwait 0.1");
    EXPECT_EQ(TextOf("Number"), "429117");
    game->Play("tap Remove\ntap Remove\ntap Key7\nwait 0.1");
    EXPECT_TRUE(FindShown("CallHint"));
    game->Play("tap Call");
    ExpectWon();
}

TEST_F(CodesTest, WheelsAreTurnedToTheirLetters) {
    Start("EnterCodeSwipe");
    const std::string word = "MOTH";
    for (int i = 1; i <= 4; ++i) {
        std::string wheel = fmt::format("Wheel{}", i);
        for (int turn = 0; turn < 5 && TextOf(wheel + "/Letters/Current") != word.substr(i - 1, 1); ++turn)
            game->Play("drag " + wheel + " 0 120\nwait 0.3");
    }
    ExpectWon();
}

TEST_F(CodesTest, KeysWantTheRightOrder) {
    Start("EnterCodeTap");
    for (const char* letter : {"B", "O", "T", "A", "T"}) TapKeyWith(letter); // one mistake costs nothing
    ExpectWon();

    ended = 0;
    Start("EnterCodeTap2");
    for (const char* digit : {"2", "7", "1"}) TapKeyWith(digit); // here it clears all
    for (const char* digit : {"4", "1"}) TapKeyWith(digit);
    game->Play("wait 2");
    EXPECT_EQ(ended, 0);
    for (const char* digit : {"2", "7", "4", "1"}) TapKeyWith(digit);
    ExpectWon();
}

TEST_F(CodesTest, RingsStandUprightAfterTaps) {
    Start("FindCodeLetterCircles");
    for (const char* ring : {"SmallRing", "MiddleRing", "BigRing"}) {
        auto object = FindShown(ring);
        float reach = object->Size().x * 0.42f / Transform::UnitsPerWorldUnit;
        for (int tap = 0; tap < 12 && object->Rotation() != 0; ++tap) {
            Stroke({object->WorldPosition() + Vector2{0, reach}});
            game->Play("wait 0.2");
        }
    }
    ExpectWon();
    using Screen = MiniGameFindCodeLetterCirclesScreen;
    EXPECT_EQ(Screen::ConvertCharToAvailableLetter("в"), AvailableLetterToShow::B);
    EXPECT_EQ(Screen::ConvertCharToAvailableLetter("Д"), AvailableLetterToShow::A); // has no picture
}

TEST_F(CodesTest, AFingerprintShowsAfterASecondOfDusting) {
    Start("FindCodeFinger");
    std::string card;
    for (int i = 1; i <= 6; ++i)
        if (World::FindObject(fmt::format("Card{}/Print", i))->IsSwitchedOn())
            card = fmt::format("Card{}", i);
    Vector2 brush = PlaceOf("Brush"), grip = PlaceOf("Hair") - brush;
    Stroke({brush, PlaceOf(card) - grip}, false);
    game->Play("wait 0.5");
    Pointer::Release(View::ToScreen(PlaceOf(card) - grip));
    game->Play("wait 1");
    EXPECT_EQ(ended, 0);
    Stroke({brush, PlaceOf(card) - grip}, false);
    game->Play("wait 0.8");
    Pointer::Release(View::ToScreen(PlaceOf(card) - grip));
    ExpectWon();
}
