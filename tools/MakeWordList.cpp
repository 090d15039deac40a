// Makes the extra words of a language from a dictionary of the system:
//     MakeWordList DICTIONARY LETTERS CHANGES RESULT [nouns]
// It keeps words that could be swiped: 3 to 8 letters, with a vowel, so no abbreviations, and without a
// capital, so no names; "nouns" is for languages that write all nouns with one. LETTERS are those with marks
// that stand on wheels of the language; other marks are dropped, and ß becomes ss. CHANGES names what is left
// out, a star standing for any ending, and after a + what the dictionary lacks.

#include <fmt/format.h>
#include <unicode/translit.h>
#include <unicode/uchar.h>
#include <unicode/unistr.h>

#include <algorithm>
#include <fstream>
#include <iterator>
#include <memory>
#include <set>
#include <sstream>
#include <string>
#include <vector>

using icu::UnicodeString;

static std::string ReadFile(const char* name) {
    std::ifstream file(name, std::ios::binary);
    if (!file) throw std::runtime_error(std::string("cannot read ") + name);
    return {std::istreambuf_iterator<char>(file), {}};
}

static std::vector<std::string> Lines(const std::string& text) {
    std::vector<std::string> lines;
    std::istringstream stream(text);
    for (std::string line; std::getline(stream, line);) lines.push_back(line);
    return lines;
}

class Filter {
public:
    Filter(const std::string& letters, std::vector<std::string> blocked, bool nouns)
        : _blocked(std::move(blocked)), _nouns(nouns) {
        UErrorCode error = U_ZERO_ERROR;
        std::string rule = (letters.empty() ? "" : "[^" + letters + "]; ") + "NFD; [:Mn:] Remove; NFC";
        _dropMarks.reset(
            icu::Transliterator::createInstance(UnicodeString::fromUTF8(rule), UTRANS_FORWARD, error));
        if (U_FAILURE(error)) throw std::runtime_error(u_errorName(error));
    }

    // Empty when the word is left out.
    std::string Apply(UnicodeString word) const {
        if (_nouns && word.length() > 0) word.setCharAt(0, static_cast<char16_t>(u_tolower(word[0])));
        for (int i = 0; i < word.length(); ++i)
            if (!u_islower(word[i])) return {};
        word.findAndReplace(u"ß", u"ss");
        _dropMarks->transliterate(word);
        bool vowel = false;
        for (int i = 0; i < word.length(); ++i) vowel |= IsVowel(word[i]);
        if (!vowel || word.length() < 3 || word.length() > 8) return {};
        std::string text;
        word.toUTF8String(text);
        return IsBlocked(text) ? "" : text;
    }

private:
    static bool IsVowel(char16_t letter) {
        return std::u16string_view(u"aeiouyäöüıаеиоуыэюяё").find(letter) != std::u16string_view::npos;
    }
    bool IsBlocked(const std::string& word) const {
        return std::ranges::any_of(_blocked, [&](const std::string& one) {
            return one.ends_with('*') ? word.starts_with(one.substr(0, one.size() - 1)) : word == one;
        });
    }

    std::vector<std::string> _blocked;
    bool _nouns;
    std::unique_ptr<icu::Transliterator> _dropMarks;
};

int main(int argc, char** argv) try {
    if (argc < 5) throw std::runtime_error("MakeWordList DICTIONARY LETTERS CHANGES RESULT [nouns]");
    std::vector<std::string> changes = Lines(ReadFile(argv[3]));
    Filter filter(argv[2], changes, argc > 5);
    std::set<std::string> words;
    for (const std::string& line : Lines(ReadFile(argv[1]))) {
        std::string stem = line.substr(0, line.find_first_of("/ \t\r"));
        words.insert(filter.Apply(UnicodeString::fromUTF8(stem)));
    }
    for (const std::string& line : changes)
        if (line.starts_with('+')) words.insert(line.substr(1));
    words.erase("");
    if (words.size() <= 1000) throw std::runtime_error(std::string("too few words in ") + argv[1]);
    std::ofstream result(argv[4]);
    for (const std::string& word : words) result << word << '\n';
    if (!result.flush()) throw std::runtime_error(std::string("cannot write ") + argv[4]);
} catch (const std::exception& error) {
    fmt::print(stderr, "{}\n", error.what());
    return 2;
}
