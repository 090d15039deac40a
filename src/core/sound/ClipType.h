#pragma once

#include "core/Quillmere.h"
#include "engine/data/Enum.h"

namespace Quillmere {

// Every sound of the game. Whether one is music or an effect is said where it is configured.
ENUM(ClipType, None, TileSelected, Click, Alpha, Fly, Gems, Petard, Prize, Whoosh, Window, SoundTrack,
     AmbientTrack, MapZoom, InGameTrack, SceneTrack, Alert, Backpack, BoosterBulp, BoosterFireworks,
     BoosterGlass, BoosterHammer, BoosterShuffle, Clap, Coins, Diary, DropToJournal, GameLevelComplete, Magic,
     Shop, Swipe, WindowPopup, TurnPage, DropBook, IntroTrack, Airplane, Boat_sound, CardFlip, ExtraWords,
     Fabric, MapTrack, Minilocation_soundtrack, Pop, Tear, ChangeObject, SetObject, OpenBuilding,
     RenovationTrack, BonusAlarm, BonusFail, BonusTrack, BonusDog_1, BonusDog_2, BonusHydraulicStart,
     BonusHydraulicStop, BonusHydraulicLoop, ChestOpen, SplashTrack, ChangeRenovationObject, AddCombo,
     FailCombo, AppearanceCoinInLevel, Dialog, OpenJournal, CloseJournal, DropToProgressbar, GemsSpend,
     NewItem, UseItem, NewLetter, NewLocation, MoveInJournal, Particle, CloseWindow, FillProgressbar,
     RoomItemConfirm, ShineStarInLevelComplete, OpenShop, SpendStar, MinusStar, TaskComplete, TaskWoosh,
     TutorFingerSwipe, TutorFingerTap, Typing, ShowUI, HideUI, FlyDefault, SwipeRevers, SwipeFail,
     SoundTrack_2, SoundTrack_3, LevelTrack_2, LevelTrack_3, FallingBlock, ShowDailyBonus, StartGameLevel,
     ShowRateUs, ChapterComplete, FlyStarInLevelComplete, AddEnergy, SpendEnergy, ShowEnergyShop, SpendCoins,
     ShowTutorial, BoxExplosionLow, BoxExplosionHeight, BoxSet, RewardGlow, BoxJump, ShowOffer,
     AppearanceSplash, FallingBlock_1, FallingBlock_2, FallingBlock_3, FallingBlock_4, FallingBlock_5,
     FallingBlock_6, FallingBlock_7, PiggyInScreenLevelComplete, OpenFillPiggyBank, CompleteTask,
     CleanInMiniGame, Event)
ENUM(SoundType, SoundEffect, Music)

} // namespace Quillmere
