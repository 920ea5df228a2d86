namespace Engine;

/// <summary>An element of a template on its way to becoming a scene object.</summary>
internal sealed class Node(TemplateTag tag, SceneObject thing, Look look, Faults faults)
{
    private readonly HashSet<string> asked = ["name", "look"];

    public TemplateTag Tag => tag;
    public SceneObject Object => thing;

    /// <summary>The look written on it, with the single attributes of looks.</summary>
    public Look Look => look;

    /// <summary>Whether the attribute is written here; asking makes it a known one.</summary>
    public bool Has(string name)
    {
        asked.Add(name);
        return tag.Attributes.ContainsKey(name);
    }

    /// <summary>Hands the attribute on when it is written here, and notes what is wrong with it.</summary>
    public void Read(string name, Action<string> use)
    {
        if (!Has(name))
            return;
        var written = tag.Attributes[name];
        try
        {
            use(written.Value);
        }
        catch (FormatException error)
        {
            faults.Add(written.At, error.Message);
        }
    }

    /// <summary>Notes a mistake of the element itself.</summary>
    public void Complain(string text) => faults.Add(tag.At, text);

    /// <summary>Notes every attribute that nobody asked for.</summary>
    public void Finish()
    {
        foreach (var (name, written) in tag.Attributes)
            if (!asked.Contains(name) && !Look.Has(name))
                faults.Unknown(written.At, $"<{tag.Word}> has no \"{name}\"", name, asked);
    }
}
