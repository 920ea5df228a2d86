using System.Collections;

namespace Corvane;

/// <summary>Runs the app's routines, delays and repeats, all on the main thread and in game time.</summary>
public sealed class AsyncManager : SingleMono<AsyncManager>
{
    /// <summary>Yielded by a <see cref="SuperCoroutine"/>: its next steps run on the main thread.</summary>
    public static readonly object JumpToUnity = new();

    /// <summary>
    /// Yielded by a <see cref="SuperCoroutine"/>: its next steps run in the background, where they may touch nothing of the scene.
    /// </summary>
    public static readonly object JumpToBackground = new();

    public static readonly Wait WaitFor_OneMinute = Wait.Seconds(60);
    public static readonly Wait WaitFor_EndOfFrame = Wait.EndOfFrame;
    public static readonly Wait WaitFor_FixedUpdate = Wait.FixedStep;

    /// <summary>The next frame.</summary>
    public static readonly Wait WaitFor_Null = Wait.Seconds(0);

    public static readonly Wait WaitFor_TwoSecond = Wait.Seconds(2);
    public static readonly Wait WaitFor_Second_0_1 = Wait.Seconds(0.1f);
    public static readonly Wait WaitFor_Second_0_5 = Wait.Seconds(0.5f);
    public static readonly Wait WaitFor_Second_1 = Wait.Seconds(1);
    public static readonly Wait WaitFor_Second_15 = Wait.Seconds(15);
    public static readonly Wait WaitFor_Second_5 = Wait.Seconds(5);
    public static readonly Wait WaitFor_Second_30 = Wait.Seconds(30);

    public override bool IsNotDestroyedOnLoad => true;

    /// <summary>Starts a routine; its first step runs inside the call.</summary>
    public static SuperCoroutine? StartCoroutineEx(IEnumerator? task) =>
        task is null ? null : new SuperCoroutine(task, isRunOnMainThead: true).StartCoroutine();

    public static void StopCoroutineEx(SuperCoroutine? coroutine) => coroutine?.StopCoroutine();

    /// <summary>Follows an operation of the engine: tells each change of its progress, then its end.</summary>
    public static SuperCoroutine? StartAsyncOperation<T>(T? async, Action<T>? completeCallback, Action<float>? procressCallback = null)
        where T : class, IOperation
    {
        if (async is not null)
            return StartCoroutineEx(StartAsyncOperate(async, completeCallback, procressCallback));
        ApplicationManager.LogDebugError("StartAsyncOperation 参数异常");
        return null;
    }

    public static IEnumerator StartAsyncOperate<T>(T async, Action<T>? completeCallback, Action<float>? processCallback)
        where T : class, IOperation
    {
        for (var progress = 0f; ;)
        {
            if (async.Progress != progress)
            {
                progress = async.Progress;
                processCallback?.Invoke(progress);
            }
            if (async.IsDone)
                break;
            yield return WaitFor_Null;
        }
        completeCallback?.Invoke(async);
    }

    /// <summary>Runs the action after so many seconds; without a delay at once, and then there is no routine.</summary>
    public static SuperCoroutine? Invoke(float delayTime, Action? action)
    {
        if (delayTime > 0)
            return StartCoroutineEx(DelayDoAction(delayTime, action));
        action?.Invoke();
        return null;
    }

    public static SuperCoroutine? Invoke(Wait? instruction, Action? action)
    {
        if (instruction is not null)
            return StartCoroutineEx(DelayDoAction(instruction, action));
        action?.Invoke();
        return null;
    }

    /// <summary>Runs the action after the first time, then again and again, until it is stopped. A rate of 0 is every frame.</summary>
    public static SuperCoroutine? InvokeRepeating(float time, float repeatRate, Action? action)
    {
        if (repeatRate != 0 && repeatRate <= 0.00001f)
            throw new InvalidOperationException("Invoke repeat rate has to be larger than 0.00001F)");
        return StartCoroutineEx(DelayDoActionRepeat(time, repeatRate, action));
    }

    public static void CancelInvoke(SuperCoroutine? superCoroutine) => superCoroutine?.StopCoroutine();

    /// <summary>A delayed action as a routine for the caller to start, so that it ends with the caller.</summary>
    public static IEnumerator DelayDoAction(float delayTime, Action? action)
    {
        if (delayTime >= 0)
            yield return Wait.Seconds(delayTime);
        action?.Invoke();
    }

    public static IEnumerator DelayDoAction(Wait? instruction, Action? action)
    {
        if (instruction is not null)
            yield return instruction;
        action?.Invoke();
    }

    /// <summary>A delayed action that nothing stops.</summary>
    public static Routine? DelayDoActionAuto(float delayTime, Action? action) => S_Instance.StartRoutine(DelayDoAction(delayTime, action));

    public static Routine? DelayDoActionAuto(Wait? instruction, Action? action) =>
        S_Instance.StartRoutine(DelayDoAction(instruction, action));

    public static IEnumerator DelayDoActionRepeat(float time, float repeatRate, Action? action)
    {
        if (time > 0)
            yield return Wait.Seconds(time);
        action?.Invoke();
        for (var wait = Wait.Seconds(repeatRate); ;)
        {
            yield return wait;
            action?.Invoke();
        }
    }
}
