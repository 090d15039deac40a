#pragma once

#include "core/data/RewardBox.h"
#include "walk/ledger/Account.h"

// Every gift is one that the configuration has for what was reached, and comes once, but it comes. A video
// may double it.
class GiftAccount : public Account {
public:
    void Begin() override;
    void Enter(const Entry& entry) override;
    void Hear(const Quillmere::EventData& event) override;
    void Close() override;

private:
    struct Gift {
        std::string occasion;
        Quillmere::Shared<Quillmere::RewardBox> box;
    };
    using Gifts = std::vector<Gift>;

    static Gifts Marked();
    Gifts GiftsOf(const std::string& source) const;
    Gifts OfDay() const;
    static Gifts OfCalendar();
    static Gifts BetweenTasks();
    static Gifts OfChapter();
    static Gifts OfEpisode();
    static Gifts OfHouses();
    static Gifts OfLiveEvent();
    static Gifts OfChain();
    static Gifts ForReturning();
    Gifts ForVideos() const;
    bool Take(const Gift& gift, const Things& things);

    std::map<std::string, int> _given;              // by occasion, with the story's place then
    Quillmere::Shared<Quillmere::RewardBox> _ofDay; // when it is claimed next
    int _videos = 0, _videosPaid = 0;               // watched
    std::int64_t _now = 0;
    std::string _place; // in the story
    bool _isTaskDone = false;
};
