namespace Engine;

/// <summary>Makes the scene objects of a template from its tags.</summary>
internal sealed class TemplateBuilder(Faults faults)
{
    private readonly HashSet<TemplateTag> made = [];
    private readonly List<Action> whenBuilt = [];
    private int unnamed;

    /// <summary>The objects that have a name of their own, in tree order.</summary>
    public List<SceneObject> Named { get; } = [];

    /// <summary>The texts that stand in the text tables, with their keys.</summary>
    public List<KeyedText> KeyedTexts { get; } = [];

    public SceneObject Build(TemplateTag root, string name)
    {
        var built = Build(root, null, []);
        built.Name = name;
        foreach (var act in whenBuilt)
            act();
        return built;
    }

    /// <summary>Adds a component, in the derived class if one is written inside the element.</summary>
    public T Make<T>(Node node) where T : Component, new()
    {
        var special = node.Tag.Children.Find(child =>
            child.IsClass && !made.Contains(child) && Classes.Find(child.Word) is { } type && type.IsAssignableTo(typeof(T)));
        return special is null ? node.Object.Add<T>() : (T)Make(special, node.Object)!;
    }

    /// <summary>Has a click call a method of the nearest component that has it, on the button or above.</summary>
    public void CallOnClick(Node node, string method)
    {
        var call = node.Object.Add<ClickCall>();
        call.Method = method;
        whenBuilt.Add(() =>
        {
            for (SceneObject? at = node.Object; at is not null && call.Target is null; at = at.Parent)
                call.Target = at.Components.FirstOrDefault(component => ClickCall.Find(component, method) is not null);
            if (call.Target is null)
                faults.Add(node.Tag.At, $"no component here or above has a method \"{method}\"");
        });
    }

    /// <summary>A text over the whole node, in its type, that the template doesn't write.</summary>
    public Text AddText(Node node, string value) =>
        Build(new TemplateTag("text", node.Tag.At) { Text = value }, node, [node.Look]).Get<Text>()!;

    private SceneObject Build(TemplateTag tag, Node? parent, IReadOnlyList<Look> worn)
    {
        var isNamed = tag.Attributes.TryGetValue("name", out var name) && name.Value.Length > 0;
        var thing = new SceneObject(isNamed ? name.Value : $"{tag.Word}#{++unnamed}", parent?.Object, template: true);
        if (isNamed)
            Named.Add(thing);
        var look = LookReader.Read(tag, faults, out var names);
        var node = new Node(tag, thing, look, faults);
        Graphics.AddPicture(this, node, names);
        Elements.Make(this, node);
        Standing.Apply(node, parent);
        Graphics.AddText(this, node, parent, worn);
        foreach (var child in tag.Children)
            if (!child.IsClass)
                Build(child, node, [.. worn, look]);
            else if (!made.Contains(child))
                Make(child, thing);
        Elements.Finish(node);
        node.Finish();
        return thing;
    }

    private Component? Make(TemplateTag tag, SceneObject on)
    {
        made.Add(tag);
        if (Classes.Find(tag.Word) is not { } type)
        {
            faults.Unknown(tag.At, $"there is no component class \"{tag.Word}\"", tag.Word, Classes.Names);
            return null;
        }
        var component = on.Add(type);
        whenBuilt.Add(() => new MemberReader(on, faults).Fill(component, tag));
        return component;
    }
}
