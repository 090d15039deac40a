/*
 * Lets a text fly in by keeping one record per laid-out letter and copying each into the label's
 * letters every frame. The records are built again when the language has changed, otherwise just
 * put back at the start. Frames move them while the state is InProcess; when the time is up, the
 * label's letters are cleared.
 */
#include "ui/OffsetText.h"

#include "core/GameManager.h"

#include <algorithm>

namespace Quillmere {

void OffsetText::Describe(TypeBuilder& type) {
    FIELDS(type.Base<Component>(), OffsetText, _label, _startOnEnable, _xOffset, _yOffset, _duration);
}

// Later letters take longer.
void OffsetText::Initialize() {
    if (!_label) _label = Get<Text>();
    _language = GameManager::Instance()->CurrentLanguageType;
    auto count = _label->Layout().Letters().size();
    _chars.clear();
    for (std::size_t k = 0; k < count; ++k) {
        float part = static_cast<float>(k) / static_cast<float>(count);
        // With a duration of 1.2 and four letters, the letters take 0.6, 0.6, 0.6 and 0.9.
        _chars.push_back({std::max(_duration / 2, _duration * part), 0, {}});
    }
    ResetComponent();
    // Set after ResetComponent, which leaves Reseted behind; ShowText would otherwise reset once
    // more.
    _state = State::Initialized;
}

void OffsetText::ResetComponent() {
    _timeLeft = _duration;
    for (Char& one : _chars) one = {one.duration, one.duration, {_xOffset, _yOffset}};
    Setup();
    _state = State::Reseted;
}

void OffsetText::Setup() {
    _label->letters.clear();
    for (const Char& one : _chars) _label->letters.push_back({one.offset, 1, 0});
}

void OffsetText::ShowText() {
    bool isOtherLanguage = _language != GameManager::Instance()->CurrentLanguageType;
    if (_state == State::NonInitialized || isOtherLanguage)
        Initialize();
    else if (_state != State::Initialized)
        ResetComponent();
    _state = State::InProcess;
}

std::uint8_t OffsetText::GetAlpha(float timeLeft, float time) {
    return static_cast<std::uint8_t>(std::clamp(255 - timeLeft * 255 / time, 0.0f, 255.0f));
}

void OffsetText::Step(Char& one, float seconds) const {
    one.durationLeft -= seconds;
    // From x 1200 and a duration of 0.6, a frame of 0.06 takes off 120. Arrival is judged by x
    // alone, so _xOffset has to be positive for a flight.
    one.offset = one.offset - Vector2{_xOffset, _yOffset} * (seconds / one.duration);
    if (one.offset.x <= 0) one.offset = {};
}

void OffsetText::OnFrame() {
    if (_state != State::InProcess) return;
    _timeLeft -= Clock::Delta();
    for (std::size_t k = 0; k < _chars.size(); ++k) {
        Char& one = _chars[k];
        if (one.offset.x > 0) Step(one, Clock::Delta());
        bool isHome = one.offset.x <= 0;
        // Unseen until the last 30% of its time: at 0.6 the fade takes 0.18, and with 0.09 left
        // alpha is about a half.
        float alpha = isHome ? 1 : GetAlpha(one.durationLeft, 0.3f * one.duration) / 255.0f;
        _label->letters[k] = {one.offset, 1, alpha};
    }
    if (_timeLeft > 0) return;
    _label->letters.clear();
    _state = State::Finished;
}

void OffsetText::OnEnable() {
    if (_startOnEnable) ShowText();
}

void OffsetText::OnDisable() {
    // After a language change the records fit the old layout, so they are left for ShowText to
    // rebuild.
    if (_state != State::NonInitialized && _language == GameManager::Instance()->CurrentLanguageType)
        ResetComponent();
}

} // namespace Quillmere
