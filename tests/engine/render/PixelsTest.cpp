#include "engine/render/Pixels.h"
#include "PlayerFolder.h"
#include "core/GameSetup.h"
#include "engine/TestRun.h"
#include "engine/data/DataError.h"
#include "engine/data/Files.h"

using namespace Engine;

// A download may break off, and a file may hold more or less than its beginning says.
TEST(Pixels, ADamagedPictureIsRefused) {
    TestRun run;
    for (const auto& folder : Quillmere::GameSetup().contentFolders) Files::Mount(folder);
    const std::string whole = Files::Read("art/icons/check.picture");
    PlayerFolder folder;
    auto write = [&](const std::string& data) {
        std::ofstream(folder.path + "/one.picture", std::ios::binary) << data;
    };
    write(whole);
    Files::Mount(folder);
    EXPECT_NO_THROW(Pixels::Read("one.picture"));

    std::string higher = whole, lower = whole, huge = whole;
    ++higher[4];
    --lower[4];
    huge[1] = huge[5] = 0x40; // 16 thousand to a side would take a gigabyte
    for (const std::string& data : {std::string(), whole.substr(0, 6), whole.substr(0, 8),
                                    whole.substr(0, whole.size() / 2), whole + "more", higher, lower, huge}) {
        write(data);
        EXPECT_THROW(Pixels::Read("one.picture"), DataError);
    }
}
