/*
 * Wraps a task in Run, which AsyncManager drives and which moves the state from Initialed through
 * Running to Complete, while StopCoroutine ends it as Break. Both ends raise the event after
 * setting the state, so a handler can tell them apart by CoroutineState.
 */
using System.Collections;

namespace Corvane;

/// <summary>A routine that is started once, with a number, a state and an event at its end.</summary>
public sealed class CoroutineEx : Wait
{
    public delegate void CompleteCoroutineExHandler(CoroutineEx coroutine);

    private static int s_CoroutineID;

    private readonly IEnumerator? mTaskCoroutine;
    private Routine? mCoroutine;

    public CoroutineEx() => CoroutineID = Interlocked.Increment(ref s_CoroutineID);

    public CoroutineEx(IEnumerator? task) : this()
    {
        // Only logged: the object is still made and has its number.
        if (task is null)
            Debug.LogError("初始化 CoroutineEx 失败，指定的参数为null");
        mTaskCoroutine = task;
    }

    /// <summary>When the routine has ended or was stopped.</summary>
    public event CompleteCoroutineExHandler? OnCompleteCoroutineExEvent;

    public CoroutineStateUsage CoroutineState { get; private set; }

    public int CoroutineID { get; }

    public CoroutineEx StartCoroutine()
    {
        if (CoroutineState != CoroutineStateUsage.Initialed)
        {
            Debug.LogError("StartCoroutine Fail,Not Initialed State");
            return this;
        }
        var routine = AsyncManager.S_Instance.StartRoutine(Run());
        // Run may already have ended inside StartRoutine and set mCoroutine to null; storing the
        // routine then would bring back a finished one.
        if (CoroutineState == CoroutineStateUsage.Running)
            mCoroutine = routine;
        return this;
    }

    public void StopCoroutine()
    {
        // Null before the start and after completion, when stopping does nothing. A stop keeps the
        // routine, so a second one gets to the error below.
        if (mCoroutine is null)
            return;
        if (CoroutineState != CoroutineStateUsage.Running)
        {
            Debug.LogError("StopCoroutine Fail,Not Running State");
            return;
        }
        mCoroutine.Stop();
        CoroutineState = CoroutineStateUsage.Break;
        OnCompleteCoroutineExEvent?.Invoke(this);
    }

    /// <summary>Steps for another routine to wait for this one.</summary>
    public IEnumerator WaitDone(bool isAutoStart)
    {
        if (CoroutineState == CoroutineStateUsage.Complete)
            yield break;
        if (CoroutineState == CoroutineStateUsage.Initialed && isAutoStart)
            StartCoroutine();
        else if (CoroutineState != CoroutineStateUsage.Running)
        {
            Debug.LogError("协程不是运行状态 无法使用这个接口");
            yield break;
        }
        // Checks once a frame and relies on Complete and Break being ordered after Running, so a
        // stop ends the wait too.
        while (CoroutineState <= CoroutineStateUsage.Running)
            yield return AsyncManager.WaitFor_Null;
    }

    private IEnumerator Run()
    {
        CoroutineState = CoroutineStateUsage.Running;
        yield return mTaskCoroutine;
        CoroutineState = CoroutineStateUsage.Complete;
        mCoroutine = null;
        OnCompleteCoroutineExEvent?.Invoke(this);
    }
}
