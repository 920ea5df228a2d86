namespace Tests;

/// <summary>Finds the project's own files, for tests that read assets or code.</summary>
internal static class Repository
{
    public static string Root { get; } = FindRoot();

    public static string Assets { get; } = Path.Combine(Root, "assets");

    private static string FindRoot()
    {
        var folder = new DirectoryInfo(AppContext.BaseDirectory);
        while (!File.Exists(Path.Combine(folder.FullName, "Brenlo.slnx")))
            folder = folder.Parent ?? throw new DirectoryNotFoundException("Brenlo.slnx stands in no folder above the tests.");
        return folder.FullName;
    }
}
