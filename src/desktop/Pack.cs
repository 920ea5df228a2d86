using System.Security.Cryptography;
using System.Text;
using Corvane.Upgrade;
using Engine;
using Server;

namespace Desktop;

/// <summary>Makes and signs a resource package, and puts it where a player's local server offers it.</summary>
internal static class Pack
{
    private const string Usage = """
        ./pack FOLDER [--data DIR]
          FOLDER         what the package brings, laid out like "assets"; its fix.lua runs at every start
          --data DIR     for the player in this folder, and with the key that is kept there
        """;

    public static int Run(string[] words)
    {
        if (words is not [var folder, .. var rest] || !Directory.Exists(folder) || Options.Read(rest) is not { Server: null } options)
        {
            Console.Error.WriteLine(Usage);
            return 2;
        }
        Machine.Describe(options.DataFolder, Machine.Language);
        Console.WriteLine($"The next start fetches {Make(folder, options.DataFolder)}");
        return 0;
    }

    /// <summary>The public key that a player's game trusts: that of the packages made for him, or else the one that ships with the app.</summary>
    public static string TrustedKey(string dataFolder) => PublicKey(dataFolder) is var own && File.Exists(own) ? own : Path.Combine(AssetFolder.Root, "package.pub");

    /// <summary>Writes the package, and the first time a pair of keys; gives the package's file.</summary>
    public static string Make(string folder, string dataFolder)
    {
        using var key = ECDsa.Create(ECCurve.NamedCurves.nistP256);
        var secret = Path.ChangeExtension(PublicKey(dataFolder), ".key");
        if (File.Exists(secret))
            key.ImportFromPem(File.ReadAllText(secret));
        else
            SafeFile.Write(secret, Encoding.ASCII.GetBytes(key.ExportECPrivateKeyPem()));
        File.WriteAllText(Host.PackageKey = PublicKey(dataFolder), key.ExportSubjectPublicKeyInfoPem());

        var package = GameServer.PackageFile(Path.Combine(dataFolder, "server"));
        PackageMaker.Make(folder, key, package);
        return package;
    }

    private static string PublicKey(string dataFolder) => Path.Combine(dataFolder, "keys", "package.pub");
}
