/*
 * Checks the binary form of a save against rich.bin and its JSON twin rich.json. Bytes go through
 * BinaryReader into SaveData and back through BinaryWriter, both led by the type description of
 * SaveData. The trees are compared as JSON, and some of what that leaves out, such as dates, is
 * checked apart. Further tests look at names, object numbers, enumeration values and damaged
 * files.
 */
#include "core/data/Data.h"
#include "core/save/BinaryReader.h"
#include "core/save/BinaryWriter.h"
#include "engine/data/JsonReader.h"
#include "engine/data/JsonWriter.h"

#include <gtest/gtest.h>
#include <nlohmann/json.hpp>

#include <algorithm>
#include <fstream>
#include <random>
#include <set>
#include <sstream>

using namespace Quillmere;

namespace {

// Binary mode keeps the bytes as they are. A missing file gives an empty text, not an error.
std::string ReadFile(const std::string& name) {
    std::ifstream file(std::string(TEST_FILES "/core/save/") + name, std::ios::binary);
    std::ostringstream content;
    content << file.rdbuf();
    return content.str();
}

Shared<SaveData> ReadSave(const std::string& bytes) {
    auto save = MakeShared<SaveData>();
    BinaryReader(bytes).Read(TypeOf<SaveData>(), *save);
    return save;
}

std::string WriteSave(const SaveData& save) { return BinaryWriter().Write(TypeOf<SaveData>(), save); }

// The tree as written to JSON against the description: dates and events stand in the latter only, and
// a text or list that is absent there is empty here.
void ExpectSame(const Json& expected, const Json& found, const std::string& place) {
    if (expected.is_null()) {
        EXPECT_TRUE(found.is_null() || found.empty() || found == "") << place;
    } else if (expected.is_object()) {
        // A member that is missing must be null or one of the three named here. Members that are
        // found but not expected are passed over.
        for (const auto& [key, value] : expected.items()) {
            if (found.contains(key))
                ExpectSame(value, found[key], place + "." + key);
            else
                EXPECT_TRUE(value.is_null() || key == "UnlockTime" || key == "ResetTime" ||
                            key == "unlockTime")
                    << place << "." << key;
        }
    } else if (expected.is_array()) {
        // ASSERT leaves this call, so the loop does not run past a shorter list.
        ASSERT_EQ(expected.size(), found.size()) << place;
        for (std::size_t i = 0; i < expected.size(); ++i)
            ExpectSame(expected[i], found[i], place + "[" + std::to_string(i) + "]");
    } else {
        EXPECT_EQ(expected, found) << place;
    }
}

} // namespace

TEST(BinarySave, ReadsARichSaveToItsLastField) {
    auto save = ReadSave(ReadFile("rich.bin"));
    ExpectSame(Json::parse(ReadFile("rich.json")), Json::parse(WriteJson(*save)), "save");
    const auto& video = *save->data->adsData->EntityInfo[1];
    // UnlockTime is not in the JSON, so the comparison above has not looked at it.
    EXPECT_EQ(video.UnlockTime.ticks, 638476992000000000);
    const auto& rewards = save->data->gameData->PurchaseResultData->PurchaseRewards;
    EXPECT_EQ(rewards[0], rewards[2]); // one item in two places
}

TEST(BinarySave, WhatIsWrittenReadsBackTheSame) {
    auto save = ReadSave(ReadFile("rich.bin"));
    // A long run of empty entries with a real one behind it: a wrong count would shift all that
    // follows.
    for (int i = 0; i < 5000; ++i) save->data->tutorialData->TutorialSaveList.push_back(nullptr);
    save->data->tutorialData->TutorialSaveList.push_back(
        MakeShared<TutorialData::TutorialSaveData>(TutorialType::Chest, 3));
    // 300 characters do not fit a length of one byte.
    save->data->storyData->ArtifactsFounded.push_back(std::string(300, 'x'));
    auto copy = ReadSave(WriteSave(*save));
    EXPECT_EQ(WriteJson(*copy), WriteJson(*save));
    EXPECT_EQ(copy->data->adsData->EntityInfo[0]->ResetTime.kind,
              save->data->adsData->EntityInfo[0]->ResetTime.kind);
    const auto& rewards = copy->data->gameData->PurchaseResultData->PurchaseRewards;
    EXPECT_EQ(rewards[0], rewards[2]);
}

