namespace Engine;

/// <summary>A named node of the scene with one layout rectangle, any components and any children.</summary>
public sealed class SceneObject : EngineObject
{
    private readonly List<SceneObject> children = [];
    private readonly List<Component> components = [];
    private bool active = true;

    /// <summary>Makes an object below the parent; without one it is a root of the scene.</summary>
    public SceneObject(string name, SceneObject? parent = null) : this(name, parent, false) { }

    internal SceneObject(string name, SceneObject? parent, bool template)
    {
        Name = name;
        IsTemplate = template || parent is { IsTemplate: true };
        Rect = new LayoutRect { Object = this, IsCreated = true };
        if (parent is null)
            Scene.AddRoot(this);
        else
            Attach(parent, parent.children.Count);
    }

    /// <summary>Templates stand outside the scene: nothing of them is drawn, and no hook runs on them.</summary>
    public bool IsTemplate { get; private set; }

    /// <summary>Its own flag, whatever its parents are.</summary>
    public bool Active
    {
        get => active;
        set
        {
            if (active == value)
                return;
            active = value;
            IsTouched = true;
            Parent?.Touch();
            Layout.Changed(Rect);
            RefreshActivation();
        }
    }

    /// <summary>Whether it and all its parents are active.</summary>
    public bool ActiveInScene
    {
        get
        {
            for (var at = this; at is not null; at = at.Parent)
                if (!at.active)
                    return false;
            return true;
        }
    }

    /// <summary>As a root it outlives a change of the scene.</summary>
    public bool IsKept { get; set; }

    public LayoutRect Rect { get; }

    public SceneObject? Parent { get; private set; }

    /// <summary>In drawing order, inactive ones too.</summary>
    public IReadOnlyList<SceneObject> Children => children;

    /// <summary>All of them in the order they were added, without the layout rectangle.</summary>
    public IReadOnlyList<Component> Components => components;

    /// <summary>Its place among its siblings; it is taken out, then put in, and beyond the end is last.</summary>
    public int SiblingIndex
    {
        get => Parent?.children.IndexOf(this) ?? 0;
        set
        {
            if (Parent is null || SiblingIndex == value)
                return;
            Parent.children.Remove(this);
            Parent.children.Insert(Math.Clamp(value, 0, Parent.children.Count), this);
            Parent.Touch();
            Layout.Changed(Rect);
        }
    }

    /// <summary>Whether it is drawn and touched before all else, out of its place in the tree.</summary>
    internal bool IsOnTop { get; set; }

    /// <summary>Whether anything below, or this itself, must be drawn anew.</summary>
    internal bool IsTouched { get; set; } = true;

    /// <summary>Whether this itself is among what must be drawn anew.</summary>
    internal bool IsChanged { get; set; } = true;

    internal Recording Drawn { get; } = new();

    /// <summary>
    /// Moves it to the end of the parent's children; keepPlace keeps where it stands on the screen, else the local values stay.
    /// </summary>
    public void SetParent(SceneObject? parent, bool keepPlace = false)
    {
        if (parent == Parent)
            return;
        if (parent?.IsWithin(this) == true)
            throw new ArgumentException($"{Name} can't stand below itself");
        var place = keepPlace ? Rect.WorldPosition : default;
        Detach();
        if (parent is null)
            Scene.AddRoot(this);
        else
            Attach(parent, parent.children.Count);
        if (keepPlace)
            Rect.WorldPosition = place;
        RefreshActivation();
    }

    /// <summary>A copy with all below it. References inside the source point inside the copy.</summary>
    public SceneObject Clone(SceneObject? parent = null, bool keepPlace = false) => Cloner.Clone(this, parent, keepPlace);

    /// <summary>Adds a component and runs its creation hook.</summary>
    public T Add<T>() where T : Component, new() => (T)Adopt(new T());

    /// <summary>Adds a component of a class known only when running.</summary>
    public Component Add(Type type) => Adopt((Component)Activator.CreateInstance(type)!);

    /// <summary>The first component of this class or a derived one, or of this interface.</summary>
    public T? Get<T>() where T : class
    {
        if (Rect is T rect)
            return rect;
        foreach (var component in components)
            if (component is T found)
                return found;
        return null;
    }

    /// <summary>The component, added when it is missing.</summary>
    public T GetOrAdd<T>() where T : Component, new() => Get<T>() ?? Add<T>();

