/*
 * Holds the plan of a task group as described records: a group shares its tasks, and a task has
 * its type, dialog, positions, items and location. Texts are kept as one entry for a language, and
 * NameIn and CodeSymbolIn look them up through TextIn, differing only in list and fallback.
 */
#pragma once

#include "core/data/GameEnums.h"
#include "story/configs/LocationInformation.h"
#include "story/configs/StoryLevelInfo.h"
#include "story/dialogs/DialogGraph.h"

#include <algorithm>

namespace Quillmere {

ENUM(StoryItemType, None, Message, MessagePart, Artifact)

// Something that a task gives or takes.
struct StoryItem {
    // Starts as None, so an item that nobody filled in is no item.
    StoryItemType type{};
    int index = 0, partIndex = 0;
    static void Describe(TypeBuilder& type) { FIELDS(type, StoryItem, type, index, partIndex); }
};

// A text in one language.
struct LanguageText {
    LanguageTypeEnum language{};
    std::string text;
    static void Describe(TypeBuilder& type) { FIELDS(type, LanguageText, language, text); }
};

// A task as its authors plan it.
struct StoryInformation : Record {
    LevelTypeEnum levelType{};
    Shared<DialogGraph> dialogGraph;
    bool useSmartPosition = false, useSmartPositionForConfirm = false;
    Vector2 smartPosition, smartPositionForConfirm;
    std::vector<LanguageText> names, codeSymbols;
    StoryItem itemToGet, itemToUse;
    bool isShowTalkerBefore = false;
    TalkerTypeEnum talkerBefore{};
    Shared<LocationInformation> location;

    static void Describe(TypeBuilder& type) {
        FIELDS(type, StoryInformation, levelType, dialogGraph, useSmartPosition, useSmartPositionForConfirm,
               smartPosition, smartPositionForConfirm, names, codeSymbols, itemToGet, itemToUse,
               isShowTalkerBefore, talkerBefore, location);
    }
    // A missing language gives the visible word "error" and not an empty name: names with one
    // entry, asked for another language, return it.
    std::string NameIn(LanguageTypeEnum language) const { return TextIn(names, language, "error"); }
    std::string CodeSymbolIn(LanguageTypeEnum language) const { return TextIn(codeSymbols, language, "A"); }

private:
    static std::string TextIn(const std::vector<LanguageText>& texts, LanguageTypeEnum language,
                              const char* missing) {
        // The first entry of a language wins if there are two. An entry with an empty text counts
        // as found, so the fallback isn't used for it.
        auto found = std::ranges::find(texts, language, &LanguageText::language);
        return found == texts.end() ? missing : found->text;
    }
};

// A group of tasks as its authors plan it.
struct StoryGroupConfig : Record {
    std::vector<Shared<StoryInformation>> stories;
    static void Describe(TypeBuilder& type) { FIELDS(type, StoryGroupConfig, stories); }
};

} // namespace Quillmere
