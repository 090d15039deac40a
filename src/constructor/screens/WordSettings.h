#pragma once

#include "constructor/words/WordStatus.h"
#include "engine/ui/Button.h"
#include "engine/ui/Image.h"
#include "engine/ui/Text.h"

namespace Quillmere::WordsConnect {

// One word of the list, with its switches for the bonus and the coins.
class WordSettings : public Component {
public:
    static void Describe(TypeBuilder& type);
    void Initialize(Ref<WordStatus> wordStatus);
    const Ref<WordStatus>& Status() const { return _wordStatus; }
    void EnableBonusButton() { _bonusButton->Host().SetActive(true); }
    void DisableBonusButton() { _bonusButton->Host().SetActive(false); }

private:
    void ShowSwitch(const Ref<Image>& image, bool on) { image->sprite = on ? _orangeButton : _greenButton; }

    Ref<Text> _wordLabel;
    Ref<Button> _rewardButton, _bonusButton;
    Ref<Image> _rewardButtonImage, _bonusButtonImage;
    Shared<Sprite> _greenButton, _orangeButton; // off and on
    Ref<WordStatus> _wordStatus;
};

} // namespace Quillmere::WordsConnect
