using System.Text.RegularExpressions;

namespace Qel.Brenlo;

public enum InputCheckType
{
    ONLY_NUM = 0,
    NORMAL = 1,
}

public static partial class QelCommon
{
    /// <summary>Whether a text is short enough: in digits only, or with each Chinese character counted as two.</summary>
    public static bool InputCheck(string value, int maxLength, InputCheckType type) => type switch
    {
        InputCheckType.ONLY_NUM => value.Length <= maxLength && value.All(char.IsNumber),
        InputCheckType.NORMAL => value.Sum(static c => c is >= '\u4E00' and <= '\u9FFF' ? 2 : 1) <= maxLength,
        _ => false,
    };

    /// <summary>Whether a password holds letters, digits and underscores only.</summary>
    public static bool CheckInputPassword(string? password) => !string.IsNullOrEmpty(password) && _regexPassword().IsMatch(password);

    /// <summary>The fields of a web address's query by name, in any letter case. Their escapes stay.</summary>
    public static Dictionary<string, string?> GetQueryString(string queryString)
    {
        var fields = new Dictionary<string, string?>(StringComparer.OrdinalIgnoreCase);
        var text = queryString.Replace("?", "");
        var last = "";
        foreach (var piece in text.Split('&', StringSplitOptions.RemoveEmptyEntries))
        {
            var parts = piece.Split('=', 2);
            last = parts[0];
            fields[last] = parts.Length > 1 ? parts[1] : null;
        }
        if (fields.Count > 0 && text.EndsWith('&'))
            fields[last] = "";
        return fields;
    }

    /// <summary>Random digits.</summary>
    public static string GenerateRandomString(int minCount, int maxCount) =>
        string.Concat(Enumerable.Range(0, Chance.Between(minCount, maxCount)).Select(static _ => Chance.Between(65, 122)));

    /// <summary>The key at a position of the dictionary.</summary>
    public static TKey? DictionaryKeyByIndex<TKey, TValue>(Dictionary<TKey, TValue>? dic, int index) where TKey : notnull =>
        dic is null || index < 0 ? default : dic.Keys.ElementAtOrDefault(index);

    /// <summary>The first object of this name below the parent.</summary>
    public static SceneObject? getChildByName(SceneObject parent, string childName) => parent.FindBelow(childName);

    /// <summary>Adds all objects below the parent by name; the first of a name stays.</summary>
    public static void createSearchMap(SceneObject parent, Dictionary<string, SceneObject> map)
    {
        foreach (var rect in parent.Below<LayoutRect>().Skip(1))
            map.TryAdd(rect.Name, rect.Object);
    }

    [GeneratedRegex(@"(^\w+$)")]
    private static partial Regex _regexPassword();
}
