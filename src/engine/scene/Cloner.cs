/*
 * Deep-copies a scene object with its children and components in two passes. The first builds the
 * whole new tree and notes in a map which copy stands for which source thing; the second fills the
 * stored members of the components, looking references up in that map. Only then does the copy get
 * its parent and place and become created and active. Which members to copy comes from a recipe
 * per class, found by reflection and cached.
 */
using System.Collections;
using System.Collections.Concurrent;
using System.Reflection;

namespace Engine;

/// <summary>Copies a tree: objects, components and their stored members, with references inside the source led into the copy.</summary>
internal static class Cloner
{
    private static readonly ConcurrentDictionary<Type, Recipe> Recipes = new();

    public static SceneObject Clone(SceneObject source, SceneObject? parent, bool keepPlace)
    {
        var copies = new Dictionary<EngineObject, EngineObject>();
        var copy = CopyTree(source, null, parent is { IsTemplate: true }, copies);
        // Waits until the tree is complete, because a member may point to an object or component
        // that comes later in it.
        foreach (var (from, to) in copies)
            if (from is Component)
                CopyMembers(from, to, copies);

        var place = source.Rect.WorldPosition;
        if (parent is not null)
            copy.SetParent(parent);
        if (keepPlace)
            copy.Rect.WorldPosition = place;
        // Creation follows members, parent and place, so that OnCreated sees the finished copy;
        // activation follows creation, because a component that is not created ignores
        // RefreshActivation.
        copy.CreateAll();
        copy.RefreshActivation();
        return copy;
    }

    /// <summary>The members of a class that templates set and clones copy.</summary>
    public static IReadOnlyList<MemberInfo> StoredMembers(Type type) => RecipeOf(type).Members;

    private static Recipe RecipeOf(Type type) => Recipes.GetOrAdd(type, static type => new Recipe(type));

    private static SceneObject CopyTree(SceneObject source, SceneObject? parent, bool template,
        Dictionary<EngineObject, EngineObject> copies)
    {
        var copy = new SceneObject(source.Name, parent, template) { Active = source.Active };
        copy.Rect.CopyFrom(source.Rect);
        copies[source] = copy;
        copies[source.Rect] = copy.Rect;
        foreach (var component in source.Components)
        {
            var twin = RecipeOf(component.GetType()).Make();
            copies[component] = copy.Adopt(twin, create: false);
        }
        foreach (var child in source.Children)
            CopyTree(child, copy, template, copies);
        return copy;
    }

    private static void CopyMembers(EngineObject from, EngineObject to, Dictionary<EngineObject, EngineObject> copies)
    {
        if (from is LayoutRect)
            return;
        // Property setters run as in ordinary code, that of Enabled included; as the twin is not
        // created yet, this fires no activation hook.
        foreach (var (get, set) in RecipeOf(from.GetType()).Accessors)
            set(to, Copied(get(from), copies));
    }

    private static object? Copied(object? value, Dictionary<EngineObject, EngineObject> copies)
    {
        switch (value)
        {
            case null or string or Delegate:
                return value;
            case EngineObject thing:
                // A reference into the source tree leads to its copy; one to anything outside the
                // tree stays as it is.
                return copies.GetValueOrDefault(thing, thing);
            case Array array:
                var twin = Array.CreateInstance(array.GetType().GetElementType()!, array.Length);
                for (var i = 0; i < array.Length; i++)
                    twin.SetValue(Copied(array.GetValue(i), copies), i);
                return twin;
            case IList list:
                var items = (IList)Activator.CreateInstance(list.GetType())!;
                foreach (var item in list)
                    items.Add(Copied(item, copies));
                return items;
        }
        // A small record of values: copied when it has stored members, else shared.
        var recipe = RecipeOf(value.GetType());
        if (recipe.Accessors.Count == 0)
            return value;
        // Needs a public constructor without parameters. The map holds engine objects only, so a
        // record held by two members becomes two records.
        var record = Activator.CreateInstance(value.GetType())!;
        foreach (var (get, set) in recipe.Accessors)
            set(record, Copied(get(value), copies));
        return record;
    }

    /// <summary>
    /// How to make one class and to read and write its stored members. By reflection: compiling them would cost a tenth of the start.
    /// </summary>
    private sealed class Recipe
    {
        public Recipe(Type type)
        {
            const BindingFlags flags = BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly;
            // Reflection on a derived class leaves out the private members of its bases, so each
            // class on the way up is asked for its own. The most derived members come first.
            for (var at = type; at is not null && at != typeof(object); at = at.BaseType)
                Members.AddRange(at.GetMembers(flags).Where(static member => member.IsDefined(typeof(StoredAttribute), false)));
            foreach (var member in Members)
                if (member is FieldInfo field)
                    Accessors.Add((field.GetValue, field.SetValue));
                else if (member is PropertyInfo property)
                    Accessors.Add((property.GetValue, property.SetValue));
            // Recipes are built for plain records too; the cast to Component runs only when Make
            // is called, so it does not fail for them.
            Make = () => (Component)Activator.CreateInstance(type, nonPublic: true)!;
        }

        public List<MemberInfo> Members { get; } = [];
        public List<(Func<object, object?> Get, Action<object, object?> Set)> Accessors { get; } = [];
        public Func<Component> Make { get; }
    }
}
