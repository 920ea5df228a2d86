namespace Corvane;

/// <summary>A service that exists once, made on first use from any thread.</summary>
public abstract class Single<T> where T : Single<T>, new()
{
    private static readonly object obj = new();
    private static volatile T? s_Instance;

    public static T S_Instance => s_Instance ?? Create();

    /// <summary>Sets the new instance up. It is in place already, so what is called here may ask for it.</summary>
    protected virtual void InitialSingleton() { }

    /// <summary>Forgets the instance; the next use makes another.</summary>
    public virtual void DisposeInstance() => s_Instance = null;

    private static T Create()
    {
        lock (obj)
        {
            if (s_Instance is { } made)
                return made;
            var instance = new T();
            s_Instance = instance;
            try
            {
                instance.InitialSingleton();
            }
            catch
            {
                s_Instance = null;
                throw;
            }
            return instance;
        }
    }
}
