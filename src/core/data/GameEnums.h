#pragma once

#include "core/Quillmere.h"
#include "engine/data/Enum.h"

namespace Quillmere {

// Saves hold the numbers of all enumerations in this folder: a new member goes last.

// Kind of the level in play; None are the word-connect levels.
ENUM(GameTypeEnum, None, BonusGame, DailyLevel, MiniGameLevel)
// Language of the content.
ENUM(LanguageTypeEnum, English, Russian, Turkish, French, Portuguese, German, Spanish)
// Where the player lands after an interactive story.
ENUM(StartStoryType, Hub, Tasks, Story)
ENUM(BoosterType, Shuffle = 0, Letter = 1, Hammer = 3, Fireworks, None, Flashlight, Rocket, Shake)
STORED_ENUM("Tutorial+TutorialType", TutorialType, None, Start_Game_Level_Tap, Word_In_Game_Board, Task_Tap,
            Low_Energy, Buy_Energy, Combo, Extra_Words_Dialog, Open_City_In_Screen_Level_Completed, Open_City,
            Open_First_Home, Choice_Room, Clean_Room, First_Room_Item, Need_Coins_For_Repair,
            Dont_Forget_Repair, Dont_Forget_Go_To_Main, Hide_Letter, Booster, Open_Tasks, TaskInScreenTasks,
            Go_To_Hub, Next_Game_Level, Need_Stars, ExtraWords, InfinityEnergy, OpenFeature,
            SpecialForOldPlayers, PiggyBank, InteractiveTask, BonusLevel, DailyLevel, CutRopeMiniGame,
            Journal, AutoTutorial, Chest, Tickets, Booster_Hammer, ComboRestoreAds, FastTaskInLevelComplete,
            Intro, Calendar, DailyLevelBooster, UserFlow, ModifierButterfly)

} // namespace Quillmere
