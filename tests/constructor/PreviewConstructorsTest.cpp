/*
 * Opens the constructor scenes in a running game, puts things in place by clicks, drags and keys,
 * and then looks for the same places where the game itself shows them: on the hub, in a room, in a
 * torn note. The assets are what connects the two sides: a constructor writes into them and the
 * game's objects read from them. That is why tests leave a task or letter and come back to it, so
 * that a place which was merely shown and not stored would be noticed. Clicks are given in world
 * coordinates.
 */
#include "GameRun.h"
#include "PlayerFolder.h"

#include "constructor/letters/LetterConstructor.h"
#include "constructor/story/StorySettingPanel.h"
#include "core/GameManager.h"
#include "core/data/Data.h"
#include "engine/data/Resources.h"
#include "engine/objects/Templates.h"
#include "engine/platform/Device.h"
#include "engine/render/View.h"
#include "engine/ui/Keys.h"
#include "engine/ui/Pointer.h"
#include "engine/ui/Text.h"
#include "renovation/room/Room.h"
#include "story/configs/MessagesConfig.h"
#include "story/configs/StoryLevel.h"
#include "story/configs/StoryLevelInfo.h"
#include "story/hub/StoryTaskButton.h"
#include "story/journal/letters/TornNote.h"

using namespace Quillmere;

namespace {

struct PreviewConstructors : testing::Test {
    // Declared before the game, so the game that runs on this folder is destroyed first.
    PlayerFolder folder;
    std::unique_ptr<GameRun> game;

    // A test that needs a save has to write it to the folder before this call, since the game
    // starts here.
    void Open(SceneName scene) { // as the game's start leads there
        game = std::make_unique<GameRun>(folder, [=](StartSettings& first) { first._loadSceneName = scene; });
        game->Run(0.3);
    }
    void Click(Vector2 place) {
        Pointer::Press(View::ToScreen(place));
        // The frame in between lets the game see the pointer down before it goes up again.
        game->Frame();
        Pointer::Release(View::ToScreen(place));
        game->Run(0.1);
    }
    static std::string Shown(const std::string& name) { return FindShown(name)->GetDown<Text>()->text; }
    // Gives text and not a number, so tests join fields with +: group 4 and task 2 read as 42.
    static std::string Number(const std::string& field) {
        return FindShown(field)->GetDown<InputField>()->text;
    }
    // The name starts with the chapter, so 1/TheBakery leads to
    // story/Episode_1/Chapter_1/TheBakery.
    static Shared<StoryLevel> Group(const std::string& name) {
        return Resources::Load<StoryLevel>("story/Episode_1/Chapter_" + name);
    }
};

void ExpectNear(Vector2 a, Vector2 b) { EXPECT_LT(Distance(a, b), 0.01f) << a.x << " " << a.y; }

} // namespace

TEST_F(PreviewConstructors, AStoryTaskLiesOnTheHubWhereItWasPut) {
    folder.Save(
        R"("gameData":{"AnyDailyLevelWasCompleted":true,"CurrentLevel":6,"CurrentTickets":9},"userData":{"oldUser":true},"dailyBonusData":{"NextDailyBonusTime":"3000000000000000000"},"storyData":{"StoryCompletedData":{"EpisodeNumber":1,"ChapterNumber":1,"GroupNumber":0}})");
    Open(SceneName::StoryConstructor);
    // After Escape a click places the button, and after F1 it places the confirm bubble.
    game->Play("key Escape");
    Click({0.5f, 1});
    game->Play("key F1");
    Click({1, -1});
    auto task = Group("1/TheBakery")->GetLevel(0);
    // The bubble is stored relative to the button: {1, -1} less {0.5, 1} is {0.5, -2}.
    ExpectNear(task->SmartPositionForConfirm, {0.5f, -2});

    World::LoadScene("MainGame");
    game->Play("until StoryTaskButton 20\nwait 1");
    ExpectNear(FindShown("StoryTaskButton/TaskFace")->WorldPosition(), {0.5f, 1});
    auto data = FindShown("StoryTaskButton")->Get<StoryTaskButton>()->ConfirmData({});
    // The game adds the offset to the button's place again, which must give the point that was
    // clicked.
    ExpectNear(data.createPos + data.offset, {1, -1});
}

