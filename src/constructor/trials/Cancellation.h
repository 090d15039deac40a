#pragma once

#include <memory>

namespace Quillmere {

// Tells whether the work it was given to is still wanted.
class CancellationToken {
public:
    CancellationToken() = default; // of what is always wanted
    explicit CancellationToken(std::shared_ptr<const bool> cancelled) : _cancelled(std::move(cancelled)) {}
    bool IsCancellationRequested() const { return _cancelled && *_cancelled; }

private:
    std::shared_ptr<const bool> _cancelled;
};

class CancellationSource {
public:
    CancellationToken Token() const { return CancellationToken(_cancelled); }
    void Cancel() { *_cancelled = true; }

private:
    std::shared_ptr<bool> _cancelled = std::make_shared<bool>(false);
};

} // namespace Quillmere
