/*
 * Keeps the word-connect level in progress in one JSON file. Board, payment and booster events
 * lead to SaveRestoredData, which turns the live records into JSON strings inside _restoreData and
 * replaces the file. Restore goes the other way and then compares the player's level with the
 * board's. Initialize has to run first, then OnSceneLoading, which fills the two record containers
 * and subscribes; Restore reads into those containers, so it comes after both.
 */
#include "services/restore/RestoreService.h"

#include "core/GameManager.h"
#include "core/repositories/CoreRepository.h"
#include "core/repositories/RepositoryBase.h"
#include "engine/async/Scheduler.h"
#include "engine/data/JsonReader.h"
#include "engine/data/JsonWriter.h"
#include "engine/data/Log.h"
#include "engine/platform/Device.h"
#include "engine/platform/UserFiles.h"
#include "level/GameControllerConnectWord.h"
#include "level/ScoreData.h"

#include <nlohmann/json.hpp>

namespace Quillmere {

void RestoreService::Initialize() {
    _restoreData = MakeShared<RestoreData>();
    _levelSaveData = MakeOwned<LevelSaveData>();
    _globalContainer.clear();
    _languageContainer.clear();
    _generalCoreInfo = RepositoryBase::CoreRepository().GeneralCoreInfo.get();
    _session = RepositoryBase::CoreRepository().WordConnectGameBoard.get();
}

void RestoreService::OnSceneLoading() {
    Dispose(); // the main scene may be loaded again
    _languageContainer = {_levelSaveData.get(), _session, RepositoryBase::CoreRepository().ScoreData.get()};
    _globalContainer = {_generalCoreInfo};
    _generalCoreInfo->LevelPaid.Add(this, &RestoreService::SaveAfterPaymentNow);
    for (auto* event : {&_session->Mistake, &_session->ComboProgressChanged, &_session->LevelStarted})
        event->Add(this, &RestoreService::SaveRestoredData);
    _session->WordFound.Add(this, &RestoreService::OnWord);
    _session->ExtraWordFound.Add(this, &RestoreService::OnWord);
    // Dispose above still needed the former controller to unsubscribe from it, so the reference is
    // replaced here and not earlier. It may be null, and then no booster handler is added.
    _gameControllerConnectWord = GameManager::Instance()->GameControllerWordConnect();
    if (_gameControllerConnectWord)
        _gameControllerConnectWord->BoosterUsed.Add(this, &RestoreService::OnBooster);
}

void RestoreService::Dispose() {
    if (_gameControllerConnectWord)
        _gameControllerConnectWord->BoosterUsed.Remove(this, &RestoreService::OnBooster);
    _generalCoreInfo->LevelPaid.Remove(this, &RestoreService::SaveAfterPaymentNow);
    for (auto* event : {&_session->Mistake, &_session->ComboProgressChanged, &_session->LevelStarted})
        event->Remove(this, &RestoreService::SaveRestoredData);
    _session->WordFound.Remove(this, &RestoreService::OnWord);
    _session->ExtraWordFound.Remove(this, &RestoreService::OnWord);
}

Task<> RestoreService::SaveAfterPayment() {
    co_await EndOfFrame(); // others set the level up on the same event
    SaveRestoredData();
}

void RestoreService::SaveRestoredData() {
    auto manager = GameManager::Instance();
    // A board of another game type must not overwrite the saved one.
    if (!manager || manager->CurrentGameType != GameTypeEnum::None) return;
    WriteRecords(_restoreData->Records(NameOf(manager->CurrentLanguageType), NameOf(GameTypeEnum::None)),
                 _languageContainer);
    WriteRecords(_restoreData->_globalContainer, _globalContainer);
    _restoreData->_appVerion = Device::Version();
    UserFiles::ReplaceSoon(FileName, WriteJson(*_restoreData));
}

void RestoreService::WriteRecords(std::vector<RestoreData::SerializableObject>& to,
                                  const std::vector<Ref<IRestored>>& records) {
    // The key is the record's runtime type, by which ReadRecords finds the entry again; two
    // records of one type in a list would share an entry.
    for (const auto& record : records)
        JsonOf(to, ReadableName(typeid(*record))) = WriteJson(*record->Serialize());
}

// A file that cannot be read counts as none: the level must start in any case.
void RestoreService::Restore() {
    auto content = UserFiles::Read(FileName);
    // Without a saved text the records stay as they are: CheckLevel is skipped and ReSetup is not
    // raised.
    if (!content || content->empty()) return;
    auto manager = GameManager::Instance();
    try {
        JsonReader reader(FileName);
        reader.isForeign = true;
        reader.Read(TypeOf<RestoreData>(), _restoreData.Find(), ParseJson(*content, FileName));
        ReadRecords(_restoreData->Records(NameOf(manager->CurrentLanguageType), NameOf(GameTypeEnum::None)),
                    _languageContainer);
        ReadRecords(_restoreData->_globalContainer, _globalContainer);
    } catch (const std::exception& error) {
        // SetAside runs as an argument of this call, so dropping the log line would also leave the
        // unreadable file where it is.
        Log::Error("The level in progress cannot be restored ({}); it is kept as {}", error.what(),
                   UserFiles::SetAside(FileName));
        return StartAnew();
    }
    CheckLevel();
}

void RestoreService::ReadRecords(std::vector<RestoreData::SerializableObject>& from,
                                 const std::vector<Ref<IRestored>>& records) {
    for (const auto& record : records) {
        std::string key = ReadableName(typeid(*record));
        const std::string& json = JsonOf(from, key);
        // A record with no saved text for this language keeps its present state.
        if (json.empty()) continue;
        ReadRestored(*record, json, std::string(FileName) + " " + key);
    }
}

// The failure may come after some records were already read, so the language records are reset as
// a group before the session is set up. The global record is not reset here.
void RestoreService::StartAnew() {
    _restoreData = MakeShared<RestoreData>();
    ResetLanguageRecords();
    _session->Setup();
    ReSetup.Raise();
}

void RestoreService::ResetLanguageRecords() {
    for (const auto& record : _languageContainer) record->Reset();
}

// The level that was paid for wins over a board that belongs to another one.
void RestoreService::CheckLevel() {
    // Example: the board read from the file is of level 11 while LevelNumber gives 12, so the
    // board is set up anew and ReSetup tells the listeners. With 12 and 12 the restored board
    // stays.
    if (_generalCoreInfo->LevelNumber() == _session->SessionLevel()) return;
    _levelSaveData->Reset();
    _session->Setup();
    ReSetup.Raise();
}

void RestoreService::DeleteSaveFile() { UserFiles::Delete(FileName); }

} // namespace Quillmere
