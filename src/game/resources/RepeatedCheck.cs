namespace Corvane.ResourcesEx;

/// <summary>
/// An action that the app repeats from its first use on. It ends with the scheduler that runs it, and begins again with the next one.
/// </summary>
internal sealed class RepeatedCheck(float firstDelay, float interval, Action check)
{
    private AsyncManager? mScheduler;

    public bool IsRunning => Engine.Life.Alive(mScheduler);

    public void Start()
    {
        if (IsRunning)
            return;
        mScheduler = AsyncManager.S_Instance;
        AsyncManager.InvokeRepeating(firstDelay, interval, check);
    }
}
