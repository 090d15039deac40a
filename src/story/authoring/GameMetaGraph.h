/*
 * Defines the nodes of the graph in which a chapter is planned: story groups, exceptions and
 * renovation items, each pointing to a shared config. The graph adds its language, episode and
 * chapter number to what NodeGraph brings.
 */
#pragma once

#include "story/authoring/StoryGroupConfig.h"
#include "story/dialogs/NodeGraph.h"

namespace Quillmere {

struct StoryExceptionConfig : Record {
    static void Describe(TypeBuilder&) {}
};
struct RenovationItemInfoConfig : Record {
    static void Describe(TypeBuilder&) {}
};

struct StoryGroupNode : BaseNode {
    Shared<StoryGroupConfig> config;
    std::string filePath, fileName;
    LanguageTypeEnum language{}; // in which its names show

    static void Describe(TypeBuilder& type) {
        // A new member must be named in FIELDS as well, or the type registry won't know of it.
        FIELDS(type.Base<BaseNode>(), StoryGroupNode, config, filePath, fileName, language);
    }
    // The cast checks nothing, so type must be a value of LanguageTypeEnum. The other two nodes
    // here keep no language and don't override this.
    void UpdateLanguage(int type) override { language = static_cast<LanguageTypeEnum>(type); }
};

struct StoryExceptionNode : BaseNode {
    Shared<StoryExceptionConfig> config;
    static void Describe(TypeBuilder& type) { FIELDS(type.Base<BaseNode>(), StoryExceptionNode, config); }
};

struct RenovationItemInfoNode : BaseNode {
    Shared<RenovationItemInfoConfig> config;
    static void Describe(TypeBuilder& type) { FIELDS(type.Base<BaseNode>(), RenovationItemInfoNode, config); }
};

// A chapter as its authors plan it; the game plays the groups that are made from it.
struct GameMetaGraph : NodeGraph {
    LanguageTypeEnum _languageType{};
    int _episodeNumber = 0, _chapterNumber = 0;

    static void Describe(TypeBuilder& type) {
        FIELDS(type.Base<NodeGraph>(), GameMetaGraph, _languageType, _episodeNumber, _chapterNumber);
    }
};

} // namespace Quillmere
