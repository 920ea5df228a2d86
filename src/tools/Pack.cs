using System.Security.Cryptography;
using System.Text;
using Corvane.Upgrade;
using Engine;
using Server;

namespace Tools;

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
        if (words is not [[not '-', ..] folder, .. var rest])
        {
            Console.Error.WriteLine(Usage);
            return 2;
        }
        if (!Directory.Exists(folder))
        {
            Console.Error.WriteLine($"There is no folder {folder}.");
            return 2;
        }
        try
        {
            var options = Options.Read(rest);
            Machine.Describe(options.DataFolder, Machine.Language);
            // What looks through the package reads the app's assets, and must not count as a start of the player's game.
            Host.DataFolder = "";
            Console.WriteLine($"The next start fetches {Make(folder, options.DataFolder)}");
            return 0;
        }
        catch (Fault fault)
        {
            Console.Error.WriteLine(fault.Message);
            return 1;
        }
    }

    /// <summary>
    /// Writes the package, and the first time a pair of keys; gives the package's file. What no game could use is a fault.
    /// </summary>
    public static string Make(string folder, string dataFolder)
    {
        if (PackageInspection.FaultsOf(folder) is { Count: > 0 } faults)
            throw new Fault($"{string.Join('\n', faults)}\nNothing was packed.");
        using var key = ECDsa.Create(ECCurve.NamedCurves.nistP256);
        var secret = Path.ChangeExtension(Machine.OwnPackageKey(dataFolder), ".key");
        if (File.Exists(secret))
            key.ImportFromPem(File.ReadAllText(secret));
        else
            SafeFile.Write(secret, Encoding.ASCII.GetBytes(key.ExportECPrivateKeyPem()));
        Host.PackageKey = Machine.OwnPackageKey(dataFolder);
        File.WriteAllText(Host.PackageKey, key.ExportSubjectPublicKeyInfoPem());

        var package = GameServer.PackageFile(Path.Combine(dataFolder, "server"));
        var made = package + ".made";
        PackageMaker.Make(folder, key, made);
        if (PackageCheck.FaultOf(File.ReadAllBytes(made)) is { } refused)
        {
            File.Delete(made);
            throw new Fault($"No game would take the package: {refused}");
        }
        File.Move(made, package, overwrite: true);
        return package;
    }
}
