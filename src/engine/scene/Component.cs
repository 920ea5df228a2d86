using System.Collections;

namespace Engine;

/// <summary>A piece of behaviour on a scene object. The hooks run in the frame order of <see cref="GameLoop"/>.</summary>
public abstract class Component : EngineObject
{
    private bool enabled = true;
    private List<Routine>? routines;
    private bool isStarted;

    internal bool IsCreated;
    internal bool IsActivated;

    /// <summary>The object this sits on; it lives and dies with it.</summary>
    public SceneObject Object { get; internal set; } = null!;

    /// <summary>The object's layout rectangle.</summary>
    public LayoutRect Rect => Object.Rect;

    public override string Name { get => Object.Name; set => Object.Name = value; }

    /// <summary>Switched off it gets no per-frame hooks, draws nothing and takes no touches.</summary>
    [Stored]
    public bool Enabled
    {
        get => enabled;
        set
        {
            if (enabled == value)
                return;
            enabled = value;
            if (Object is null)
                return;
            Object.Touch();
            Layout.Changed(Object.Rect);
            RefreshActivation();
        }
    }

    /// <summary>Whether this is enabled on an object that is active in the scene.</summary>
    public bool IsActive => enabled && IsInScene;

    private bool IsInScene => Object is { IsTemplate: false, ActiveInScene: true } && this.Alive();

    /// <summary>Once, inside the call that makes it; for a clone after the whole copy stands at its place.</summary>
    protected virtual void OnCreated() { }

    /// <summary>Each time it becomes enabled and active in the scene.</summary>
    protected virtual void OnActivated() { }

    /// <summary>Once, before its first frame hook.</summary>
    protected virtual void OnStart() { }

    /// <summary>Every 0.02 seconds of game time.</summary>
    protected virtual void OnFixedStep() { }

    /// <summary>Every frame, in order of creation.</summary>
    protected virtual void OnFrame() { }

    /// <summary>Every frame, after all frame hooks, routines and tweens.</summary>
    protected virtual void OnLateFrame() { }

    /// <summary>Each time it stops being enabled and active, and before it is destroyed.</summary>
    protected virtual void OnDeactivated() { }

    /// <summary>Once, when it is destroyed.</summary>
    protected virtual void OnDestroyed() { }

    /// <summary>When the program goes to the background or comes back.</summary>
    protected virtual void OnFocus(bool gained) { }

    /// <summary>When the program ends.</summary>
    protected virtual void OnQuit() { }

    /// <summary>
    /// Runs the first step at once and the others frame by frame, as long as the object is active; on an inactive one none starts.
    /// </summary>
    public Routine? StartRoutine(IEnumerator steps)
    {
        if (!IsInScene)
        {
            Log.Warning($"{GetType().Name} on {Name} is not active, so its routine does not start");
            return null;
        }
        var routine = new Routine(steps, this);
        (routines ??= []).Add(routine);
        routine.Begin();
        return routine;
    }

    /// <summary>Ends all routines that this component started.</summary>
    public void StopRoutines()
    {
        if (routines is null)
            return;
        foreach (var routine in routines.ToArray())
            routine.Stop();
    }

    internal void Forget(Routine routine) => routines?.Remove(routine);

    internal void Create()
    {
        if (IsCreated || IsDestroyed)
            return;
        IsCreated = true;
        Scene.Enlist(this);
        Guard(OnCreated, nameof(OnCreated));
    }

    internal void RefreshActivation()
    {
        if (routines is { Count: > 0 } && !IsInScene)
            StopRoutines();
        if (!IsCreated || IsActivated == IsActive)
            return;
        IsActivated = !IsActivated;
        if (IsActivated)
            Guard(OnActivated, nameof(OnActivated));
        else
            Guard(OnDeactivated, nameof(OnDeactivated));
    }

    /// <summary>The first call counts: the start step makes it, or the first frame hook of what became active later in the frame.</summary>
    internal void Start()
    {
        if (isStarted)
            return;
        isStarted = true;
        Guard(OnStart, nameof(OnStart));
    }

    internal void RunFixedStep()
    {
        Start();
        OnFixedStep();
    }

    internal void RunFrame()
    {
        Start();
        OnFrame();
    }

    internal void RunLateFrame()
    {
        Start();
        OnLateFrame();
    }

    internal void RunFocus(bool gained) => Guard(() => OnFocus(gained), nameof(OnFocus));
    internal void RunQuit() => Guard(OnQuit, nameof(OnQuit));

    private protected override void BeforeDestroyed()
    {
        if (!IsCreated)
            return;
        if (IsActivated)
        {
            IsActivated = false;
            Guard(OnDeactivated, nameof(OnDeactivated));
        }
        Guard(OnDestroyed, nameof(OnDestroyed));
    }

    protected override void Release()
    {
        StopRoutines();
        Scene.Dismiss(this);
        Object.Remove(this);
    }

    /// <summary>An error in one hook is logged and ends only that hook.</summary>
    private void Guard(Action hook, string name)
    {
        try
        {
            hook();
        }
        catch (Exception error)
        {
            Log.Error($"{GetType().Name}.{name} on {Name}: {error}");
        }
    }
}
