#pragma once

#include "engine/data/Record.h"

#include <functional>
#include <string>

namespace Quillmere {

class Data;
struct SaveData;

// The game that a file of the player's folder holds. None when there is no such file, or a damaged one, which
// is kept under another name. One that cannot be opened now ends the program.
Engine::Shared<Data> ReadSave(const std::string& name,
                              const std::function<void(const std::string& content, SaveData& save)>& read);

} // namespace Quillmere
