#pragma once

#include "walk/ledger/Account.h"
#include "walk/ledger/Gifts.h"

// Every gift is one that the configuration has for what was reached, and comes once, but it comes. A video
// may double it.
class GiftAccount : public Account {
public:
    void Begin() override;
    void Enter(const Entry& entry) override;
    void Hear(const Quillmere::EventData& event) override;
    void Close() override;

private:
    bool Take(const Gift& gift, const Things& things);
    bool TakeForVideo(const Things& things);

    std::map<std::string, int> _given;              // by occasion, with the story's place then
    Quillmere::Shared<Quillmere::RewardBox> _ofDay; // when it is claimed next
    Things _latest;                                 // gift
    int _videos = 0, _videosPaid = 0;               // watched
    std::int64_t _now = 0;
    std::string _place; // in the story
    bool _isTaskDone = false;
};
