/*
 * Shared ownership with the count kept inside the object. Record carries the count, AnyShared
 * raises and lowers it and deletes the record with its last owner, and Shared adds the static type
 * without a count of its own.
 */
#pragma once

#include "engine/base/Absent.h"

#include <type_traits>
#include <utility>

namespace Engine {

// Base of shared plain data: saved records, configuration objects and loaded assets.
// Main thread only, as the count of its owners is.
class Record {
public:
    static void Describe(class TypeBuilder&) {}

    Record() = default;
    // The count belongs to the object, not its contents: a copy starts with no owners, and
    // assignment leaves the owners of the target as they are.
    Record(const Record&) {}
    Record& operator=(const Record&) { return *this; }
    virtual ~Record() = default;

private:
    friend class AnyShared;
    int _owners = 0;
};

// The JSON code reaches a Shared field through a pointer to this class, so this part has to stay
// at its start.
class AnyShared {
public:
    AnyShared() = default;
    // The record must come from new. A pointer that already has owners may be wrapped again, since
    // the count is found in the record.
    explicit AnyShared(Record* record) : _record(record) { Take(); }
    AnyShared(const AnyShared& other) : _record(other._record) { Take(); }
    AnyShared(AnyShared&& other) noexcept : _record(std::exchange(other._record, nullptr)) {}
    // Taken by value: the swap leaves the old record to the parameter, which releases it, and
    // assigning to itself is harmless.
    AnyShared& operator=(AnyShared other) noexcept {
        std::swap(_record, other._record);
        return *this;
    }
    ~AnyShared() {
        if (_record && --_record->_owners == 0) delete _record;
    }

    Record* GetRecord() const { return _record; }
    bool IsOnlyOwner() const { return _record && _record->_owners == 1; }

private:
    void Take() {
        if (_record) ++_record->_owners;
    }

    Record* _record = nullptr;
};

// A record that several hold; it may be absent, and then using it throws.
template <class T> class Shared : public AnyShared {
public:
    Shared() = default;
    Shared(std::nullptr_t) {}
    explicit Shared(T* record) : AnyShared(record) {}
    template <class U>
        requires(!std::is_same_v<U, T> && std::is_convertible_v<U*, T*>)
    Shared(const Shared<U>& other) : AnyShared(other) {}

    // Unchecked, so whoever sets the record through AnyShared must keep it a T.
    T* Find() const { return static_cast<T*>(GetRecord()); }

    explicit operator bool() const { return GetRecord(); }
    T* operator->() const { return &**this; }
    T& operator*() const {
        if (!GetRecord()) ThrowAbsent(typeid(T));
        return *Find();
    }

    // The same record, not equal contents.
    friend bool operator==(const Shared& a, const Shared& b) { return a.GetRecord() == b.GetRecord(); }
    friend bool operator==(const Shared& a, std::nullptr_t) { return !a.GetRecord(); }

    // Absent when the record is of another class; otherwise one more owner of the same record.
    template <class U> Shared<U> As() const { return Shared<U>(dynamic_cast<U*>(GetRecord())); }
};

template <class T, class... Args> Shared<T> MakeShared(Args&&... args) {
    return Shared<T>(new T(std::forward<Args>(args)...));
}

} // namespace Engine
