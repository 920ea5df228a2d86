using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using SDL;
using static SDL.SDL3;

namespace Engine;

/// <summary>The system's loudspeaker. Where there is none the program runs on in silence.</summary>
public static unsafe partial class SoundDevice
{
    /// <summary>Samples in which all sound fades when it pauses, and when it goes on; cut off at once it would click.</summary>
    private const float FadeLength = AudioClip.SampleRate / 50f;

    private static readonly Lock Gate = new();
    private static SDL_AudioStream* stream;
    private static float[] samples = [];
    private static float presence;
    private static bool isMissing;
    private static volatile bool isPaused;
    private static Task opening = Task.CompletedTask;

    /// <summary>
    /// Soon everything that plays is heard. Some systems take their time to look for a device, so the program goes on meanwhile.
    /// </summary>
    public static void Open() => opening = Task.Run(OpenNow);

    private static void OpenNow()
    {
        if (stream is not null || isMissing)
            return;
        QuietenAlsa();
        var format = new SDL_AudioSpec { format = SDL_AUDIO_F32, channels = 2, freq = AudioClip.SampleRate };
        if (SDL_InitSubSystem(SDL_InitFlags.SDL_INIT_AUDIO))
            stream = SDL_OpenAudioDeviceStream(SDL_AUDIO_DEVICE_DEFAULT_PLAYBACK, &format, &Fill, 0);
        isMissing = stream is null;
        if (isMissing)
        {
            Log.Info($"There is no sound device, so nothing is heard: {SDL_GetError()}");
            return;
        }
        Mixer.IsHeard = true;
        // The program may have gone to the background meanwhile.
        lock (Gate)
            if (!isPaused)
                SDL_ResumeAudioStreamDevice(stream);
    }

    /// <summary>No sound while the program is in the background; everything goes on where it was.</summary>
    public static void Pause(bool paused)
    {
        lock (Gate)
        {
            isPaused = paused;
            if (stream is not null && !paused)
                SDL_ResumeAudioStreamDevice(stream);
        }
    }

    public static void Close()
    {
        opening.Wait();
        lock (Gate)
        {
            if (stream is null)
                return;
            SDL_DestroyAudioStream(stream);
            stream = null;
            Mixer.IsHeard = false;
        }
    }

    /// <summary>The device stops once all sound has faded.</summary>
    private static void Rest()
    {
        lock (Gate)
            if (stream is not null && isPaused)
                SDL_PauseAudioStreamDevice(stream);
    }

    /// <summary>Linux's sound library would write ten lines of its own about a missing device.</summary>
    private static void QuietenAlsa()
    {
        if (OperatingSystem.IsLinux() && NativeLibrary.TryLoad("libasound.so.2", out _))
            HandleAlsaErrors(&Ignore);
    }

    [LibraryImport("libasound.so.2", EntryPoint = "snd_lib_error_set_handler")]
    private static partial int HandleAlsaErrors(delegate* unmanaged[Cdecl]<nint, int, nint, int, nint, void> handler);

    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    private static void Ignore(nint file, int line, nint function, int error, nint format) { }

    /// <summary>Called by the system's sound thread whenever it needs more.</summary>
    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    private static void Fill(nint data, SDL_AudioStream* target, int needed, int total)
    {
        var count = needed / sizeof(float) / 2 * 2;
        if (count <= 0)
            return;
        if (samples.Length < count)
            samples = new float[count];
        Mixer.Mix(samples.AsSpan(0, count));
        Fade(samples.AsSpan(0, count));
        // Another thread stops the device, since the system holds it for this one.
        if (isPaused && presence == 0)
            Task.Run(Rest);
        fixed (float* first = samples)
            SDL_PutAudioStreamData(target, (nint)first, count * sizeof(float));
    }

    private static void Fade(Span<float> sound)
    {
        var step = (isPaused ? -1 : 1) / FadeLength;
        for (var i = 0; i < sound.Length; i += 2)
        {
            presence = Math.Clamp(presence + step, 0, 1);
            sound[i] *= presence;
            sound[i + 1] *= presence;
        }
    }
}
