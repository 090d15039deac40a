/*
 * Turns names of notes and chords into semitones. The constructor splits a name into root, kind
 * and an optional bass after a slash, and looks the kind up in a table. Octaves are left open
 * until Bass or Tone is asked for notes from a lowest pitch upwards. Unknown notes and kinds
 * throw.
 */
#include "sounds/Chord.h"

#include <algorithm>
#include <map>
#include <stdexcept>

namespace Sounds {

int ReadPitch(const std::string& name) {
    static const std::map<char, int> letters = {{'C', 0}, {'D', 2}, {'E', 4}, {'F', 5},
                                                {'G', 7}, {'A', 9}, {'B', 11}};
    auto letter = letters.find(name.empty() ? ' ' : name[0]);
    if (letter == letters.end()) throw std::runtime_error("no note: " + name);
    int pitch = letter->second;
    std::size_t at = 1;
    if (name.substr(at, 1) == "#") ++pitch, ++at;
    if (name.substr(at, 1) == "b") --pitch, ++at;
    if (at == name.size()) return pitch;
    if (at + 1 != name.size() || name[at] < '0' || name[at] > '8')
        throw std::runtime_error("no note: " + name);
    // Octave 4 is the one that begins at middle C: "F#5" gives 6 + 12 = 18.
    return pitch + 12 * (name[at] - '4');
}

Chord::Chord(const std::string& name) {
    // With a great seventh the root is left to the bass: side by side they would rub.
    static const std::map<std::string, std::vector<int>> kinds = {
        {"", {0, 4, 7}},      {"m", {0, 3, 7}},    {"7", {0, 4, 7, 10}},    {"m7", {0, 3, 7, 10}},
        {"maj7", {4, 7, 11}}, {"6", {0, 4, 7, 9}}, {"7sus", {0, 5, 7, 10}}, {"sus4", {0, 5, 7}}};
    auto slash = name.find('/');
    std::size_t root = name.size() > 1 && (name[1] == '#' || name[1] == 'b') ? 2 : 1;
    // "F#m7/C#" has its slash at 4 and a root of 2 signs, which leaves "m7"; "F/C" leaves nothing,
    // a major chord.
    auto kind = kinds.find(name.substr(root, slash == std::string::npos ? slash : slash - root));
    if (kind == kinds.end()) throw std::runtime_error("no chord: " + name);
    _bass = ReadPitch(name.substr(0, root));
    // The tones are built on the root, so this must come before a bass after the slash replaces
    // it.
    for (int tone : kind->second) _tones.push_back(_bass + tone);
    if (slash != std::string::npos) _bass = ReadPitch(name.substr(slash + 1));
}

int Chord::Tone(int number, int lowest) const {
    std::vector<int> tones;
    for (int tone : _tones) tones.push_back(Above(tone, lowest));
    std::ranges::sort(tones);
    // Numbers start at 1 and go on an octave higher: C from -5 upwards has -5, 0, 4, and its
    // fourth tone is 7.
    return tones[static_cast<std::size_t>((number - 1) % Size())] + 12 * ((number - 1) / Size());
}

} // namespace Sounds
