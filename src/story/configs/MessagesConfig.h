#pragma once

#include "core/data/GameEnums.h"

namespace Quillmere {

// The torn letters of the story. Words that are missing in them are stickers the player finds.
class MessagesConfig : public Record {
public:
    // Where a sticker lies, and how wide the gap below it is. In use once a place was stored.
    struct StickerSmartPosition : Record {
        bool _useSmartPosition = false;
        int _lineIndex = 0;
        float _x = 0;
        int _spaceSize = 0; // in underscores

        static void Describe(TypeBuilder& type);
        int SpaceSize() const { return std::max(_spaceSize, 1); }
        void SetSmartPosition(int lineIndex, float x);
        void SetSpaceSize(int size) { _spaceSize = size; }
    };
    // The stickers of a letter in one language.
    struct LanguageKitStickerSmartPosition : Record {
        LanguageTypeEnum languageType{};
        std::vector<Shared<StickerSmartPosition>> _smartPositions;

        static void Describe(TypeBuilder& type);
        int SpacesCount() const { return static_cast<int>(_smartPositions.size()); }
        Shared<StickerSmartPosition> GetSmartPosition(int index); // made when it is missing
        void UpdateSmartPositionsCounts(int newCount);
    };
    struct MessageInfo : Record {
        std::string MessageNameEditor, MessageKeyLocalization, MessagePartKeyLocalization;
        bool IsCustomName = false;
        std::vector<std::string> messagePartsList; // keys of the missing words
        std::vector<Shared<LanguageKitStickerSmartPosition>> LanguageKitsSmartPositions;

        static void Describe(TypeBuilder& type);
        Shared<LanguageKitStickerSmartPosition> GetLanguageKitSmartPosition(LanguageTypeEnum languageType);
        const std::vector<std::string>& GetMessagePartList() const { return messagePartsList; }
        std::vector<std::string> GetMessagePartsList() const; // translated
        std::string GetMessagePart(int index) const;
    };
    std::vector<Shared<MessageInfo>> messageInfoList;

    static void Describe(TypeBuilder& type) { FIELDS(type, MessagesConfig, messageInfoList); }
    Shared<MessageInfo> GetMessageInfo(int messageIndex) const;

    // For editors.
    void Save() {}                 // what was changed lasts for this run
    void MessageParseFromServer(); // takes keys and words anew from the translations
    void SetLanguageKitSmartPosition(MessageInfo& message, LanguageTypeEnum type);
};

} // namespace Quillmere
