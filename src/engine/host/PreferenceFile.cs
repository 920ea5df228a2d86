/*
 * Keeps ints, floats and strings in three dictionaries that are loaded once, at construction, and
 * changed only in memory after that. Changes raise a flag, and nothing reaches the disk until the
 * owner calls Write. A key lies in at most one dictionary as long as values come in through Set.
 */
using System.Text.Json;
using System.Text.Json.Serialization;

namespace Engine;

/// <summary>
/// The values of one file of <see cref="Preferences"/>, as JSON, encrypted if there is a cipher. Without a path they stay in memory.
/// </summary>
internal sealed class PreferenceFile(string? path, Cipher? cipher)
{
    /// <summary>
    /// NaN and infinities can be stored as floats. JSON in which a dictionary is missing or null
    /// throws, so SafeFile.Read sets that file aside and the values start empty.
    /// </summary>
    private static readonly JsonSerializerOptions Options = new()
    {
        WriteIndented = true,
        NumberHandling = JsonNumberHandling.AllowNamedFloatingPointLiterals,
        RespectNullableAnnotations = true,
        RespectRequiredConstructorParameters = true,
    };

    private readonly Values values = (path is null ? null : SafeFile.Read(path, bytes => Parse(bytes, cipher))) ?? new Values([], [], []);
    private bool isChanged;

    public bool Has(string key) => values.Ints.ContainsKey(key) || values.Floats.ContainsKey(key) || values.Texts.ContainsKey(key);

    public bool TryGet<T>(string key, out T value) => Of<T>().TryGetValue(key, out value!);

    public void Set<T>(string key, T value)
    {
        if (TryGet(key, out T old) && EqualityComparer<T>.Default.Equals(old, value))
            return;
        // Clears the key from the other kinds too: after Set("a", 1), Set("a", "x") leaves only
        // the text.
        Delete(key);
        Of<T>()[key] = value;
        isChanged = true;
    }

    /// <summary>
    /// The single | runs all three removals; || would stop at the first hit.
    /// </summary>
    public void Delete(string key) => isChanged |= values.Ints.Remove(key) | values.Floats.Remove(key) | values.Texts.Remove(key);

    public void Clear()
    {
        values.Ints.Clear();
        values.Floats.Clear();
        values.Texts.Clear();
        isChanged = true;
    }

    /// <summary>Writes the file if anything changed; one that can't be written is logged and tried again with the next change.</summary>
    public void Write()
    {
        if (!isChanged || path is null)
            return;
        try
        {
            var bytes = JsonSerializer.SerializeToUtf8Bytes(values, Options);
            SafeFile.Write(path, cipher is null ? bytes : cipher.Encrypt(bytes));
            // Reached only after a successful write, so a failed one stays pending.
            isChanged = false;
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            Log.Error($"{path} can't be written: {error.Message}");
        }
    }

    private static Values? Parse(byte[] bytes, Cipher? cipher) =>
        JsonSerializer.Deserialize<Values>(cipher is null ? bytes : cipher.Decrypt(bytes), Options);

    /// <summary>
    /// The cast succeeds only for the dictionary whose value type is exactly T; a long or bool
    /// throws.
    /// </summary>
    private Dictionary<string, T> Of<T>() =>
        values.Ints as Dictionary<string, T> ?? values.Floats as Dictionary<string, T> ?? values.Texts as Dictionary<string, T>
        ?? throw new NotSupportedException($"Preferences hold int, float and string, not {typeof(T).Name}");

    private sealed record Values(Dictionary<string, int> Ints, Dictionary<string, float> Floats, Dictionary<string, string> Texts);
}
