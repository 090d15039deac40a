#pragma once

namespace Quillmere {

struct IInitializable {
    virtual ~IInitializable() = default;
    virtual void Initialize() = 0;
};

struct IMainSceneLoadingHandler {
    virtual ~IMainSceneLoadingHandler() = default;
    virtual void OnSceneLoading() = 0; // the main scene is being set up
};

struct IDisposable {
    virtual ~IDisposable() = default;
    virtual void Dispose() = 0;
};

struct IService : IInitializable {};

} // namespace Quillmere
