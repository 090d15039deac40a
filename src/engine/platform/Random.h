#pragma once

#include <cstdint>
#include <random>
#include <utility>
#include <vector>

namespace Engine {

// Chance for game rules. The same seed gives the same run.
class Random {
public:
    static void Seed(std::uint64_t seed);
    static int Int(int from, int to); // both included
    static float Float(float from = 0, float to = 1);

    template <class T> static const T& OneOf(const std::vector<T>& list) {
        return list.at(static_cast<std::size_t>(Int(0, static_cast<int>(list.size()) - 1)));
    }
    template <class T> static void Shuffle(std::vector<T>& list) {
        for (std::size_t i = list.size(); i > 1; --i)
            std::swap(list[i - 1], list[static_cast<std::size_t>(Int(0, static_cast<int>(i) - 1))]);
    }

private:
    std::mt19937_64 _source{std::random_device{}()};
};

} // namespace Engine
