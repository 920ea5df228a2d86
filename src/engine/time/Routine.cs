using System.Collections;

namespace Engine;

/// <summary>
/// A method that runs in steps. It yields a <see cref="Wait"/>, another routine, or steps of its own to run first;
/// null and anything unknown wait for the next frame.
/// </summary>
public sealed class Routine
{
    private readonly Stack<IEnumerator> steps = new();
    private readonly Component owner;
    private Routine? awaited;
    private float due;
    private int frame;

    internal Routine(IEnumerator steps, Component owner)
    {
        this.steps.Push(steps);
        this.owner = owner;
    }

    /// <summary>Whether it has steps left and was not stopped.</summary>
    public bool IsRunning { get; private set; } = true;

    internal Moment Moment { get; private set; }

    internal bool IsDue => awaited is not { IsRunning: true } && due <= Clock.Time && frame < Clock.Frame;

    /// <summary>Ends it; no further step runs.</summary>
    public void Stop()
    {
        if (!IsRunning)
            return;
        IsRunning = false;
        owner.Forget(this);
    }

    internal void Begin()
    {
        Step();
        if (IsRunning)
            Routines.Add(this);
    }

    internal void Step()
    {
        try
        {
            while (IsRunning)
            {
                if (!steps.Peek().MoveNext())
                {
                    steps.Pop();
                    if (steps.Count > 0)
                        continue;
                    Stop();
                    return;
                }
                if (!IsRunning)
                    return;
                if (steps.Peek().Current is IEnumerator inner)
                {
                    steps.Push(inner);
                    continue;
                }
                WaitFor(steps.Peek().Current);
                return;
            }
        }
        catch (Exception error)
        {
            Log.Error($"A routine of {owner.GetType().Name} ends: {error}");
            Stop();
        }
    }

    private void WaitFor(object? yielded)
    {
        awaited = yielded as Routine;
        Moment = (yielded as Wait)?.Moment ?? Moment.Frame;
        frame = Moment == Moment.Frame ? Clock.Frame : -1;
        due = yielded is Wait { Length: > 0 } wait ? Clock.Time + wait.Length : 0;
    }
}
