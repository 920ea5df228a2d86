namespace Server;

/// <summary>Writes files that are there whole or not at all, whenever the process ends, and that only their owner can read.</summary>
internal static class WholeFile
{
    public static void Write(string file, ReadOnlySpan<byte> content)
    {
        var beside = file + ".part";
        File.Delete(beside);
        var options = new FileStreamOptions { Mode = FileMode.CreateNew, Access = FileAccess.Write };
        if (!OperatingSystem.IsWindows())
            options.UnixCreateMode = UnixFileMode.UserRead | UnixFileMode.UserWrite;
        using (var stream = new FileStream(beside, options))
            stream.Write(content);
        File.Move(beside, file, overwrite: true);
    }
}
