#pragma once

#include "engine/data/TypeRegistry.h"

// A screen that differs from another one only in what is authored.
#define SCREEN_VARIANT(Name, Parent)                                                                         \
    class Name : public Parent {                                                                             \
    public:                                                                                                  \
        static void Describe(TypeBuilder& type) { type.Base<Parent>(); }                                     \
    };
