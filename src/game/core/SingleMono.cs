namespace Corvane;

/// <summary>A service that exists once as a component of the scene: placed there, or made on first use on an object of its own.</summary>
public abstract class SingleMono<T> : Component where T : SingleMono<T>, new()
{
    private static readonly object obj = new();
    private static T? s_Instance;

    public static T S_Instance => s_Instance.OrNull() ?? Instantiate();

    /// <summary>Whether it outlives a change of the scene.</summary>
    public virtual bool IsNotDestroyedOnLoad => false;

    /// <summary>Makes a new instance, whether there is one or not.</summary>
    public static T Instantiate() => s_Instance = new SceneObject(typeof(T).Name).Add<T>();

    /// <summary>
    /// Makes the known instance agree with the scene: exactly one is left. With isIgnoreCheck a known one is taken as it is.
    /// </summary>
    public static T? CheckInstance(bool isIgnoreCheck)
    {
        if (!ApplicationManager.mIsSingletonCreateSaftCheck || (isIgnoreCheck && s_Instance.Alive()))
            return s_Instance.OrNull();
        lock (obj)
        {
            try
            {
                var found = Scene.All<T>().ToList();
                if (found.Count == 0)
                    return Instantiate();
                s_Instance = found[^1];
                if (found.Count > 1)
                    Debug.LogError("There are " + found.Count + " " + typeof(T).FullName);
                foreach (var other in found[..^1])
                    other.DestroyNow();
            }
            catch (Exception exception)
            {
                Debug.LogError("GetInstance Exception : " + exception);
            }
        }
        return s_Instance.OrNull();
    }

    /// <summary>Forgets the instance.</summary>
    public virtual void DestroyedInstance() => s_Instance = null;

    /// <summary>The newest one counts. Overriding classes call this first.</summary>
    protected override void OnCreated()
    {
        s_Instance = (T)this;
        Object.IsKept |= IsNotDestroyedOnLoad;
    }

    protected override void OnDestroyed()
    {
        if (s_Instance == this)
            DestroyedInstance();
    }
}