TEST_F(PreviewConstructors, ACodeKeepsOnePlaceForAllOfItsLetters) {
    Open(SceneName::StoryConstructor);
    auto panel = World::Find<StorySettingPanel>();
    panel->InputUpdateValue(SearchType::Chapter, 2);
    panel->InputUpdateValue(SearchType::Group, 4);
    panel->LoadNextTask(); // the last of its group
    EXPECT_EQ(panel->CurrentGroupIndex(), 4);
    game->Play("key Escape");
    Click({0.3f, 0.7f});
    // The click was made on one letter of the code, yet the group's first and last letters must
    // have the same place.
    Vector2 place = Group("2/SecondLetter")->GetLevel(0)->SmartPosition;
    for (const char* letter : {"2/FirstLetter", "2/LastLetter"})
        ExpectNear(Group(letter)->GetLevel(0)->SmartPosition, place);
    ExpectNear(FindShown("CodeSample")->WorldPosition(), {0.3f, 0.7f});
}

TEST_F(PreviewConstructors, TheStoryIsLeafedThrough) {
    Open(SceneName::StoryConstructor);
    auto panel = World::Find<StorySettingPanel>();
    game->Play("tap TaskInGroup/Previous\ntap SearchMode\nwait 0.1");
    EXPECT_EQ(Number("Task"), "1");
    // The \b deletes the digit in the field before 9 is written; the value is then held at the
    // last chapter.
    game->Play("tap Chapter/Number\nwrite \b9\nwait 0.1");
    EXPECT_EQ(Number("Chapter"), "6") << "no further";
    EXPECT_EQ(Shown("TaskName"), "Say hello at the bakery") << "until the next step";
    game->Play(
        "tap Episode/Previous\nwait 0.1\ntap Group/Next\ntap Group/Next\ntap Group/Next\ntap Task/Next\n"
        "tap Task/Next\nwait 0.1");
    // Two steps from task 1 end at task 2, so the steps stop at the end of the group.
    EXPECT_EQ(Number("Group") + Number("Task"), "42") << "the last of its group";
    game->Play("key Right\nkey Left\nwait 0.1");
    // Right goes on into the next group. Left comes back to task 1 of group 4 and not to task 2,
    // from which it had gone.
    EXPECT_EQ(Number("Group") + Number("Task"), "41") << "the first of the group before";

    auto task = Group("5/HerLetter")->GetLevel(0);
    // Switched off by hand, so that the check below can tell whether the parsing reached this
    // task.
    task->UseSmartPosition = false;
    auto parsing = panel->ParseLevels();
    game->Run(3);
    EXPECT_TRUE(parsing.Finished());
    EXPECT_TRUE(task->UseSmartPosition) << "every task that was shown has a place";
    EXPECT_EQ(panel->CurrentChapterIndex(), 4);
    game->Play("key Right\nwait 0.1");
    // The parsing leaves the panel at the end of the episode, so one step leads to episode 2,
    // chapter 1, group 1.
    EXPECT_EQ(Number("Episode") + Number("Chapter") + Number("Group"), "211");
}

TEST_F(PreviewConstructors, AnItemsButtonAndBubbleLieWhereTheyWerePut) {
    game = std::make_unique<GameRun>(folder);
    World::LoadScene("RenovationConstructor");
    game->Run(0.3);
    game->Play("tap Item/Next\nwait 0.1\nkey Escape");
    Click({0.4f, 1.2f});
    game->Play("key F1");
    Click({0.9f, 1.2f});
    game->Play("key Right\nwait 0.1");
    // The next item has no place for its bubble yet, so the sample lies on its frame. Going back
    // must bring the stored place again.
    ExpectNear(FindShown("ConfirmSample")->WorldPosition(), FindShown("SampleFrame")->WorldPosition());
    game->Play("key Left\nwait 0.1");
    ExpectNear(FindShown("ConfirmSample")->WorldPosition(), {0.9f, 1.2f});
    // More steps than the room has items, to run into its end.
    for (int i = 0; i < 9; ++i) game->Play("key Right");
    game->Play("key Escape\nwait 0.1");
    EXPECT_EQ(Shown("Item/Title"), "Предмет 7") << "the room holds no more";

    auto page = World::FindObject("Page");
    // A real room gets the art that the constructor has just changed, so the places have to come
    // through the asset.
    auto room = Templates::Create("Renovation/Home_1/Room_1_1_tutorial", page)->Get<Room>();
    auto art = Resources::Load<RoomContentConfig>("Renovation/ParlourArt");
    room->LoadArt(art->Items(), art->BackNormal(), art->BackMess());
    room->Host().SetActive(true);
    game->Frame();
    // Index 1 is the item reached by one step from the first. Its bubble's offset is {0.9, 1.2}
    // less {0.4, 1.2}, which is {0.5, 0}.
    ExpectNear(room->VisualItems()[1]->ButtonPos()->WorldPosition(), {0.4f, 1.2f});
    ExpectNear(room->VisualItems()[1]->ConfirmOffset(), {0.5f, 0});
}

