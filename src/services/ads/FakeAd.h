#pragma once

#include "core/Quillmere.h"
#include "engine/ui/Button.h"
#include "engine/ui/Text.h"

namespace Quillmere {

// What debug ads show in place of an ad, and of the banner.
class FakeAd : public Component {
public:
    static void Describe(TypeBuilder& type) {
        FIELDS(type.Base<Component>(), FakeAd, _sheet, _text, _closeButton, _banner);
    }
    void Show(const std::string& message) {
        _text->text = message;
        _sheet->SetActive(true);
    }
    void Close() { _sheet->SetActive(false); }
    void ShowBanner(bool shown) { _banner->SetActive(shown); }

protected:
    void OnCreate() override { _closeButton->clicked.Add(this, &FakeAd::Close); }

private:
    Ref<Object> _sheet, _banner;
    Ref<Text> _text;
    Ref<Button> _closeButton;
};

} // namespace Quillmere
