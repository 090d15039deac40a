#pragma once

#include "core/data/GameEnums.h"

namespace Quillmere {

// The torn letters of the story. Words that are missing in them are stickers the player finds.
class MessagesConfig : public Record {
public:
    struct MessageInfo : Record {
        std::string MessageNameEditor, MessageKeyLocalization, MessagePartKeyLocalization;
        bool IsCustomName = false;
        std::vector<std::string> messagePartsList; // keys of the missing words

        static void Describe(TypeBuilder& type);
        const std::vector<std::string>& GetMessagePartList() const { return messagePartsList; }
        std::vector<std::string> GetMessagePartsList() const; // translated
        std::string GetMessagePart(int index) const;
    };
    std::vector<Shared<MessageInfo>> messageInfoList;

    static void Describe(TypeBuilder& type) { FIELDS(type, MessagesConfig, messageInfoList); }
    Shared<MessageInfo> GetMessageInfo(int messageIndex) const;
};

} // namespace Quillmere