    /// <summary>The first component of exactly this class.</summary>
    public Component? GetExactly(Type type) => components.Find(component => component.GetType() == type);

    /// <summary>Whether it is this object or stands somewhere below it.</summary>
    public bool IsWithin(SceneObject outer)
    {
        for (var at = this; at is not null; at = at.Parent)
            if (at == outer)
                return true;
        return false;
    }

    /// <summary>The nearest component of the class: on this object first, then upward.</summary>
    public T? Above<T>() where T : class
    {
        for (var at = this; at is not null; at = at.Parent)
            if (at.Get<T>() is { } found)
                return found;
        return null;
    }

    /// <summary>All components of the class, on this object first, then below in tree order.</summary>
    public IEnumerable<T> Below<T>(bool withInactive = true) where T : class
    {
        if (!withInactive && !active)
            yield break;
        if (Rect is T rect)
            yield return rect;
        foreach (var component in components.ToArray())
            if (component is T found)
                yield return found;
        foreach (var child in children.ToArray())
            foreach (var found in child.Below<T>(withInactive))
                yield return found;
    }

    /// <summary>The object at "a/b/c" below this one, inactive ones too; the first of a name wins, and an empty path is this.</summary>
    public SceneObject? Find(string path)
    {
        var at = this;
        if (path.Length == 0)
            return at;
        foreach (var name in path.Split('/'))
        {
            at = at.children.Find(child => child.Name == name);
            if (at is null)
                return null;
        }
        return at;
    }

    /// <summary>The first object of the name anywhere below, in tree order.</summary>
    public SceneObject? FindBelow(string name)
    {
        foreach (var child in children)
        {
            var found = child.Name == name ? child : child.FindBelow(name);
            if (found is not null)
                return found;
        }
        return null;
    }

    public override string ToString() => Parent is null ? Name : $"{Parent}/{Name}";

    /// <summary>Says that this looks different, so that it and what it stands in are drawn anew.</summary>
    internal void Touch()
    {
        IsChanged = true;
        TouchUpward();
    }

    /// <summary>Says that this stands elsewhere: what it stands in is drawn anew, itself not.</summary>
    internal void TouchPlace() => (Parent ?? this).TouchUpward();

    /// <summary>Says that only parts of this look different; it tells the <see cref="Damage"/> which when it is drawn.</summary>
    internal void TouchParts() => TouchUpward();

    internal Component Adopt(Component component, bool create = true)
    {
        component.Object = this;
        components.Add(component);
        Rect.Notice(component, there: true);
        Touch();
        Layout.Changed(Rect);
        if (create && !IsTemplate)
        {
            component.Create();
            component.RefreshActivation();
        }
        return component;
    }

    internal void Remove(Component component)
    {
        components.Remove(component);
        Rect.Notice(component, there: false);
        Touch();
        Layout.Changed(Rect);
    }

    internal void RefreshActivation()
    {
        if (IsTemplate)
            return;
        foreach (var component in components.ToArray())
            component.RefreshActivation();
        foreach (var child in children.ToArray())
            child.RefreshActivation();
    }

    internal void CreateAll()
    {
        foreach (var component in components.ToArray())
            component.Create();
        foreach (var child in children.ToArray())
            child.CreateAll();
    }

    /// <summary>What is hidden is drawn when it shows again.</summary>
    private void TouchUpward()
    {
        for (var at = this; at is { IsTouched: false }; at = at.Parent)
        {
            at.IsTouched = true;
            if (!at.active)
                return;
        }
    }

    private void Attach(SceneObject parent, int index)
    {
        Parent = parent;
        parent.children.Insert(index, this);
        parent.Touch();
        Layout.Changed(Rect);
    }

    private void Detach()
    {
        if (Parent is null)
        {
            Scene.RemoveRoot(this);
            return;
        }
        Layout.Changed(Rect);
        Parent.children.Remove(this);
        Parent.Touch();
        Parent = null;
    }

    /// <summary>Everything below hears of its end before anything is taken apart.</summary>
    private protected override void BeforeDestroyed()
    {
        if (IsTemplate)
            return;
        active = false;
        RefreshActivation();
    }

    protected override void Release()
    {
        foreach (var component in components.ToArray())
            component.DestroyNow();
        foreach (var child in children.ToArray())
            child.DestroyNow();
        Detach();
        Rect.DestroyNow();
        Drawn.Picture = null;
    }
}
