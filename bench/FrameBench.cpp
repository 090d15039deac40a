/*
 * Builds one canvas of 500 graphics in a hidden window, then times updating and drawing it frame
 * by frame. The scene is made once, ahead of the timed loop, and the benchmark's argument sets
 * what share of it is given a movement. A still scene and a half moving one can so be compared, in
 * time and in allocations.
 */
#include "Allocations.h"

#include "core/GameSetup.h"
#include "engine/EngineTypes.h"
#include "engine/TestRun.h"
#include "engine/animation/Tween.h"
#include "engine/data/Files.h"
#include "engine/data/Resources.h"
#include "engine/objects/World.h"
#include "engine/platform/Window.h"
#include "engine/render/Font.h"
#include "engine/render/Renderer.h"
#include "engine/render/Sprite.h"
#include "engine/ui/Canvas.h"
#include "engine/ui/DrawOrder.h"
#include "engine/ui/Image.h"
#include "engine/ui/Text.h"

#include <benchmark/benchmark.h>

using namespace Engine;

// The engine's share of a frame with 400 pictures and 100 texts, some of them moving: under 1 ms.
static void FrameOf500Graphics(benchmark::State& state) {
    TestRun run;
    for (const auto& folder : Quillmere::GameSetup().contentFolders) Files::Mount(folder);
    RegisterEngineTypes();
    Fonts::Add("Bold", "/usr/share/fonts/truetype/lato/Lato-Bold.ttf");
    Window::OpenHidden();
    auto canvas = Object::New("Canvas");
    canvas->Add<Canvas>()->fitsScreen = true;
    auto sprite = Resources::Load<Sprite>("art/icons/coin");
    for (int i = 0; i < 500; ++i) {
        auto object = Object::New("Graphic", canvas);
        // A grid of 20 columns and 25 rows: i = 47 is column 7 of row 2, which gives x = -150 and
        // y = -840.
        object->SetAnchoredPosition(
            {static_cast<float>(i % 20) * 50 - 500, static_cast<float>(i / 20) * 80 - 1000});
        if (i % 5)
            object->Add<Image>()->sprite = sprite;
        else
            object->Add<Text>()->text = "Word " + std::to_string(i);
        // With 50 this picks 0 to 49, 100 to 149 and so on, 250 in all; with 0 it picks none.
        if (i % 100 < state.range(0))
            Tween::MoveLocal(object, object->LocalPosition() + Vector2{60, 60}, 1).Loops(-1, true);
    }
    // Run before the count is taken, so that the first frames' allocations stay out of it.
    run.Run(0.2);
    long before = Allocations();
    for (auto _ : state) {
        run.Frame();
        Renderer::Draw(DrawOrder::Draw);
    }
    CountAllocations(state, before);
}
BENCHMARK(FrameOf500Graphics)->ArgName("percent moving")->Arg(0)->Arg(50)->Unit(benchmark::kMillisecond);
