/*
 * Checks the service registry and the lookup of singletons, with a TestRun alive in each case. The
 * shared registry answers lookups by type or interface, while a registry of the test's own passes
 * its life cycle on to Diary, which writes down the calls in order. Lamp and Wick tell a singleton
 * without a prefab from one made out of a prefab.
 */
#include "core/services/GlobalServiceBase.h"

#include "core/SingletonBody.h"
#include "core/services/BaseService.h"
#include "engine/TestRun.h"
#include "engine/data/Files.h"
#include "level/BoosterService.h"
#include "story/GoalService.h"

#include <gtest/gtest.h>

using namespace Quillmere;

namespace {

struct Lamp : Singleton<Lamp> {
    static void Describe(TypeBuilder& type) { type.Base<Component>(); }
};

struct Wick : Singleton<Wick> {
    static constexpr PrefabAttribute Prefab{"widgets/RoomCorner"};
    static void Describe(TypeBuilder& type) { type.Base<Component>(); }
};

struct Diary : BaseService {
    std::string& steps;
    explicit Diary(std::string& text) : steps(text) {}
    void Initialize() override { steps += "initialized "; }
    void OnSceneLoading() override { steps += "loading "; }
    void Dispose() override { steps += "disposed "; }
};

} // namespace

TEST(GlobalServiceBase, FindsTheFirstOfAKindAndLeadsThoseWhoTakePart) {
    TestRun run;
    GlobalServiceBase::Create();
    GlobalServiceBase::Create();
    auto& services = GlobalServiceBase::Instance();
    // Both sides are compared as interface pointers, since a base subobject may have another
    // address than the service itself.
    EXPECT_EQ(Service<IMainSceneLoadingHandler>().Find(),
              static_cast<IMainSceneLoadingHandler*>(Service<GoalService>().Find()));
    EXPECT_FALSE(Service<Diary>());
    EXPECT_FALSE(dynamic_cast<IMainSceneLoadingHandler*>(Service<BoosterService>().Find()));

    GlobalServiceBase own;
    std::string steps;
    own.Registrate(MakeOwned<Diary>(steps));
    EXPECT_THROW(own.Registrate(Owned<Diary>(own.GetService<Diary>().Find())), std::logic_error);
    own.Initialize();
    own.OnSceneLoading();
    own.Dispose();
    EXPECT_EQ(steps, "initialized loading disposed ");
    EXPECT_FALSE(services.GetService<Diary>());
}

TEST(Singleton, IsMadeOnceAndNeverTwo) {
    TestRun run;
    EXPECT_FALSE(Lamp::IsAwake());
    auto lamp = Lamp::Instance();
    EXPECT_EQ(Lamp::Instance(), lamp);
    EXPECT_EQ(lamp->Host().Name(), "Lamp");
    // With a second Lamp alive and the remembered one cleared, Instance has two to choose from and
    // must throw.
    Object::New("second")->Add<Lamp>();
    Lamp::SetInstance({});
    EXPECT_THROW(Lamp::Instance(), std::logic_error);
}

TEST(Singleton, IsMadeFromItsTemplate) {
    TestRun run;
    Files::Mount(TEST_FILES "/content");
    // The name is the last part of the prefab path, not the type name as with Lamp.
    EXPECT_EQ(Wick::Instance()->Host().Name(), "RoomCorner");
}
