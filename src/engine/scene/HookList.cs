namespace Engine;

/// <summary>The components with one kind of hook, in order of creation; it may change while it runs.</summary>
internal sealed class HookList(Hooks hook)
{
    private readonly List<Component?> components = [];
    private int gaps;

    public Hooks Hook => hook;

    public void Add(Component component) => components.Add(component);

    public void Remove(Component component)
    {
        var index = components.IndexOf(component);
        if (index < 0)
            return;
        components[index] = null;
        gaps++;
    }

    public IEnumerable<Component> Snapshot() => components.OfType<Component>().ToArray();

    /// <summary>
    /// Calls the hook of all that are active; what is added meanwhile waits for the next run. With once, those called leave the list.
    /// </summary>
    public void Run(Action<Component> call, bool once = false)
    {
        var count = components.Count;
        for (var i = 0; i < count; i++)
        {
            if (components[i] is not { IsActivated: true } component)
                continue;
            if (once)
            {
                components[i] = null;
                gaps++;
            }
            try
            {
                call(component);
            }
            catch (Exception error)
            {
                Log.Error($"{component.GetType().Name} on {component.Name}: {error}");
            }
        }
        if (gaps > 16 && gaps > components.Count / 4)
        {
            components.RemoveAll(static component => component is null);
            gaps = 0;
        }
    }
}