TEST_F(PreviewConstructors, ALettersStickerLiesWhereItWasPut) {
    Open(SceneName::LetterConstructor);
    game->Play("tap Letter/Next\nwait 0.1\ndrag MovableSticker 80 -200\nwait 0.1");
    auto placed = FindShown("MovableSticker")->LocalPosition();
    // Leaving the letter and coming back makes the constructor read the place again from where it
    // was stored.
    game->Play("tap Letter/Previous\nwait 0.1\ntap Letter/Next\nwait 0.1");
    ExpectNear(FindShown("MovableSticker")->LocalPosition(), placed);

    auto note = Templates::Create("widgets/TornNote", World::FindObject("Page"))->Get<TornNote>();
    // Index 1 is the letter that one step from the first one reached above.
    note->UpdateUI(1, "{0}", false);
    ExpectNear(note->GetDown<TornNoteKeyWord>()->Host().LocalPosition(), placed);
}

TEST_F(PreviewConstructors, ALettersGapsAreMeasured) {
    Open(SceneName::LetterConstructor);
    auto note = World::Find<TornNote>();
    // Gives the length of the text between the colour marks, which is the size of the chosen gap,
    // or none when no gap is marked.
    auto red = [&] {
        std::string text = note->Text();
        auto begin = text.find(TornNote::START_RED_TEXT);
        if (begin == text.npos) return std::string("none");
        begin += std::strlen(TornNote::START_RED_TEXT);
        return std::to_string(text.find(TornNote::END_COLOR_TEXT, begin) - begin);
    };
    // Sets a known size for the gap, so that 5, 6 and 1 below do not depend on the shipped texts.
    RepositoryBase::ConfigRepository()
        .Messages->GetMessageInfo(0)
        ->GetLanguageKitSmartPosition(LanguageTypeEnum::English)
        ->GetSmartPosition(1)
        ->SetSpaceSize(5);
    game->Play("key F2\nkey F2\nkey F2\nkey F2\nkey F2\nkey F2\nkey F2"); // once around
    EXPECT_EQ(Shown("LanguageName"), "English");
    game->Play("key F1\nkey Right");
    EXPECT_EQ(red(), "5");
    game->Play("key Up\ntap Letter/Next\nwait 0.1\ntap Letter/Previous\nwait 0.1\nkey Right");
    EXPECT_EQ(red(), "6") << "it was stored";
    // Eight steps down from 6 would pass zero, but a gap keeps at least one character.
    for (int i = 0; i < 8; ++i) game->Play("key Down");
    EXPECT_EQ(red(), "1");
    // One step beyond the last gap nothing is marked.
    game->Play("key Right");
    EXPECT_EQ(red(), "none");

    note->SetText("the end ___");
    game->Play("key Left\nkey Left");
    // The gap ends the text here, so the closing mark has to go behind the very last character.
    EXPECT_TRUE(note->Text().ends_with("___</color>"));

    std::string copied;
    Part<Device>().setClipboard = [&copied](const std::string& text) { copied = text; };
    // The key is fed by hand and stays down, so that C arrives while Ctrl is held.
    Keys::Feed("Left Ctrl", true);
    game->Frame();
    game->Play("key C");
    // What is copied is the plain text, without the colour marks that the note shows.
    EXPECT_EQ(copied, "the end ___");
}

TEST_F(PreviewConstructors, LettersAreFoundByNumber) {
    Open(SceneName::LetterConstructor);
    // Read without colour marks, so that a marked gap cannot make the same letter look different.
    auto letter = [] { return World::Find<TornNote>()->TextWithoutColor(); };
    std::string first = letter();
    game->Play("tap Letter/Number\nwrite \b2\nwait 0.1");
    EXPECT_EQ(Number("Letter"), "2");
    EXPECT_NE(letter(), first);
    // The field still has the focus, so \b removes the 2 and 99 is held at the last letter. The
    // step after it finds no further letter.
    game->Play("write \b99\nwait 0.1\ntap Letter/Next\nwait 0.1");
    EXPECT_EQ(Number("Letter"), "3") << "the last one";
    game->Play("tap Letter/Number\nwrite \b1\nwait 0.1");
    EXPECT_EQ(letter(), first) << "also right after a step that changed nothing";
}
