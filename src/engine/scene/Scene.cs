namespace Engine;

/// <summary>The one scene: its roots, and the lists by which the frame hooks run.</summary>
public static class Scene
{
    private static readonly List<SceneObject> AllRoots = [];
    private static readonly List<EngineObject> Dying = [];
    private static readonly HookList Starts = new(Hooks.Start), FixedSteps = new(Hooks.FixedStep), Frames = new(Hooks.Frame),
        LateFrames = new(Hooks.LateFrame), Focuses = new(Hooks.Focus), Quits = new(Hooks.Quit);
    private static readonly HookList[] Lists = [Starts, FixedSteps, Frames, LateFrames, Focuses, Quits];

    /// <summary>The objects without a parent, in order of creation.</summary>
    public static IReadOnlyList<SceneObject> Roots => AllRoots;

    /// <summary>The first active object of this name anywhere in the scene.</summary>
    public static SceneObject? Find(string name)
    {
        foreach (var root in AllRoots)
            if (FindActive(root, name) is { } found)
                return found;
        return null;
    }

    /// <summary>All components of the class, on inactive objects too.</summary>
    public static IEnumerable<T> All<T>() where T : Component =>
        AllRoots.ToArray().SelectMany(static root => root.Below<T>());

    /// <summary>Brings a copy of a template into the scene, in place of what is there and not kept, or beside it.</summary>
    public static void Change(SceneObject template, LoadSceneMode mode)
    {
        if (mode == LoadSceneMode.Single)
            foreach (var root in AllRoots)
                if (!root.IsKept)
                    root.Destroy();
        template.Clone();
    }

    /// <summary>Destroys everything at once; tests and the end of the program use it.</summary>
    public static void Clear()
    {
        foreach (var root in AllRoots.ToArray())
            root.DestroyNow();
        Dying.Clear();
    }

    internal static void AddRoot(SceneObject root)
    {
        if (!root.IsTemplate)
            AllRoots.Add(root);
    }

    internal static void RemoveRoot(SceneObject root) => AllRoots.Remove(root);

    internal static void DestroyAtFrameEnd(EngineObject thing) => Dying.Add(thing);

    internal static void DestroyDying()
    {
        // What a hook destroys meanwhile joins the same round.
        for (var i = 0; i < Dying.Count; i++)
            Dying[i].DestroyNow();
        Dying.Clear();
    }

    internal static void Enlist(Component component)
    {
        var hooks = HooksOf.Type(component.GetType());
        foreach (var list in Lists)
            if (hooks.HasFlag(list.Hook))
                list.Add(component);
    }

    internal static void Dismiss(Component component)
    {
        if (!component.IsCreated)
            return;
        var hooks = HooksOf.Type(component.GetType());
        foreach (var list in Lists)
            if (hooks.HasFlag(list.Hook))
                list.Remove(component);
    }

    internal static void RunStarts() => Starts.Run(static component => component.Start(), once: true);
    internal static void RunFixedSteps() => FixedSteps.Run(static component => component.RunFixedStep());
    internal static void RunFrames() => Frames.Run(static component => component.RunFrame());
    internal static void RunLateFrames() => LateFrames.Run(static component => component.RunLateFrame());

    internal static void RunFocus(bool gained)
    {
        foreach (var component in Focuses.Snapshot())
            component.RunFocus(gained);
    }

    internal static void RunQuit()
    {
        foreach (var component in Quits.Snapshot())
            component.RunQuit();
    }

    private static SceneObject? FindActive(SceneObject at, string name)
    {
        if (!at.Active)
            return null;
        if (at.Name == name)
            return at;
        foreach (var child in at.Children)
            if (FindActive(child, name) is { } found)
                return found;
        return null;
    }
}
