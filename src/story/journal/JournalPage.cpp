/*
 * Gives pages their collaborators and a switch-on that refreshes their content; Initialize has to
 * come before anything that uses those collaborators.
 */
#include "story/journal/JournalPage.h"

#include "core/StringParser.h"
#include "services/analytics/AnalyticsService.h"
#include "story/journal/JournalScreen.h"

namespace Quillmere {

void JournalPage::Describe(TypeBuilder& type) {
    FIELDS(type.Base<Component>(), JournalPage, pageType).Method("OnShow", &JournalPage::OnShow);
}

void JournalPage::Initialize(Ref<JournalScreen> journalScreen, Ref<JournalList> journalList,
                             Ref<AnalyticsService> analyticsService) {
    _pageName = StringParser::ScreenNameFormation(Host().Name());
    _journalScreen = std::move(journalScreen);
    _journalList = std::move(journalList);
    _analyticsService = std::move(analyticsService);
}

void JournalPage::Open() {
    // A page already on is left as it is, so refreshing it this way takes a Close first.
    if (Host().IsSwitchedOn()) return;
    Host().SetActive(true);
    UpdateUI();
}

} // namespace Quillmere
