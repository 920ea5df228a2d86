/*
 * Checks the coroutines of AsyncManager, SuperCoroutine and CoroutineEx: when steps run, on which
 * thread, how routines end and how others wait for them. Tests advance time with Frames, a
 * thirtieth of a second each, and Note puts the frame number before each line, so the expected
 * lists fix both order and timing. A delay ends on the first frame at or after its time: 0.09
 * seconds are 2.7 frames and so take three.
 */
using System.Collections;
using Engine.Tests;

namespace Game.Tests.Core;

public class RoutineTests : World
{
    private readonly List<string> mLines = [];

    [Fact]
    public void A_routine_waits_as_its_yields_say()
    {
        var routine = AsyncManager.StartCoroutineEx(Steps())!;
        // The first step has already run inside the start call, so this handler comes too late for
        // it but in time for the end.
        routine.CompleteSuperCoroutineEvent += done => Note($"complete {done.CoroutineState}");

        Assert.Equal(["0 begun"], mLines);
        Frames(10);
        Assert.Equal(
        [
            "0 begun",
            "1 next frame",
            "4 three frames later",
            "4 inner",
            "5 inner ends",
            "5 outer",
            "5 complete Complete",
        ], mLines);
        // Stopping a finished routine must not turn Complete into Break.
        routine.StopCoroutine();
        Assert.Equal(CoroutineStateUsage.Complete, routine.CoroutineState);

        IEnumerator Steps()
        {
            Note("begun");
            yield return null;
            Note("next frame");
            yield return Wait.Seconds(0.09f);
            Note("three frames later");
            // The inner routine begins in the frame that yields it, and the outer one goes on in
            // the frame in which the inner one ends.
            yield return Inner();
            Note("outer");
        }

        IEnumerator Inner()
        {
            Note("inner");
            yield return AsyncManager.WaitFor_Null;
            Note("inner ends");
        }
    }

    [Fact]
    public void Steps_go_to_the_background_and_come_back()
    {
        var main = Environment.CurrentManagedThreadId;
        var threads = new List<bool>();
        var routine = AsyncManager.StartCoroutineEx(Steps())!;

        // The background steps run on real threads, so frames are pumped until the routine is
        // complete, for ten seconds at most.
        Assert.True(SpinWait.SpinUntil(() =>
        {
            Frames();
            return routine.CoroutineState == CoroutineStateUsage.Complete;
        }, 10_000));
        // A plain null yielded in the background stays there; only JumpToUnity leads back to the
        // main thread.
        Assert.Equal([true, false, false, true], threads);

        IEnumerator Steps()
        {
            Note();
            yield return AsyncManager.JumpToBackground;
            Note();
            yield return null;
            Note();
            yield return AsyncManager.JumpToUnity;
            Note();
        }

        void Note() => threads.Add(Environment.CurrentManagedThreadId == main);
    }

    [Fact]
    public void A_stopped_routine_takes_no_further_step_and_a_failed_one_ends()
    {
        var completed = 0;
        // Set to null first because the second routine's action refers to its own variable.
        SuperCoroutine stopped = null!, stopsItself = null!;
        stopped = new SuperCoroutine(Count(null), true);
        stopsItself = new SuperCoroutine(Count(() => stopsItself.StopCoroutine()), true);
        var failing = new SuperCoroutine(Count(static () => throw new InvalidOperationException("broken")), true);
        foreach (var routine in new[] { stopped, stopsItself, failing })
        {
            routine.CompleteSuperCoroutineEvent += _ => completed++;
            routine.StartCoroutine();
        }
        Frames();
        stopped.StopCoroutine();
        Frames(5);

        Assert.Equal(CoroutineStateUsage.Break, stopped.CoroutineState);
        Assert.Equal(CoroutineStateUsage.Break, stopsItself.CoroutineState);
        Assert.Equal(CoroutineStateUsage.Error, failing.CoroutineState);
        Assert.Equal(1, completed);
        // The stopped routine makes two steps, one at the start and one in the next frame; the
        // other two end within their first.
        Assert.Equal(4, mLines.Count);
        Assert.Contains("broken", Assert.Single(Errors));

        IEnumerator Count(Action? act)
        {
            while (true)
            {
                Note("step");
                act?.Invoke();
                yield return null;
            }
        }
    }

    [Fact]
    public void Delays_and_repeats_run_on_time()
    {
        // Without a delay the action runs inside the call, and there is no routine to return.
        Assert.Null(AsyncManager.Invoke(0, () => Note("at once")));
        Assert.Equal(CoroutineStateUsage.Running, AsyncManager.Invoke(0.09f, () => Note("later"))!.CoroutineState);
        // The pause of 1.5 frames is counted from the last run and rounded up each time, which
        // gives frames 0, 2 and 4 rather than 0, 2 and 3.
        var repeating = AsyncManager.InvokeRepeating(0, 0.05f, () => Note("again"));
        var everyFrame = 0;
        AsyncManager.InvokeRepeating(0.05f, 0, () => everyFrame++);
        Assert.Throws<InvalidOperationException>(static () => AsyncManager.InvokeRepeating(1, -1, null));

        Frames(4);
        AsyncManager.CancelInvoke(repeating);
        Frames(4);

        Assert.Equal(["0 at once", "0 again", "2 again", "3 later", "4 again"], mLines);
        // It starts on frame 2 and runs on each frame up to 8, which makes seven.
        Assert.Equal(7, everyFrame);
    }

    [Fact]
    public void An_operation_tells_its_progress_and_its_end()
    {
        var operation = new Operation();
        AsyncManager.StartAsyncOperation(operation, done => Note($"done {done.Progress}"), progress => Note($"{progress}"));
        Frames();
        operation.Progress = 0.5f;
        Frames(2);
        operation.Progress = 1;
        operation.IsDone = true;
        Frames(2);

        // Progress is told only when it has changed: nothing for the zero on frame 1 or the
        // repeated 0.5 on frame 3. The last progress comes before the end.
        Assert.Equal(["2 0.5", "4 1", "4 done 1"], mLines);
        Assert.Null(AsyncManager.StartAsyncOperation<Operation>(null, null));
        Assert.Equal("StartAsyncOperation 参数异常", Assert.Single(Errors));
    }

    [Fact]
    public void Others_can_wait_for_a_routine()
    {
        // Neither routine is started here. Waiting with WaitDone(true) starts them, so the 0.19
        // seconds of the second, six frames, count from frame 3.
        var late = new SuperCoroutine(AsyncManager.DelayDoAction(0.09f, () => Note("late")), true);
        var once = new CoroutineEx(AsyncManager.DelayDoAction(0.19f, () => Note("once")));
        once.OnCompleteCoroutineExEvent += done => Note($"{done.CoroutineState}");
        AsyncManager.StartCoroutineEx(Wait());
        Frames(20);

        // The two kinds differ: who waits for a SuperCoroutine goes on in the same frame, who
        // waits for a CoroutineEx one frame later.
        Assert.Equal(["3 late", "3 late is done", "9 once", "9 Complete", "10 once is done"], mLines);
        // A finished routine can't be started again; the call logs an error and its action doesn't
        // run twice.
        once.StartCoroutine();
        Assert.Equal("StartCoroutine Fail,Not Initialed State", Assert.Single(Errors));

        IEnumerator Wait()
        {
            yield return late.WaitDone(true);
            Note("late is done");
            yield return once.WaitDone(true);
            Note("once is done");
        }
    }

    private void Note(string line) => mLines.Add($"{Clock.Frame} {line}");

    private sealed class Operation : IOperation
    {
        public float Progress { get; set; }
        public bool IsDone { get; set; }
    }
}
