#pragma once

#include "core/Quillmere.h"

#include <typeindex>

namespace Quillmere {

// Base of the components of which one serves the whole run. The first use finds or makes it.
// What is declared here stands in SingletonBody.h, which only the source of each singleton includes.
template <class T> class Singleton : public Component {
public:
    static Ref<T> Instance();
    static void SetInstance(Ref<T> instance);
    static bool IsAwake(); // without looking for one

    static Ref<T> Activate(Ref<Object> parent = {});

    // When any T is switched on or off; the first also tells what T is.
    static Event<bool, std::type_index>& onActivated();
    static Event<bool>& OnActivated();

    // Under the object of that name, made when there is none; an empty name changes nothing.
    void SetParent(const std::string& parentName);
    void CloseWindowAndDestroy();

protected:
    void OnEnable() override;
    void OnDisable() override;
    void OnQuit() override;

private:
    struct Memory;
    static Memory& Remembered();
    static Ref<T> FindInstance();
    static void RaiseActivated(bool enable);
};

} // namespace Quillmere
