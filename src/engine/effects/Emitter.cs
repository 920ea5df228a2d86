namespace Engine;

/// <summary>Throws small sprites: bursts of coins, sparks, confetti. It never takes touches.</summary>
public sealed class Emitter : Component
{
    public bool IsEmitting => throw new NotImplementedException();

    /// <summary>Size of all that it throws.</summary>
    [Stored] public float Scale { get; set; } = 1;

    public void Emit() => throw new NotImplementedException();

    public void StopEmitting() => throw new NotImplementedException();
}
