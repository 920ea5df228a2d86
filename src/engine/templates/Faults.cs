namespace Engine;

/// <summary>Gathers the mistakes of a template, so that all are told at once.</summary>
internal sealed class Faults
{
    private readonly List<TemplateFault> found = [];

    public IReadOnlyList<TemplateFault> Found => found;

    public void Add(SourceLine at, string text)
    {
        var fault = new TemplateFault(at.File, at.Line, text);
        if (!found.Contains(fault))
            found.Add(fault);
    }

    /// <summary>"there is no X "name"", with the most similar of the known names if one is close.</summary>
    public void Unknown(SourceLine at, string text, string name, IEnumerable<string> known)
    {
        var near = known.MinBy(word => Changes(word, name));
        var isClose = near is not null && Changes(near, name) <= Math.Max(1, name.Length / 3);
        Add(at, isClose ? $"{text}; did you mean \"{near}\"?" : text);
    }

    /// <summary>How many letters must be put in, taken out or changed to make one word of the other.</summary>
    private static int Changes(string a, string b)
    {
        var row = Enumerable.Range(0, b.Length + 1).ToArray();
        for (var i = 1; i <= a.Length; i++)
        {
            var corner = row[0]++;
            for (var j = 1; j <= b.Length; j++)
            {
                var change = corner + (char.ToLowerInvariant(a[i - 1]) == char.ToLowerInvariant(b[j - 1]) ? 0 : 1);
                corner = row[j];
                row[j] = Math.Min(change, Math.Min(row[j], row[j - 1]) + 1);
            }
        }
        return row[^1];
    }
}
