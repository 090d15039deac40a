#include "engine/TestRun.h"
#include "engine/objects/World.h"
#include "engine/render/Font.h"
#include "engine/render/View.h"
#include "engine/ui/AspectFit.h"
#include "engine/ui/FitToContent.h"
#include "engine/ui/GridLayout.h"
#include "engine/ui/LineLayout.h"
#include "engine/ui/Text.h"

#include <gtest/gtest.h>

using namespace Engine;

namespace {

struct LayoutTest : testing::Test {
    TestRun run;
    LayoutTest() {
        Fonts::Add("Bold", "/usr/share/fonts/truetype/lato/Lato-Bold.ttf");
        Fonts::SetFallback("/usr/share/fonts/truetype/dejavu/DejaVuSans-Bold.ttf");
    }
    static Ref<Object> Box(Ref<Object> parent, Vector2 size) {
        auto box = Object::New("box", parent);
        box->SetSize(size);
        return box;
    }
};

} // namespace

TEST_F(LayoutTest, RowsShareWhatIsLeftAndSkipWhatIsHidden) {
    auto row = Box({}, {500, 100});
    auto layout = row->Add<HorizontalLayout>();
    layout->spacing = 10;
    layout->left = 20;
    layout->fitWidth = true;
    auto first = Box(row, {100, 50}), hidden = Box(row, {100, 50}), last = Box(row, {100, 50});
    hidden->SetActive(false);
    last->Add<LayoutItem>()->flexible = {1, 0};
    run.Frame();
    EXPECT_EQ(first->LocalPosition(), (Vector2{-180, 25}));
    EXPECT_NEAR(last->Size().x, 370, 0.01);
    EXPECT_NEAR(last->LocalPosition().x, 65, 0.01);
}

TEST_F(LayoutTest, RowsFollowTheRoomAndTheTextsInBothDirections) {
    auto row = Box({}, {500, 100});
    row->Add<HorizontalLayout>()->fitWidth = true;
    auto label = Box(row, {50, 50}), rest = Box(row, {100, 50});
    auto text = label->Add<Text>();
    rest->Add<LayoutItem>()->flexible = {1, 0};
    float width = 0;
    for (const char* words : {"One", "One and many more", "One"}) {
        text->text = words;
        for (float room : {500.0f, 900.0f, 500.0f}) {
            row->SetSize({room, 100});
            run.Frame();
            EXPECT_NEAR(label->Size().x, text->PreferredSize().x, 0.1) << words;
            EXPECT_NEAR(label->Size().x + rest->Size().x, room, 0.1) << words;
        }
        EXPECT_NE(label->Size().x, width);
        width = label->Size().x;
    }
}

TEST_F(LayoutTest, NestedLayoutsSettleInOneFrame) {
    auto panel = Box({}, {400, 10});
    panel->Add<VerticalLayout>()->fitHeight = true;
    panel->Add<FitToContent>();
    auto grid = Box(panel, {400, 10});
    auto cells = grid->Add<GridLayout>();
    cells->cell = {100, 40};
    cells->columns = 3;
    for (int i = 0; i < 7; ++i) Box(grid, {1, 1});
    auto label = Box(panel, {400, 10});
    auto text = label->Add<Text>();
    text->text = "A text that needs more than one line in so narrow a room";
    run.Frame();
    EXPECT_NEAR(grid->Size().y, 120, 0.01);
    EXPECT_GT(label->Size().y, 100);
    EXPECT_NEAR(panel->Size().y, 120 + label->Size().y, 0.01);
}

TEST_F(LayoutTest, AspectFitsOrCovers) {
    auto parent = Box({}, {400, 200}), picture = Box(parent, {1, 1});
    auto fit = picture->Add<AspectFit>();
    run.Frame();
    EXPECT_EQ(picture->Size(), (Vector2{200, 200}));
    fit->cover = true;
    run.Frame();
    EXPECT_EQ(picture->Size(), (Vector2{400, 400}));
}

