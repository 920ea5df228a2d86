/*
 * Turns a template's XML into a tree of TemplateTag in which fragments, repeats and conditions are
 * resolved. Read parses the file and hands its root to Expand, which drops the element, keeps it,
 * repeats it or replaces it; Plain, Repeat and Use call Expand again for what lies within. A Scope
 * carries the names that hold at a place, while the loaded fragments and the depth are shared by
 * the whole run. Mistakes go to faults and reading goes on, so that one run can report several.
 */
using System.Text.RegularExpressions;
using System.Xml;
using System.Xml.Linq;

namespace Engine;

/// <summary>Reads a template's file and works out what stands for something else: fragments, repeats, conditions and {names}.</summary>
internal sealed partial class Expander(Func<string, AssetFile?> open, Faults faults)
{
    /// <summary>
    /// The number of fragment uses that may be open within one another. It ends the recursion of a
    /// fragment that uses itself.
    /// </summary>
    private const int DeepestNesting = 30;

    /// <summary>
    /// Holds null for a word without a usable file, so that the file is not opened again at its
    /// next use.
    /// </summary>
    private readonly Dictionary<string, Fragment?> fragments = [];
    private int depth;

    /// <summary>The file's root element; null when the file is not well formed or does not stand for one element.</summary>
    public TemplateTag? Read(AssetFile file)
    {
        if (Parse(file) is not { } root)
            return null;
        var tags = Expand(root, new Scope(file.Path));
        if (tags.Count != 1 || tags[0].IsClass)
            faults.Add(PlaceOf(root, file.Path), "a template is one element");
        return tags.Count == 1 && !tags[0].IsClass ? tags[0] : null;
    }

    private XElement? Parse(AssetFile file)
    {
        try
        {
            using var text = new MemoryStream(file.Bytes);
            // Without SetLineInfo each line number asked for in PlaceOf and Fill would be 0.
            return XDocument.Load(text, LoadOptions.SetLineInfo).Root;
        }
        catch (XmlException error)
        {
            faults.Add(new SourceLine(file.Path, error.LineNumber), error.Message);
            return null;
        }
    }

    /// <summary>
    /// Gives back a list because one element may become none, one or many. The condition is checked
    /// first, so an unwanted element is not read any further and its other mistakes are not
    /// reported.
    /// </summary>
    private List<TemplateTag> Expand(XElement element, Scope scope)
    {
        var word = element.Name.LocalName;
        if (!IsWanted(element, scope))
            return [];
        if (word == "content")
            return scope.Content?.Invoke() ?? [];
        if (word == "each")
            return Repeat(element, scope);
        // Within a class a lower-case word is a member's name, so it must not be looked up as a
        // fragment.
        if (char.IsUpper(word[0]) || Elements.Words.Contains(word) || scope.IsInClass)
            return [Plain(element, scope)];
        return Use(element, scope);
    }

    private TemplateTag Plain(XElement element, Scope scope)
    {
        var tag = new TemplateTag(element.Name.LocalName, PlaceOf(element, scope.File));
        foreach (var attribute in element.Attributes())
            if (attribute.Name != "if" && attribute.Name != "unless")
                tag.Attributes[attribute.Name.LocalName] = Fill(attribute, scope);
        tag.Text = TextOf(element, scope);
        // The flag goes down to all descendants, but the scope's names and content stay the same.
        var inner = tag.IsClass ? scope with { IsInClass = true } : scope;
        foreach (var child in element.Elements())
            tag.Children.AddRange(Expand(child, inner));
        return tag;
    }

