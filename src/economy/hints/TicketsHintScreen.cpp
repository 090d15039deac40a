/*
 * Tells what tickets are for, by the kind of user: an old one sees the task object and its text,
 * others the renovation one. Over a level screen a continue button closes the hint.
 */
#include "economy/hints/TicketsHintScreen.h"

#include "core/data/Data.h"
#include "core/repositories/ConfigRepository.h"
#include "core/save/DataController.h"
#include "core/services/GlobalServiceBase.h"
#include "economy/CurrencyService.h"
#include "engine/platform/Localization.h"

namespace Quillmere {

void TicketsHintScreen::Describe(TypeBuilder& type) {
    FIELDS(type.Base<CurrencyHintScreen>(), TicketsHintScreen, _continueButton, _taskObject,
           _renovationObject, _leftText);
}

void TicketsHintScreen::OnScreenCreated() {
    CurrencyHintScreen::OnScreenCreated();
    // It shares the base's handler, and with it the CanUseButton lock, so it also closes just once
    // per showing.
    _continueButton->clicked.Add(this, &TicketsHintScreen::CloseHint);
}

std::initializer_list<std::string_view> TicketsHintScreen::InPlayScreens() const {
    static constexpr std::initializer_list<std::string_view> names = {"GameScreen", "ScreenLevelCompleted",
                                                                      "DailyGameScreen"};
    return names;
}

void TicketsHintScreen::OnShow() {
    CurrencyHintScreen::OnShow();
    // The base shows play and close in the opposite case, so the player sees either those two or
    // this one.
    _continueButton->Host().SetActive(IsOverLevel());
    bool isOldUser = DataController::Instance()->getUserData()->oldUser;
    _taskObject->SetActive(isOldUser);
    _renovationObject->SetActive(!isOldUser);
    _leftText->text =
        Localization::Translate(isOldUser ? "tutor.stars.get_reward" : "tutor.room_items.decorate");
}

} // namespace Quillmere
