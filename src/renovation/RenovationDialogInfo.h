#pragma once

#include "core/Quillmere.h"

namespace Quillmere {

// Random and Special differ only for who writes them.
ENUM(RenovationDialogType, None, Random, Special)
// The heroine, or who lives in the house.
ENUM(RenovationDialogTalkerType, Nora, RenovationPerson)

struct RenovationDialogPhraseInfo : Record {
    std::string key; // of its text
    RenovationDialogTalkerType talkerType{};
    static void Describe(TypeBuilder& type);
};

// A short conversation after something was done in a house.
class RenovationDialogInfo : public Record {
public:
    using Phrase = Shared<RenovationDialogPhraseInfo>;

    RenovationDialogInfo() = default;
    RenovationDialogInfo(RenovationDialogType type, std::vector<Phrase> newPhrases)
        : _dialogType(type), phrases(std::move(newPhrases)) {}
    static void Describe(TypeBuilder& type);

    RenovationDialogType DialogType() const { return _dialogType; }
    void SetDialogType(RenovationDialogType type);
    const std::vector<Phrase>& Phrases() const { return phrases; }
    bool IsThere() const { return _dialogType != RenovationDialogType::None && !phrases.empty(); }

private:
    RenovationDialogType _dialogType{};
    std::vector<Phrase> phrases;
};

} // namespace Quillmere
