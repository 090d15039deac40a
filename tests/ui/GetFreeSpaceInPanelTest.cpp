/*
 * Checks a label that takes the width its text needs, or what its siblings leave if that is less.
 * In the second case the text shrinks to fit, and the text given as targetChangeSize takes the
 * same size. Each change needs a frame before the sizes can be read.
 */
#include "ui/spare/GetFreeSpaceInPanel.h"

#include "engine/TestRun.h"
#include "engine/render/Font.h"

#include <gtest/gtest.h>

using namespace Quillmere;

TEST(GetFreeSpaceInPanel, TakesWhatItNeedsOrWhatSiblingsLeave) {
    TestRun run;
    Fonts::Add("Bold", "/usr/share/fonts/truetype/lato/Lato-Bold.ttf");
    auto panel = Object::New("panel"), icon = Object::New("icon", panel), label = Object::New("label", panel);
    panel->SetSize({300, 60});
    auto text = label->Add<Text>();
    text->text = "Collected";
    text->autoSize = true;
    text->wrap = false;
    text->smallest = 5;
    auto space = label->Add<GetFreeSpaceInPanel>();
    space->targetChangeSize = Object::New("other")->Add<Text>();
    run.Frame();
    float needed = text->PreferredSize().x;
    EXPECT_EQ(label->Size(), (Vector2{needed, 60}));

    // 300 less 250 leaves 50 for the label.
    icon->SetSize({250, 60});
    run.Frame();
    EXPECT_EQ(label->Size(), (Vector2{50, 60}));
    EXPECT_LT(text->size, 30);
    EXPECT_LE(text->PreferredSize().x, 50);
    EXPECT_EQ(space->targetChangeSize->size, text->size);

    icon->SetSize({10, 60}); // and it grows again
    run.Frame();
    EXPECT_EQ(label->Size().x, needed);
}
