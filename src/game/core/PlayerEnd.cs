using System.Collections;
using System.Reflection;

namespace Corvane;

/// <summary>
/// The end of a player on this device: he signs out, or another one signs in. Whatever is his ends here. A class that holds such things
/// says so in one line, and its fields begin again as they began:
/// <code>static RankDataMgr() => PlayerEnd.Resets(typeof(RankDataMgr));</code>
/// </summary>
public static class PlayerEnd
{
    private static readonly Dictionary<object, List<Beginning>> S_Beginnings = [];
    private static readonly List<Action> S_Actions = [];

    /// <summary>How many players have ended. What was begun for one of them can tell by it that he has gone.</summary>
    public static int Count { get; private set; }

    /// <summary>
    /// Has the static fields of a class begin again. Its static constructor is the place: there they hold what they begin with.
    /// </summary>
    public static void Resets(Type owner) => Remember(owner, owner, null);

    /// <summary>The same for the fields of a service that exists once, in its constructor.</summary>
    public static void Resets(object service) => Remember((service.GetType(), nameof(service)), service.GetType(), service);

    /// <summary>Has something done just before, such as stopping a timer.</summary>
    public static void Runs(Action action) => S_Actions.Add(action);

    /// <summary>Ends all that belongs to the player.</summary>
    public static void Come()
    {
        Count++;
        foreach (var action in S_Actions.ToArray())
            Run(action);
        foreach (var beginning in S_Beginnings.Values.SelectMany(static fields => fields))
            beginning.Return();
    }

    /// <summary>One that fails must not keep what follows for the next player.</summary>
    private static void Run(Action action)
    {
        try
        {
            action();
        }
        catch (Exception exception)
        {
            Debug.LogError("PlayerEnd Exception : " + exception);
        }
    }

    /// <summary>Whether the field begins again with each player.</summary>
    internal static bool Ends(FieldInfo field) => S_Beginnings.Values.Any(fields => fields.Exists(beginning => beginning.Field == field));

    private static void Remember(object key, Type owner, object? service)
    {
        var fields = new List<Beginning>();
        var kind = service is null ? BindingFlags.Static : BindingFlags.Instance;
        for (var type = owner; type?.Assembly == typeof(PlayerEnd).Assembly; type = type.BaseType)
            foreach (var field in type.GetFields(kind | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly))
                if (!field.IsLiteral && !field.IsDefined(typeof(OfDeviceAttribute)))
                    fields.Add(new(field, service));
        lock (S_Beginnings)
            S_Beginnings[key] = fields;
    }

    /// <summary>A field, and what it held when its class was new.</summary>
    private sealed class Beginning(FieldInfo place, object? service)
    {
        private readonly object? mValue = place.GetValue(service);

        /// <summary>Empties a list that began empty; one that began with entries is a fixed table.</summary>
        private readonly MethodInfo? mClear =
            place.GetValue(service) is { } value && !HasEntries(value) ? value.GetType().GetMethod("Clear", []) : null;

        public FieldInfo Field => place;

        /// <summary>A record that began empty may have been filled in place, so the field gets another one.</summary>
        private bool IsRecord => mClear is null && mValue?.GetType() is { IsClass: true } type && type.GetConstructor([]) is not null;

        public void Return()
        {
            mClear?.Invoke(mValue, null);
            if (!place.IsInitOnly)
                place.SetValue(service, IsRecord ? Activator.CreateInstance(mValue!.GetType()) : mValue);
        }

        private static bool HasEntries(object value) => value is IEnumerable items && items.GetEnumerator().MoveNext();
    }
}
