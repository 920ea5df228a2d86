using System.Runtime.InteropServices;

namespace Engine;

/// <summary>
/// The memory that pictures live in. Left alone, the C library of Linux keeps twice as much as they need; other systems lack these calls.
/// </summary>
public static unsafe class NativeHeap
{
    /// <summary>It is tidied once in so many drawn frames.</summary>
    private const int Frames = 60;

    /// <summary>Bytes that the layers of one frame may take and give back without the system hearing of it.</summary>
    private const int Spare = 12 << 20;

    private static readonly nint Trim = Find("malloc_trim");
    private static int frames;

    /// <summary>
    /// A heap would keep the most that it ever held. That there is only one must be said before the runtime starts, by the commands.
    /// </summary>
    public static void Limit()
    {
        const int keptAtEnd = -1, largestInHeap = -3;
        var set = (delegate* unmanaged<int, int, int>)Find("mallopt");
        if (set is null)
            return;
        set(keptAtEnd, Spare);
        set(largestInHeap, Spare);
    }

    /// <summary>Now and then gives back what is free between the pictures that stay, beside the frames.</summary>
    internal static void Tidy()
    {
        if (Trim == 0)
            return;
        frames++;
        if (frames % Frames == 0)
            Task.Run(static () => ((delegate* unmanaged<nuint, int>)Trim)(0));
    }

    private static nint Find(string name) =>
        NativeLibrary.TryGetExport(NativeLibrary.GetMainProgramHandle(), name, out var found) ? found : 0;
}
