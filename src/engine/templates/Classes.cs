using System.Reflection;

namespace Engine;

/// <summary>
/// The public component classes that templates may name. An assembly has thousands of types, so they are gone through beside the frames.
/// </summary>
internal static class Classes
{
    private static readonly Dictionary<string, Type> Known = [];
    private static readonly Queue<Task<List<Type>>> Coming = [];

    static Classes() => Add(typeof(Component).Assembly);

    public static IEnumerable<string> Names => All.Keys;

    private static Dictionary<string, Type> All
    {
        get
        {
            while (Coming.TryDequeue(out var types))
                types.Result.ForEach(Add);
            return Known;
        }
    }

    public static void Add(Assembly assembly) => Coming.Enqueue(Task.Run(() => assembly.GetTypes()
        .Where(static type => type is { IsPublic: true, IsAbstract: false, IsGenericType: false } && type.IsSubclassOf(typeof(Component)))
        .ToList()));

    public static Type? Find(string name) => All.GetValueOrDefault(name);

    private static void Add(Type type)
    {
        if (!Known.TryAdd(type.Name, type) && Known[type.Name] != type)
            throw new InvalidOperationException($"Templates can't tell {type} from {Known[type.Name]}");
    }
}
