/*
 * Builds one row for each word of the active level, backed by a WordStatus that is owned here, and
 * listens to every status. When one word becomes the bonus, the buttons of the others are disabled
 * until it is given up again.
 */
#include "constructor/screens/WordsSettings.h"

namespace Quillmere::WordsConnect {

void WordsSettings::Setup() {
    // The rows go first, because each was given a pointer to a status that is deleted below.
    for (const auto& row : _createdWordSettings) row->Host().Destroy();
    _createdWordSettings.clear();
    _wordStatuses.clear();
    for (const auto& word : _constructorInfo->ActiveLevel()->levelData->Words()) {
        auto& status = _wordStatuses.emplace_back(MakeOwned<WordStatus>(word->Word, false, word->AwardCoins));
        status->BonusStatusChanged.Add(this, &WordsSettings::OnBonusWordStatusChanged);
        auto row = Object::Copy(_wordSettingsPrefab, _wordSettingContainer);
        row->Host().SetActive(true);
        row->Initialize(status.get());
        _createdWordSettings.push_back(row);
    }
}

std::vector<Ref<WordStatus>> WordsSettings::WordStatuses() const {
    std::vector<Ref<WordStatus>> statuses;
    for (const auto& one : _wordStatuses) statuses.push_back(one.get());
    return statuses;
}

void WordsSettings::OnBonusWordStatusChanged(bool bonus) {
    for (const auto& row : _createdWordSettings)
        if (!bonus)
            row->EnableBonusButton();
        else if (!row->Status()->Bonus())
            row->DisableBonusButton();
}

} // namespace Quillmere::WordsConnect
