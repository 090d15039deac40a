#pragma once

#include <string>
#include <vector>

// What is still to be found in the level, daily puzzle or small crossword that is played.
std::vector<std::string> WordsToSwipe(bool withExtraWords = false);
