#pragma once

#include "core/services/BaseService.h"
#include "engine/async/Task.h"
#include "engine/base/Event.h"
#include "level/GeneralCoreInfo.h"
#include "level/LevelSaveData.h"
#include "level/SessionGameBoardInfo.h"
#include "services/restore/RestoreData.h"

namespace Quillmere {

class GameControllerConnectWord;

// Keeps the word-connect level in progress, so that it outlives the program's end. It is written after every
// change on the board, and read when the level controller starts and when the language changes.
class RestoreService : public BaseService {
public:
    static constexpr const char* FileName = "word_connect_level_info.json";

    Event<> ReSetup; // the records belonged to another level and were made anew

    void Initialize() override;
    void OnSceneLoading() override;
    void Dispose() override;

    void Restore();
    void SaveRestoredData();
    void ResetLanguageRecords(); // before a change of the language
    static void DeleteSaveFile();

    template <class T> Ref<T> GetRestoredObject() const {
        for (auto* container : {&_globalContainer, &_languageContainer})
            for (const auto& one : *container)
                if (auto found = one.template As<T>()) return found;
        throw std::logic_error("Restored object does not exit");
    }

private:
    void ReadRecords(std::vector<RestoreData::SerializableObject>& from,
                     const std::vector<Ref<IRestored>>& records);
    void WriteRecords(std::vector<RestoreData::SerializableObject>& to,
                      const std::vector<Ref<IRestored>>& records);
    void StartAnew();
    void CheckLevel();
    Task<> SaveAfterPayment();
    void SaveAfterPaymentNow() { SaveAfterPayment(); }
    void OnWord(std::string) { SaveRestoredData(); }
    void OnBooster(bool) { SaveRestoredData(); }

    std::vector<Ref<IRestored>> _globalContainer, _languageContainer;
    Shared<RestoreData> _restoreData;
    Owned<LevelSaveData> _levelSaveData;
    Ref<GeneralCoreInfo> _generalCoreInfo;
    Ref<SessionGameBoardInfo> _session;
    Ref<GameControllerConnectWord> _gameControllerConnectWord;
};

} // namespace Quillmere
