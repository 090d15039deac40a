/*
 * Animates the journal's book: a cover that folds away and sheets that turn one after another.
 * Open puts the parts in their turned state and starts the animator; Describe ties
 * StartOpenBookAnimation to both opening animations, and that runs FanOut.
 * DefaultStateBookAnimation, registered by name, lays cover and sheets back in place. FannedOut
 * tells listeners when the page below can be seen.
 */
#include "story/journal/JournalBook.h"

#include "core/sound/SoundManager.h"
#include "engine/animation/Tween.h"
#include "engine/async/Scheduler.h"
#include "engine/data/Log.h"
#include "ui/AnimUtil.h"

#include <cmath>
#include <numbers>

namespace Quillmere {

void JournalBook::Describe(TypeBuilder& type) {
    FIELDS(type.Base<Component>(), JournalBook, bookPages, bookAnimator, animationEndName, animationHideName,
           bookCover, middlePageRotation, endPageRotation, pageScaleAnimation, bookCoverHideTime,
           bookPageShowTimePause, bookPageShowAnimateTime, bookHideTimePause)
        .Method("StartOpenBookAnimation", &JournalBook::StartOpenBookAnimation)
        .Method("DefaultStateBookAnimation", &JournalBook::DefaultStateBookAnimation)
        .Method("PlayOpenJournalSound", &JournalBook::PlayOpenJournalSound)
        .Method("PlayAudioFallingBook", &JournalBook::PlayAudioFallingBook)
        .Method("PlayAudioFlippingSinglePage", &JournalBook::PlayAudioFlippingSinglePage)
        .Method("PlayAudioShowBook", &JournalBook::PlayAudioShowBook)
        .Awaits("FastOpenBook", "StartOpenBookAnimation")
        .Awaits("OpenedBookIdle", "StartOpenBookAnimation");
}

float JournalBook::Open(bool isOutAlready) {
    // Only the width becomes zero; the height is kept.
    bookCover->SetScale({0, bookCover->Scale().y});
    for (const auto& sheet : bookPages) {
        PoseSheet(*sheet, endPageRotation);
        sheet->SetAsLastSibling();
        sheet->SetActive(false);
    }
    bookAnimator->Play(isOutAlready ? "OpenedBookIdle" : "FastOpenBook");
    return AnimUtil::GetClipDuration(*bookAnimator, "FastOpenBook");
}

Task<> JournalBook::Close() {
    Log::Info("HideBookCoverAnimation");
    co_await Seconds(bookHideTimePause);
    // An empty name means that there is no hiding animation to play.
    if (!animationHideName.empty()) bookAnimator->Play(animationHideName);
}

void JournalBook::DefaultStateBookAnimation() {
    bookCover->SetScale(1);
    for (const auto& sheet : bookPages) {
        PoseSheet(*sheet, {});
        sheet->SetAsLastSibling();
        sheet->SetActive(true);
    }
}

// A sheet turns around the spine: seen from the front it becomes narrower.
void JournalBook::PoseSheet(Object& sheet, Vector2 rotation) const {
    // The cosine needs radians. At -55 degrees the width is about 0.57 of the full one, at -90 it
    // is zero, so the sheet is seen edge on; rotation.y only tilts it.
    float turn = rotation.x * std::numbers::pi_v<float> / 180;
    sheet.SetScale(pageScaleAnimation * Vector2{std::cos(turn), 1});
    sheet.SetRotation(rotation.y);
}

Task<> JournalBook::TurnSheet(Ref<Object> sheet) {
    auto turn = [&](Vector2 from, Vector2 to) {
        return Tween::Value(this, 0, 1, bookPageShowAnimateTime,
                            [this, sheet, from, to](float part) { PoseSheet(*sheet, Lerp(from, to, part)); });
    };
    // Two halves of equal time, so with the default 0.12 a sheet takes 0.24 in all. It is hidden
    // only after the second half.
    co_await turn({}, middlePageRotation);
    co_await turn(middlePageRotation, endPageRotation);
    sheet->SetActive(false);
}

// The page is there before the last sheet has turned away.
Task<> JournalBook::FanOut() {
    Tween::Scale(bookCover, {0, bookCover->Scale().y}, bookCoverHideTime);
    // Goes from the last sheet to the first. The index is unsigned, so it is tested before it is
    // lowered; an empty list ends the loop at once.
    for (std::size_t i = bookPages.size(); i-- > 0;) {
        // Not awaited, so the turns overlap: by default the next sheet starts 0.06 seconds later.
        TurnSheet(bookPages[i]);
        co_await Seconds(bookPageShowTimePause);
        // With five sheets this is passed at index 1, after four pauses or 0.24 seconds, while
        // sheet 0 has yet to turn. It takes at least two sheets to get here.
        if (i != 1) continue;
        if (!animationEndName.empty()) bookAnimator->Play(animationEndName);
        FannedOut.Raise();
    }
}

void JournalBook::PlayOpenJournalSound() { SoundManager::PlayEffect(ClipType::OpenJournal); }
void JournalBook::PlayAudioFallingBook() { SoundManager::PlayEffect(ClipType::DropBook); }
void JournalBook::PlayAudioFlippingSinglePage() { SoundManager::PlayEffect(ClipType::TurnPage); }
void JournalBook::PlayAudioShowBook() { SoundManager::PlayEffect(ClipType::WindowPopup); }

} // namespace Quillmere