    /// <summary>
    /// Puts the elements of a fragment in the place of its use. What it doesn't take as an argument goes to its one element.
    /// </summary>
    private List<TemplateTag> Use(XElement use, Scope scope)
    {
        var at = PlaceOf(use, scope.File);
        var word = use.Name.LocalName;
        if (Find(word) is not { } fragment)
        {
            faults.Unknown(at, $"there is no element and no fragment \"{word}\"", word, Elements.Words);
            return [];
        }
        // The 30 uses around this one are still open, so the chain is cut here and this use stands
        // for nothing.
        if (depth == DeepestNesting)
        {
            faults.Add(at, $"the fragment \"{word}\" stands within itself");
            return [];
        }

        // The fragment sees only its own arguments, not the names that hold where it is used.
        // Defaults carry the place of the use, so a fault in one is told there.
        var inner = new Scope(fragment.File, fragment.Defaults.ToDictionary(static pair => pair.Key, pair => new Written(pair.Value, at)));
        var rest = new Dictionary<string, Written>();
        foreach (var attribute in use.Attributes())
        {
            var name = attribute.Name.LocalName;
            if (name is "if" or "unless")
                continue;
            var values = fragment.Takes(name) ? inner.Values : rest;
            values[name] = Fill(attribute, scope);
        }
        var text = TextOf(use, scope);
        // Text written inside the use goes before a "text" attribute on it.
        if (text.Length > 0 && fragment.Takes("text"))
            inner.Values["text"] = new Written(text, at);
        // TryAdd fails if the argument was given or has a default. Otherwise the empty value
        // prevents a second fault wherever the fragment writes the name.
        foreach (var need in fragment.Needs)
            if (inner.Values.TryAdd(need, new Written("", at)))
                faults.Add(at, $"<{word}> needs \"{need}\"");

        // Expands the children of the use in the user's scope, so their {names} mean what they
        // mean there. Each call makes new tags, so two slots in a fragment don't share any.
        List<TemplateTag> Written() => [.. use.Elements().SelectMany(child => Expand(child, scope))];
        depth++;
        // ToList makes the expansion run now, while depth is raised; left lazy, it would run after
        // the count is back down.
        var tags = fragment.Elements.SelectMany(element => Expand(element, inner with { Content = Written })).ToList();
        depth--;

        if (text.Length > 0 && !fragment.Takes("text"))
            rest["text"] = new Written(text, at);
        // With a slot, the children were already placed through Content and must not be added
        // twice.
        Complete(tags, rest, fragment.HasSlot ? [] : Written(), word, at);
        return tags;
    }

    /// <summary>
    /// Hands what the fragment did not take to the element it stands for. With nothing left over, a
    /// fragment may stand for any number of elements; otherwise it must be exactly one, or there is
    /// no telling which is meant.
    /// </summary>
    private void Complete(List<TemplateTag> tags, Dictionary<string, Written> attributes, List<TemplateTag> children, string word,
        SourceLine at)
    {
        if (attributes.Count == 0 && children.Count == 0)
            return;
        if (tags.Count != 1)
        {
            var kinds = attributes.Keys.Concat(children.Select(static child => $"<{child.Word}>"));
            faults.Add(at, $"<{word}> takes nothing of this kind: {string.Join(", ", kinds)}");
            return;
        }
        var tag = tags[0];
        // The use replaces what the fragment wrote, except for looks, which are joined: "a" in the
        // fragment and "b" on the use give "a b".
        foreach (var (name, written) in attributes)
            if (name == "text")
                tag.Text = written.Value;
            else if (name == "look" && tag.Attributes.TryGetValue(name, out var own))
                tag.Attributes[name] = written with { Value = $"{own.Value} {written.Value}" };
            else
                tag.Attributes[name] = written;
        tag.Children.AddRange(children);
    }

    /// <summary>Writes what it holds once for each value: each n="1..9" or each side="Home, Away" x="-20, 20".</summary>
    private List<TemplateTag> Repeat(XElement each, Scope scope)
    {
        var lists = new List<(string Name, SourceLine At, List<string> Values)>();
        foreach (var attribute in each.Attributes())
        {
            var written = Fill(attribute, scope);
            lists.Add((attribute.Name.LocalName, written.At, Series(written.Value)));
        }
        // The lists are walked side by side, so n="1..3" fits side="a, b, c" but not side="a, b".
        if (lists.Count == 0 || lists.Any(list => list.Values.Count != lists[0].Values.Count))
        {
            faults.Add(PlaceOf(each, scope.File), "<each> needs a list like n=\"1..9\", or several of the same length");
            return [];
        }
        var tags = new List<TemplateTag>();
        for (var i = 0; i < lists[0].Values.Count; i++)
        {
            // A copy for each round, since "with" alone would share the dictionary and let the
            // names reach beyond the repeat. They hide outer names that are the same.
            var inner = scope with { Values = new Dictionary<string, Written>(scope.Values) };
            foreach (var (name, at, values) in lists)
                inner.Values[name] = new Written(values[i], at);
            foreach (var child in each.Elements())
                tags.AddRange(Expand(child, inner));
        }
        return tags;
    }

