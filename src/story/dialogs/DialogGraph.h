#pragma once

#include "story/dialogs/NodeGraph.h"

namespace Quillmere {

// What people of the story say to each other: phrases and cutscenes.
struct DialogGraph : NodeGraph {
    static void Describe(TypeBuilder& type) { type.Base<NodeGraph>(); }
    void Save() {} // for editors
    void RemoveRuAnswers() {
        for (const auto& node : nodes)
            for (const char* port : {"ruAnswers 0", "ruAnswers 1"}) node->RemovePort(port);
    }
};

} // namespace Quillmere
