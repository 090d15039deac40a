/*
 * Declares the common contract of journal pages: Initialize hands over the collaborators, Open and
 * Close switch the page, and PageOpened tells the screen.
 */
#pragma once

#include "core/Quillmere.h"
#include "engine/data/Enum.h"

namespace Quillmere {

class AnalyticsService;
class JournalList;
class JournalScreen;

ENUM(PageType, Collections, Letters, Backpack, Tasks, Story)

// Base of the journal's pages.
class JournalPage : public Component {
public:
    Event<Ref<JournalPage>> PageOpened; // it can be used

    static void Describe(TypeBuilder& type);
    virtual void Initialize(Ref<JournalScreen> journalScreen, Ref<JournalList> journalList,
                            Ref<AnalyticsService> analyticsService);
    // Called from Open once the page is switched on; does nothing unless overridden.
    virtual void UpdateUI() {}
    virtual void Open();
    virtual void Close() { Host().SetActive(false); }

    // Qualified, because inside the class the method hides the enum of the same name.
    Quillmere::PageType PageType() const { return pageType; }
    const std::string& PageName() const { return _pageName; } // in analytics

protected:
    void OnShow() { PageOpened.Raise(this); }

    Ref<JournalList> _journalList;
    Ref<JournalScreen> _journalScreen;
    Ref<AnalyticsService> _analyticsService;

private:
    Quillmere::PageType pageType{};
    std::string _pageName;
};

} // namespace Quillmere