    /// <summary>
    /// "1..3" gives 1, 2, 3, "3..1" counts down, and "5..5" gives one value. Anything else is split
    /// at commas, so an empty text is one empty value.
    /// </summary>
    private static List<string> Series(string list)
    {
        if (RangePattern().Match(list) is not { Success: true } range)
            return [.. list.Split(',', StringSplitOptions.TrimEntries)];
        var (from, to) = (int.Parse(range.Groups[1].ValueSpan), int.Parse(range.Groups[2].ValueSpan));
        return [.. Enumerable.Range(0, Math.Abs(to - from) + 1).Select(step => $"{from + step * Math.Sign(to - from)}")];
    }

    private bool IsWanted(XElement element, Scope scope)
    {
        // Any value but an empty one and "no" means yes, even "false" or "0".
        static bool IsYes(string value) => value is not ("" or "no");
        return (element.Attribute("if") is not { } yes || IsYes(Fill(yes, scope).Value))
            && (element.Attribute("unless") is not { } no || !IsYes(Fill(no, scope).Value));
    }

    /// <summary>
    /// Dots in the word become folders: "rows.team" is looked for at "fragments/rows/team".
    /// </summary>
    private Fragment? Find(string word)
    {
        if (fragments.TryGetValue(word, out var fragment))
            return fragment;
        var file = open($"fragments/{word.Replace('.', '/')}");
        var root = file is null ? null : Parse(file);
        if (root is not null && root.Name != "fragment")
            faults.Add(PlaceOf(root, file!.Path), "a fragment's file holds one <fragment>");
        return fragments[word] = root is null ? null : new Fragment(file!.Path, root);
    }

    private Written Fill(XAttribute attribute, Scope scope)
    {
        var at = new SourceLine(scope.File, ((IXmlLineInfo)attribute).LineNumber);
        var value = Fill(attribute.Value, at, scope);
        // An argument handed on as it is keeps the place where it was first written.
        return scope.Values.TryGetValue(attribute.Value.Trim('{', '}'), out var whole) && attribute.Value.StartsWith('{')
            ? whole
            : new Written(value, at);
    }

    /// <summary>
    /// Names are replaced once, so braces within an inserted value stay as they are, as do braces
    /// that hold no name, like {0}. An unknown name becomes empty after its fault.
    /// </summary>
    private string Fill(string text, SourceLine at, Scope scope) => text.Contains('{')
        ? NamePattern().Replace(text, match =>
        {
            var name = match.Groups[1].Value;
            if (scope.Values.TryGetValue(name, out var written))
                return written.Value;
            faults.Unknown(at, $"nothing here is called {{{name}}}", name, scope.Values.Keys);
            return "";
        })
        : text;

    /// <summary>
    /// Takes only the element's own text, not that of its children; pieces parted by child elements
    /// are joined.
    /// </summary>
    private string TextOf(XElement element, Scope scope)
    {
        var text = string.Concat(element.Nodes().OfType<XText>().Select(static part => part.Value));
        if (text.Length == 0)
            return "";
        // A written \n becomes a line break last of all. Earlier, the blanks' pattern would turn
        // the break into a space, and one that comes in with an argument would be missed.
        return Fill(BlankPattern().Replace(text.Trim(), " "), PlaceOf(element, scope.File), scope).Replace(@"\n", "\n");
    }

    private static SourceLine PlaceOf(XElement element, string file) => new(file, ((IXmlLineInfo)element).LineNumber);

    [GeneratedRegex(@"\{([A-Za-z]\w*)\}")]
    private static partial Regex NamePattern();

    /// <summary>
    /// At most four digits, so int.Parse can't overflow and a range has at most 10,000 values.
    /// </summary>
    [GeneratedRegex(@"^([0-9]{1,4})\.\.([0-9]{1,4})$")]
    private static partial Regex RangePattern();

    [GeneratedRegex(@"[ \t\r\n]+")]
    private static partial Regex BlankPattern();

    /// <summary>What {names} and &lt;content/&gt; stand for in a file, and whether records of a class are being read.</summary>
    private sealed record Scope(string File, Dictionary<string, Written> Values, Func<List<TemplateTag>>? Content = null,
        bool IsInClass = false)
    {
        public Scope(string file) : this(file, []) { }
    }
}
