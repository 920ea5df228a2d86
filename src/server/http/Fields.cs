using System.Globalization;

namespace Server;

/// <summary>What came along with a request. Each value is checked when it is read; one that makes no sense ends the request.</summary>
internal abstract class Fields
{
    public bool Has(string name) => !string.IsNullOrEmpty(Find(name));

    /// <summary>A text without blanks around it; missing counts as empty.</summary>
    public string Text(string name, int maxLength = 200)
    {
        var text = Find(name)?.Trim() ?? "";
        return text.Length <= maxLength ? text : throw Refusal.Malformed(name);
    }

    /// <summary>A whole number between two bounds; without <paramref name="orElse"/> it must be there.</summary>
    public int Int(string name, int? orElse = null, int min = 0, int max = int.MaxValue) => (int)Long(name, orElse, min, max);

    /// <summary>The same for ids and amounts of any size.</summary>
    public long Long(string name, long? orElse = null, long min = 0, long max = long.MaxValue)
    {
        if (orElse is { } value && !Has(name))
            return value;
        var isNumber = long.TryParse(Find(name), NumberStyles.AllowLeadingSign, CultureInfo.InvariantCulture, out var number);
        return isNumber && number >= min && number <= max ? number : throw Refusal.Malformed(name);
    }

    /// <summary>An amount that the app sends in dollars, with at most two decimals.</summary>
    public long Cents(string name)
    {
        const NumberStyles style = NumberStyles.AllowDecimalPoint | NumberStyles.AllowExponent;
        var isNumber = decimal.TryParse(Find(name), style, CultureInfo.InvariantCulture, out var dollars);
        return isNumber && dollars < 1_000_000_000 && decimal.IsInteger(dollars * 100)
            ? (long)(dollars * 100)
            : throw Refusal.Malformed(name);
    }

    /// <summary>One of the values of an enumeration, sent as its number or its name.</summary>
    public T Choice<T>(string name) where T : struct, Enum =>
        Enum.TryParse<T>(Find(name), out var value) && Enum.IsDefined(value) ? value : throw Refusal.Malformed(name);

    /// <summary>The part of a list that is asked for, as a limit and an offset for SQL. Pages count from 0.</summary>
    public (int Limit, int Offset) Page
    {
        get
        {
            const int longest = 100;
            var limit = Int("limit", 20, max: longest);
            return limit == 0 ? (longest, 0) : (limit, Int("page", 0, max: 1_000_000) * limit);
        }
    }

    protected abstract string? Find(string name);
}
