using System.Text;

namespace Corvane;

/// <summary>Parts texts, and lends builders and lists for them.</summary>
public static class StringUtility
{
    private static readonly NativeObjectPool<StringBuilder> s_StringBuilderPool = new(5, static builder => builder.Clear(), null);
    private static readonly NativeObjectPool<List<StringBuilder>> s_StringBuilderListPool = new(5, null, null);

    /// <summary>An empty builder; <see cref="ReleaseStringBuilder"/> takes it back.</summary>
    public static StringBuilder GetStringBuilder() => s_StringBuilderPool.GetItemFromPool();

    /// <summary>Gives the builder's text and takes it back.</summary>
    public static string ReleaseStringBuilder(StringBuilder? builder)
    {
        var text = builder?.ToString() ?? "";
        s_StringBuilderPool.RecycleItemToPool(builder);
        return text;
    }

    public static List<StringBuilder> GetStringBuilderList() => s_StringBuilderListPool.GetItemFromPool();

    /// <summary>Takes back a list with all its builders.</summary>
    public static void ReleaseStringBuilderList(List<StringBuilder> list)
    {
        foreach (var builder in list)
            ReleaseStringBuilder(builder);
        list.Clear();
        s_StringBuilderListPool.RecycleItemToPool(list);
    }

    /// <summary>The pieces of a text; with isAutoInitialed exactly so many, the missing ones null.</summary>
    public static string?[] SplitString(string? targetStr, char split, int exceptCount = 0, bool isAutoInitialed = false)
    {
        var pieces = string.IsNullOrEmpty(targetStr) ? [] : targetStr.Split(split);
        if (exceptCount > 0 && isAutoInitialed)
            Array.Resize(ref pieces, exceptCount);
        return pieces;
    }

    /// <summary>The pieces that are whole numbers.</summary>
    public static List<int> SplitStringToIntList(string? targetStr, char splitChar = ',')
    {
        var numbers = new List<int>();
        foreach (var piece in SplitString(targetStr, splitChar))
            if (int.TryParse(piece, out var number))
                numbers.Add(number);
        return numbers;
    }

    public static int[] SplitStringToInts(string? targetStr, char splitChar = ',') => [.. SplitStringToIntList(targetStr, splitChar)];

    public static string[] SplitStringsToLines(string? targetStr, bool isRemoveAllEmptyLine = false)
    {
        if (string.IsNullOrEmpty(targetStr))
            return [];
        var options = isRemoveAllEmptyLine ? StringSplitOptions.RemoveEmptyEntries : StringSplitOptions.None;
        return targetStr.ReplaceLineEndings("\n").Split('\n', options);
    }

    /// <summary>Turns each written "\n" into a line break.</summary>
    public static string Transfer(string? targetStr) => targetStr?.Replace(@"\n", "\n") ?? "";
}
