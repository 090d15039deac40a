/*
 * Measures turning a large save into bytes and reading it back, in memory alone. Both benchmarks
 * use the same invented save, filled with long lists and built before the clock starts, so their
 * figures can be set side by side.
 */
#include "core/data/Data.h"
#include "core/save/BinaryReader.h"
#include "core/save/BinaryWriter.h"

#include <benchmark/benchmark.h>

using namespace Quillmere;

namespace {

// A player of many months: some 100 KB.
Shared<SaveData> LongSave() {
    auto save = MakeShared<SaveData>();
    auto& data = *save->data;
    // Gives 12 homes of 10 rooms with 12 items, 1440 items in all. The parts are shared pointers,
    // so the local copies fill the very objects that the lists hold.
    for (int home = 0; home < 12; ++home) {
        auto rooms = data.renovationData->HomesData.emplace_back(MakeShared<RenovationData::HomeData>());
        for (int room = 0; room < 10; ++room) {
            auto items = rooms->Rooms.emplace_back(MakeShared<RenovationData::RoomData>());
            for (int item = 0; item < 12; ++item) {
                auto built = items->RoomItems.emplace_back(MakeShared<RenovationData::RoomItemData>());
                built->Index = item;
                built->IsBuilded = true;
            }
        }
    }
    for (int step = 0; step < 500; ++step)
        data.tutorialData->TutorialSaveList.push_back(
            MakeShared<TutorialData::TutorialSaveData>(TutorialType::Combo, step));
    for (int i = 0; i < 300; ++i) {
        data.storyData->ArtifactsFounded.push_back("artifact_" + std::to_string(i));
        // Spreads the levels over different days: i = 299 falls on day 25 of month 12. Days stay
        // within 1 to 25, so the date exists in every month.
        data.calendarData->BindLevel(DateTime::Of(2026, 1 + i % 12, 1 + i / 12), i);
        data.gameData->LevelsWithShownRateUs.push_back(i);
        auto lock = data.lockTimes.emplace_back(MakeShared<LockTime>());
        lock->key = "event_" + std::to_string(i);
    }
    return save;
}

} // namespace

// The game saves at every change, so this is felt: well under 0.5 ms.
static void WriteSave(benchmark::State& state) {
    auto save = LongSave();
    std::size_t bytes = 0;
    // The size is kept from the last round and reported after the loop; the save does not change,
    // so one round speaks for the others.
    for (auto _ : state) bytes = BinaryWriter().Write(TypeOf<SaveData>(), *save).size();
    state.counters["KB"] = static_cast<double>(bytes) / 1024;
}
BENCHMARK(WriteSave)->Unit(benchmark::kMicrosecond);

static void ReadSave(benchmark::State& state) {
    // Written once ahead of the loop, so that only reading is timed.
    auto bytes = BinaryWriter().Write(TypeOf<SaveData>(), *LongSave());
    for (auto _ : state) {
        // A fresh save each time, so nothing is read into lists that the round before has filled.
        // Making it is part of the measured time.
        auto save = MakeShared<SaveData>();
        BinaryReader(bytes).Read(TypeOf<SaveData>(), *save);
    }
}
BENCHMARK(ReadSave)->Unit(benchmark::kMicrosecond);
