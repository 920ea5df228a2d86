namespace Engine;

/// <summary>The other programs of this machine.</summary>
public static class Programs
{
    /// <summary>
    /// The full path of a program on the system's search path. By its mere name one in the current folder would start.
    /// </summary>
    /// <exception cref="FileNotFoundException">Says that it is not installed.</exception>
    public static string Find(string name)
    {
        var file = OperatingSystem.IsWindows() ? name + ".exe" : name;
        var folders = Environment.GetEnvironmentVariable("PATH")?.Split(Path.PathSeparator) ?? [];
        return folders.Where(Path.IsPathFullyQualified).Select(folder => Path.Combine(folder, file)).FirstOrDefault(File.Exists)
            ?? throw new FileNotFoundException($"{name} is not installed.");
    }
}
