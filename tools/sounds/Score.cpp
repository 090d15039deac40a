/*
 * Reads a score's text and lays its notes out in time. The reader first takes in the whole file,
 * collecting voices and the bars of each part, and only then plays the parts in the order of the
 * form, moving the present time on after each. Words of a bar become notes by way of the chord
 * that sounds with them. Any error leaves with the file's name before it.
 */
#include "sounds/Score.h"

#include "sounds/Chord.h"

#include <fstream>
#include <map>
#include <random>
#include <sstream>
#include <stdexcept>

namespace Sounds {

namespace {

using Words = std::vector<std::string>;

// Text between two marks is kept even when empty, but a mark at the very end adds nothing:
// "a|1|2|" gives three parts, so a closing bar line makes no extra bar.
Words Split(const std::string& text, char mark) {
    Words parts;
    std::istringstream stream(text);
    for (std::string part; std::getline(stream, part, mark);) parts.push_back(part);
    return parts;
}

Words SplitWords(const std::string& text) {
    Words words;
    std::istringstream stream(text);
    for (std::string word; stream >> word;) words.push_back(word);
    return words;
}

struct Part {
    // The chords stand here too, under the name "chords".
    std::map<std::string, std::vector<Words>> lines; // what each voice plays, bar by bar
    double tempo = 0, force = 1;
};

class Reader {
public:
    explicit Reader(const std::string& file) {
        std::ifstream stream(file);
        if (!stream) throw std::runtime_error("cannot read it");
        for (std::string line; std::getline(stream, line);) Read(line);
        // A part may be named more than once and is then played again at its new time, with new
        // small deviations.
        for (const auto& name : _form) {
            if (!_parts.contains(name)) throw std::runtime_error("no part: " + name);
            Play(_parts[name]);
        }
        // Without a form no part is played and the time stays at 0.
        if (_now == 0) throw std::runtime_error("nothing to play");
        _score.seconds = _now;
    }
    Score Take() { return std::move(_score); }

private:
    // A line with "|" holds bars for the current part, whatever its first word; more lines with
    // the same first word add further bars. Missing words and bad numbers throw.
    void Read(const std::string& line) {
        if (line.empty() || line[0] == '#') return;
        auto bars = Split(line, '|');
        Words words = SplitWords(bars[0]);
        if (words.empty()) return;
        const std::string& key = words[0];
        // Null until the first part begins. Until then "tempo" sets what later parts start with,
        // and "force" is not understood; within a part, both change that part alone. "beats" holds
        // for the whole piece, wherever it stands, because playing starts after the last line.
        Part* part = _current.empty() ? nullptr : &_parts[_current];
        if (bars.size() > 1)
            for (std::size_t i = 1; i < bars.size(); ++i)
                _parts.at(_current).lines[key].push_back(SplitWords(bars[i]));
        else if (key.ends_with(':'))
            _parts[_current = key.substr(0, key.size() - 1)].tempo = _tempo;
        else if (key == "tempo")
            (part ? part->tempo : _tempo) = std::stod(words.at(1));
        else if (key == "force" && part)
            part->force = std::stod(words.at(1));
        else if (key == "beats")
            _beats = std::stoi(words.at(1));
        else if (key == "form")
            _form.assign(words.begin() + 1, words.end());
        else if (key == "voice")
            _score.voices.push_back({words.at(1),
                                     words.at(2),
                                     ReadPitch(words.at(3)),
                                     std::stod(words.at(4)),
                                     std::stod(words.at(5)),
                                     {}});
        else
            throw std::runtime_error("not understood: " + line);
    }

    // Sets all voices' notes for one part, starting at the present time. At tempo 80 with 4 beats
    // a bar lasts 60 / 80 * 4 = 3 s. A voice without a line in this part is left out.
    void Play(const Part& part) {
        double bar = 60 / part.tempo * _beats;
        const auto& chords = part.lines.at("chords");
        for (Voice& voice : _score.voices) {
            auto line = part.lines.find(voice.name);
            if (line == part.lines.end()) continue;
            if (line->second.size() != 1 && line->second.size() != chords.size())
                throw std::runtime_error(voice.name + " has not as many bars as there are chords");
            // A single bar is repeated under every bar of chords. A line has at least one bar,
            // since it is only made when one is added, so the remainder is defined.
            for (std::size_t i = 0; i < chords.size(); ++i)
                PlayBar(voice, line->second[i % line->second.size()], chords[i],
                        _now + bar * static_cast<double>(i), bar, part.force);
        }
        _now += bar * static_cast<double>(chords.size());
    }

    // The words of a bar share its time evenly, and so do its chords.
    void PlayBar(Voice& voice, const Words& words, const Words& chords, double start, double bar,
                 double force) {
        if (chords.empty()) throw std::runtime_error("a bar without a chord");
        // In a bar of 3 s, "1 3 - ." has steps of 0.75 s: the first note lasts one step, the
        // second two, and the last step is silent.
        double step = bar / static_cast<double>(words.size());
        for (std::size_t i = 0; i < words.size(); ++i) {
            if (words[i] == "-") {
                // The notes that sound are the last ones of the voice, also when they began in the
                // bar before. After a rest there are none, and "-" changes nothing.
                for (std::size_t k = voice.notes.size() - voice.sounding; k < voice.notes.size(); ++k)
                    voice.notes[k].length += step;
                continue;
            }
            // Cleared before the rest is looked at, so that a later "-" cannot lengthen notes from
            // before it.
            voice.sounding = 0;
            if (words[i] == ".") continue;
            // Whole-number division picks the chord: four words over two chords take 0, 0, 1, 1,
            // and three words take 0, 0, 1.
            Chord chord(chords[i * chords.size() / words.size()]);
            double at = start + step * static_cast<double>(i);
            for (int pitch : Pitches(words[i], chord, voice.lowest)) {
                // Nobody plays like a clock.
                double late = std::uniform_real_distribution(0.0, 0.012)(_random);
                // The first word of a bar gets 0.94 to 1.06 of the force, the others 0.80 to 0.92.
                // Each note of a chord draws its own values.
                double accent = (i == 0 ? 1 : 0.86) + std::uniform_real_distribution(-0.06, 0.06)(_random);
                voice.notes.push_back({at + late, step, static_cast<double>(pitch), force * accent});
                ++voice.sounding;
            }
        }
    }

    // "*" gives all tones of the chord, and "1+3" its first and third. "0" is the bass and must be
    // tested before the other digits; what does not begin with a digit is read as a pitch of its
    // own.
    static std::vector<int> Pitches(const std::string& word, const Chord& chord, int lowest) {
        std::vector<int> pitches;
        if (word == "*")
            for (int i = 1; i <= chord.Size(); ++i) pitches.push_back(chord.Tone(i, lowest));
        else
            for (const auto& one : Split(word, '+'))
                pitches.push_back(one == "0"                  ? chord.Bass(lowest)
                                  : std::isdigit(one[0]) != 0 ? chord.Tone(std::stoi(one), lowest)
                                                              : ReadPitch(one));
        return pitches;
    }

    Score _score;
    std::map<std::string, Part> _parts;
    std::string _current;
    Words _form;
    double _tempo = 80, _now = 0;
    int _beats = 4;
    // A fixed seed, so that a score sounds the same each time it is played.
    std::mt19937 _random{5};
};

} // namespace

// The try covers the whole body, so errors from the standard number readers get the file's name as
// well.
Score Score::Read(const std::string& file) try {
    return Reader(file).Take();
} catch (const std::exception& error) {
    throw std::runtime_error(file + ": " + error.what());
}

} // namespace Sounds
