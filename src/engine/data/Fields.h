#pragma once

#include "engine/data/TypeRegistry.h"

// Lists members that are stored under their own names, in order:
//     static void Describe(TypeBuilder& type) { FIELDS(type, LockTime, key, unlockTime); }
#define FIELDS(type, Type, ...) (type) FIELDS_EACH(Type, __VA_ARGS__)

#define FIELDS_PARENS ()
#define FIELDS_MORE(...) FIELDS_MORE2(FIELDS_MORE2(FIELDS_MORE2(__VA_ARGS__)))
#define FIELDS_MORE2(...) FIELDS_MORE3(FIELDS_MORE3(FIELDS_MORE3(__VA_ARGS__)))
#define FIELDS_MORE3(...) FIELDS_MORE4(FIELDS_MORE4(FIELDS_MORE4(__VA_ARGS__)))
#define FIELDS_MORE4(...) __VA_ARGS__
#define FIELDS_EACH(Type, ...) __VA_OPT__(FIELDS_MORE(FIELDS_ONE(Type, __VA_ARGS__)))
#define FIELDS_ONE(Type, member, ...)                                                                        \
    .Field(#member, &Type::member) __VA_OPT__(FIELDS_AGAIN FIELDS_PARENS(Type, __VA_ARGS__))
#define FIELDS_AGAIN() FIELDS_ONE
