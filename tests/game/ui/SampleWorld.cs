using System.Numerics;

namespace Game.Tests.UI;

/// <summary>Shows a sample on the screen and moves a finger on it, through frames that may be uneven.</summary>
public abstract class SampleWorld : AppWorld
{
    private readonly AssetFolder mSamples = new(Path.Combine(Repository.Root, "src/tools"));
    private int mFrame;

    protected SampleWorld()
    {
        TemplateFinisher.Register();
        Templates.Know(typeof(SampleWorld).Assembly);
        Assets.Sources.Add(mSamples);
        Root = new SceneObject("Stage");
        Root.Add<Camera>();
        Root.Add<Canvas>();
    }

    /// <summary>Frames as they should be, and with some dropped; in thirtieths of a second.</summary>
    public static TheoryData<int[]> EvenAndUneven => [[1], [1, 1, 3, 1, 2, 1, 4]];

    protected SceneObject Root { get; }

    /// <summary>The lengths of the frames, over and over.</summary>
    protected int[] Lengths { get; set; } = [1];

    protected static Vector2 Middle => Screen.Size / 2;

    private float NextLength => Lengths[mFrame % Lengths.Length] / 30f;

    /// <summary>Opens a sample and gives the part of this class in it.</summary>
    protected T Open<T>(string sample) where T : Component
    {
        var page = ((SceneObject)Assets.Load("samples/" + sample)!).Clone(Root);
        Frame();
        return page.Below<T>().First();
    }

    /// <summary>One frame; gives its length.</summary>
    protected float Frame()
    {
        var length = NextLength;
        mFrame++;
        Time.Advance(TimeSpan.FromSeconds(length));
        Loop.Step();
        return length;
    }

    protected void Pass(float seconds)
    {
        while (seconds > 0.001f)
            seconds -= Frame();
    }

    /// <summary>Drags at a steady speed and lets go; tells after each frame how far the finger has come.</summary>
    protected void Drag(Vector2 from, Vector2 speed, float seconds, Action<Vector2>? follow = null)
    {
        Input.Press(from);
        Frame();
        for (var time = 0f; time < seconds - 0.001f;)
        {
            time += NextLength;
            Input.Move(from + speed * time);
            Frame();
            follow?.Invoke(speed * time);
        }
        Input.Release();
        Frame();
    }

    /// <summary>A short drag that is let go of at full speed; gives the speed of a value in the frame of the release.</summary>
    protected float Flick(Vector2 from, Vector2 speed, Func<float> value)
    {
        var held = 0f;
        Drag(from, speed, 4 / 30f, _ => held = value());
        return (value() - held) / Clock.Delta;
    }

    /// <summary>Lets time pass and gives the speeds of a value from frame to frame.</summary>
    protected List<float> Watch(Func<float> value, float seconds)
    {
        var speeds = new List<float>();
        while (seconds > 0)
        {
            var before = value();
            var length = Frame();
            speeds.Add((value() - before) / length);
            seconds -= length;
        }
        return speeds;
    }

    /// <summary>What was let go of is no faster than the finger, never turns back, and only becomes slower.</summary>
    protected static void AssertSlowsDown(float finger, List<float> speeds)
    {
        var before = Math.Abs(finger) * 1.15f;
        foreach (var speed in speeds)
        {
            Assert.True(speed * finger >= 0 && Math.Abs(speed) <= before + 25, $"{finger}: {string.Join(' ', speeds)}");
            before = Math.Abs(speed);
        }
    }

    public override void Dispose()
    {
        Assets.Sources.Remove(mSamples);
        base.Dispose();
    }
}
