#pragma once

#include "engine/async/Task.h"

#include <atomic>
#include <functional>
#include <memory>
#include <string>

namespace Engine {

struct WebAnswer {
    int status = 0; // 0 when no server answered
    std::string body;
    std::string error;
    bool Ok() const { return status >= 200 && status < 300; }
};

// Gets things from the network beside the main thread.
class Web {
public:
    // Shared with the request while it runs.
    struct Progress {
        std::atomic<float> part = 0; // from 0 to 1
        std::atomic<bool> cancelled = false;
    };

    static Task<WebAnswer> Get(std::string address, std::shared_ptr<Progress> progress = {});

    // In place of the network, for tests; it runs on a worker.
    std::function<WebAnswer(const std::string& address, Progress&)> answer;

    static constexpr std::size_t LargestBody = 512 << 20;
};

} // namespace Engine
