/*
 * Writes each event as a timed line to a local file, and halves the file once it has grown past
 * its limit.
 */
#include "services/analytics/EventLog.h"

#include "engine/async/Background.h"
#include "engine/data/DateTime.h"
#include "engine/platform/UserFiles.h"
#include "services/analytics/AnalyticsUtil.h"

#include <filesystem>
#include <fstream>

namespace Quillmere {

static void AppendBounded(const std::string& path, const std::string& line) {
    std::error_code error;
    auto size = std::filesystem::file_size(path, error);
    // For a missing file file_size sets the error, so trimming is skipped and the append below
    // creates it.
    if (!error && size > EventLog::LargestFile) {
        std::ifstream old(path, std::ios::binary);
        old.seekg(static_cast<std::streamoff>(size / 2));
        std::string rest(std::istreambuf_iterator<char>(old), {});
        // The middle of the file is mostly inside a line, so the text up to the first newline goes
        // too. Without a newline npos + 1 is 0 and everything is kept.
        std::ofstream(path, std::ios::binary) << rest.substr(rest.find('\n') + 1);
    }
    std::ofstream(path, std::ios::binary | std::ios::app) << line << '\n';
}

void EventLog::SendEvent(const EventData& event) {
    std::string line = DateTime::Now().ToText() + " " + AnalyticsUtil::GetDebugEventInfo(event);
    // The job holds copies of path and line, not the event, which may be gone when it runs.
    Background::Run(Lane::Other, [path = UserFiles::PathOf(FileName), line] { AppendBounded(path, line); });
}

} // namespace Quillmere