TEST_F(LayoutTest, LineBreaksDoNotDependOnTheWindow) {
    auto label = Box({}, {420, 300});
    auto text = label->Add<Text>();
    text->text = "Вечер у озера, bir <color=#FF0000>akşam</color> üstü, and the lamps are lit one by one";
    std::vector<float> widths;
    for (auto [width, height] : {std::pair(333, 777), {1080, 2160}}) {
        View::SetPixels(width, height);
        for (const auto& line : text->Layout().Lines()) widths.push_back(line.width);
    }
    ASSERT_EQ(widths.size() % 2, 0u);
    std::size_t lines = widths.size() / 2;
    EXPECT_GT(lines, 2u);
    for (std::size_t i = 0; i < lines; ++i) {
        EXPECT_EQ(widths[i], widths[i + lines]);
        EXPECT_LE(widths[i], 420.1f);
    }
    const auto& letters = text->Layout().Letters();
    for (std::size_t i = 1; i < letters.size(); ++i)
        if (letters[i].line != letters[i - 1].line) EXPECT_EQ(letters[i - 1].letter, U' ');
    EXPECT_EQ(std::ranges::count_if(letters, [](const auto& one) { return one.color.has_value(); }), 5);
    text->autoSize = true;
    text->size = 200;
    EXPECT_LE(text->Layout().Extent().y, 300.5f);
    EXPECT_GT(text->Layout().Size(), 48);
}

TEST_F(LayoutTest, SpacesAtTheEndsOfALineMoveNoWord) {
    auto text = Box({}, {420, 300})->Add<Text>();
    auto look = [&](const char* words) {
        text->text = words;
        const auto& layout = text->Layout();
        return std::pair(layout.Lines()[1].width, layout.Letters().back().pen.x);
    };
    auto plain = look("30%\nSALE");
    EXPECT_EQ(look("30%\n  SALE"), plain);
    EXPECT_EQ(look("30% \nSALE"), plain);
}

TEST_F(LayoutTest, CentredLinesAreAboutEqual) {
    auto text = Box({}, {700, 300})->Add<Text>();
    text->text = "Every level that you win brings a few coins";
    auto shorter = [&] {
        return std::ranges::min(text->Layout().Lines(), {}, &TextLayout::Line::width).width;
    };
    ASSERT_EQ(text->Layout().Lines().size(), 2u);
    EXPECT_GT(shorter(), 0.7f * text->Layout().Extent().x);
    text->align = TextAlign::Left; // a page is filled
    EXPECT_EQ(text->Layout().Lines().size(), 2u);
    EXPECT_LT(shorter(), 0.7f * text->Layout().Extent().x);
}

TEST_F(LayoutTest, ATextShrinksRatherThanCutAWord) {
    auto label = Box({}, {300, 200});
    auto text = label->Add<Text>();
    text->size = 60;
    text->text = "Nein, überspringen";
    for (bool autoSize : {false, true}) {
        text->autoSize = autoSize;
        EXPECT_EQ(text->Layout().Lines().size(), 2u);
        EXPECT_LT(text->Layout().Size(), 60);
        EXPECT_GT(text->Layout().Size(), 40);
        EXPECT_EQ(text->Overflow(), Vector2{});
    }
    text->autoSize = false;
    text->text = "Unbreakableverylongwordwithoutanyspace";
    EXPECT_GT(text->Layout().Lines().size(), 1u);
    EXPECT_GT(text->Overflow().x, 100); // it was cut
}

TEST_F(LayoutTest, ATextTellsHowFarItLeavesItsFrame) {
    auto label = Box({}, {500, 40});
    auto text = label->Add<Text>();
    text->text = "Play";
    EXPECT_EQ(text->Overflow(), Vector2{});
    text->text = "One\nTwo";
    EXPECT_NEAR(text->Overflow().y, 52, 3); // one line more than there is room for
    text->text = "More than one line can hold";
    text->wrap = false;
    EXPECT_NEAR(text->Overflow().x, text->PreferredSize().x - 500, 1);
}
