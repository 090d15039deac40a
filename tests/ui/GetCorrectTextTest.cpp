/*
 * Checks how words are broken into lines that fit the width of a panel. One text inside the panel
 * does the measuring, and the result arrives through a callback before GetText returns. A frame
 * later the panel has the height of the measured text, and the target has the size of the
 * measuring object.
 */
#include "ui/GetCorrectText.h"

#include "engine/TestRun.h"
#include "engine/render/Font.h"

#include <gtest/gtest.h>

using namespace Quillmere;

TEST(GetCorrectText, BreaksLinesWhereThePanelEnds) {
    TestRun run;
    Fonts::Add("Bold", "/usr/share/fonts/truetype/lato/Lato-Bold.ttf");
    auto panel = Object::New("panel"), measure = Object::New("measure", panel);
    auto text = measure->Add<Text>(), target = Object::New("target", panel)->Add<Text>();
    auto widthOf = [&](const char* words) {
        text->text = words;
        return text->PreferredSize().x;
    };
    struct Case {
        const char *text, *widest, *result;
    };
    // A space follows each word of the result, and double spaces shrink to one. A single word
    // wider than the panel stays whole. For empty text the callback is not called, which leaves
    // "none".
    for (auto [words, widest, expected] : {
             Case{"one two six", "one two six", "one two six "},
             Case{"one two six", "one two", "one two \nsix "},
             Case{"one  two ", "one two", "one two "},
             Case{"extraordinary", "one", "extraordinary "},
             Case{"", "one", "none"},
         }) {
        panel->SetSize({widthOf(widest) + 1, 50});
        auto fitter = measure->GetOrAdd<GetCorrectText>();
        fitter->_targetText = target;
        fitter->_currentPanel = panel;
        std::string told = "none";
        fitter->GetText(words, Callback<std::string>::Free([&](std::string result) { told = result; }));
        EXPECT_EQ(told, expected);
        run.Frame();
        EXPECT_EQ(panel->Size().y, text->PreferredSize().y) << expected;
        EXPECT_EQ(target->Host().Size(), measure->Size());
    }
}
