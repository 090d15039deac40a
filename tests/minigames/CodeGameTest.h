/*
 * Adds to MiniGameTest the moves that several code games share. They read what is on the screen
 * and act until it fits, with a limit on the tries, so a game that does not react fails its test
 * instead of hanging it.
 */
#pragma once

#include "MiniGameTest.h"

#include "engine/ui/Text.h"

// Touches that solve the games about codes.
struct CodeGameTest : MiniGameTest {
    static std::string TextOf(const std::string& object) {
        return Engine::FindShown(object)->GetDown<Engine::Text>()->text;
    }
    // Finds the key by the text it shows, not by its number.
    void TapKeyWith(const std::string& symbol) {
        for (int i = 1; i <= 9; ++i)
            if (TextOf(fmt::format("Key{}", i)) == symbol) return game->Play(fmt::format("tap Key{}", i));
        FAIL() << "no key " << symbol;
    }
    // Compares one byte per wheel, so the word has to be in plain Latin letters.
    void TurnWheels(const std::string& word) {
        for (std::size_t i = 0; i < word.size(); ++i) {
            std::string wheel = fmt::format("Wheel{}", i + 1);
            for (int turn = 0; turn < 5 && TextOf(wheel + "/Letters/Current") != word.substr(i, 1); ++turn)
                game->Play("drag " + wheel + " 0 120\nwait 0.3");
        }
    }
    void TurnRings() {
        for (const char* ring : {"SmallRing", "MiddleRing", "BigRing"}) {
            auto object = Engine::FindShown(ring);
            // 0.42 of the width lies just inside the ring's edge, which is at 0.5.
            float reach = object->Size().x * 0.42f / Engine::Transform::UnitsPerWorldUnit;
            for (int tap = 0; tap < 12 && object->Rotation() != 0; ++tap) {
                Stroke({object->WorldPosition() + Engine::Vector2{0, reach}});
                game->Play("wait 0.2");
            }
        }
    }
    // Holds the hair of the brush on the card with the fingerprint.
    void Dust(float seconds) {
        std::string card;
        for (int i = 1; i <= 6; ++i)
            if (Engine::World::FindObject(fmt::format("Card{}/Print", i))->IsSwitchedOn())
                card = fmt::format("Card{}", i);
        // The brush goes where its hair meets the card: with the brush at 0,0, hair at -30,50 and
        // card at 200,100, it goes to 230,50.
        Engine::Vector2 brush = PlaceOf("Brush"), place = PlaceOf(card) - (PlaceOf("Hair") - brush);
        Stroke({brush, place}, false);
        game->Play(fmt::format("wait {}", seconds));
        Engine::Pointer::Release(Engine::View::ToScreen(place));
        game->Frame();
    }
};
