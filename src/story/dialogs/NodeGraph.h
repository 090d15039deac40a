#pragma once

#include "core/Quillmere.h"

namespace Quillmere {

// A way out of a node. Without a node behind it, the way ends there.
struct NodePort {
    std::string name, node;
    static void Describe(TypeBuilder& type) { FIELDS(type, NodePort, name, node); }
};

// A step of a graph; `exit` names the node after it, and further ports those after a choice.
struct BaseNode : Record {
    static constexpr const char* GET_ENTRY_NAME = "entry";
    static constexpr const char* GET_EXIT_NAME = "exit";
    std::string name, exit;
    std::vector<NodePort> ports;

    static void Describe(TypeBuilder& type) { FIELDS(type, BaseNode, name, exit, ports); }
    virtual void UpdateLanguage(int /*type*/) {}
    bool HasPort(const std::string& port) const;
    std::string NodeAfter(const std::string& port) const; // nothing where it ends
    void RemovePort(const std::string& port);
};

// Nodes and the ways between them. Their order counts: of several that nothing leads to, the first starts.
struct NodeGraph : Record {
    std::vector<Shared<BaseNode>> nodes;

    static void Describe(TypeBuilder& type) { FIELDS(type, NodeGraph, nodes); }
    Shared<BaseNode> Find(const std::string& name) const;
    Shared<BaseNode> StartNode() const;
    Shared<BaseNode> NodeAfter(const BaseNode& node, const std::string& port) const {
        return Find(node.NodeAfter(port));
    }
};

} // namespace Quillmere
