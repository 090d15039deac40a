#pragma once

#include "GameRun.h"
#include "PlayerFolder.h"

#include "core/GameManager.h"
#include "engine/data/Resources.h"
#include "engine/render/View.h"
#include "engine/ui/Pointer.h"
#include "minigames/MiniGameController.h"
#include "services/analytics/EventLog.h"

#include <fmt/format.h>

#include <numbers>

// The hub of a player, where mini-games start as the story starts them.
struct MiniGameTest : testing::Test {
    PlayerFolder folder;
    std::unique_ptr<GameRun> game;
    Engine::Ref<Quillmere::MiniGameController> controller;
    int ended = 0;

    MiniGameTest() {
        folder.StandAtLevel(5);
        game = std::make_unique<GameRun>(folder);
        game->EnterHub();
        controller = Quillmere::GameManager::Instance()->GetMiniGameController();
    }
    void Start(const std::string& name) {
        controller->Init(Engine::Resources::Load<Quillmere::MiniGameConfig>("minigames/" + name));
        controller->StartMiniGame(Engine::Action::Free([this] {
            ++ended;
            EXPECT_FALSE(controller->IsActiveGame);
            EXPECT_FALSE(controller->CurrentMiniGameConfig());
        }));
        game->Play("wait 0.8");
    }
    // Taps the things of that name that are numbered from 1 on.
    void TapEach(const std::string& name, int count, float pause = 0.1f) {
        for (int i = 1; i <= count; ++i) game->Play(fmt::format("tap {}{}\nwait {}", name, i, pause));
    }

    static Engine::Vector2 PlaceOf(const std::string& object) {
        auto shown = Engine::FindShown(object);
        return shown ? shown->WorldPosition() : Engine::World::FindObject(object)->WorldPosition();
    }
    // A finger that passes these points of the world. It rests first, and trembles the wrong way.
    void Stroke(const std::vector<Engine::Vector2>& way, bool release = true) {
        Engine::Vector2 next = way.size() > 1 ? way[1] : way[0] + Engine::Vector2{1, 0};
        Engine::Vector2 start = Engine::View::ToScreen(way[0]), ahead = Engine::View::ToScreen(next) - start;
        Engine::Pointer::Press(start);
        for (int i = 0; i < 5; ++i) {
            game->Frame();
            Engine::Pointer::Move(start - ahead * (4 * Engine::View::PixelsPerUnit() / ahead.Length()));
        }
        game->Frame();
        for (std::size_t i = 1; i < way.size(); ++i)
            for (int step = 1; step <= 20; ++step) {
                auto point = Engine::Lerp(way[i - 1], way[i], static_cast<float>(step) / 20);
                Engine::Pointer::Move(Engine::View::ToScreen(point));
                game->Frame();
            }
        if (release) Engine::Pointer::Release(Engine::View::ToScreen(way.back()));
        game->Frame();
    }
    // Round that point of the world, or a part of it.
    static std::vector<Engine::Vector2> Around(Engine::Vector2 middle, float part, float direction) {
        std::vector<Engine::Vector2> way;
        for (int i = 0; i <= 24; ++i) {
            float angle = 1 + direction * part * 2 * std::numbers::pi_v<float> * static_cast<float>(i) / 24;
            way.push_back(middle + Engine::Vector2{std::cos(angle), std::sin(angle)} * 1.7f);
        }
        return way;
    }
    // A piece of a torn picture, in its place.
    void PlacePiece(int number) {
        std::string piece = fmt::format("Piece{}", number);
        Engine::Vector2 way = (PlaceOf("Frame") - PlaceOf(piece)) * Engine::Transform::UnitsPerWorldUnit;
        game->Play(fmt::format("drag {} {} {}\nwait 0.4", piece, way.x, way.y));
    }
    // What the world outside has heard of the game.
    static std::string Told() {
        Engine::Background::WaitUntilIdle();
        return Engine::UserFiles::Read(Quillmere::EventLog::FileName).value_or("");
    }
    void ExpectWon(float seconds = 4) {
        game->Play(fmt::format("wait {}", seconds));
        EXPECT_EQ(ended, 1);
    }
};
