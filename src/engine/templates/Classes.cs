using System.Reflection;

namespace Engine;

/// <summary>The public component classes that templates may name.</summary>
internal static class Classes
{
    private static readonly Dictionary<string, Type> Known = [];

    static Classes() => Add(typeof(Component).Assembly);

    public static IEnumerable<string> Names => Known.Keys;

    public static void Add(Assembly assembly)
    {
        foreach (var type in assembly.GetTypes())
            if (type is { IsPublic: true, IsAbstract: false, IsGenericType: false } && type.IsSubclassOf(typeof(Component)) && !Known.TryAdd(type.Name, type) && Known[type.Name] != type)
                throw new InvalidOperationException($"Templates can't tell {type} from {Known[type.Name]}");
    }

    public static Type? Find(string name) => Known.GetValueOrDefault(name);
}
