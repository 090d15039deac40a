/*
 * Turns the navigation controls into calls on the level service and the constructor info. The
 * handlers do not write the level label themselves: it is refreshed when the info reports a new
 * active level or language. A typed number is only remembered, and is opened by its own button.
 */
#include "constructor/screens/NavigationPanel.h"

#include "constructor/WholeNumber.h"

#include <fmt/format.h>

namespace Quillmere::WordsConnect {

void NavigationPanel::Describe(TypeBuilder& type) {
    FIELDS(type.Base<BaseWordConnectConstructPanel>().Name("WordsConnect.NavigationPanel"), NavigationPanel,
           _previousLevelButton, _nextLevelButton, _customLevelButton, _customLevelNumberInput, _levelNumber,
           _wordShowToggle, _languageDropdown);
}

void NavigationPanel::Initialize(Ref<WCConstructorInfo> constructorInfo,
                                 Ref<WCConstructorService> constructorService) {
    _constructorInfo = std::move(constructorInfo);
    _constructorService = std::move(constructorService);
    // Setup comes first, so that the toggle gets its starting value before a listener could write
    // that value back.
    Setup();
    Subscribe();
}

void NavigationPanel::Setup() {
    _wordShowToggle->isOn = _constructorInfo->ShownBoardStatus();
    // The position in this list is cast back to the enum when a language is picked, so the members
    // must be numbered 0, 1, 2 and so on in this order.
    for (const auto& language : EnumOf<LanguageTypeEnum>().members)
        _languageDropdown->options.push_back(language.name);
}

void NavigationPanel::Subscribe() {
    _constructorInfo->ActiveLevelChanged.Add(this, &NavigationPanel::UpdateLabel);
    _constructorInfo->LanguageTypeChanged.Add(this, [this](LanguageTypeEnum) { UpdateLabel(); });
    _wordShowToggle->changed.Add(this, [this](bool shown) { _constructorInfo->SetShownBoardStatus(shown); });
    _previousLevelButton->clicked.Add(this, [this] { Step(-1); });
    _nextLevelButton->clicked.Add(this, [this] { Step(1); });
    _customLevelButton->clicked.Add(this, &NavigationPanel::OpenCustomLevel);
    _customLevelNumberInput->changed.Add(this, &NavigationPanel::OnCustomLevelTyped);
    _languageDropdown->changed.Add(
        this, [this](int index) { _constructorInfo->ChangeLanguage(static_cast<LanguageTypeEnum>(index)); });
}

void NavigationPanel::Step(int way) {
    // A step forgets the typed number, and -1 stands for none. From level 5, a way of -1 asks for
    // level 4; the range is not checked here.
    _customLevelNumberInput->SetText("");
    _customLevel = -1;
    _constructorService->SetupLevel(_constructorInfo->LevelNumber() + way);
}

void NavigationPanel::OpenCustomLevel() {
    // A number equal to the active level is skipped, so that level is not set up again.
    if (_customLevel != _constructorInfo->LevelNumber()) _constructorService->SetupLevel(_customLevel);
}

void NavigationPanel::OnCustomLevelTyped(std::string text) {
    // Text that is no whole number leaves the last accepted number in place.
    if (auto level = WholeNumber(text)) _customLevel = *level;
}

void NavigationPanel::UpdateLabel() {
    _levelNumber->text =
        fmt::format("{}/{}", _constructorInfo->LevelNumber(), _constructorService->LevelsCount());
}

} // namespace Quillmere::WordsConnect
