#pragma once

#include <gtest/gtest.h>
#include <unistd.h>

#include <algorithm>
#include <filesystem>
#include <fstream>
#include <string>

// A player's folder that is empty at first and goes with the test.
struct PlayerFolder {
    std::string path;

    static std::string NameOfTest() {
        std::string name = ::testing::UnitTest::GetInstance()->current_test_info()->name();
        std::ranges::replace(name, '/', '-'); // of a case in a table
        return name;
    }
    // In memory where that can be, as the game waits for the disk at each save.
    static std::filesystem::path Place() {
        std::filesystem::path memory = "/dev/shm";
        return access(memory.c_str(), W_OK) ? std::filesystem::temp_directory_path() : memory;
    }
    explicit PlayerFolder(const std::string& name = NameOfTest())
        : path(Place() / ("quillmere-" + std::to_string(getpid()) + "-" + name)) {
        std::filesystem::remove_all(path);
        std::filesystem::create_directories(path);
    }
    operator const std::string&() const { return path; }
    ~PlayerFolder() { std::filesystem::remove_all(path); }
    // A save of before, in which the player stands at that level, knows the calendar, and has neither a daily
    // bonus due nor offers.
    void StandAtLevel(int level) const {
        Save(R"("gameData":{"AnyDailyLevelWasCompleted":true,"CurrentLevel":)" + std::to_string(level) +
             R"(},"dailyBonusData":{"NextDailyBonusTime":"3000000000000000000"},"offersData":{
                  "standardOffersData":[{"offerIdentificator":"starter","offerClosed":true},
                                        {"offerIdentificator":"discount","offerClosed":true},
                                        {"offerIdentificator":"energy","offerClosed":true},
                                        {"offerIdentificator":"starter_2","offerClosed":true}],
                  "waitForOfferWasStartet":true,"typeWaitForOffer":1,
                  "timeToUnlockOffer":"3000000000000000000"})");
    }
    // A player of the story, who has done that much of it, and as many tasks of the chapter.
    void StandInStory(const std::string& completed, int tickets, int tasksInChapter = 0) const {
        Save(R"("gameData":{"AnyDailyLevelWasCompleted":true,"CurrentLevel":6,"CurrentMoney":0,)"
             R"("CurrentTickets":)" +
             std::to_string(tickets) + R"(},"userData":{"oldUser":true},"progressData":{)" +
             R"("storyTaskCompletedInChapter":)" + std::to_string(tasksInChapter) +
             R"(},"dailyBonusData":{"NextDailyBonusTime":"3000000000000000000"},)" +
             R"("storyData":{"StoryCompletedData":)" + completed + "}");
    }
    // The next live event is a day away.
    void Save(const std::string& data) const {
        SaveWithEvents(data + R"(,"serializableCoreEventData":{"_lastEventEndDateBinaryFormat":)" +
                       "3000000000000000000}");
    }
    void SaveWithEvents(const std::string& data) const {
        std::ofstream(path + "/quillmere_connect_save_data.json") << R"({"data":{)" << data << "}}";
    }
};
