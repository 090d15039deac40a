/*
 * Hands the command line and the game's setup to the engine, whose result is the exit code.
 */
#include "core/GameSetup.h"

int main(int argc, char** argv) { return Engine::RunProgram(argc, argv, Quillmere::GameSetup()); }
