using System.Buffers.Binary;
using System.Collections.Concurrent;
using System.ComponentModel;
using System.Diagnostics;
using System.Runtime.InteropServices;
using SkiaSharp;

namespace Engine;

/// <summary>
/// Turns an MP4 file into sound and pictures on a thread of its own, a few pictures ahead of the player. The ffmpeg program does the work
/// and writes into a pipe, so it ends with this object, and with the game even if that is killed. The file may come from anywhere: it is
/// read as MP4 only, can't name other files, and is bounded in size and length.
/// </summary>
internal sealed class VideoDecoder : IDisposable
{
    public const int PicturesPerSecond = 30;

    private const int PicturesAhead = 8;
    private const int LongestSeconds = 120;

    /// <summary>Larger videos are scaled down to this side; those of more pixels than a 4K film are refused.</summary>
    private const int LongestSide = 1280;
    private const int MostPixels = 4096 * 2304;

    /// <summary>A picture comes as a BMP file: so many bytes that tell its size, then its rows from the bottom up.</summary>
    private const int HeadLength = 54, WidthPlace = 18, HeightPlace = 22;

    private readonly BlockingCollection<SKImage> pictures = new(PicturesAhead);
    private readonly CancellationTokenSource ending = new();
    private readonly string file;
    private volatile string? fault;

    public VideoDecoder(string file)
    {
        this.file = file;
        new Thread(Decode) { IsBackground = true, Name = "Video" }.Start();
    }

    /// <summary>The program that decodes.</summary>
    public static string Program { get; set; } = "ffmpeg";

    /// <summary>Left and right in turns; whole before the first picture comes, and empty for a silent video.</summary>
    public short[] Sound { get; private set; } = [];

    /// <summary>Why no more pictures come, unless the video is simply over.</summary>
    public string? Fault => fault;

    /// <summary>The next picture, if it is ready or comes within the time.</summary>
    public SKImage? Take(TimeSpan patience = default) => pictures.TryTake(out var picture, patience) ? picture : null;

    public void Dispose()
    {
        ending.Cancel();
        while (Take() is { } picture)
            picture.Dispose();
    }

    private void Decode()
    {
        try
        {
            Run(["-vn", "-ac", "2", "-ar", $"{AudioClip.SampleRate}", "-f", "s16le"], ReadSound);
            var size = $"scale='min(iw,{LongestSide})':'min(ih,{LongestSide})':force_original_aspect_ratio=decrease";
            var filter = $"fps={PicturesPerSecond},{size},vflip";
            var complaint = Run(["-an", "-vf", filter, "-pix_fmt", "bgra", "-c:v", "bmp", "-f", "image2pipe"], ReadPictures);
            fault = ending.IsCancellationRequested ? null : complaint;
        }
        catch (Exception error) when (error is OperationCanceledException or IOException or Win32Exception)
        {
            fault = ending.IsCancellationRequested ? null : error.Message;
        }
        finally
        {
            pictures.CompleteAdding();
        }
    }

    /// <summary>Has the program write one track, and gives its first complaint if it fails.</summary>
    private string? Run(string[] track, Action<Stream> read)
    {
        ending.Token.ThrowIfCancellationRequested();
        string[] input =
        [
            "-nostdin", "-v", "error", "-xerror", "-threads", "2", "-max_pixels", $"{MostPixels}",
            "-protocol_whitelist", "file", "-f", "mp4", "-i", $"file:{file}",
        ];
        string[] output = ["-t", $"{LongestSeconds}", .. track, "pipe:1"];
        using var process = Process.Start(new ProcessStartInfo(Programs.Find(Program), [.. input, .. output])
        {
            RedirectStandardOutput = true,
            RedirectStandardError = true,
        })!;
        string? complaint = null;
        process.ErrorDataReceived += (_, line) => complaint ??= line.Data;
        process.BeginErrorReadLine();
        using var killing = ending.Token.Register(process.Kill);
        try
        {
            read(process.StandardOutput.BaseStream);
        }
        finally
        {
            process.StandardOutput.Close();
            process.WaitForExit();
        }
        return process.ExitCode == 0 ? null : complaint ?? "The decoder gave up.";
    }

    private void ReadSound(Stream pipe)
    {
        using var bytes = new MemoryStream();
        pipe.CopyTo(bytes);
        Sound = MemoryMarshal.Cast<byte, short>(bytes.GetBuffer().AsSpan(0, (int)bytes.Length & ~3)).ToArray();
    }

    private void ReadPictures(Stream pipe)
    {
        Span<byte> head = stackalloc byte[HeadLength];
        while (pipe.ReadAtLeast(head, HeadLength, throwOnEndOfStream: false) == HeadLength)
        {
            var width = BinaryPrimitives.ReadInt32LittleEndian(head[WidthPlace..]);
            var height = BinaryPrimitives.ReadInt32LittleEndian(head[HeightPlace..]);
            using var bitmap = new SKBitmap(width, height, SKColorType.Bgra8888, SKAlphaType.Opaque);
            pipe.ReadExactly(bitmap.GetPixelSpan());
            bitmap.SetImmutable();
            pictures.Add(SKImage.FromBitmap(bitmap), ending.Token);
        }
    }
}
