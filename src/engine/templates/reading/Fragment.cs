using System.Xml.Linq;

namespace Engine;

/// <summary>A piece of a template in a file of its own: its arguments with their defaults, and the elements it stands for.</summary>
internal sealed class Fragment
{
    public Fragment(string file, XElement root)
    {
        File = file;
        Elements = [.. root.Elements()];
        foreach (var attribute in root.Attributes())
            if (attribute.Name == "needs")
                Needs = attribute.Value.Split(' ', StringSplitOptions.RemoveEmptyEntries);
            else
                Defaults[attribute.Name.LocalName] = attribute.Value;
        HasSlot = root.Descendants("content").Any();
    }

    public string File { get; }
    public IReadOnlyList<XElement> Elements { get; }

    /// <summary>Arguments that every use must give.</summary>
    public IReadOnlyList<string> Needs { get; } = [];

    public Dictionary<string, string> Defaults { get; } = [];

    /// <summary>Whether it says where the elements go that are written inside a use of it.</summary>
    public bool HasSlot { get; }

    public bool Takes(string argument) => Defaults.ContainsKey(argument) || Needs.Contains(argument);
}
