#pragma once

#include <string>
#include <string_view>
#include <vector>

namespace Engine {

// An enumeration's members, read from its declaration: ENUM(Mode, Idle, Busy = 3, Done).
struct EnumInfo {
    struct Member {
        std::string name;
        int value;
    };
    std::string name; // as stored
    std::vector<Member> members;

    const Member* Find(int value) const;
    const Member* Find(std::string_view memberName) const;
    const Member* FindInAnyCase(std::string_view memberName) const;
};

EnumInfo ReadEnum(std::string_view name, std::string_view members);

template <class E> const EnumInfo& EnumOf() {
    static const EnumInfo info = ReadEnum(EnumNameOf(E{}), EnumMembersOf(E{}));
    return info;
}

// A number without a name gives the number.
std::string NameOf(const EnumInfo& info, int value);
template <class E> std::string NameOf(E value) { return NameOf(EnumOf<E>(), static_cast<int>(value)); }

// The member of that name, whatever the case of its letters.
template <class E> E ValueNamed(std::string_view name, E otherwise) {
    auto* member = EnumOf<E>().FindInAnyCase(name);
    return member ? static_cast<E>(member->value) : otherwise;
}

} // namespace Engine

// Declares an enumeration once: its members, their numbers and their names.
#define ENUM(Name, ...) STORED_ENUM(#Name, Name, __VA_ARGS__)

// The same where files know the type by another name.
#define STORED_ENUM(storedName, Name, ...)                                                                   \
    enum class Name : int { __VA_ARGS__ };                                                                   \
    constexpr std::string_view EnumNameOf(Name) { return storedName; }                                       \
    constexpr std::string_view EnumMembersOf(Name) { return #__VA_ARGS__; }
