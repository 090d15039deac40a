/*
 * Opens the default sound device with one context and lets the rest of the engine ask whether
 * there is one. When opening fails, the device stays null and the calls for volume and pause do
 * nothing.
 */
#include "engine/platform/AudioDevice.h"

#include "engine/base/App.h"
#include "engine/data/Log.h"

#include <AL/al.h>
#include <AL/alc.h>
#define AL_ALEXT_PROTOTYPES
#include <AL/alext.h>

namespace Engine {

AudioDevice::~AudioDevice() {
    if (!_device) return;
    // A context must not be current when it is destroyed, and a device closes only after its
    // contexts are gone.
    alcMakeContextCurrent(nullptr);
    alcDestroyContext(_context);
    alcCloseDevice(_device);
}

void AudioDevice::Open() {
    auto& self = Part<AudioDevice>();
    self._device = alcOpenDevice(nullptr);
    if (!self._device) {
        Log::Info("There is no sound card; the game plays in silence");
        return;
    }
    self._context = alcCreateContext(self._device, nullptr);
    alcMakeContextCurrent(self._context);
}

// The app is checked first, so its part is not asked for when no app runs.
bool AudioDevice::IsOpen() { return App::IsRunning() && Part<AudioDevice>()._device; }

void AudioDevice::SetVolume(float volume) {
    if (IsOpen()) alListenerf(AL_GAIN, volume);
}

void AudioDevice::Pause(bool paused) {
    if (IsOpen()) (paused ? alcDevicePauseSOFT : alcDeviceResumeSOFT)(Part<AudioDevice>()._device);
}

} // namespace Engine
