#pragma once

namespace Quillmere::StoryPages {

// The pages of what has happened: one for each chapter, beginning with the prologue, and a last one for what
// is to come.
struct Place {
    int episode = 0, chapter = 1; // chapters are numbered from 1
};

int Count();
Place At(int page); // pages are numbered from 1; the last one stands in no episode
int PageOf(Place place);
int PageOfPlayer();

} // namespace Quillmere::StoryPages
