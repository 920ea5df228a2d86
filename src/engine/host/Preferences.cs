namespace Engine;

/// <summary>
/// Numbers and texts under keys that outlive the run: in two files of <see cref="Host.DataFolder"/>, the secret ones encrypted.
/// Changes are written a second later, and when the program goes to the background or ends. Without a folder they last as long as the run.
/// </summary>
public static class Preferences
{
    private const float Delay = 1;

    private static string? folder;
    private static PreferenceFile open = new(null, null), secret = open;
    private static float due = float.MaxValue;

    /// <summary>Says by the key whose values are secret. Set it before the first use.</summary>
    public static Predicate<string> IsSecret { get; set; } = static _ => false;

    /// <summary>Whether there is a value of any kind.</summary>
    public static bool Has(string key) => FileOf(key).Has(key);

    /// <summary>The int, float or string under the key; false when there is none of this kind.</summary>
    public static bool TryGet<T>(string key, out T value) => FileOf(key).TryGet(key, out value);

    /// <summary>Keeps an int, float or string, in place of what was under the key.</summary>
    public static void Set<T>(string key, T value)
    {
        FileOf(key).Set(key, value);
        WriteSoon();
    }

    public static void Delete(string key)
    {
        FileOf(key).Delete(key);
        WriteSoon();
    }

    public static void DeleteAll()
    {
        Open();
        open.Clear();
        secret.Clear();
        WriteSoon();
    }

    /// <summary>Writes what changed to the disk now.</summary>
    public static void Flush()
    {
        due = float.MaxValue;
        open.Write();
        secret.Write();
    }

    /// <summary>Once a frame: writes when it is time.</summary>
    internal static void Tick()
    {
        if (Clock.RealTime >= due)
            Flush();
    }

    private static void WriteSoon() => due = Math.Min(due, Clock.RealTime + Delay);

    private static PreferenceFile FileOf(string key)
    {
        Open();
        return IsSecret(key) ? secret : open;
    }

    /// <summary>Reads the files on first use, and again when the folder has changed.</summary>
    private static void Open()
    {
        if (folder == Host.DataFolder)
            return;
        Flush();
        folder = Host.DataFolder;
        var isKept = folder.Length > 0;
        open = new PreferenceFile(isKept ? Path.Combine(folder, "preferences.json") : null, null);
        secret = new PreferenceFile(isKept ? Path.Combine(folder, "secrets") : null, new Cipher(Path.Combine(folder, "secrets.key")));
    }
}
