using Microsoft.Extensions.Time.Testing;

namespace Engine.Tests;

/// <summary>An empty scene with a clock of its own; the log's errors end up in a list.</summary>
public abstract class World : IDisposable
{
    protected World()
    {
        Log.Sink = (level, line) =>
        {
            if (level == LogLevel.Error)
                Errors.Add(line);
        };
        Loop = new GameLoop(Time);
        Screen.Size = new(750, 1334);
    }

    protected FakeTimeProvider Time { get; } = new();
    protected GameLoop Loop { get; }
    protected List<string> Errors { get; } = [];

    /// <summary>Lets so many frames of a thirtieth of a second pass.</summary>
    protected void Frames(int count = 1)
    {
        for (var i = 0; i < count; i++)
        {
            Time.Advance(TimeSpan.FromSeconds(1 / 30.0));
            Loop.Step();
        }
    }

    public virtual void Dispose()
    {
        Scene.Clear();
        GC.SuppressFinalize(this);
    }
}
