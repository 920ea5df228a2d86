/*
 * Sets a component's members by reflection: attributes become single values, child elements become
 * records or lists of them. Fill finds each member by name and goes through ReadRecords and
 * ReadRecord back to itself for nested records. Values may refer to nodes written further down, so
 * TemplateBuilder calls Fill only once the whole tree stands.
 */
using System.Reflection;

namespace Engine;

/// <summary>Fills the stored members of a component, and of the records in it, from what is written on its tag.</summary>
internal sealed class MemberReader(SceneObject on, Faults faults)
{
    public void Fill(object target, TemplateTag tag)
    {
        var members = Cloner.StoredMembers(target.GetType());
        // Each member is tried alone, so a mistake in one leaves the others to be set.
        foreach (var (name, written) in tag.Attributes)
            if (Find(members, name, tag, written.At) is { } member)
                Try(written.At, () => Set(member, target, Values.Read(TypeOf(member), written.Value, Refer)));
        // Children of the same name belong to one member and keep their order, even with others
        // between them. They are set after the attributes and so win over one of the same name.
        foreach (var records in tag.Children.GroupBy(static child => child.Word))
            if (Find(members, records.Key, tag, records.First().At) is { } member)
                Try(records.First().At, () => Set(member, target, ReadRecords(TypeOf(member), [.. records])));
    }

    private object ReadRecords(Type type, IReadOnlyList<TemplateTag> tags)
    {
        // A list takes any number of elements, any other type just one.
        if (Values.ItemOf(type) is { } item)
            return Values.ToList(type, item, [.. tags.Select(tag => ReadRecord(item, tag))]);
        return tags.Count == 1 ? ReadRecord(type, tags[0]) : throw new FormatException($"there is one \"{tags[0].Word}\" only");
    }

    private object ReadRecord(Type type, TemplateTag tag)
    {
        var canBeMade = type.IsValueType || type.GetConstructor(Type.EmptyTypes) is not null;
        if (type.IsAbstract || type.IsAssignableTo(typeof(EngineObject)) || !canBeMade)
            throw new FormatException($"a {type.Name} is written as a value, not as an element");
        // A struct is boxed here, and Fill changes that box, so its values are kept when the
        // record is set.
        var record = Activator.CreateInstance(type)!;
        Fill(record, tag);
        return record;
    }

    /// <summary>
    /// The name must match in case too.
    /// </summary>
    private MemberInfo? Find(IReadOnlyList<MemberInfo> members, string name, TemplateTag tag, SourceLine at)
    {
        var member = members.FirstOrDefault(member => member.Name == name);
        if (member is null)
            faults.Unknown(at, $"{tag.Word} has no stored member \"{name}\"", name, members.Select(static member => member.Name));
        return member;
    }

    /// <summary>
    /// Only a FormatException counts as a mistake in the template; other exceptions go on to the
    /// caller.
    /// </summary>
    private void Try(SourceLine at, Action act)
    {
        try
        {
            act();
        }
        catch (FormatException error)
        {
            faults.Add(at, error.Message);
        }
    }

    /// <summary>An asset by its path, or a node of the template: the nearest of the name, or a component on it.</summary>
    private object? Refer(Type type, string text)
    {
        if (type == typeof(Sprite))
            return TemplateAssets.Sprite(text);
        var isNode = type == typeof(SceneObject) || type.IsAssignableTo(typeof(Component));
        var node = isNode ? Nearest(text) : null;
        // A node goes before an asset. A text that names no node is tried as an asset's path only
        // if it has a slash or the type is not a node's.
        if (node is null)
            return !isNode || text.Contains('/')
                ? TemplateAssets.Load(type, text)
                : throw new FormatException($"there is no node \"{text}\" in this template");
        if (type == typeof(SceneObject))
            return node;
        if (type == typeof(LayoutRect))
            return node.Rect;
        return node.Components.FirstOrDefault(type.IsInstanceOfType)
            ?? throw new FormatException($"the node \"{text}\" has no {type.Name}");
    }

    /// <summary>
    /// Looks on the component's own node and below it first, then around it, further and further up. "." is the node itself.
    /// </summary>
    private SceneObject? Nearest(string path)
    {
        if (path == ".")
            return on;
        var slash = path.IndexOf('/');
        var name = slash < 0 ? path : path[..slash];
        // The first node of the name decides: for "a/b" the search goes no further up once "a" is
        // found, even if it has no "b".
        for (var at = on; at is not null; at = at.Parent)
        {
            var found = at.Name == name ? at : at.FindBelow(name);
            if (found is not null)
                return slash < 0 ? found : found.Find(path[(slash + 1)..]);
        }
        return null;
    }

    private static Type TypeOf(MemberInfo member) => member is FieldInfo field ? field.FieldType : ((PropertyInfo)member).PropertyType;

    private static void Set(MemberInfo member, object target, object? value)
    {
        if (member is FieldInfo field)
            field.SetValue(target, value);
        else
            ((PropertyInfo)member).SetValue(target, value);
    }
}
