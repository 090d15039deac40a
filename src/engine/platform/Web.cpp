#include "engine/platform/Web.h"

#include "engine/objects/App.h"
#include "engine/platform/Background.h"

#include <curl/curl.h>

namespace Engine {

namespace {

struct Transfer {
    WebAnswer answer;
    Web::Progress& progress;
};

std::size_t TakeBody(char* data, std::size_t size, std::size_t count, void* self) {
    auto& body = static_cast<Transfer*>(self)->answer.body;
    if (body.size() + size * count > Web::LargestBody) return 0; // ends the transfer
    body.append(data, size * count);
    return size * count;
}

int TakeProgress(void* self, curl_off_t whole, curl_off_t done, curl_off_t, curl_off_t) {
    auto& progress = static_cast<Transfer*>(self)->progress;
    if (whole > 0) progress.part = static_cast<float>(done) / static_cast<float>(whole);
    return progress.cancelled;
}

WebAnswer Fetch(const std::string& address, Web::Progress& progress) {
    static const bool ready = curl_global_init(CURL_GLOBAL_DEFAULT) == CURLE_OK;
    std::unique_ptr<CURL, void (*)(CURL*)> curl(ready ? curl_easy_init() : nullptr, curl_easy_cleanup);
    Transfer transfer{{}, progress};
    if (!curl) return {0, {}, "no network library"};
    curl_easy_setopt(curl.get(), CURLOPT_URL, address.c_str());
    curl_easy_setopt(curl.get(), CURLOPT_PROTOCOLS_STR, "http,https");
    curl_easy_setopt(curl.get(), CURLOPT_REDIR_PROTOCOLS_STR, "http,https");
    curl_easy_setopt(curl.get(), CURLOPT_FOLLOWLOCATION, 1L);
    curl_easy_setopt(curl.get(), CURLOPT_MAXREDIRS, 5L);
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
    if (result != CURLE_OK) return {0, {}, curl_easy_strerror(result)};
    long status = 0;
    curl_easy_getinfo(curl.get(), CURLINFO_RESPONSE_CODE, &status);
    transfer.answer.status = static_cast<int>(status);
    return std::move(transfer.answer);
}

} // namespace

Task<WebAnswer> Web::Get(std::string address, std::shared_ptr<Progress> progress) {
    if (!progress) progress = std::make_shared<Progress>();
    auto fetch = Part<Web>().answer ? Part<Web>().answer : Fetch;
    co_return co_await Background::Do(Lane::Web, [=] { return fetch(address, *progress); });
}

} // namespace Engine
