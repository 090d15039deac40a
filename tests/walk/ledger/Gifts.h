#pragma once

#include "core/data/RewardBox.h"

#include <string>
#include <vector>

// What the configuration has for an occasion, which comes once.
struct Gift {
    std::string occasion;
    Quillmere::Shared<Quillmere::RewardBox> box;
};
using Gifts = std::vector<Gift>;

Gifts GiftsOf(const std::string& source); // for all that was reached; the source as analytics names it
Gifts MarkedGifts();                      // that the save has as given
std::string PlaceInStory();