// Other programs find classes and members by their names, which a round trip would not miss.
TEST(BinarySave, EveryNameOfTheSampleStandsInWhatIsWritten) {
    std::string sample = ReadFile("rich.bin"), written = WriteSave(*ReadSave(sample));
    int names = 0;
    // Takes each byte for a possible length and the bytes behind it for a text; a piece without
    // blanks or control characters counts as a name. A byte that looks like a length by chance is
    // tried as well.
    for (std::size_t i = 0; i < sample.size(); ++i) {
        auto length = static_cast<unsigned char>(sample[i]); // stands before each text
        std::string text = sample.substr(i, length + 1u);
        // Pieces cut off by the end of the file are too short for their length and drop out.
        if (length < 4 || length > 127 || text.size() <= length) continue;
        if (!std::all_of(text.begin() + 1, text.end(), [](char c) { return c > ' '; })) continue;
        ++names;
        EXPECT_NE(written.find(text), written.npos) << text.substr(1);
    }
    // Guards against a scan that found next to nothing and so proved nothing.
    EXPECT_GT(names, 300);
}

// Some readers take the absolute value of a number, and refuse a file in which two objects then share one.
TEST(BinarySave, NoTwoObjectsShareANumberNorItsNegative) {
    std::string written = WriteSave(*ReadSave(ReadFile("rich.bin")));
    SaveData copy;
    BinaryReader reader(written);
    reader.Read(TypeOf<SaveData>(), copy);
    std::set<int> numbers;
    // insert refuses a value that is there already, so 5 and -5 clash as well as 5 and 5.
    for (int id : reader.ObjectIds()) EXPECT_TRUE(numbers.insert(std::abs(id)).second) << id;
    EXPECT_GT(numbers.size(), 100u);
}

TEST(BinarySave, DamagedFilesThrowAndNothingElse) {
    std::string whole = ReadFile("rich.bin");
    // Each cut lacks the end of the save, from an empty file on in steps of 97 bytes.
    for (std::size_t length = 0; length < whole.size(); length += 97)
        EXPECT_THROW(ReadSave(whole.substr(0, length)), DataError) << length;
    // The fixed seed damages the same bytes in each run.
    std::minstd_rand random(7);
    for (int round = 0; round < 2000; ++round) {
        std::string damaged = whole;
        for (int i = 0; i < 3; ++i) damaged[random() % damaged.size()] = static_cast<char>(random());
        try {
            // Damage within a text may still read well; an exception other than DataError escapes
            // and fails the test.
            ReadSave(damaged);
        } catch (const DataError&) {
        }
    }
}

// A member that is put between the others would make every save mean something else.
TEST(BinarySave, EnumerationsKeepTheirNumbers) {
    EXPECT_EQ(static_cast<int>(RewardTypeEnum::Ads), 12);
    EXPECT_EQ(static_cast<int>(ChestType::big), 3);
    EXPECT_EQ(static_cast<int>(BoosterType::Shake), 8);
    EXPECT_EQ(static_cast<int>(GameTypeEnum::MiniGameLevel), 3);
    EXPECT_EQ(static_cast<int>(TutorialType::ModifierButterfly), 44);
    EXPECT_EQ(static_cast<int>(ProductIdentificatorType::no_ads), 31);
    EXPECT_EQ(static_cast<int>(OneButtonOfferType::GameOneButtonOfferBooster), 3);
    EXPECT_EQ(static_cast<int>(OfferPlacement::LevelComplete), 1);
    EXPECT_EQ(static_cast<int>(ShowInfinityOfferCondition::GameLevel), 3);
    EXPECT_EQ(static_cast<int>(RewardVideoEntryPoint::RenovationAdditionalReward), 17);
}
