/*
 * Times a frame of nested layouts under three loads: nothing changed, a pointer that moves, and
 * ten texts replaced. Each benchmark passes its change to one shared routine, which builds a fresh
 * scene, then applies the change and steps the frame loop once per iteration.
 */
#include "Allocations.h"

#include "engine/async/FrameLoop.h"
#include "engine/objects/World.h"
#include "engine/render/Font.h"
#include "engine/render/View.h"
#include "engine/ui/Button.h"
#include "engine/ui/Canvas.h"
#include "engine/ui/FitToContent.h"
#include "engine/ui/Image.h"
#include "engine/ui/LineLayout.h"
#include "engine/ui/Pointer.h"
#include "engine/ui/Text.h"

#include <benchmark/benchmark.h>

using namespace Engine;

namespace {

// 100 rows, each with three pictures, a button and a text, all laid out: 400 pictures and 100 texts.
struct Scene {
    // Declared before the rows, so it exists when they are made and is destroyed after their
    // references are gone.
    App app;
    std::vector<Ref<Object>> rows;

    Scene() {
        View::SetPixels(1080, 2160);
        Fonts::Add("Bold", "/usr/share/fonts/truetype/lato/Lato-Bold.ttf");
        Fonts::SetFallback("/usr/share/fonts/truetype/dejavu/DejaVuSans-Bold.ttf");
        Part<Pointer>();
        auto canvas = Object::New("canvas");
        canvas->Add<Canvas>()->fitsScreen = true;
        auto list = Object::New("list", canvas);
        list->Add<VerticalLayout>()->spacing = 2;
        list->Add<FitToContent>();
        for (int i = 0; i < 100; ++i) rows.push_back(Row(list));
        // Two frames pass here, so that the first layouts are done before anything is measured.
        Frame();
        Frame();
    }
    static Ref<Object> Row(Ref<Object> list) {
        auto row = Object::New("row", list);
        row->SetSize({800, 20});
        row->Add<HorizontalLayout>()->fitWidth = true;
        for (int i = 0; i < 4; ++i) {
            auto picture = Object::New("picture", row);
            picture->Add<Image>();
            if (i == 0) picture->Add<Button>();
        }
        auto label = Object::New("label", row);
        auto text = label->Add<Text>();
        text->text = "A row of the list";
        text->size = 16;
        return row;
    }
    // The step is a fixed sixtieth of a second, however long an iteration really takes.
    void Frame() { app.Part<FrameLoop>().Step(1.0 / 60); }
};

// The change is a plain function pointer, so the lambdas given to it can capture nothing. What
// they must remember between frames is therefore static, and lasts from one run of a benchmark to
// the next.
void Measure(benchmark::State& state, void (*change)(Scene&)) {
    Scene scene;
    long before = Allocations();
    for (auto _ : state) {
        change(scene);
        scene.Frame();
    }
    CountAllocations(state, before);
}

void LayoutsAtRest(benchmark::State& state) {
    Measure(state, [](Scene&) {});
}
void LayoutsBelowAMovingMouse(benchmark::State& state) {
    Measure(state, [](Scene&) {
        static float x = 0;
        // Moves one unit per frame along y = 300: x runs 1, 2, up to 1001, then starts again at 0.
        Pointer::Move({x = x > 1000 ? 0 : x + 1, 300});
    });
}
void LayoutsWithTenNewTexts(benchmark::State& state) {
    Measure(state, [](Scene& scene) {
        static int number = 0;
        // Takes rows 0, 10, up to 90. The number keeps rising, so a row is not given the text it
        // already has.
        for (std::size_t i = 0; i < scene.rows.size(); i += 10)
            scene.rows[i]->GetDown<Text>()->text = "Row " + std::to_string(++number);
    });
}

BENCHMARK(LayoutsAtRest)->Unit(benchmark::kMicrosecond);
BENCHMARK(LayoutsBelowAMovingMouse)->Unit(benchmark::kMicrosecond);
BENCHMARK(LayoutsWithTenNewTexts)->Unit(benchmark::kMicrosecond);

} // namespace
