#pragma once

#include "engine/async/Task.h"

#include <atomic>
#include <functional>
#include <memory>
#include <string>
#include <string_view>
#include <vector>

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

    Web();
    ~Web(); // cancels what still runs, so that nobody waits for it when leaving

    static Task<WebAnswer> Get(std::string address, std::shared_ptr<Progress> progress = {});
    // For a part of an address.
    static std::string Escape(std::string_view text);
    // Into a file, which is there only once it is whole.
    static Task<WebAnswer> Download(std::string address, std::string path,
                                    std::shared_ptr<Progress> progress = {});

    // In place of the network, for tests; it runs on a worker.
    std::function<WebAnswer(const std::string& address, Progress&)> answer;

    static constexpr std::size_t LargestBody = 64 << 20; // in memory

private:
    static std::shared_ptr<Progress> Begin(std::shared_ptr<Progress> progress);

    std::vector<std::weak_ptr<Progress>> _running;
};

} // namespace Engine
