namespace Engine;

/// <summary>Files that are whole or not there: written beside and renamed, and set aside when they can't be read.</summary>
public static class SafeFile
{
    /// <summary>Writes a file that only the user may read.</summary>
    public static void Write(string path, ReadOnlySpan<byte> content)
    {
        Directory.CreateDirectory(Path.GetDirectoryName(path)!);
        var options = new FileStreamOptions { Mode = FileMode.Create, Access = FileAccess.Write };
        if (!OperatingSystem.IsWindows())
            options.UnixCreateMode = UnixFileMode.UserRead | UnixFileMode.UserWrite;
        var beside = path + ".new";
        File.Delete(beside);
        using (var stream = new FileStream(beside, options))
            stream.Write(content);
        File.Move(beside, path, overwrite: true);
    }

    /// <summary>
    /// What the reader makes of the file. None when there is no file, or one that it can't read: that is logged and kept as "….damaged".
    /// </summary>
    public static T? Read<T>(string path, Func<byte[], T?> read) where T : class
    {
        if (!File.Exists(path))
            return null;
        try
        {
            return read(File.ReadAllBytes(path)) ?? throw new InvalidDataException("there is nothing in it");
        }
        catch (Exception error)
        {
            Log.Warning($"{path} is damaged and set aside: {error.Message}");
            SetAside(path);
            return null;
        }
    }

    private static void SetAside(string path)
    {
        try
        {
            File.Move(path, path + ".damaged", overwrite: true);
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            Log.Error($"{path} can't be moved: {error.Message}");
        }
    }
}
