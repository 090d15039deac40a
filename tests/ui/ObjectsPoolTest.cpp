/*
 * Checks a pool that lends copies of an original to a parent and takes them back into an idle
 * container. A tile is free once it has been returned, not because it is hidden. Idle tiles are
 * switched off or, with the CanvasGroup behaviour, made transparent and closed to touches.
 */
#include "ui/ObjectsPool.h"

#include "engine/TestRun.h"
#include "engine/ui/CanvasGroup.h"
#include "ui/PoolObject.h"

#include <gtest/gtest.h>

using namespace Quillmere;

namespace {

struct ObjectsPoolTest : ::testing::Test {
    TestRun run;
    Ref<Object> original = Object::New("tile", {}, false), used = Object::New("board");
    Ref<Object> idle = ObjectsPool::CreatePoolContainer({}, "pool_container");
};

} // namespace

TEST_F(ObjectsPoolTest, GivesTheEarliestIdleOneAndGrowsOnlyWhenNoneIs) {
    auto pool = MakeOwned<ObjectsPool>(original, 0, idle);
    bool isNew = false;
    auto take = [&] { return pool->GetObject(used, &isNew); };
    auto first = take();
    EXPECT_TRUE(isNew);
    auto second = take(), third = take();
    second->SetActive(false); // hidden, yet in use
    // Three are in use, so this one has to be a fourth.
    EXPECT_NE(take(), second);
    EXPECT_EQ(pool->GetPoolObjects().size(), 4u);

    first->SetScale(3);
    first->SetAnchoredPosition({5, 7});
    ObjectsPool::ReturnObjectToPool(third);
    // Returned after the third, yet lent before it: the earliest made goes first, not the earliest
    // returned.
    ObjectsPool::ReturnObjectToPool(first);
    ObjectsPool::ReturnObjectToPool(used); // of no pool
    EXPECT_EQ(first->Parent(), idle);
    EXPECT_FALSE(first->IsSwitchedOn());
    EXPECT_EQ(take(), first);
    EXPECT_FALSE(isNew);
    EXPECT_TRUE(first->IsActiveInScene());
    EXPECT_EQ(first->Scale(), (Vector2{1, 1}));
    // Lending resets the scale but keeps the position, so whoever takes a tile has to place it.
    EXPECT_EQ(first->AnchoredPosition(), (Vector2{5, 7}));

    // The pool must pass over a destroyed tile, both when it takes the others back and when it
    // lends again.
    third->Destroy();
    run.Frame();
    pool->ReturnAllObjectsToPool();
    EXPECT_EQ(used->ChildCount(), 0);
    EXPECT_EQ(take(), first);
    EXPECT_EQ(take(), second);
}

TEST_F(ObjectsPoolTest, CanAlsoFadeWhatIsIdle) {
    ObjectsPool pool(original, 1, idle, ObjectsPool::PoolBehaviour::CanvasGroup);
    auto group = pool.GetPoolObjects().front()->Get<CanvasGroup>();
    for (bool inUse : {false, true, false}) {
        if (inUse) EXPECT_EQ(pool.GetObject<CanvasGroup>(used), group);
        EXPECT_EQ(group->alpha, inUse ? 1 : 0);
        EXPECT_EQ(group->interactable, inUse);
        EXPECT_EQ(group->blocksTouches, inUse);
        // In the first round the tile is idle already, and returning it again does no harm to the
        // next one.
        ObjectsPool::ReturnObjectToPool(&group->Host());
    }
}
