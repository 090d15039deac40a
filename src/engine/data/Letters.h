#pragma once

#include <string>
#include <string_view>
#include <vector>

// Letters of all languages. A language is a tag such as "tr"; empty for none in particular.
namespace Engine::Letters {

std::string Upper(std::string_view text, std::string_view language = {});
std::string Lower(std::string_view text, std::string_view language = {});
std::u16string Upper(std::u16string_view text, std::string_view language = {});
std::u16string Lower(std::u16string_view text, std::string_view language = {});

// The order of the language's dictionaries: negative, 0 or positive.
int Compare(std::u16string_view a, std::u16string_view b, std::string_view language = {});
bool EqualIgnoringCase(std::u16string_view a, std::u16string_view b);

std::u16string ToUtf16(std::string_view text);
std::string ToUtf8(std::u16string_view text);
std::vector<std::string> Split(std::string_view text); // letter by letter

} // namespace Engine::Letters
