/*
 * Creates object trees from template files in the test content and checks inherited values,
 * references between parts, messages about faulty files and the change of scenes. The fixture
 * registers the component types before anything is created, since templates refer to components by
 * type name. Log lines are collected from the start, so a test can demand silence or an exact list
 * of complaints.
 */
#include "engine/objects/Templates.h"
#include "engine/LogLines.h"
#include "engine/TestRun.h"
#include "engine/data/Files.h"
#include "engine/objects/World.h"

#include <gtest/gtest.h>

using namespace Engine;

namespace {

// Holds a plain value and references to an object, to a component and in a list, so that one type
// covers each way a template can fill a field.
struct Shelf : Component {
    int books = 0;
    Ref<Object> door;
    Ref<Shelf> below;
    std::vector<Ref<Shelf>> all;

    static void Describe(TypeBuilder& type) {
        type.Base<Component>()
            .Field("books", &Shelf::books)
            .Field("door", &Shelf::door)
            .Field("below", &Shelf::below)
            .Field("all", &Shelf::all);
    }
};

struct Bookcase : Shelf {
    int rows = 0;
    static void Describe(TypeBuilder& type) { type.Base<Shelf>().Field("rows", &Bookcase::rows); }
};

struct TemplatesTest : testing::Test {
    TestRun run;
    LogLines log;
    // The members are built before this body runs, so the test run exists and the log already
    // listens when the content is mounted.
    TemplatesTest() {
        TypeRegistry::Instance().Add<Shelf>().Add<Bookcase>();
        Files::Mount(TEST_FILES "/content");
    }
};

} // namespace

TEST_F(TemplatesTest, BuildsOnAnotherAndChangesWhatDiffers) {
    auto room = Templates::Create("Screens/Room");
    EXPECT_EQ(log.All(), "");
    ASSERT_TRUE(room);
    EXPECT_FALSE(room->IsSwitchedOn());
    auto upper = room->Find("Upper")->Get<Shelf>(), lower = room->Find("Lower")->Get<Shelf>();
    EXPECT_EQ(upper->books, 12);
    EXPECT_EQ(lower->books, 3);
    EXPECT_EQ(upper->below, lower);
    EXPECT_EQ(upper->all, (std::vector<Ref<Shelf>>{upper, lower}));
    // The same shelf may appear twice in a list of references; repeated entries are kept.
    EXPECT_EQ(lower->all, (std::vector<Ref<Shelf>>{upper, lower, upper})); // a longer list came later
    // Both shelves have a child called Door, and each reference must lead to the one below its own
    // object. The positions (5, 6) and (1, 2) tell them apart.
    EXPECT_EQ(upper->door, upper->Host().Find("Door"));
    EXPECT_EQ(upper->Host().Find("Door")->AnchoredPosition(), (Vector2{5, 6}));
    EXPECT_EQ(lower->Host().Find("Door")->AnchoredPosition(), (Vector2{1, 2}));
    EXPECT_EQ(room->Find("Lower")->SizeDelta(), (Vector2{0, 100}));
    auto heir = room->Find("Case")->Get<Bookcase>(); // in place of a shelf
    // The derived Bookcase took the place of the inherited Shelf instead of joining it, but kept
    // its 3 books.
    EXPECT_EQ(room->Find("Case")->Components().size(), 1u);
    EXPECT_EQ(heir->books, 3);
    EXPECT_EQ(heir->rows, 4);
    EXPECT_EQ(heir->door, room->Find("Case/Door"));
}

TEST_F(TemplatesTest, SaysWhatIsWrongAndServesTheRest) {
    auto broken = Templates::Create("screens/Broken");
    ASSERT_TRUE(broken);
    // The faulty settings are skipped, and the child is still built.
    EXPECT_EQ(broken->ChildCount(), 1);
    EXPECT_EQ(log.All(),
              "screens/Broken.json: Shelf.books: expected a whole number, found \"many\"\n"
              "screens/Broken.json: there is no component Shlef in a list of types (…Types.cpp)\n"
              "screens/Broken.json: colour: an object has no such setting; components begin with a "
              "capital\n"
              "screens/Broken.json: children[0].Shelf.door: there is no object or template \"Gate\"\n");
    EXPECT_FALSE(Templates::Create("screens/None"));
}

TEST_F(TemplatesTest, ScenesReplaceEachOtherAndSpareWhatOutlivesThem) {
    World::LoadScene("Attic");
    run.Frame();
    EXPECT_EQ(World::SceneName(), "Attic");
    auto shelf = World::Find<Shelf>();
    ASSERT_TRUE(shelf);
    auto kept = Object::New("kept");
    auto lost = Object::New("lost");
    kept->KeepOnSceneChange();
    auto loading = World::LoadSceneInBackground("Attic");
    run.Run(0.1);
    // The old scene stays alive until the load is allowed to finish.
    EXPECT_TRUE(shelf);
    EXPECT_GT(loading->progress, 0.5f);
    loading->allow.Finish();
    run.Run(0.1);
    EXPECT_FALSE(shelf);
    EXPECT_FALSE(lost);
    EXPECT_TRUE(kept);
    // The first shelf is gone by now, so this one belongs to the newly loaded Attic.
    EXPECT_TRUE(World::Find<Shelf>());
    EXPECT_TRUE(loading->done.Finished());
}
