#pragma once

#include "core/Quillmere.h"
#include "engine/ui/Image.h"
#include "engine/ui/Text.h"

namespace Quillmere {

class SmartKeyWordsKit;

// A paper sticker with a word that is missing in a letter. Until it is found its paper is blurred and empty.
class TornNoteKeyWord : public Component {
public:
    static void Describe(TypeBuilder& type);
    virtual void Init(Ref<SmartKeyWordsKit> targetKit, int index);
    void Show();
    void Hide();
    void SetText(const std::string& text);
    virtual void SetSize(float size); // its width
    bool IsShow() const { return isShow; }
    int Index() const { return _index; }

protected:
    Ref<SmartKeyWordsKit> _targetKit;

private:
    static constexpr float SYMBOL_LENGTH = 22, ADDITIONAL_LENGTH = 50;

    Ref<Image> paperImage;
    Shared<Sprite> paperSprite, bluredSprite;
    Ref<Text> stickerText;
    int _index = 0;
    bool isShow = false;
};

} // namespace Quillmere
