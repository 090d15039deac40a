/*
 * Holds the state of a level in two forms: LevelSaveData, with containers that suit play, and a
 * plain mirror record whose fields are described for storage. Changes in play touch the first form
 * alone; the mirror follows when Serialize runs, and Restore goes the other way.
 */
#pragma once

#include "engine/data/ValueType.h"
#include "level/IRestored.h"
#include "level/LevelData.h"

#include <map>

namespace Quillmere {

struct SerializableLevelSaveData : Record {
    struct GridCharacter {
        std::vector<char16_t> Character;
        static void Describe(TypeBuilder& type);
    };
    struct KeyValuePair {
        std::string Key;
        std::vector<Flag> Value;
        static void Describe(TypeBuilder& type);
    };
    std::vector<GridCharacter> _characterGrid;
    // The map of the live class as a list of pairs, one for each word.
    std::vector<KeyValuePair> _hintIndicesUsed;
    std::vector<std::string> _foundWords;
    bool Initialized = false;
    static void Describe(TypeBuilder& type);
};

// What is revealed on the board of the level in play.
class LevelSaveData : public Entity, public IRestored {
public:
    // NoCell marks a place where no word lies, Hidden a letter still to be revealed; any other
    // value is the letter itself.
    static constexpr char16_t NoCell = 0, Hidden = u' ';

    std::vector<std::string> foundWords; // extra words too
    std::vector<std::vector<char16_t>> characterGrid;
    std::map<std::string, std::vector<bool>> hintIndicesUsed;

    LevelSaveData() = default;
    explicit LevelSaveData(LevelData& levelData) { Initialize(levelData); }

    bool Initialized() const { return _initialized; }
    void Initialize(LevelData& levelData);
    bool IsFound(const std::string& word) const;
    char16_t LetterAt(const WordData& word, int letter) const; // or what stands for it
    void Reveal(const WordData& word, int letter);
    void PlaceWord(const WordData& word); // all its letters
    bool IsFilled(const WordData& word) const;
    // Whether it can be the record of that level.
    bool Fits(LevelData& levelData) const;

    // Hands out the mirror as it stands; call Serialize for the current state.
    Shared<Record> SerializableObject() const override { return _mirror; }
    void Reset() override;
    void Restore() override;
    Shared<Record> Serialize() override;

private:
    bool IsLaidOutFor(const WordData& word) const;

    Shared<SerializableLevelSaveData> _mirror = MakeShared<SerializableLevelSaveData>();
    bool _initialized = false;
};

} // namespace Quillmere
