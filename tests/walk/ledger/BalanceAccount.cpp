/*
 * Reads the currencies and boosters from the save data and compares them with the balance kept so
 * far, each time the ledger closes.
 */
#include "walk/ledger/BalanceAccount.h"

#include "core/data/Data.h"
#include "core/data/GameData.h"
#include "core/save/DataController.h"
#include "economy/QMEnumConvertor.h"

using namespace Quillmere;

Things BalanceAccount::Now() {
    auto game = DataController::Instance()->GetGameData();
    using enum RewardTypeEnum;
    Things all;
    for (auto type : {Money, Diamond, Tickets}) all.Add({{{type, *game->BalanceOf(type)}}});
    for (auto type : {BoosterLamp, BoosterHammer, BoosterFirework})
        all.Add(
            {{{type, game->GetBoosterInfo(QMEnumConvertor::RewardTypeToBoosterType(type))->BoosterValue}}});
    return all;
}

void BalanceAccount::Close() {
    Things now = Now();
    Expect("Balance", now, _balance);
    // The real balance is taken over even after a fault, so one difference is not told again at
    // every later deed.
    _balance = now;
}
