/*
 * Builds a table of names and values from the text of an enumeration's declaration and searches it
 * in order. Where two members share a value, the first one gives the name. The pointers returned
 * lead into the members and hold only while that vector is unchanged.
 */
#include "engine/data/Enum.h"

#include "engine/data/Letters.h"

#include <algorithm>
#include <charconv>

namespace Engine {

static std::string_view Trim(std::string_view text) {
    auto from = text.find_first_not_of(" \t\n");
    if (from == text.npos) return {};
    return text.substr(from, text.find_last_not_of(" \t\n") - from + 1);
}

EnumInfo ReadEnum(std::string_view name, std::string_view members) {
    EnumInfo info{std::string(name), {}};
    int next = 0;
    while (!members.empty()) {
        auto comma = members.find(',');
        auto member = Trim(members.substr(0, comma));
        members = comma == members.npos ? "" : members.substr(comma + 1);
        // A comma after the last member leaves an empty piece, which is no member.
        if (member.empty()) continue;
        auto equals = member.find('=');
        if (equals != member.npos) {
            auto number = Trim(member.substr(equals + 1));
            std::from_chars(number.data(), number.data() + number.size(), next);
        }
        // Numbers go on from the last one given, as in C++: "Idle, Busy = 3, Done" gives 0, 3 and
        // 4. Without an equals sign, substr takes the whole piece.
        info.members.push_back({std::string(Trim(member.substr(0, equals))), next++});
    }
    return info;
}

const EnumInfo::Member* EnumInfo::Find(int value) const {
    auto found = std::ranges::find(members, value, &Member::value);
    return found == members.end() ? nullptr : &*found;
}

const EnumInfo::Member* EnumInfo::Find(std::string_view memberName) const {
    auto found = std::ranges::find(members, memberName, &Member::name);
    return found == members.end() ? nullptr : &*found;
}

const EnumInfo::Member* EnumInfo::FindInAnyCase(std::string_view memberName) const {
    auto found = std::ranges::find(members, Letters::Lower(memberName),
                                   [](const Member& one) { return Letters::Lower(one.name); });
    return found == members.end() ? nullptr : &*found;
}

std::string NameOf(const EnumInfo& info, int value) {
    auto* member = info.Find(value);
    // A value outside the table, such as 7 above, becomes "7".
    return member ? member->name : std::to_string(value);
}

} // namespace Engine
