/*
 * Ties a panel's visibility to a tab: the tab's click action activates the panel's host, and its
 * unfocus action deactivates it.
 */
#pragma once

#include "constructor/screens/MarkButton.h"

namespace Quillmere::WordsConnect {

// A panel of the level constructor, shown by the tab of its type.
class BaseWordConnectConstructPanel : public Component {
public:
    static void Describe(TypeBuilder& type) {
        FIELDS(type.Base<Component>(), BaseWordConnectConstructPanel, _type);
    }

    WordConnectConstructPanelType Type() const { return _type; }
    void SetButton(Ref<MarkButton> markButton) {
        _markButton = std::move(markButton);
        // A tab holds one action of each kind, so a panel given a tab already in use takes it over
        // from the former one.
        _markButton->RegistrateClickAction({this, [this] { OnMarkButtonClicked(); }});
        _markButton->RegistrateUnfocusAction({this, [this] { OnMarkButtonUnfocused(); }});
    }

protected:
    virtual void OnMarkButtonUnfocused() { Host().SetActive(false); }
    virtual void OnMarkButtonClicked() { Host().SetActive(true); }
    // Nothing in this class calls Subscribe; a derived panel does so once its data is there.
    // Unsubscribe runs on destruction.
    virtual void Subscribe() {}
    virtual void Unsubscribe() {}
    void OnDestroy() override { Unsubscribe(); }

private:
    WordConnectConstructPanelType _type{};
    Ref<MarkButton> _markButton;
};

} // namespace Quillmere::WordsConnect
