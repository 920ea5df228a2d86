using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using Engine;
using SDL;
using static SDL.SDL3;

namespace Device;

/// <summary>The system's dialog for one picture file.</summary>
internal static unsafe class PhotoDialog
{
    // The system reads this as long as the dialog is open.
    private static readonly SDL_DialogFileFilter* Filter = (SDL_DialogFileFilter*)NativeMemory.Alloc((nuint)sizeof(SDL_DialogFileFilter));

    private static Action<string?> use = static _ => { };

    /// <summary>The action gets the chosen path, or none where the system has no such dialog, on any thread.</summary>
    public static void Open(Action<string?> then)
    {
        use = then;
        Filter->name = Constant("PNG, JPEG\0"u8);
        Filter->pattern = Constant("png;jpg;jpeg\0"u8);
        SDL_ShowOpenFileDialog(&OnChosen, 0, null, Filter, 1, (byte*)null, false);
    }

    /// <summary>Constants of the program never move.</summary>
    private static byte* Constant(ReadOnlySpan<byte> text) => (byte*)Unsafe.AsPointer(ref MemoryMarshal.GetReference(text));

    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    private static void OnChosen(nint data, byte** files, int filter)
    {
        if (files is null)
        {
            Log.Warning($"The file dialog does not open: {SDL_GetError()}");
            use(null);
        }
        else if (files[0] is not null && Marshal.PtrToStringUTF8((nint)files[0]) is { } path)
            use(path);
    }
}
