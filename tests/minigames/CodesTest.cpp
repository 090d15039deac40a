/*
 * Plays the games about codes, both to their solution and through the mistakes on the way. Start
 * opens a game by name, the helpers of CodeGameTest act on it, and ended tells whether it is over.
 * The last test skips Start and puts a template on the main screen by itself.
 */
#include "CodeGameTest.h"

#include "core/GameManager.h"
#include "core/data/Data.h"
#include "engine/objects/Templates.h"
#include "minigames/code/CodeLetters.h"
#include "minigames/findcode/MiniGameFindCodeLetterCirclesScreen.h"
#include "minigames/findcode/MiniGameFindCodeLetterInLocationScreen.h"

#include <numbers>

using namespace Quillmere;

TEST_F(CodeGameTest, ANumberIsDialled) {
    Start("CallTaxi");
    game->Play("wait 1");
    EXPECT_NEAR(Distance(PlaceOf("KeyHint"), PlaceOf("Key4")), 0, 0.01f);
    for (char digit : std::string("42913333")) game->Play(fmt::format("tap Key{}", digit));
    EXPECT_EQ(TextOf("Number"), "4291333"); // no longer than that
    // Calling with the wrong number does not end the game. Three removals leave 4291, and Key1
    // makes it 42911.
    game->Play("tap Call\ntap Remove\ntap Remove\ntap Remove\ntap Key1");
    EXPECT_FALSE(FindShown("CallHint"));
    game->Play("tap Key7\nwait 0.1");
    EXPECT_EQ(TextOf("Number"), "429117");
    // From 429117 two removals lead back to 4291, and the 7 makes 42917, the number that brings
    // the hint to call.
    game->Play("tap Remove\ntap Remove\ntap Key7\nwait 0.1");
    EXPECT_TRUE(FindShown("CallHint"));
    game->Play("tap Call");
    ExpectWon();
}

TEST_F(CodeGameTest, WheelsAreTurnedToTheirLetters) {
    Start("EnterCodeSwipe");
    std::string below = TextOf("Wheel1/Letters/Below");
    game->Play("drag Wheel1 0 120\nwait 0.3");
    EXPECT_EQ(TextOf("Wheel1/Letters/Current"), below);
    // No wait between the two drags: the second comes while the first may still be moving the
    // letters.
    game->Play("drag Wheel1 0 120\ndrag Wheel1 0 120\nwait 0.5");
    EXPECT_EQ(FindShown("Wheel1/Letters")->LocalPosition().y, 0) << "after two quick swipes";
    TurnWheels("ODA");
    ExpectWon();
}

TEST_F(CodeGameTest, ACodeIsWrittenInTheAlphabetOfItsLanguage) {
    Start("EnterCodeSwipe");
    for (auto language : {LanguageTypeEnum::German, LanguageTypeEnum::Turkish, LanguageTypeEnum::Russian}) {
        GameManager::Instance()->CurrentLanguageType = language;
        bool isRussian = language == LanguageTypeEnum::Russian;
        // The "А" is Cyrillic. In UTF-8 it sorts behind the Latin letters, also those with marks,
        // so only a Russian letter reaches it.
        EXPECT_EQ(CodeLetters::AnyBut({}) >= "А", isRussian) << NameOf(language);
        EXPECT_EQ(CodeLetters::Of("m"), std::vector<std::string>{isRussian ? "М" : "M"}) << NameOf(language);
    }
}

TEST_F(CodeGameTest, KeysWantTheRightOrder) {
    Start("EnterCodeTap");
    for (const char* letter : {"O", "A", "D", "A"}) TapKeyWith(letter); // one mistake costs nothing
    ExpectWon();

    // Set back, so that the win before does not count for the next game.
    ended = 0;
    Start("EnterCodeTap2");
    for (const char* digit : {"2", "7", "1"}) TapKeyWith(digit); // here it clears all
    // If the wrong 1 had cost only itself, 4 and 1 would now complete 2741.
    for (const char* digit : {"4", "1"}) TapKeyWith(digit);
    game->Play("wait 2");
    EXPECT_EQ(ended, 0);
    for (const char* digit : {"2", "7", "4", "1"}) TapKeyWith(digit);
    ExpectWon();
}

TEST_F(CodeGameTest, RingsStandUprightAfterTaps) {
    Start("FindCodeLetterCircles");
    Stroke(Around(FindShown("SmallRing")->WorldPosition(), 1, 1)); // past its place
    game->Play("wait 4");
    EXPECT_EQ(ended, 0) << "two rings are left";
    TurnRings();
    ExpectWon();
    using Screen = MiniGameFindCodeLetterCirclesScreen;
    EXPECT_EQ(Screen::ConvertCharToAvailableLetter("в"), AvailableLetterToShow::B);
    EXPECT_EQ(Screen::ConvertCharToAvailableLetter("Д"), AvailableLetterToShow::A); // has no picture
}

TEST_F(CodeGameTest, AFingerprintShowsAfterASecondOfDusting) {
    Start("FindCodeFinger");
    Dust(0.5f);
    game->Play("wait 1");
    EXPECT_EQ(ended, 0);
    // Neither stroke lasts a second; only 0.5 and 0.8 together do, so the time adds up.
    Dust(0.8f);
    ExpectWon();
}

TEST_F(CodeGameTest, ALetterHidesInAPlace) {
    auto place =
        Object::Copy(Templates::Load("widgets/FindCodeLetterInLocation"), World::FindObject("MainScreen"));
    place->Get<MiniGameFindCodeLetterInLocationScreen>()->Init("Б", {0, 1, 0, 1});
    EXPECT_EQ(TextOf("HiddenLetter"), "Б");
    EXPECT_EQ(FindShown("HiddenLetter")->Get<Text>()->color.g, 1);
}
