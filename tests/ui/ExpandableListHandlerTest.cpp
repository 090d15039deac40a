/*
 * Checks a list that keeps rows only for the part in sight. The view is 300 high and a row 100, so
 * three of a thousand numbers fit. The test scrolls to the end, expands a row in the middle and at
 * last swaps the data for a single entry, while a counter shows that rows are used again instead
 * of being made anew.
 */
#include "ui/spare/ExpandableListHandler.h"

#include "engine/TestRun.h"

#include <gtest/gtest.h>

using namespace Quillmere;

namespace {

struct NumberItem : ExpandableListItem<int> {
    int number = -1;
    bool expanded = false;
    static void Describe(TypeBuilder& type) { type.Base<UIMonoBehaviour>(); }
    void Setup(const int& data, bool isExpanded) override { number = data, expanded = isExpanded; }
};

} // namespace

TEST(ExpandableListHandler, HasViewsForWhatIsInSightAndCentresTheExpandedRow) {
    TestRun run;
    auto view = Object::New("list");
    view->SetSize({400, 300});
    auto scroll = view->Add<ScrollView>();
    scroll->content = Object::New("content", view);
    auto list = view->Add<ExpandableListHandler<int>>();
    list->scrollView = scroll;
    list->itemTemplate = Object::New("item", {}, false)->Add<NumberItem>();
    list->itemTemplate->Host().SetSize({400, 100});
    int created = 0;
    list->OnItemCreated.Add(Callback<Ref<ExpandableListItem<int>>>::Free([&](auto) { ++created; }));
    std::vector<int> numbers(1000);
    for (int i = 0; i < 1000; ++i) numbers[static_cast<std::size_t>(i)] = i;

    // Reads the numbers off the rows that exist under the content, not from the data given to the
    // list.
    auto shown = [&] {
        std::vector<int> found;
        for (const auto& item : scroll->content->GetAllDown<NumberItem>()) found.push_back(item->number);
        return found;
    };
    list->Setup(numbers);
    run.Run(0.5);
    EXPECT_EQ(shown(), (std::vector{0, 1, 2}));
    // Vertical position 0 is the end of the list.
    scroll->SetPosition({0, 0});
    run.Run(0.1);
    EXPECT_EQ(shown(), (std::vector{997, 998, 999}));
    // Three rows in sight and one to spare; the jump to the far end makes no others.
    EXPECT_LE(created, 4);

    scroll->SetPosition({0, 0.5f});
    run.Run(0.1);
    int index = shown().front();
    list->Expand(index, 100);
    run.Run(0.1);
    // Scrolling is locked while the row grows, and free again half a second after the call.
    EXPECT_FALSE(scroll->IsEnabled());
    run.Run(0.4);
    EXPECT_TRUE(scroll->IsEnabled());
    auto items = scroll->content->GetAllDown<NumberItem>();
    auto expanded = std::ranges::find_if(items, [](const auto& item) { return item->expanded; });
    ASSERT_NE(expanded, items.end());
    EXPECT_EQ((*expanded)->number, index);
    auto row = (*expanded)->Host().Parent();
    // 100 of the template and 100 from the call to Expand.
    EXPECT_EQ(row->Size().y, 200);
    EXPECT_NEAR(view->ToLocal(row->ToWorld(row->LocalRect().Centre())).y, 0, 3);

    list->Setup({7});
    run.Run(0.1);
    EXPECT_EQ(shown(), std::vector{7});
    EXPECT_LE(created, 4);
}
