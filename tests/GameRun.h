#pragma once

#include "core/GameSetup.h"
#include "core/ZampUnifiedCreator.h"
#include "core/repositories/ConfigRepository.h"
#include "core/repositories/RepositoryBase.h"
#include "core/save/DataController.h"
#include "engine/TestRun.h"
#include "engine/async/Background.h"
#include "engine/data/Files.h" // whoever plays may look something up
#include "engine/objects/World.h"
#include "engine/platform/Preferences.h"
#include "engine/platform/UserFiles.h"
#include "engine/program/Driver.h"
#include "engine/ui/Button.h"
#include "engine/ui/Text.h"
#include "services/ads/AdsMultiRewardConfig.h"
#include "services/outside/AdMediation.h"
#include "services/outside/Store.h"
#include "ui/tutorial/GameTutorialStep.h"
#include "ui/tutorial/TutorialManager.h"

#include <functional>

// The whole game without a window, played by script. Its end closes the game.
struct GameRun : TestRun {
    Engine::Owned<Engine::Driver> driver = Engine::MakeOwned<Engine::Driver>();

    enum class Videos { None, AsShipped };

    // The first scene's settings can be changed before they are used, and the world outside with them.
    explicit GameRun(const std::string& playerFolder,
                     const std::function<void(Quillmere::StartSettings&)>& prepare = {},
                     Videos offered = Videos::None) {
        // The same luck each time: no test fails now and then.
        Engine::BeginRun({.data = playerFolder, .seed = 1}, Quillmere::GameSetup(), false);
        Frame(); // the scene comes
        if (prepare) prepare(Engine::World::Find<Quillmere::ZampUnifiedCreator>()->settings);
        Engine::Part<Quillmere::AdMediation>().lendsLake = offered == Videos::AsShipped;
        Engine::Part<Quillmere::Store>().asksFirst = false;
        for (int i = 0; i < 2; ++i) Frame(); // it starts, and has its services
        if (offered == Videos::AsShipped) return;
        auto videos = Quillmere::RepositoryBase::ConfigRepository().AdsReward->_rewardVideoSettings;
        for (const auto& point : videos->_pointSettings) point->_use = false;
    }
    ~GameRun() {
        Engine::World::TellQuit();
        Engine::Preferences::Flush();
        Engine::Background::WaitUntilIdle();
    }

    // Commands as in content/tour.txt.
    void Play(const std::string& script) {
        auto task = driver->Play(script, "test");
        while (!task.Finished()) {
            Engine::Background::WaitUntilIdle();
            Frame();
        }
        task.Result()->RethrowFailure();
        CheckSentences();
    }
    // That a number or a name was put in where one belongs.
    static void CheckSentences() {
        for (const auto& shown : Engine::World::FindAll<Engine::Text>())
            if (shown->IsRunning() && shown->text.find("{0}") != std::string::npos)
                throw std::logic_error("Nothing was put into: " + shown->text);
    }
    void EnterHub() { Play("until Play 10\ntap Play\nuntil MainScreen 20\nwait 1"); }
    void EnterLevel() {
        EnterHub();
        Play("tap Play\nuntil Wheel 10\nwait 1.2");
        PassTutorials();
    }
    // Those that a tap ends.
    void PassTutorials() {
        for (int taps = 0; auto dark = Engine::FindShown("Dark"); ++taps) {
            if (taps == 20)
                throw std::logic_error("No tap ends " +
                                       Quillmere::TutorialManager::Instance()->CurrentStep()->Host().Name());
            dark->Get<Engine::Button>()->Click();
            Run(0.6);
        }
    }
};
