namespace Engine;

/// <summary>Puts together the look of an element: its named looks, and the single attributes of looks written on it.</summary>
internal static class LookReader
{
    /// <summary>These say how the element stands, not how it is drawn, and are read there.</summary>
    private static readonly string[] OfLayout = ["size", "padding", "gap"];

    public static Look Read(TemplateTag tag, Faults faults, out string names)
    {
        var usual = new Written(tag.Word == "shade" ? "shade" : "", tag.At);
        var written = tag.Attributes.GetValueOrDefault("look", usual);
        names = written.Value;
        var look = Try(names, written.At, faults);
        foreach (var (attribute, single) in tag.Attributes)
        {
            if (!Look.Has(attribute) || OfLayout.Contains(attribute))
                continue;
            // Each is tried alone, so that a fault is told at its own line.
            Try($"; {attribute}: {single.Value}", single.At, faults);
            names += $"; {attribute}: {single.Value}";
        }
        return names.Contains(';') ? Try(names, tag.At, null) : look;
    }

    private static Look Try(string names, SourceLine at, Faults? faults)
    {
        try
        {
            var look = Looks.Read(names);
            return look.Picture.Length == 0 || Assets.LoadSprite(look.Picture) is not null
                ? look
                : throw new FormatException($"there is no picture \"{look.Picture}\"");
        }
        catch (FormatException error)
        {
            faults?.Add(at, error.Message);
            return new Look();
        }
    }
}
