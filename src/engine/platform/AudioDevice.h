#pragma once

struct ALCdevice_struct;
struct ALCcontext_struct;

namespace Engine {

// The sound card. Where there is none, or no window, all sounds keep their time in silence.
class AudioDevice {
public:
    ~AudioDevice();
    static void Open();
    static bool IsOpen();
    static void SetVolume(float volume); // of all sounds, from 0 to 1
    static void Pause(bool paused);      // all sounds stand still

private:
    ALCdevice_struct* _device = nullptr;
    ALCcontext_struct* _context = nullptr;
};

} // namespace Engine
