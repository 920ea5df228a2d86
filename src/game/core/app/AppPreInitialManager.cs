namespace Corvane;

/// <summary>A place for what would have to happen before the start; there is nothing.</summary>
public sealed class AppPreInitialManager : Single<AppPreInitialManager>
{
    public void PreInitialEntry() { }
}
