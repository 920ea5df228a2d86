namespace Engine;

/// <summary>Numbers and texts under keys that outlive the run.</summary>
public static class Preferences
{
    /// <summary>The int, float or string under the key; false when there is none of this kind.</summary>
    public static bool TryGet<T>(string key, out T value) => throw new NotImplementedException();
    public static void Set<T>(string key, T value) => throw new NotImplementedException();
    public static void Delete(string key) => throw new NotImplementedException();
    public static void DeleteAll() => throw new NotImplementedException();

    /// <summary>Writes what changed to the disk now.</summary>
    public static void Flush() => throw new NotImplementedException();
}
