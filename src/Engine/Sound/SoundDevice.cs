using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using Hidamari.Engine.Logging;
using SDL;
using static SDL.SDL3;

namespace Hidamari.Engine.Sound;

/// <summary>Plays a mixer on the machine's loudspeakers; without a sound card on a silent device that runs just as fast.</summary>
public sealed unsafe class SoundDevice : IDisposable
{
    readonly Mixer mixer;
    readonly float[] samples = new float[4096 * 2];
    readonly GCHandle self;
    readonly SDL_AudioStream* stream;

    SoundDevice(Mixer mixer)
    {
        this.mixer = mixer;
        self = GCHandle.Alloc(this);
        // The hint of an earlier silent device holds for the whole process.
        SDL_ResetHint(SDL_HINT_AUDIO_DRIVER);
        stream = Open();
        if (stream == null)
        {
            Obstacle = SDL_GetError();
            SDL_QuitSubSystem(SDL_InitFlags.SDL_INIT_AUDIO);
            SDL_SetHint(SDL_HINT_AUDIO_DRIVER, "dummy"u8);
            stream = Open();
        }
        if (stream != null) SDL_ResumeAudioStreamDevice(stream);
    }

    /// <summary>Why no sound card can be used and the device is a silent one.</summary>
    public string? Obstacle { get; }

    /// <summary>None when not even a silent device starts.</summary>
    public static SoundDevice? TryOpen(Mixer mixer)
    {
        var device = new SoundDevice(mixer);
        if (device.stream != null) return device;
        Log.Warning($"Sound does not start: {SDL_GetError()}");
        device.Dispose();
        return null;
    }

    SDL_AudioStream* Open()
    {
        if (!SDL_InitSubSystem(SDL_InitFlags.SDL_INIT_AUDIO)) return null;
        var format = new SDL_AudioSpec { format = SDL_AUDIO_F32, channels = 2, freq = Mixer.Rate };
        return SDL_OpenAudioDeviceStream(SDL_AUDIO_DEVICE_DEFAULT_PLAYBACK, &format, &Feed, GCHandle.ToIntPtr(self));
    }

    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    static void Feed(nint self, SDL_AudioStream* stream, int needed, int total)
    {
        // An exception would end the process here.
        try { ((SoundDevice)GCHandle.FromIntPtr(self).Target!).Feed(stream, needed); }
        catch (Exception e) { Log.Exception(e); }
    }

    void Feed(SDL_AudioStream* stream, int bytes)
    {
        for (var left = (bytes + 7) / 8 * 2; left > 0;)
        {
            var part = samples.AsSpan(0, Math.Min(left, samples.Length));
            mixer.Mix(part);
            fixed (float* start = part) SDL_PutAudioStreamData(stream, (nint)start, part.Length * sizeof(float));
            left -= part.Length;
        }
    }

    public void Dispose()
    {
        // Waits for a callback under way.
        if (stream != null) SDL_DestroyAudioStream(stream);
        SDL_QuitSubSystem(SDL_InitFlags.SDL_INIT_AUDIO);
        self.Free();
    }
}
