using System.Globalization;
using System.Text.RegularExpressions;

namespace Tools;

/// <summary>What the frames of one screen have cost: the longest in milliseconds, and all of them in shares of a core.</summary>
internal sealed partial record Cost(string Name, double Longest, double Share)
{
    /// <summary>Reads what <see cref="ToString"/> has written.</summary>
    public static Cost Read(string line) => Line().Match(line) is { Success: true, Groups: var parts }
        ? new(parts[3].Value, double.Parse(parts[1].Value, CultureInfo.InvariantCulture),
            double.Parse(parts[2].Value, CultureInfo.InvariantCulture) / 100)
        : throw new Fault($"This tells no cost: {line}");

    public override string ToString() =>
        FormattableString.Invariant($"{Longest,5:0} ms the longest frame, {Share,6:0.0%} of a core: {Name}");

    [GeneratedRegex(@"(\d+) ms .* ([\d.]+)% of a core: (.+)")]
    private static partial Regex Line();
}
