/*
 * Follows the ways between nodes, which are linked by name and not by pointer. An empty name
 * stands for a way that ends.
 */
#include "story/dialogs/NodeGraph.h"

#include <algorithm>

namespace Quillmere {

bool BaseNode::HasPort(const std::string& port) const {
    return port == GET_EXIT_NAME || std::ranges::find(ports, port, &NodePort::name) != ports.end();
}

// An unknown port gives the same empty name as one that ends, so HasPort is needed to tell them
// apart.
std::string BaseNode::NodeAfter(const std::string& port) const {
    if (port == GET_EXIT_NAME) return exit;
    auto found = std::ranges::find(ports, port, &NodePort::name);
    return found == ports.end() ? "" : found->node;
}

void BaseNode::RemovePort(const std::string& port) {
    std::erase_if(ports, [&](auto& one) { return one.name == port; });
}

Shared<BaseNode> NodeGraph::Find(const std::string& name) const {
    auto found = std::ranges::find_if(nodes, [&](auto& one) { return one->name == name; });
    // The empty name is ruled out even if a node has no name, or each way that ends would lead
    // there.
    return name.empty() || found == nodes.end() ? Shared<BaseNode>() : *found;
}

Shared<BaseNode> NodeGraph::StartNode() const {
    auto leadsTo = [](const BaseNode& from, const std::string& name) {
        return from.exit == name || std::ranges::find(from.ports, name, &NodePort::node) != from.ports.end();
    };
    // If A leads to B and B to C, A is taken. A node that leads to itself does not qualify, and in
    // a ring none does.
    for (const auto& node : nodes)
        if (std::ranges::none_of(nodes, [&](auto& from) { return leadsTo(*from, node->name); })) return node;
    return {};
}

} // namespace Quillmere
