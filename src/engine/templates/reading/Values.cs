/*
 * Turns the text of a template attribute into an object of the type that a member wants. Read
 * tries a table of readers by exact type, then enums, then arrays and lists, whose parts go
 * through Read again one by one, and leaves other types to the caller's function. Text that fits
 * none of the forms of its type ends in a FormatException that quotes it. Nothing changes after
 * the table is built, so calls need no order.
 */
using System.Collections;
using System.Globalization;
using System.Numerics;

namespace Engine;

/// <summary>Reads the values that templates give to members. Parts of one value are parted by blanks, several values by commas.</summary>
internal static class Values
{
    /// <summary>
    /// Readers return object, so methods that give a struct need a lambda to box the result; Curve
    /// is a class and its method can stand here as it is.
    /// </summary>
    private static readonly Dictionary<Type, Func<string, object>> Readers = new()
    {
        [typeof(string)] = static text => text,
        [typeof(bool)] = static text => Bool(text),
        [typeof(int)] = static text => int.TryParse(text, NumberStyles.Integer, CultureInfo.InvariantCulture, out var number)
            ? number : throw new FormatException($"\"{text}\" is not a whole number"),
        [typeof(float)] = static text => LookValue.Number(text),
        [typeof(double)] = static text => (double)LookValue.Number(text),
        [typeof(Color)] = static text => LookValue.Color(text),
        [typeof(Color32)] = static text => (Color32)LookValue.Color(text),
        [typeof(Vector2)] = static text => Pair(text),
        [typeof(Vector3)] = static text => new Vector3(Numbers(text, 3)),
        [typeof(Vector4)] = static text => new Vector4(Numbers(text, 4)),
        [typeof(Area)] = static text => Area(Numbers(text, 4)),
        [typeof(Edges)] = static text => LookValue.Edges(text),
        [typeof(Curve)] = Curve,
    };

    /// <summary>The value of a member of this type. References are asked from the other function.</summary>
    public static object? Read(Type type, string text, Func<Type, string, object?> refer)
    {
        // The table knows int but not int?, so the wrapper comes off first; the function for
        // references gets the bare type too.
        type = Nullable.GetUnderlyingType(type) ?? type;
        if (Readers.TryGetValue(type, out var read))
            return read(text);
        // TryParse also takes any number, such as "99", so IsDefined turns away values that the
        // enum does not name. Case counts.
        if (type.IsEnum)
            return Enum.TryParse(type, text, out var value) && Enum.IsDefined(type, value)
                ? value : throw new FormatException($"\"{text}\" is none of {string.Join(", ", Enum.GetNames(type))}");
        if (ItemOf(type) is { } item)
        {
            // Commas are used up here, before the items are read: "1 2, 3" for a List<Vector2>
            // gives (1, 2) and (3, 3). Empty parts are dropped, so an empty text gives an empty
            // list.
            var parts = text.Split(',', StringSplitOptions.TrimEntries | StringSplitOptions.RemoveEmptyEntries);
            return ToList(type, item, Array.ConvertAll(parts, part => Read(item, part, refer)));
        }
        return refer(type, text);
    }

    /// <summary>What an array or list holds; null for other types.</summary>
    public static Type? ItemOf(Type type)
    {
        // Only arrays and List<> itself count; an interface such as IList<int> gives null and so
        // goes to the function for references.
        if (type.IsArray)
            return type.GetElementType();
        return type.IsGenericType && type.GetGenericTypeDefinition() == typeof(List<>) ? type.GetGenericArguments()[0] : null;
    }

    public static object ToList(Type type, Type item, IReadOnlyCollection<object?> values)
    {
        // An array has its full length from the start and throws on Add, so it is filled by index,
        // while a list starts empty and grows.
        IList list = type.IsArray ? Array.CreateInstance(item, values.Count) : (IList)Activator.CreateInstance(type)!;
        var i = 0;
        foreach (var value in values)
            if (type.IsArray)
                list[i++] = value;
            else
                list.Add(value);
        return list;
    }

    public static bool Bool(string text) => text switch
    {
        "yes" => true,
        "no" => false,
        _ => throw new FormatException($"\"{text}\" is not yes or no"),
    };

    /// <summary>Two numbers, or one for both.</summary>
    public static Vector2 Pair(string text)
    {
        var numbers = LookValue.Words(text).Select(LookValue.Number).ToArray();
        return numbers.Length switch
        {
            1 => new Vector2(numbers[0]),
            2 => new Vector2(numbers[0], numbers[1]),
            _ => throw new FormatException($"\"{text}\" is not one number or two"),
        };
    }

    private static Area Area(float[] numbers) => new(numbers[0], numbers[1], numbers[2], numbers[3]);

    private static float[] Numbers(string text, int count)
    {
        // The exact count lets callers use each index up to count - 1 without a check.
        var numbers = LookValue.Words(text).Select(LookValue.Number).ToArray();
        return numbers.Length == count ? numbers : throw new FormatException($"\"{text}\" is not {count} numbers");
    }

    /// <summary>"linear", "smooth", or keys of time and value, perhaps with their slopes: "0 0, 0.4 1.2, 1 1".</summary>
    private static Curve Curve(string text) => text switch
    {
        "linear" => new Curve(new CurveKey(0, 0, 1, 1), new CurveKey(1, 1, 1, 1)),
        "smooth" => new Curve(new CurveKey(0, 0), new CurveKey(1, 1)),
        _ => new Curve(Array.ConvertAll(text.Split(',', StringSplitOptions.TrimEntries), Key)),
    };

    private static CurveKey Key(string text)
    {
        // A third number serves as both slopes: "0.5 1 2" becomes the key (0.5, 1, 2, 2).
        var numbers = LookValue.Words(text).Select(LookValue.Number).ToArray();
        return numbers.Length switch
        {
            2 => new CurveKey(numbers[0], numbers[1]),
            3 => new CurveKey(numbers[0], numbers[1], numbers[2], numbers[2]),
            4 => new CurveKey(numbers[0], numbers[1], numbers[2], numbers[3]),
            _ => throw new FormatException($"\"{text}\" is not a time and a value, perhaps with slopes"),
        };
    }
}
