#pragma once

#include "constructor/screens/WordSettings.h"
#include "constructor/words/WCConstructorInfo.h"

namespace Quillmere::WordsConnect {

// The words of the shown level. At most one can be marked as the bonus word.
class WordsSettings : public Component {
public:
    static void Describe(TypeBuilder& type) {
        FIELDS(type.Base<Component>(), WordsSettings, _wordSettingsPrefab, _wordSettingContainer);
    }
    void Initialize(Ref<WCConstructorInfo> constructorInfo) { _constructorInfo = std::move(constructorInfo); }
    void Setup();
    std::vector<Ref<WordStatus>> WordStatuses() const;

private:
    void OnBonusWordStatusChanged(bool bonus);

    Ref<WordSettings> _wordSettingsPrefab;
    Ref<Object> _wordSettingContainer;
    std::vector<Owned<WordStatus>> _wordStatuses;
    std::vector<Ref<WordSettings>> _createdWordSettings;
    Ref<WCConstructorInfo> _constructorInfo;
};

} // namespace Quillmere::WordsConnect
