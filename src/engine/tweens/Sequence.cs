namespace Engine;

/// <summary>
/// Tweens one after another or side by side. It is done after its last member; one that was killed is passed over.
/// When all that it moves is destroyed it ends silently.
/// </summary>
public sealed class Sequence : Tween
{
    private readonly List<(Tween Tween, double Start)> members = [];
    private double lastStart, rest, last;

    internal override bool IsTargetGone => members.Count > 0 && members.TrueForAll(static member => member.Tween.IsTargetGone);

    private protected override double Length =>
        Math.Max(rest, members.Select(static member => member.Start + member.Tween.FullLength).DefaultIfEmpty().Max());

    /// <summary>Starts when all before it are done.</summary>
    public Sequence Then(Tween next) => Add(next, Math.Max(Length, HasBegun ? Elapsed : 0));

    /// <summary>Starts together with the last one added; on a running sequence at once.</summary>
    public Sequence Join(Tween beside) => Add(beside, HasBegun ? Elapsed : lastStart);

    /// <summary>A pause before what follows.</summary>
    public Sequence Rest(float seconds)
    {
        rest = lastStart = Length + seconds;
        return this;
    }

    public override void Kill()
    {
        base.Kill();
        foreach (var (tween, _) in members)
            tween.Kill();
    }

    private protected override void Move(double time)
    {
        if (time < last)
        {
            // The next run: this one comes to its end first.
            Move(Length);
            foreach (var (tween, _) in members)
                tween.Rewind();
            last = 0;
        }
        // A member may join meanwhile.
        for (var i = 0; i < members.Count; i++)
        {
            var (tween, start) = members[i];
            if (time >= start)
                tween.Step(time - Math.Max(last, start));
        }
        last = time;
    }

    private Sequence Add(Tween tween, double start)
    {
        if (!IsDone)
        {
            tween.Owner = this;
            members.Add((tween, start));
            lastStart = start;
        }
        return this;
    }
}
