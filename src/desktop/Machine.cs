using System.Globalization;
using System.Reflection;
using Engine;

namespace Desktop;

/// <summary>Tells the engine what it runs on.</summary>
internal static class Machine
{
    private static readonly string Home = Path.Combine(
        Environment.GetFolderPath(Environment.SpecialFolder.LocalApplicationData, Environment.SpecialFolderOption.DoNotVerify), "Brenlo");

    /// <summary>One of the program's folders in the user's home.</summary>
    public static string Folder(string name) => Path.Combine(Home, name);

    /// <summary>The language of the user's system.</summary>
    public static string Language => CultureInfo.CurrentUICulture.Name is { Length: > 0 } name ? name : "en-US";

    /// <summary>
    /// Comes before anything else in a program, since no thread may be painting yet: only then does Skia paint with the widest instructions
    /// of this processor.
    /// </summary>
    public static void Prepare()
    {
        SkiaSharp.SKGraphics.Init();
        NativeHeap.Limit();
        // Amounts look the same on every system. The language that the player reads is another matter.
        CultureInfo.DefaultThreadCurrentCulture = CultureInfo.InvariantCulture;
        CultureInfo.CurrentCulture = CultureInfo.InvariantCulture;
    }

    /// <summary>A player's files, and the identity that goes with them, stand in one folder.</summary>
    public static void Describe(string dataFolder, string language)
    {
        PlayerFolder.Take(dataFolder);
        Host.DataFolder = dataFolder;
        Host.CacheFolder = Directory.CreateDirectory(Path.Combine(dataFolder, "cache")).FullName;
        Host.DrawingFolder = Folder("drawings");
        Host.Version = Assembly.GetExecutingAssembly().GetName().Version?.ToString(3) ?? Host.Version;
        Host.Language = language;
        var ownKey = OwnPackageKey(dataFolder);
        Host.PackageKey = File.Exists(ownKey) ? ownKey : Path.Combine(AssetFolder.Root, "package.pub");
        Host.DeviceId = DeviceId(Path.Combine(dataFolder, "device"));
    }

    /// <summary>
    /// The public key of the packages made for this player. His game trusts it in place of the one that ships with the app.
    /// </summary>
    public static string OwnPackageKey(string dataFolder) => Path.Combine(dataFolder, "keys", "package.pub");

    /// <summary>Made up once, and kept. It is a guest's only proof, so only its owner may read it.</summary>
    private static string DeviceId(string file)
    {
        if (File.Exists(file) && File.ReadAllText(file).Trim() is { Length: > 0 } known)
        {
            // Earlier versions left it open to all.
            if (!OperatingSystem.IsWindows())
                File.SetUnixFileMode(file, UnixFileMode.UserRead | UnixFileMode.UserWrite);
            return known;
        }
        var id = Guid.NewGuid().ToString("N");
        SafeFile.Write(file, System.Text.Encoding.UTF8.GetBytes(id));
        return id;
    }
}
