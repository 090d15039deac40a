/*
 * Drives the offerwall by sending requests to OfferWallAccount and reacting to the events it
 * raises. Connect hooks up the handlers, and a successful connection asks for content and, after a
 * wait, for the balance. The ready flag follows ContentReady and decides whether Show opens the
 * wall or asks for content. A dismissal drops the flag and starts the content round again, while
 * earned currency goes to CurrencyService as diamonds.
 */
#include "services/ads/OfferWall.h"

#include "core/services/GlobalServiceBase.h"
#include "economy/CurrencyService.h"
#include "engine/async/Scheduler.h"
#include "engine/data/Log.h"
#include "services/outside/OfferWallAccount.h"

namespace Quillmere {

static constexpr const char* Placement = "Offerwall";

static void Ask(OfferWallRequest request) { Part<OfferWallAccount>().Ask(request); }

void OfferWall::Connect() {
    auto& account = Part<OfferWallAccount>();
    account.Connected.Add(this, &OfferWall::OnConnected);
    account.ContentAnswered.Add(this, &OfferWall::OnContentAnswered);
    account.ContentFailed.Add(this, &OfferWall::OnContentFailed);
    account.ContentReady.Add(this, &OfferWall::OnContentReady);
    account.ContentShown.Add(this, [] { Log::Info("OfferWall Opened\nplacement: {}", Placement); });
    account.ContentDismissed.Add(this, &OfferWall::OnContentDismissed);
    account.BalanceAnswered.Add(this, [](const std::string& currency, int balance) {
        Log::Info("OfferWall balance: {} {}", currency, balance);
    });
    account.BalanceFailed.Add(
        this, [](const std::string& error) { Log::Info("OfferWall balance failed: {}", error); });
    account.CurrencyEarned.Add(this, &OfferWall::OnCurrencyEarned);
    // Comes after the handlers are added, so an answer to this request finds them in place.
    Ask(OfferWallRequest::Connect);
}

void OfferWall::OnConnected(bool connected) {
    _isOfferWallConnected = connected;
    if (!connected) return;
    Ask(OfferWallRequest::Content);
    RequestCurrencyBalance(5);
}

void OfferWall::Show() {
    if (_isOfferWallConnected) Ask(_isOfferWallReady ? OfferWallRequest::Show : OfferWallRequest::Content);
}

Task<> OfferWall::RequestCurrencyBalance(int awaitTimeSeconds) {
    co_await Seconds(awaitTimeSeconds);
    // The connection is tested after the wait, since it may have dropped in the meantime.
    if (_isOfferWallConnected) Ask(OfferWallRequest::Balance);
}

void OfferWall::OnContentAnswered(bool hasContent) {
    Log::Info("OfferWall {}: {}", Placement, hasContent ? "content available" : "no content");
    if (hasContent) RequestCurrencyBalance(5);
}

void OfferWall::OnContentFailed(std::string error) {
    Log::Info("OfferWall {} failed: {}", Placement, error);
    AskForContentAgain();
}

Task<> OfferWall::AskForContentAgain() {
    // Failures in a row take successive values from _pause, until OnContentReady resets it.
    co_await RealSeconds(_pause.Next());
    if (_isOfferWallConnected) Ask(OfferWallRequest::Content);
}

void OfferWall::OnContentReady(bool ready) {
    _isOfferWallReady = ready;
    _pause.Reset();
    Log::Info("OfferWall Ready - {0}. content available - {0}", ready);
}

void OfferWall::OnContentDismissed() {
    Log::Info("OfferWall Closed\nplacement: {}", Placement);
    // Until the next ContentReady, HasContent is false and Show asks for content instead of
    // opening the wall.
    _isOfferWallReady = false;
    if (!_isOfferWallConnected) return;
    Ask(OfferWallRequest::Content);
    RequestCurrencyBalance(5);
}

void OfferWall::OnCurrencyEarned(std::string currency, int amount) {
    Log::Info("OfferWall earned: {} {}", currency, amount);
    // The currency name is only logged: 20 of any currency is paid as 20 diamonds.
    Service<CurrencyService>()->EarnCurrency(RewardTypeEnum::Diamond, amount, EarnedSource::Offerwall);
}

} // namespace Quillmere
