using System.Collections;

namespace Corvane;

/// <summary>
/// A running routine with a number, a state and an event at its end. Its steps may go on in the background and come back.
/// </summary>
public sealed class SuperCoroutine : IEnumerator
{
    public delegate void CompleteSuperCoroutineDelegate(SuperCoroutine superCoroutine);

    private static int s_CoroutineID;

    private readonly Lock mLocker = new();
    private readonly IEnumerator? mInnerEnumerator;
    private readonly bool mIsStartOnMainThread;
    private volatile object? mYieldReturnData;
    private volatile SuperCoroutineStateUsage mPreviousSuperCoroutineState;
    private volatile SuperCoroutineStateUsage mSuperCoroutineState;
    private Routine? mRoutine;

    public SuperCoroutine(IEnumerator? task, bool isRunOnMainThead)
    {
        mInnerEnumerator = task;
        mIsStartOnMainThread = isRunOnMainThead;
        CoroutineID = Interlocked.Increment(ref s_CoroutineID);
    }

    /// <summary>When the routine has ended or failed; not when it was stopped.</summary>
    public event CompleteSuperCoroutineDelegate? CompleteSuperCoroutineEvent;

    public int CoroutineID { get; }

    public CoroutineStateUsage CoroutineState => mSuperCoroutineState switch
    {
        SuperCoroutineStateUsage.Initialed => CoroutineStateUsage.Initialed,
        SuperCoroutineStateUsage.Break => CoroutineStateUsage.Break,
        SuperCoroutineStateUsage.Error => CoroutineStateUsage.Error,
        SuperCoroutineStateUsage.Complete => CoroutineStateUsage.Complete,
        _ => CoroutineStateUsage.Running,
    };

    /// <summary>What the runner waits for.</summary>
    public object? Current { get; private set; }

    public SuperCoroutine StartCoroutine()
    {
        mRoutine = AsyncManager.S_Instance.StartRoutine(this);
        // The first step has run already and may have ended in a stop.
        if (mSuperCoroutineState == SuperCoroutineStateUsage.Break)
            mRoutine?.Stop();
        return this;
    }

    /// <summary>No further step runs. One that has ended keeps its state.</summary>
    public void StopCoroutine()
    {
        mRoutine?.Stop();
        ChangeState(SuperCoroutineStateUsage.Break);
    }

    /// <summary>Steps for another routine to wait for this one; with isAutoStart they start it when nobody has.</summary>
    public IEnumerator WaitDone(bool isAutoStart)
    {
        if (isAutoStart && mSuperCoroutineState == SuperCoroutineStateUsage.Initialed)
            StartCoroutine();
        while (mSuperCoroutineState <= SuperCoroutineStateUsage.YieldReturn)
            yield return AsyncManager.WaitFor_Null;
    }

    /// <summary>The runner's step: goes on until there is something to wait for.</summary>
    public bool MoveNext()
    {
        if (mInnerEnumerator is null)
            return false;
        Current = null;
        while (true)
        {
            switch (mSuperCoroutineState)
            {
                case SuperCoroutineStateUsage.Initialed:
                    ChangeState(mIsStartOnMainThread ? SuperCoroutineStateUsage.ToMainThread : SuperCoroutineStateUsage.ToBackgroundThread);
                    break;
                case SuperCoroutineStateUsage.ToMainThread:
                    StepInner();
                    if (mSuperCoroutineState == SuperCoroutineStateUsage.Break)
                        return false;
                    break;
                case SuperCoroutineStateUsage.ToBackgroundThread:
                    ChangeState(SuperCoroutineStateUsage.BackgroundRuning);
                    ThreadPool.QueueUserWorkItem(static routine => routine.StepInner(), this, preferLocal: false);
                    break;
                case SuperCoroutineStateUsage.BackgroundRuning:
                    return true;
                case SuperCoroutineStateUsage.YieldReturn when mYieldReturnData == AsyncManager.JumpToUnity:
                    ChangeState(SuperCoroutineStateUsage.ToMainThread);
                    break;
                case SuperCoroutineStateUsage.YieldReturn when mYieldReturnData == AsyncManager.JumpToBackground:
                    ChangeState(SuperCoroutineStateUsage.ToBackgroundThread);
                    break;
                case SuperCoroutineStateUsage.YieldReturn:
                    Current = mYieldReturnData;
                    // After the wait it goes on where it was.
                    mYieldReturnData = mPreviousSuperCoroutineState == SuperCoroutineStateUsage.ToMainThread
                        ? AsyncManager.JumpToUnity
                        : AsyncManager.JumpToBackground;
                    return true;
                default:
                    CompleteSuperCoroutineEvent?.Invoke(this);
                    return false;
            }
        }
    }

    public void Reset() => throw new NotSupportedException();

    /// <summary>One step of the routine itself, on the main thread or in the background.</summary>
    private void StepInner()
    {
        try
        {
            if (!mInnerEnumerator!.MoveNext())
            {
                ChangeState(SuperCoroutineStateUsage.Complete);
                return;
            }
            mYieldReturnData = mInnerEnumerator.Current;
            ChangeState(SuperCoroutineStateUsage.YieldReturn);
        }
        catch (Exception exception)
        {
            ApplicationManager.LogCaught(exception, "Exception On MoveNext Error=" + exception);
            ChangeState(SuperCoroutineStateUsage.Error);
        }
    }

    private void ChangeState(SuperCoroutineStateUsage state)
    {
        lock (mLocker)
        {
            if (state == mSuperCoroutineState || mSuperCoroutineState > SuperCoroutineStateUsage.YieldReturn)
                return;
            mPreviousSuperCoroutineState = mSuperCoroutineState;
            mSuperCoroutineState = state;
        }
    }
}
