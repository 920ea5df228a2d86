namespace Corvane;

/// <summary>A service that the app steps once a frame.</summary>
public interface IUpdateTick
{
    /// <summary>One step, with the real seconds since the start.</summary>
    void UpdateTick(float currentTime);
}

/// <summary>A service that does its work on every n-th step.</summary>
public interface IUpdateCountTick : IUpdateTick
{
    uint TickPerUpdateCount { get; }
}

/// <summary>A service that does its work at most once in so many seconds.</summary>
public interface IUpdateTimeTick : IUpdateTick
{
    float TickPerTimeInterval { get; }
}
