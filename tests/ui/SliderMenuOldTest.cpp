/*
 * Checks where a slider menu of five slides brings its ScrollView, first by index and then by the
 * pull after a touch.
 */
#include "ui/spare/SliderMenuOld.h"

#include "engine/TestRun.h"
#include "engine/ui/Pointer.h"

#include <gtest/gtest.h>

using namespace Quillmere;

TEST(SliderMenuOld, FliesToASlideAndIsPulledToTheNearest) {
    TestRun run;
    Part<Pointer>();
    auto view = Object::New("menu");
    view->SetSize({400, 300});
    auto scroll = view->Add<ScrollView>();
    scroll->content = Object::New("content", view);
    scroll->content->SetSize({400, 1500});
    auto menu = view->Add<SliderMenuOld>();
    menu->_useScale = true;
    std::vector<Ref<Object>> slides;
    for (int i = 0; i < 5; ++i) slides.push_back(Object::New("slide", scroll->content));
    menu->Init(slides);
    EXPECT_NEAR(scroll->Position().y, 0, 1e-4);

    // Index 1 of 0 to 4 lies at 1 - 1/4 = 0.75 and index 4 at 0. The indexes 5 and -1 name no
    // slide and leave the scroll where index 1 put it.
    for (bool stepwise : {false, true})
        for (auto [index, value] : {std::pair(1, 0.75f), {5, 0.75f}, {-1, 0.75f}, {4, 0.0f}}) {
            menu->_flyStepwise = stepwise;
            menu->SetPosition(index);
            run.Run(2);
            EXPECT_NEAR(scroll->Position().y, value, 1e-3) << index;
            EXPECT_NEAR(slides[value > 0 ? 1 : 4]->Scale().x, 1.1f, 0.01f);
            EXPECT_NEAR(slides[value > 0 ? 4 : 1]->Scale().x, 1, 0.01f);
        }

    menu->_useMagnet = true;
    // The nearest slide to 0.45 lies at 0.5. The pull waits for the release and has not moved
    // anything 0.9 seconds after it.
    scroll->SetPosition({0, 0.45f});
    Pointer::Press({5, 5});
    run.Run(1.5);
    Pointer::Release({5, 5});
    run.Run(0.9);
    EXPECT_NEAR(scroll->Position().y, 0.45f, 1e-3);
    run.Run(1.5);
    EXPECT_NEAR(scroll->Position().y, 0.5f, 1e-3);
}
