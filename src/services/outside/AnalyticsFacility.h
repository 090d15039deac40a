#pragma once

#include "engine/base/Event.h"
#include "services/analytics/Parameter.h"

#include <map>
#include <vector>

namespace Quillmere {

// A provider of analytics. This one is local: it hands what it is told to whoever listens.
struct AnalyticsFacility {
    using Fields = std::vector<std::pair<std::string, Parameter::Value>>;

    // What it is told at its start, before any report.
    struct Player {
        std::string version, userId;
        int level = 0;
    };
    Player player;

    Event<std::string, Fields> Reported; // what kind of report, and its values
    std::map<std::string, std::string> userCard;
    bool isReady = true;

    void Start(Player configured) { player = std::move(configured); }
    void Report(const std::string& kind, const Fields& fields = {}) const { Reported.Raise(kind, fields); }
};

// What reports of crashes would carry. Local, as there is nobody to send them to.
struct CrashReports {
    std::map<std::string, std::string> keys;
    int nonFatalErrors = 0;
};

} // namespace Quillmere
