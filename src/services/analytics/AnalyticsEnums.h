#pragma once

#include "core/Quillmere.h"
#include "engine/data/Enum.h"

namespace Quillmere {

// Their names, formed by the naming rule, are those on the wire.
ENUM(Events, StartComicsEnded, StoryTaskCompleted, StoryTaskAborted, DialogEnded, CutsceneEnded,
     MiniGameEnded, LevelStarted, LevelEnded, WordFound, ExtraWordFound, ComboCompleted, ComboRestored,
     ComboReseted, Mistake, HouseCompleted, HouseScreenOpened, RoomItemBuilded, RenovationTaskAborted,
     RenovationDecorPayment, ChestReceived, ChestOpened, ChestTimerStarted, ScreenShowed, ScreenClosed,
     ButtonPressed, ButtonShowed, FacebookConnectionStatus, AdsShown, AdImpressionMediation, TotalRevenue,
     PurchaseSuccess, PurchaseFailed, PurchaseCancelled, InAppPurchase, CustomTutorialStarted,
     CustomTutorialFailed, ApplicationHidden, ApplicationShown, CurrencyChanged, BoosterChanged, ShuffleUsed,
     RenovationDialog, MiniLevelStarted, MiniLevelEnded, RemoteSetup, RestorePurchase, CoreEventStarted,
     CoreEventCompleted, CoreEventStageCompleted, Error, AnrOrCrash, Dlc, TimeTrack)

// The order counts: Money to Tickets are the currencies, Shuffle to Rocket the boosters.
ENUM(Parameters, EpisodeId, ChapterId, GroupId, TaskId, StoryLevel, HouseId, RoomId, RenovationLevel,
     AnswerIndex, Source, State, Choice, Type, Amount, Name, Time, Word, Number, Step, Lock, None, Value,
     Stage, Duration, GameType, SpentDiamonds, TimeBeforeLastOpening, Level, DailyLevel, Mistakes,
     CompletedCombo, ExtraWordsFound, ScreenName, ButtonName, Money, Diamond, Energy, EnergyInfinity, Tickets,
     Shuffle, Letter, Loop, Hammer, Fireworks, Flashlight, Shake, Rocket, AdditionInfo, TransactionId,
     ProductId, Price, Currency, Receipt, OpenedCount, BoughtCount, OpenedDuringTimeCount, Received, BuyOut,
     Placement, GamePlacement, Precision, AdUnitName, AdPlatform, AdFormat, AdSource, ShowDuration, Payer,
     AnrDescription)

ENUM(ParameterType, Float, Int, String, Double)
ENUM(AdType, None, Banner, Interstitial, Rewarded)

} // namespace Quillmere
