#pragma once

#include "core/Quillmere.h"
#include "engine/animation/Tween.h"
#include "engine/ui/Button.h"
#include "renovation/RenovationDialogInfo.h"
#include "renovation/screens/RenovationPhrase.h"

namespace Quillmere {

class AnalyticsService;

// A short conversation over the room. Each phrase pushes the earlier ones up.
class RenovationDialog : public Component {
public:
    static constexpr const char* RenovationDialogTypeTitles[] = {"Без диалога", "Рандомный", "Настраиваемый"};
    static constexpr const char* RenovationDialogTalkerNames[] = {"Нора", "Хозяин"};

    static void Describe(TypeBuilder& type);
    void Init(Shared<Sprite> talkerSprite) { _currentTalkerIcon = std::move(talkerSprite); }
    // The action runs when it is over; without phrases nothing happens at all.
    void Show(Action endAction, Shared<RenovationDialogInfo> info);
    // Only to players of the old balance; the others go on at once.
    void ShowThen(const Shared<RenovationDialogInfo>& info, Action next);
    void Continue();
    void Hide();
    void Clear();
    Routine cr_Hide(); // by itself, after a while

protected:
    void OnStart() override;

private:
    static constexpr const char* _PHRASE_WITH_ENERGY_KEY = "cleaning_room_1_1";
    static constexpr float _TIME_MOVE_PHRASE = 0.15f;

    void CreatePhrase(RenovationDialogTalkerType talkerType, const std::string& text,
                      bool isPhraseWithEnergy);
    void PushUp();

    Ref<Button> _skipButton;
    float phrasesDistance = 320;
    Ref<RenovationPhrase> noraPhrase, personPhrase;
    Ref<Object> currentPhraseContainer, oldPhrasesContainer;

    Shared<Sprite> _currentTalkerIcon;
    Shared<RenovationDialogInfo> _currentDialogInfo;
    int _currentPhraseIndex = 0;
    Ref<RenovationPhrase> currentPhrase;
    std::vector<Ref<RenovationPhrase>> allPhrases;
    Ref<AnalyticsService> _analyticsService;
    Action _endAction;
    Routine _automaticHide;
    bool _lockContinue = false, _close = false;
};

} // namespace Quillmere
