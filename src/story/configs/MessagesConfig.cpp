/*
 * Looks up letters and their missing words, and keeps a place for each word's sticker in each
 * language. A letter holds one kit per language, and a kit holds one position per word. Kits and
 * positions are made when first asked for, so reading them can change the letter. Rebuilding from
 * the translations replaces the letters but carries their kits over.
 */
#include "story/configs/MessagesConfig.h"

#include "engine/platform/Localization.h"

namespace Quillmere {

void MessagesConfig::StickerSmartPosition::Describe(TypeBuilder& type) {
    FIELDS(type, StickerSmartPosition, _useSmartPosition, _lineIndex, _x, _spaceSize);
}
void MessagesConfig::LanguageKitStickerSmartPosition::Describe(TypeBuilder& type) {
    FIELDS(type, LanguageKitStickerSmartPosition, languageType, _smartPositions);
}
void MessagesConfig::MessageInfo::Describe(TypeBuilder& type) {
    FIELDS(type, MessageInfo, MessageNameEditor, MessageKeyLocalization, MessagePartKeyLocalization,
           IsCustomName, messagePartsList, LanguageKitsSmartPositions);
}

void MessagesConfig::StickerSmartPosition::SetSmartPosition(int lineIndex, float x) {
    _useSmartPosition = true;
    _lineIndex = lineIndex;
    _x = x;
}

Shared<MessagesConfig::StickerSmartPosition>
MessagesConfig::LanguageKitStickerSmartPosition::GetSmartPosition(int index) {
    // Asking for index 3 in a kit of 2 grows it to 4. A negative index skips the growth and makes
    // at() throw.
    if (index >= SpacesCount()) UpdateSmartPositionsCounts(index + 1);
    return _smartPositions.at(static_cast<std::size_t>(index));
}

void MessagesConfig::LanguageKitStickerSmartPosition::UpdateSmartPositionsCounts(int newCount) {
    // A smaller count drops the positions at the end. A larger one adds empty pointers, which the
    // loop fills, while positions already there are kept.
    _smartPositions.resize(static_cast<std::size_t>(newCount));
    for (auto& position : _smartPositions)
        if (!position) position = MakeShared<StickerSmartPosition>();
}

Shared<MessagesConfig::LanguageKitStickerSmartPosition>
MessagesConfig::MessageInfo::GetLanguageKitSmartPosition(LanguageTypeEnum languageType) {
    for (const auto& kit : LanguageKitsSmartPositions)
        if (kit->languageType == languageType) return kit;
    // The local pointer shares the stored kit, so setting the language below changes the one in
    // the list.
    auto kit = LanguageKitsSmartPositions.emplace_back(MakeShared<LanguageKitStickerSmartPosition>());
    kit->languageType = languageType;
    return kit;
}

std::vector<std::string> MessagesConfig::MessageInfo::GetMessagePartsList() const {
    std::vector<std::string> words;
    for (const auto& key : messagePartsList) words.push_back(Localization::Translate(key));
    return words;
}

std::string MessagesConfig::MessageInfo::GetMessagePart(int index) const {
    // The text given for a bad index is shown as it stands, untranslated.
    if (index < 0 || index >= static_cast<int>(messagePartsList.size())) return "Don't found message key";
    return Localization::Translate(messagePartsList[static_cast<std::size_t>(index)]);
}

Shared<MessagesConfig::MessageInfo> MessagesConfig::GetMessageInfo(int messageIndex) const {
    if (messageIndex < 0 || messageIndex >= static_cast<int>(messageInfoList.size())) return {};
    return messageInfoList[static_cast<std::size_t>(messageIndex)];
}

void MessagesConfig::SetLanguageKitSmartPosition(MessageInfo& message, LanguageTypeEnum type) {
    // Makes the kit if the language has none, then fits it to the number of missing words, so
    // messagePartsList must be filled first.
    message.GetLanguageKitSmartPosition(type)->UpdateSmartPositionsCounts(
        static_cast<int>(message.messagePartsList.size()));
}

void MessagesConfig::MessageParseFromServer() {
    int number = 0;
    for (auto& message : messageInfoList) {
        // The copy shares its kits with the old letter, which is how stored sticker positions
        // survive the rebuilding.
        auto rebuilt = MakeShared<MessageInfo>(*message);
        if (!message->IsCustomName) {
            // Only letters without a custom name are counted: if the first of three has one, the
            // other two become 1 and 2.
            std::string n = std::to_string(++number);
            rebuilt->MessageKeyLocalization = "friend_message" + n;
            rebuilt->MessageNameEditor = "Записка " + n;
            rebuilt->MessagePartKeyLocalization = "message" + n;
        }
        rebuilt->messagePartsList.clear();
        for (int i = 1; i <= 20; ++i) {
            std::string key = message->MessagePartKeyLocalization + "_key" + std::to_string(i);
            // The first missing or empty word ends the list, so later numbers are not looked at;
            // 20 is the most a letter can have.
            if (!Localization::Has(key) || Localization::Translate(key).empty()) break;
            rebuilt->messagePartsList.push_back(key);
        }
        for (const auto& language : EnumOf<LanguageTypeEnum>().members)
            SetLanguageKitSmartPosition(*rebuilt, static_cast<LanguageTypeEnum>(language.value));
        // Whoever still holds the old pointer keeps the old keys, so letters should be fetched
        // again afterwards.
        message = rebuilt;
    }
}

} // namespace Quillmere
