#pragma once

#include "core/data/GameEnums.h"
#include "engine/ui/Text.h"

namespace Quillmere {

// A text whose letters fly in one after another. It moves the letters of the laid-out text; there is no
// object for each.
class OffsetText : public Component {
public:
    enum class State { NonInitialized, Initialized, InProcess, Reseted, Finished };

    static void Describe(TypeBuilder& type);
    void Initialize();
    void Setup(); // all letters away and unseen
    void ShowText();
    void ResetComponent();
    static std::uint8_t GetAlpha(float timeLeft, float time);

protected:
    void OnEnable() override;
    void OnFrame() override;
    void OnDisable() override;

private:
    struct Char {
        float duration, durationLeft;
        Vector2 offset;
    };
    void Step(Char& one, float seconds) const;

    Ref<Text> _label; // its own text when there is none
    bool _startOnEnable = true;
    float _xOffset = 1200, _yOffset = 500, _duration = 1.2f;
    std::vector<Char> _chars;
    LanguageTypeEnum _language{};
    State _state = State::NonInitialized;
    float _timeLeft = 0;
};

} // namespace Quillmere
