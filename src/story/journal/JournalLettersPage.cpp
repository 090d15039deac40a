/*
 * Shows one found letter at a time and leafs between them with a page turn. Leaf writes the new
 * position to a shared index before it asks the journal list for the turn. Going forward, this
 * page is refilled at once beneath the copy; going back, the copy is refilled and this page
 * follows when the turn ends.
 */
#include "story/journal/JournalLettersPage.h"

#include "core/data/Data.h"
#include "core/repositories/ConfigRepository.h"
#include "core/repositories/RepositoryBase.h"
#include "core/save/DataController.h"
#include "engine/platform/Localization.h"
#include "story/journal/JournalChapterPage.h"

#include <fmt/format.h>

namespace Quillmere {

void JournalLettersPage::Describe(TypeBuilder& type) {
    FIELDS(type.Base<JournalChapterPage>(), JournalLettersPage, indexLetterText, note, emptyContainer,
           bottomField, moveLeftBtn, moveRightBtn);
}

int JournalLettersPage::FoundCount() const {
    return static_cast<int>(DataController::Instance()->GetStoryData()->FoundedTornLetters.size());
}

void JournalLettersPage::OnEnable() {
    moveLeftBtn->clicked.Add(this, &JournalLettersPage::OnLeft);
    moveRightBtn->clicked.Add(this, &JournalLettersPage::OnRight);
    _journalList->PageTurned.Add(this, &JournalLettersPage::OnPageTurned);
    _journalList->PageTurning.Add(this, &JournalLettersPage::OnPageTurning);
    // A leaf under way has already chosen its letter; without this return the index would jump to
    // the newest.
    if (_navigationChanging) return;
    // Five letters found give index 4; none gives -1.
    IndexLetter() = FoundCount() - 1;
    LoadTornNote(IndexLetter());
}

void JournalLettersPage::OnDisable() {
    _navigationChanging = false;
    moveLeftBtn->clicked.Remove(this, &JournalLettersPage::OnLeft);
    moveRightBtn->clicked.Remove(this, &JournalLettersPage::OnRight);
    _journalList->PageTurned.Remove(this, &JournalLettersPage::OnPageTurned);
    _journalList->PageTurning.Remove(this, &JournalLettersPage::OnPageTurning);
}

void JournalLettersPage::UpdateUI() {
    JournalChapterPage::UpdateUI();
    UpdateBottomNavigationText();
}

void JournalLettersPage::LoadTornNote(int letterIndex) {
    auto letter = RepositoryBase::ConfigRepository().Messages->GetMessageInfo(letterIndex);
    note->Host().SetActive(!!letter);
    emptyContainer->SetActive(!letter);
    if (letter) note->UpdateUI(letterIndex, Localization::Translate(letter->MessageKeyLocalization), false);
    UpdateBottomNavigationText();
}

void JournalLettersPage::UpdateBottomNavigationText() {
    int count = FoundCount(), index = IndexLetter();
    // Index 0 of three shows 1/3 with only the right button; -1 of none shows 0/0 with neither.
    indexLetterText->text = fmt::format("{}/{}", index + 1, count);
    bottomField->SetActive(count > 1);
    moveLeftBtn->Host().SetActive(index > 0);
    moveRightBtn->Host().SetActive(index < count - 1);
}

// Back, the copy that turns in carries the letter to come; forward, it turns the old one away.
void JournalLettersPage::Leaf(int way) {
    int next = IndexLetter() + way;
    // Refuses a tap during a turn or past either end, before any state is touched.
    if (_journalList->Moving() || next < 0 || next >= FoundCount()) return;
    _navigationChanging = true;
    IndexLetter() = next;
    if (way < 0) return _journalList->TurnPageLeft(this);
    // Copied first, while the old letter still stands here; loading the next one earlier would put
    // it on the copy too.
    _journalList->TurnPageRight(this);
    LoadTornNote(next);
}

void JournalLettersPage::OnPageTurning(Ref<JournalPage> copy, Direction direction) {
    // The event carries whatever page is turning, so a copy of another type is ignored.
    auto letters = copy.As<JournalLettersPage>();
    if (letters && direction == Direction::Left) letters->LoadTornNote(IndexLetter());
}

void JournalLettersPage::OnPageTurned(Direction direction) {
    _navigationChanging = false;
    if (direction == Direction::Left) LoadTornNote(IndexLetter());
}

std::string JournalLettersPage::GetTextForSticker(int stickerId) const {
    // Lifts -1 to 0 in the shared index, so this const method can change which letter counts as
    // current.
    IndexLetter() = std::max(IndexLetter(), 0);
    return RepositoryBase::ConfigRepository()
        .Messages->GetMessageInfo(IndexLetter())
        ->GetMessagePart(stickerId);
}

} // namespace Quillmere
