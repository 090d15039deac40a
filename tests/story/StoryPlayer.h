#pragma once

#include "ConfirmTask.h"

#include "engine/objects/Component.h"
#include "ui/GUIController.h"
#include "ui/screens/MainScreen.h"

#include <fmt/format.h>
#include <gtest/gtest.h>

// Plays the story's tasks as someone does who reads nothing and skips the mini-games.
struct StoryPlayer {
    GameRun& game;

    static bool IsAtHub() {
        auto hub = Quillmere::GUIController::Instance()->CurrentScreen().As<Quillmere::MainScreen>();
        return hub && hub->Host().IsActiveInScene() && hub->CanUseButton();
    }
    // The first task on the hub.
    void StartTask() {
        game.Run(0.5f); // a lesson may come a moment after the hub
        game.PassTutorials();
        bool isCode = !!Engine::FindShown("CodeFace");
        game.Play(isCode ? "tap CodeFace" : "tap TaskFace");
        if (!isCode) Confirm();
    }
    // Draws the task's icon to its ring.
    void Confirm() { ConfirmTask(game); }
    // Taps on whatever wants to go on.
    void GoOnUntil(const std::function<bool()>& isThere) {
        for (int i = 0; i < 60 && !isThere(); ++i) {
            for (const char* button :
                 {"Skip", "Claim", "Continue", "NewDiaryNoteScreen", "Dark", "Tap", "Close", "Go"})
                if (Engine::FindShown(button)) try {
                        game.Play(std::string("tap ") + button);
                        break;
                    } catch (const std::exception&) { // it is covered
                    }
            game.Run(1);
        }
        EXPECT_TRUE(isThere()) << Quillmere::GUIController::Instance()->CurrentScreen()->Host().Name();
    }
    void GoOnUntil(const char* object) {
        GoOnUntil([object] { return !!Engine::FindShown(object); });
    }
};
