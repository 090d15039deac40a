/*
 * Shows a letter with its key words replaced by rows of underscores; without a message there are
 * no gaps to fill in.
 */
#include "story/journal/TornNote.h"

#include "core/repositories/RepositoryBase.h"
#include "engine/data/Letters.h"
#include "engine/platform/Localization.h"

namespace Quillmere {

void TornNote::UpdateUI(int letterIndex, const std::string& letterText) {
    auto message = RepositoryBase::ConfigRepository().Messages->GetMessageInfo(letterIndex);
    std::vector<std::string> gaps;
    if (message)
        for (const auto& word : message->GetMessagePartsList())
            gaps.push_back(std::string(Letters::Split(word).size() + 2, '_'));
    noteText->text = FillIn(letterText, gaps);
}

} // namespace Quillmere
