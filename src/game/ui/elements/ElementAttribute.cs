using System.Collections.Concurrent;
using System.Reflection;

namespace Corvane.UI;

/// <summary>
/// On a field of a page or a row: it holds the element of the template whose name is the field's without "m_", or the name given here.
/// <code>[Element] private Text m_titleTxt = null!;</code>
/// </summary>
[AttributeUsage(AttributeTargets.Field)]
public sealed class ElementAttribute(string name = "") : Attribute
{
    private const string Prefix = "m_";

    private static readonly ConcurrentDictionary<Type, List<(FieldInfo Field, string Name)>> S_Fields = [];

    /// <summary>The elements that a page or row of this class asks its template for.</summary>
    public static IEnumerable<string> NamesFor(Type type) =>
        S_Fields.GetOrAdd(type, FieldsOf).Select(static field => field.Name[(field.Name.LastIndexOf('/') + 1)..]);

    /// <summary>Fills the fields of a page that has got its copy of the template.</summary>
    internal static void Bind(UIBasePage page, UGUIComponent elements)
    {
        foreach (var (field, element) in S_Fields.GetOrAdd(page.GetType(), FieldsOf))
        {
            object? found = field.FieldType == typeof(SceneObject)
                ? elements.GetComponentByName<Component>(element)?.Object
                : elements.GetComponentByName(element, field.FieldType);
            if (found is null)
                Complain(field, element, page.PagePath, page.transform?.FindBelow(element));
            field.SetValue(page, found);
        }
    }

    /// <summary>Fills the fields of a row or item from what lies below its node; a name may be a path, "Content/JoinButton".</summary>
    public static void Bind(Component item)
    {
        foreach (var (field, element) in S_Fields.GetOrAdd(item.GetType(), FieldsOf))
        {
            var node = item.Object.Find(element) ?? item.Object.FindBelow(element);
            var found = new object?[] { node, node?.Rect }.Concat(node?.Components ?? []).FirstOrDefault(field.FieldType.IsInstanceOfType);
            if (found is null)
                Complain(field, element, item.Name, node);
            field.SetValue(item, found);
        }
    }

    private static void Complain(FieldInfo field, string element, string template, SceneObject? node)
    {
        var parts = node?.Components.Select(static part => part.GetType().Name).DefaultIfEmpty("nothing");
        Debug.LogError($"{field.DeclaringType!.Name}.{field.Name}: " + (parts is null
            ? $"{template} has no element \"{element}\"."
            : $"\"{element}\" in {template} is no {field.FieldType.Name}, but has {string.Join(", ", parts)}."));
    }

    private static List<(FieldInfo, string)> FieldsOf(Type page)
    {
        const BindingFlags own = BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly;
        var fields = new List<(FieldInfo, string)>();
        for (var type = page; type is not null; type = type.BaseType)
            foreach (var field in type.GetFields(own))
                if (field.GetCustomAttribute<ElementAttribute>() is { } attribute)
                    fields.Add((field, attribute.NameFor(field)));
        return fields;
    }

    private string NameFor(FieldInfo field)
    {
        if (name.Length > 0)
            return name;
        return field.Name.StartsWith(Prefix, StringComparison.Ordinal) ? field.Name[Prefix.Length..] : field.Name;
    }
}
