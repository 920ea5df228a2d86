using System.Numerics;

namespace Engine;

/// <summary>Leads a value from where it is to an end in some time. It starts by itself with the next frame.</summary>
public class Tween
{
    /// <summary>The target's death ends the tween silently; without one it runs by itself.</summary>
    public static Tween To(EngineObject? target, Func<double> get, Action<double> set, double end, float seconds) => throw new NotImplementedException();
    public static Tween To(EngineObject? target, Func<Vector2> get, Action<Vector2> set, Vector2 end, float seconds) => throw new NotImplementedException();
    public static Tween To(EngineObject? target, Func<Color> get, Action<Color> set, Color end, float seconds) => throw new NotImplementedException();

    public bool IsPlaying => throw new NotImplementedException();
    public bool IsDone => throw new NotImplementedException();

    public Tween By(Ease ease) => throw new NotImplementedException();
    public Tween By(Curve curve) => throw new NotImplementedException();

    /// <summary>Waits first; the start value is read when the wait is over.</summary>
    public Tween After(float seconds) => throw new NotImplementedException();

    /// <summary>Runs so often, each time from the start value; -1 is for ever.</summary>
    public Tween Times(int count) => throw new NotImplementedException();

    /// <summary>Moves in the fixed steps of game time.</summary>
    public Tween InFixedSteps() => throw new NotImplementedException();

    /// <summary>Called when the wait is over.</summary>
    public Tween OnStart(Action act) => throw new NotImplementedException();
    public Tween OnStep(Action act) => throw new NotImplementedException();
    public Tween OnDone(Action act) => throw new NotImplementedException();

    public void Pause() => throw new NotImplementedException();
    public void Resume() => throw new NotImplementedException();

    /// <summary>Stops where it is and calls nothing.</summary>
    public void Kill() => throw new NotImplementedException();

    /// <summary>Jumps to the end; OnDone runs.</summary>
    public void Complete() => throw new NotImplementedException();

    /// <summary>Kills all tweens that move anything of this object.</summary>
    public static void KillAll(SceneObject on) => throw new NotImplementedException();
    public static void CompleteAll(SceneObject on) => throw new NotImplementedException();

    internal static void Advance(float seconds, bool inFixedSteps) { }
}
