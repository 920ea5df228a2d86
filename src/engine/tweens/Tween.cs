using System.Numerics;

namespace Engine;

/// <summary>Leads a value from where it is to an end in some time. It starts by itself, and moves from the next frame on.</summary>
public class Tween
{
    /// <summary>What adding up frames may lose in seconds.</summary>
    private const double Rounding = 0.0001;

    private static readonly List<Tween> All = [];

    private readonly EngineObject? target;
    private readonly Action? begin;
    private readonly Action<double>? move;
    private readonly int madeIn = Clock.Frame;
    private Ease ease;
    private Curve? curve;
    private double delay, elapsed;
    private int times = 1;
    private bool inFixedSteps, isPaused, isDead;
    private Action? started, stepped, done;

    private protected Tween() => All.Add(this);

    private Tween(EngineObject? target, double seconds, Action begin, Action<double> move) : this()
    {
        this.target = target;
        Length = seconds;
        this.begin = begin;
        this.move = move;
    }

    /// <summary>Whether it is on its way or waits to start; a finished, killed or paused one is not.</summary>
    public bool IsPlaying => !IsOver && !isPaused;

    /// <summary>Whether it came to its end.</summary>
    public bool IsDone { get; private set; }

    /// <summary>The sequence that leads it.</summary>
    internal Sequence? Owner { get; set; }

    /// <summary>Seconds of all runs, the wait before them included.</summary>
    internal double FullLength => times < 0 ? double.PositiveInfinity : delay + Length * times;

    /// <summary>Whether what it moves was destroyed.</summary>
    internal virtual bool IsTargetGone => target is not null && !target.Alive();

    /// <summary>Seconds of one run.</summary>
    private protected virtual double Length { get; }

    /// <summary>Seconds since the wait was over; negative before.</summary>
    private protected double Elapsed => elapsed - delay;

    private protected bool HasBegun { get; private set; }

    private bool IsOver => IsDone || isDead;

    /// <summary>The target's death ends the tween silently; without one it runs by itself.</summary>
    public static Tween To(EngineObject? target, Func<double> get, Action<double> set, double end, float seconds) =>
        Lead(target, get, set, end, seconds, static (from, to, share) => from + (to - from) * share);

    public static Tween To(EngineObject? target, Func<Vector2> get, Action<Vector2> set, Vector2 end, float seconds) =>
        Lead(target, get, set, end, seconds, static (from, to, share) => from + (to - from) * (float)share);

    public static Tween To(EngineObject? target, Func<Color> get, Action<Color> set, Color end, float seconds) =>
        Lead(target, get, set, end, seconds, static (from, to, share) => Color.Lerp(from, to, (float)share));

    /// <summary>Kills all tweens that move anything of this object.</summary>
    public static void KillAll(SceneObject on) => Of(on).ForEach(static tween => tween.Kill());

    public static void CompleteAll(SceneObject on) => Of(on).ForEach(static tween => tween.Complete());

    public Tween By(Ease ease)
    {
        this.ease = ease;
        return this;
    }

    public Tween By(Curve curve)
    {
        this.curve = curve;
        return this;
    }

    /// <summary>Waits first; the start value is read when the wait is over.</summary>
    public Tween After(float seconds)
    {
        delay = seconds;
        return this;
    }

    /// <summary>Runs so often, each time from the start value; -1 is for ever.</summary>
    public Tween Times(int count)
    {
        times = count;
        return this;
    }

    /// <summary>Moves in steps no longer than the fixed ones, however long a frame takes.</summary>
    public Tween InFixedSteps()
    {
        inFixedSteps = true;
        return this;
    }

    /// <summary>Called when the wait is over.</summary>
    public Tween OnStart(Action act)
    {
        started += act;
        return this;
    }

    /// <summary>Called each time the value was set.</summary>
    public Tween OnStep(Action act)
    {
        stepped += act;
        return this;
    }

    public Tween OnDone(Action act)
    {
        done += act;
        return this;
    }

    public void Pause() => isPaused = true;

    public void Resume() => isPaused = false;

    /// <summary>Stops where it is and calls nothing.</summary>
    public virtual void Kill() => isDead |= !IsDone;

    /// <summary>Jumps to the end; OnDone runs.</summary>
    public void Complete()
    {
        if (IsOver || LostTarget())
            return;
        Begin();
        Finish();
    }

    /// <summary>Forgets all tweens, for a new loop.</summary>
    internal static void Reset() => All.Clear();

    internal static void Advance(float seconds, bool inFixedSteps)
    {
        // Those that start meanwhile move from the next frame on.
        var count = All.Count;
        for (var i = 0; i < count; i++)
        {
            var tween = All[i];
            if (tween.Owner is null && tween.inFixedSteps == inFixedSteps)
                tween.Step(tween.madeIn == Clock.Frame && !inFixedSteps ? 0 : seconds);
        }
        All.RemoveAll(static tween => tween.Owner?.IsOver ?? tween.IsOver);
    }

    /// <summary>A tween of any kind of value, given what lies between two of them.</summary>
    internal static Tween Lead<T>(EngineObject? target, Func<T> get, Action<T> set, T end, float seconds, Func<T, T, double, T> between)
    {
        var start = end;
        // The end is set as it was given: counted amounts must not be off by a rounding.
        return new Tween(target, seconds, () => start = get(), share => set(share == 1 ? end : between(start, end, share)));
    }

    /// <summary>Goes on by some seconds. An error in what it calls is logged and ends it.</summary>
    internal void Step(double seconds)
    {
        if (!IsPlaying || LostTarget())
            return;
        elapsed += seconds;
        if (Elapsed < -Rounding)
            return;
        try
        {
            Begin();
            if (IsOver)
                return;
            if (times >= 0 && Elapsed >= Length * times - Rounding)
            {
                Finish();
                return;
            }
            Move(Length > 0 ? Math.Max(0, Elapsed) % Length : 0);
            stepped?.Invoke();
        }
        catch (Exception error)
        {
            Log.Error($"A tween of {target?.Name ?? "nothing"} ends: {error}");
            isDead = true;
        }
    }

    /// <summary>Starts once more, from the same start value.</summary>
    internal void Rewind()
    {
        elapsed = 0;
        IsDone = false;
    }

    /// <summary>Puts everything where it belongs so many seconds after the start of a run.</summary>
    private protected virtual void Move(double time)
    {
        var share = Length > 0 ? time / Length : 1;
        move!(curve?.At((float)share) ?? ease.At(share));
    }

    private void Begin()
    {
        if (HasBegun)
            return;
        HasBegun = true;
        begin?.Invoke();
        started?.Invoke();
    }

    private void Finish()
    {
        Move(Length);
        IsDone = true;
        stepped?.Invoke();
        done?.Invoke();
    }

    private bool LostTarget() => isDead |= IsTargetGone;

    private static List<Tween> Of(SceneObject on) =>
        All.FindAll(tween => !tween.IsOver && (tween.target == on || (tween.target as Component)?.Object == on));
}
