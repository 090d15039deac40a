#pragma once

#include "walk/HastyPlayer.h"
#include "walk/Possessions.h"
#include "walk/ledger/Ledger.h"

#include <optional>
#include <string>
#include <vector>

// A hasty player's days with the game: plays for a while, closes it, comes back at once or days later.
class Walk {
public:
    // Seconds on a screen that nothing changes: enough to try the forty things of the fullest one in turn.
    static constexpr double LongestStop = 90;

    Walk(std::string playerFolder, unsigned seed)
        : _folder(std::move(playerFolder)), _seed(seed), _player(seed) {}

    void Play(double seconds);
    // What went wrong, each with the last deeds before it.
    const std::vector<std::string>& Faults() const { return _faults; }
    std::string LastDeeds() const { return _player.LastDeeds(); }

private:
    void PlayUntil(double end);
    void Complain(const std::string& what) { _faults.push_back(what + "\n" + LastDeeds()); }
    void Remember();
    // Closing the game neither takes nor gives anything. A task of the story, and the way back to a level
    // that is played again, are saved as a whole or not at all.
    void CompareAtStart();
    const char* SystemLanguage() const;
    void LookAtClock();

    std::string _folder;
    unsigned _seed;
    HastyPlayer _player;
    std::shared_ptr<Ledger> _ledger = std::make_shared<Ledger>();
    double _played = 0, _away = 0, _clockAhead = 0; // seconds
    int _startsWithThatClock = 0;
    std::optional<Possessions> _latest, _beforeStep;
    std::vector<std::string> _faults;
};
