#pragma once

#include <set>
#include <string>
#include <string_view>
#include <vector>

namespace Engine {

// Keys of a keyboard by name; "Escape" is the back key of every device.
class Keys {
public:
    Keys();

    static bool Pressed(std::string_view key);  // in this frame
    static bool Released(std::string_view key); // in this frame
    static void Feed(std::string key, bool down);

    // What was written in this frame, with Erase for each letter taken back.
    static constexpr char Erase = '\b';
    static const std::string& Typed();
    static void FeedText(std::string_view text);

private:
    std::vector<std::pair<std::string, bool>> _coming;
    std::set<std::string, std::less<>> _pressed, _released;
    std::string _comingText, _typed;
};

} // namespace Engine
