namespace Engine;

/// <summary>Tweens one after another or side by side.</summary>
public sealed class Sequence : Tween
{
    /// <summary>Starts when all before it are done.</summary>
    public Sequence Then(Tween next) => throw new NotImplementedException();

    /// <summary>Starts together with the last one added; on a running sequence at once.</summary>
    public Sequence Join(Tween beside) => throw new NotImplementedException();

    /// <summary>A pause before what follows.</summary>
    public Sequence Rest(float seconds) => throw new NotImplementedException();
}
