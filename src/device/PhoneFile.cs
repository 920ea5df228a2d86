using System.Text.Json;
using Engine;

namespace Device;

/// <summary>Something that the phone keeps as JSON in the player's folder. Without a folder nothing is kept.</summary>
internal sealed class PhoneFile<T>(string name) where T : class, new()
{
    private static readonly JsonSerializerOptions Format =
        new() { WriteIndented = true, RespectNullableAnnotations = true, RespectRequiredConstructorParameters = true };

    private string? File => Host.DataFolder.Length > 0 ? Path.Combine(Host.DataFolder, name) : null;

    /// <summary>A new one when the file is missing or damaged.</summary>
    public T Read() => (File is null ? null : SafeFile.Read(File, static bytes => JsonSerializer.Deserialize<T>(bytes, Format))) ?? new T();

    public void Write(T content)
    {
        if (File is not null)
            SafeFile.Write(File, JsonSerializer.SerializeToUtf8Bytes(content, Format));
    }
}
