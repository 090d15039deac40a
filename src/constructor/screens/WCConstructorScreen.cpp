/*
 * Starts the level constructor: gives both panels the same info and service, joins panels to tabs
 * of equal type, and opens the navigation tab.
 */
#include "constructor/screens/WCConstructorScreen.h"

#include "engine/objects/World.h"

namespace Quillmere::WordsConnect {

void WCConstructorScreen::Initialize(const Ref<WCConstructorInfo>& constructorInfo,
                                     const Ref<WCConstructorService>& constructorService) {
    GetDown<BoardEditorPanel>()->Initialize(constructorInfo, constructorService);
    GetDown<NavigationPanel>()->Initialize(constructorInfo, constructorService);
    Setup();
}

void WCConstructorScreen::Setup() {
    auto tabs = World::FindAll<MarkButton>();
    for (const auto& panel : World::FindAll<BaseWordConnectConstructPanel>())
        for (const auto& tab : tabs)
            if (tab->Type() == panel->Type()) panel->SetButton(tab);
    // The focus is set after the joining, because it works through the actions that SetButton has
    // registered: it shows one panel and hides those of the other tabs.
    for (const auto& tab : tabs)
        if (tab->Type() == WordConnectConstructPanelType::Navigation) return tab->SetFocus();
}

} // namespace Quillmere::WordsConnect
