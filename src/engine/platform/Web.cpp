/*
 * Fetches http and https addresses with libcurl on the Web lane, into memory or into a file. Get
 * and Download first register a Progress, shared by the caller, the transfer and, weakly, Web: the
 * transfer writes there how far it is and reads whether to stop. When Web ends, it raises that
 * flag for those still alive. A transfer that fails gives an answer with status 0 and an error
 * text. When the function in answer is set, it takes the place of curl.
 */
#include "engine/platform/Web.h"

#include "engine/async/Background.h"
#include "engine/base/App.h"

#include <curl/curl.h>
#include <fmt/format.h>

#include <cctype>
#include <cstring>
#include <filesystem>
#include <fstream>

namespace Engine {

namespace {

// What both callbacks reach through curl's user pointer. It may live on the stack of Fetch, since
// the transfer runs wholly inside curl_easy_perform. Without a file the body gathers in memory.
struct Transfer {
    WebAnswer answer;
    Web::Progress& progress;
    std::ostream* file;
};

std::size_t TakeBody(char* data, std::size_t size, std::size_t count, void* self) {
    auto& transfer = *static_cast<Transfer*>(self);
    // Any other number than that given ends the transfer.
    if (transfer.file)
        return transfer.file->write(data, static_cast<std::streamsize>(size * count)) ? size * count : 0;
    auto& body = transfer.answer.body;
    // Tested before appending, so the body never grows past the limit. A transfer into a file has
    // no such limit.
    if (body.size() + size * count > Web::LargestBody) return 0;
    body.append(data, size * count);
    return size * count;
}

int TakeProgress(void* self, curl_off_t whole, curl_off_t done, curl_off_t, curl_off_t) {
    auto& progress = static_cast<Transfer*>(self)->progress;
    // The whole is 0 as long as the size is unknown, and then the part stays as it was. 50 of 200
    // bytes give 0.25.
    if (whole > 0) progress.part = static_cast<float>(done) / static_cast<float>(whole);
    // Any value but 0 makes curl end the transfer, which is how cancelling works.
    return progress.cancelled;
}

WebAnswer Fetch(const std::string& address, Web::Progress& progress, std::ostream* file = nullptr) {
    // Set up once, at the first fetch; other workers that come meanwhile wait for it.
    static const bool ready = curl_global_init(CURL_GLOBAL_DEFAULT) == CURLE_OK;
    std::unique_ptr<CURL, void (*)(CURL*)> curl(ready ? curl_easy_init() : nullptr, curl_easy_cleanup);
    Transfer transfer{{}, progress, file};
    if (!curl) return {0, {}, "no network library"};
    curl_easy_setopt(curl.get(), CURLOPT_URL, address.c_str());
    curl_easy_setopt(curl.get(), CURLOPT_PROTOCOLS_STR, "http,https");
    // Redirects keep to the same protocols, so an answer cannot lead to a local file.
    curl_easy_setopt(curl.get(), CURLOPT_REDIR_PROTOCOLS_STR, "http,https");
    curl_easy_setopt(curl.get(), CURLOPT_FOLLOWLOCATION, 1L);
    curl_easy_setopt(curl.get(), CURLOPT_MAXREDIRS, 5L);
    // Transfers run on workers, where curl must not use signals for its timeouts.
    curl_easy_setopt(curl.get(), CURLOPT_NOSIGNAL, 1L);
    curl_easy_setopt(curl.get(), CURLOPT_CONNECTTIMEOUT, 15L);
    curl_easy_setopt(curl.get(), CURLOPT_LOW_SPEED_LIMIT, 100L); // a dead connection ends
    curl_easy_setopt(curl.get(), CURLOPT_LOW_SPEED_TIME, 30L);
    curl_easy_setopt(curl.get(), CURLOPT_WRITEFUNCTION, TakeBody);
    curl_easy_setopt(curl.get(), CURLOPT_WRITEDATA, &transfer);
    curl_easy_setopt(curl.get(), CURLOPT_NOPROGRESS, 0L);
    curl_easy_setopt(curl.get(), CURLOPT_XFERINFOFUNCTION, TakeProgress);
    curl_easy_setopt(curl.get(), CURLOPT_XFERINFODATA, &transfer);
    CURLcode result = curl_easy_perform(curl.get());
    // This tells of the transfer, not of the server's verdict: a 404 passes here and keeps its
    // status and body.
    if (result != CURLE_OK) return {0, {}, curl_easy_strerror(result)};
    long status = 0;
    curl_easy_getinfo(curl.get(), CURLINFO_RESPONSE_CODE, &status);
    transfer.answer.status = static_cast<int>(status);
    return std::move(transfer.answer);
}

WebAnswer FetchFile(const std::string& address, const std::string& path, Web::Progress& progress,
                    const decltype(Web::answer)& instead) {
    std::string part = path + ".part";
    std::ofstream file(part, std::ios::binary);
    WebAnswer answer = instead ? instead(address, progress) : Fetch(address, progress, &file);
    file << std::exchange(answer.body, {});
    // Closing writes out what is still buffered, so a full disk shows in the state tested next.
    file.close();
    std::error_code error;
    if (answer.Ok() && file) std::filesystem::rename(part, path, error);
    if (answer.Ok() && (!file || error)) answer = {0, {}, path + " cannot be written"};
    // Also reached when the rename failed, so no partial file stays behind.
    if (!answer.Ok()) std::filesystem::remove(part, error);
    return answer;
}

} // namespace

// The workers are made first, so that they end after the transfers were cancelled.
Web::Web() { Part<Background>(); }

Web::~Web() {
    for (const auto& running : _running)
        if (auto progress = running.lock()) progress->cancelled = true;
}

// Drops the entries of finished requests and adds this one. The result is never null, so the
// workers may use it without a test.
std::shared_ptr<Web::Progress> Web::Begin(std::shared_ptr<Progress> progress) {
    auto& running = Part<Web>()._running;
    std::erase_if(running, [](const auto& one) { return one.expired(); });
    if (!progress) progress = std::make_shared<Progress>();
    running.push_back(progress);
    return progress;
}

std::string Web::Escape(std::string_view text) {
    std::string out;
    for (char c : text) {
        auto byte = static_cast<unsigned char>(c);
        // The test for zero is needed because strchr also finds the end of its string. A space
        // becomes %20, and a letter of two UTF-8 bytes becomes two such groups.
        if (std::isalnum(byte) || (c && std::strchr("-._~", c)))
            out += c;
        else
            out += fmt::format("%{:02X}", byte);
    }
    return out;
}

Task<WebAnswer> Web::Get(std::string address, std::shared_ptr<Progress> progress) {
    progress = Begin(std::move(progress));
    // The worker gets copies of the address, the shared progress and the function, so none of them
    // depends on the caller staying.
    return Background::Do(Lane::Web, [=, instead = Part<Web>().answer] {
        return instead ? instead(address, *progress) : Fetch(address, *progress);
    });
}

Task<WebAnswer> Web::Download(std::string address, std::string path, std::shared_ptr<Progress> progress) {
    progress = Begin(std::move(progress));
    return Background::Do(Lane::Web, [=, instead = Part<Web>().answer] {
        return FetchFile(address, path, *progress, instead);
    });
}

} // namespace Engine
