using Qel.Brenlo;

namespace Corvane.UI;

/// <summary>Finds the template of a page or row by its class: the file has the same name, and <see cref="PathDefine"/> its path.</summary>
public static class PagePaths
{
    private static readonly ILookup<string, string> S_Paths = typeof(PathDefine).GetFields()
        .Select(static field => (string)field.GetRawConstantValue()!)
        .ToLookup(static path => path[(path.LastIndexOf('/') + 1)..]);

    /// <summary>The path of a class's template.</summary>
    public static string Of(Type type) =>
        Find(type.Name) ?? throw new ArgumentException($"PathDefine has no entry that ends in \"/{type.Name}\".");

    /// <summary>The same by the name of the class; none if there is no entry.</summary>
    public static string? Find(string name) => S_Paths[name].FirstOrDefault();
}
