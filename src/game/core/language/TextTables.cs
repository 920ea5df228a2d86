using System.Text;

namespace Corvane.Localization;

/// <summary>Gives the one text table of a language that the app loads, joined from the files of the features.</summary>
public sealed class TextTables(string assetsFolder) : IAssetSource
{
    private const string Table = "Localization/Localization_";

    /// <summary>The path of a language's table.</summary>
    public static string PathOf(Language language) => Table + language;

    /// <summary>For "Localization/Localization_en_US" the records of all files "Localization/texts/FEATURE.en_US.csv".</summary>
    public AssetFile? Open(string path)
    {
        if (!path.StartsWith(Table, StringComparison.Ordinal))
            return null;
        var files = Directory.GetFiles(Path.Combine(assetsFolder, "Localization/texts"), $"*.{path[Table.Length..]}.csv");
        if (files.Length == 0)
            return null;
        var texts = files.Order(StringComparer.Ordinal).Select(File.ReadAllText);
        return new AssetFile(path, ".txt", Encoding.UTF8.GetBytes(string.Join('\n', texts)));
    }
}
