namespace Corvane.Localization;

/// <summary>Joins the text files of the features into the one table of a language that the app loads.</summary>
public static class TextTables
{
    /// <summary>The records of all files "FEATURE.LANGUAGE.csv" in the folder, with a language such as "en_US".</summary>
    public static string Join(string folder, string language) => string.Join('\n', Directory
        .EnumerateFiles(folder, $"*.{language}.csv")
        .Order(StringComparer.Ordinal)
        .Select(File.ReadAllText));
}
