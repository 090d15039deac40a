/*
 * Sorts the exception being handled by rethrowing it, so a call outside a catch block would end in
 * std::terminate.
 */
#include "engine/async/Guard.h"

#include "engine/async/TaskState.h"
#include "engine/data/Log.h"

#include <exception>

namespace Engine {

void LogEscaped(std::string_view place) {
    try {
        throw;
    } catch (const TaskDropped&) {
    } catch (const std::exception& error) {
        Log::Error("{}: {}", place, error.what());
    } catch (...) {
        Log::Error("{}: unknown exception", place);
    }
}

} // namespace Engine
