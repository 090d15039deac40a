#pragma once

#include <stdexcept>

namespace Engine {

// Data that does not fit what reads it. The message names file, place and what was expected.
class DataError : public std::runtime_error {
public:
    using std::runtime_error::runtime_error;
};

} // namespace Engine
