#pragma once

#include "core/data/RewardBox.h"

namespace Quillmere {

// A reward marker on a progress bar.
class MiniBoxInfo : public Record {
public:
    MiniBoxInfo() = default;
    MiniBoxInfo(int levelToOpen, float positionInProgressbar, Shared<Quillmere::RewardBox> rewardBox,
                bool isComplete)
        : _levelToOpen(levelToOpen),
          _positionInProgressbar(positionInProgressbar),
          _rewardBox(std::move(rewardBox)),
          _isComplete(isComplete) {}
    // The last box of a bar.
    MiniBoxInfo(Shared<Quillmere::RewardBox> rewardBox, bool isComplete)
        : MiniBoxInfo(0, 0, std::move(rewardBox), isComplete) {}
    static void Describe(TypeBuilder& type);

    int LevelToOpen() const { return _levelToOpen; }
    float PositionInProgressbar() const { return _positionInProgressbar; } // from 0 at the left end to 1
    Shared<Quillmere::RewardBox> RewardBox() const { return CloneOf(_rewardBox); }
    bool IsComplete() const { return _isComplete; }

private:
    int _levelToOpen = 0;
    float _positionInProgressbar = 0;
    Shared<Quillmere::RewardBox> _rewardBox;
    bool _isComplete = false;
};

} // namespace Quillmere
