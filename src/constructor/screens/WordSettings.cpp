/*
 * Shows one word with two switches whose state lives in the word's status, so that a change made
 * elsewhere shows here too.
 */
#include "constructor/screens/WordSettings.h"

namespace Quillmere::WordsConnect {

void WordSettings::Describe(TypeBuilder& type) {
    FIELDS(type.Base<Component>(), WordSettings, _wordLabel, _rewardButton, _bonusButton, _rewardButtonImage,
           _bonusButtonImage, _greenButton, _orangeButton);
}

void WordSettings::Initialize(Ref<WordStatus> wordStatus) {
    _wordStatus = std::move(wordStatus);
    _wordLabel->text = _wordStatus->Word();
    // Both images are set once by hand, since the listeners below hear only of later changes.
    ShowSwitch(_bonusButtonImage, _wordStatus->Bonus());
    ShowSwitch(_rewardButtonImage, _wordStatus->Reward());
    _wordStatus->BonusStatusChanged.Add(this, [this](bool on) { ShowSwitch(_bonusButtonImage, on); });
    _wordStatus->RewardStatusChanged.Add(this, [this](bool on) { ShowSwitch(_rewardButtonImage, on); });
    // A click asks for the opposite of the present value and leaves the image to the status event.
    _bonusButton->clicked.Add(this, [this] { _wordStatus->ChangeBonusStatus(!_wordStatus->Bonus()); });
    _rewardButton->clicked.Add(this, [this] { _wordStatus->ChangeRewardStatus(!_wordStatus->Reward()); });
}

} // namespace Quillmere::WordsConnect
