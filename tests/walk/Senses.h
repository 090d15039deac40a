#pragma once

#include "GameRun.h"

// What a player would see or hear to be wrong, and what is still wrong when he has waited a moment.
std::vector<std::string> WhatStaysWrong(GameRun& game);
