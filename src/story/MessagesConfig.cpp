/*
 * Looks up the torn letters and translates their missing words, with a fixed answer for each index
 * out of range.
 */
#include "story/MessagesConfig.h"

#include "engine/platform/Localization.h"

namespace Quillmere {

void MessagesConfig::MessageInfo::Describe(TypeBuilder& type) {
    FIELDS(type, MessageInfo, MessageNameEditor, MessageKeyLocalization, MessagePartKeyLocalization,
           IsCustomName, messagePartsList);
}

// Keeps the order of the keys, so an index here fits GetMessagePart too.
std::vector<std::string> MessagesConfig::MessageInfo::GetMessagePartsList() const {
    std::vector<std::string> words;
    for (const auto& key : messagePartsList) words.push_back(Localization::Translate(key));
    return words;
}

std::string MessagesConfig::MessageInfo::GetMessagePart(int index) const {
    if (index < 0 || index >= static_cast<int>(messagePartsList.size())) return "Don't found message key";
    return Localization::Translate(messagePartsList[static_cast<std::size_t>(index)]);
}

// Gives null for an index out of range; MainStory::SetPendingReward tests for it before it
// announces a letter.
Shared<MessagesConfig::MessageInfo> MessagesConfig::GetMessageInfo(int messageIndex) const {
    if (messageIndex < 0 || messageIndex >= static_cast<int>(messageInfoList.size())) return {};
    return messageInfoList[static_cast<std::size_t>(messageIndex)];
}

} // namespace Quillmere
