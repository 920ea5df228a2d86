using System.Globalization;
using System.Text;

namespace Engine;

/// <summary>A part of a text in one colour and size; 0 is not a link.</summary>
internal readonly record struct Stretch(int Start, int End, Color? Color, float Size, int Link);

/// <summary>
/// A text with its tags taken out. Colour and size tags may be nested; an unknown tag is part of the text.
/// One that is never closed, crosses another or has a senseless value makes all tags of the text show as they stand.
/// </summary>
internal sealed class Markup
{
    private readonly StringBuilder plain = new();
    private readonly List<Stretch> stretches = [];
    private readonly Stack<(string Name, Color? Color, float Size)> open = new();
    private (Color? Color, float Size) style;

    private Markup(float size) => style = (null, size);

    /// <summary>Reads the text; with links, [-1#terms] is one of number 1 around the word terms.</summary>
    public static (string Plain, IReadOnlyList<Stretch> Stretches) Read(string text, float size, bool tags, bool links)
    {
        text = text.Replace("\r", "").Replace('\t', ' ');
        if ((tags && text.Contains('<')) || (links && text.Contains("[-")))
        {
            var markup = new Markup(size);
            if (markup.Parse(text, tags, links))
                return (markup.plain.ToString(), markup.stretches);
        }
        return (text, [new Stretch(0, text.Length, null, size, 0)]);
    }

    private bool Parse(string text, bool tags, bool links)
    {
        for (var at = 0; at < text.Length;)
        {
            if (tags && text[at] == '<' && ReadTag(text, at, out var after, out var broken))
            {
                at = after;
                if (broken)
                    return false;
            }
            else if (links && text[at] == '[' && ReadLink(text, at, out after))
                at = after;
            else
                plain.Append(text[at++]);
        }
        EndStretch(0);
        return open.Count == 0;
    }

    /// <summary>Takes a tag that starts here; false when it is none that is known.</summary>
    private bool ReadTag(string text, int at, out int after, out bool broken)
    {
        broken = false;
        after = text.IndexOf('>', at) + 1;
        if (after == 0)
            return false;
        var tag = text.AsSpan(at + 1, after - at - 2);
        if (tag is "/color" or "/size")
        {
            EndStretch(0);
            broken = open.Count == 0 || !tag[1..].SequenceEqual(open.Peek().Name);
            if (!broken)
                (_, style.Color, style.Size) = open.Pop();
            return true;
        }
        var name = tag.StartsWith("color=") ? "color" : tag.StartsWith("size=") ? "size" : null;
        if (name is null)
            return false;
        EndStretch(0);
        open.Push((name, style.Color, style.Size));
        broken = !ReadValue(name, tag[(name.Length + 1)..].Trim().Trim('"'));
        return true;
    }

    /// <summary>A tag without a value changes nothing: servers leave colours out.</summary>
    private bool ReadValue(string name, ReadOnlySpan<char> value)
    {
        if (value.IsEmpty)
            return true;
        if (name == "color")
        {
            var isColor = Color.TryParse(value.ToString(), out var color);
            style.Color = color;
            return isColor;
        }
        var isSize = int.TryParse(value, NumberStyles.None, CultureInfo.InvariantCulture, out var size) && size is > 0 and < 1000;
        style.Size = size;
        return isSize;
    }

    private bool ReadLink(string text, int at, out int after)
    {
        after = text.IndexOf(']', at) + 1;
        var sign = text.IndexOf('#', at);
        if (after == 0 || sign < 0 || sign > after || !text.AsSpan(at).StartsWith("[-"))
            return false;
        var number = text.AsSpan(at + 2, sign - at - 2);
        if (!int.TryParse(number, NumberStyles.None, CultureInfo.InvariantCulture, out var link) || link == 0)
            return false;
        EndStretch(0);
        plain.Append(text, sign + 1, after - sign - 2);
        EndStretch(link);
        return true;
    }

    private void EndStretch(int link)
    {
        var start = stretches.Count == 0 ? 0 : stretches[^1].End;
        if (plain.Length > start)
            stretches.Add(new Stretch(start, plain.Length, style.Color, style.Size, link));
    }
}
