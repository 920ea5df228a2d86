using System.Numerics;

namespace Engine;

/// <summary>Plays small animations that the template describes, by name and usually over and over.</summary>
public sealed class Motion : Component
{
    private readonly List<Moved> moved = [];
    private string playing = "";
    private float time;

    [Stored] public List<MotionPart> Parts { get; set; } = [];

    /// <summary>Plays the first one each time it is shown.</summary>
    [Stored] public bool PlaysByItself { get; set; }

    /// <summary>Whether anything of it still moves.</summary>
    public bool IsPlaying => moved.Exists(part => part.MovesAt(time));

    /// <summary>Without a name it plays the first. One that plays already goes on.</summary>
    public void Play(string name = "")
    {
        if (name.Length == 0 && Parts.Count > 0)
            name = Parts[0].Name;
        if (IsPlaying && playing == name)
            return;
        Stop();
        playing = name;
        time = 0;
        foreach (var part in Parts)
            if (part.Name == name)
                moved.Add(new Moved(part, part.Target.OrNull() ?? Rect));
        if (moved.Count == 0)
            Log.Warning($"{Object} has no motion \"{name}\"");
        Show();
    }

    /// <summary>Ends it and puts everything back where it stood.</summary>
    public void Stop()
    {
        foreach (var part in moved)
            part.PutBack();
        moved.Clear();
    }

    protected override void OnActivated()
    {
        if (PlaysByItself)
            Play();
    }

    protected override void OnFrame()
    {
        if (!IsPlaying)
            return;
        time += Clock.Delta;
        Show();
    }

    protected override void OnDeactivated() => Stop();

    private void Show()
    {
        foreach (var part in moved)
            part.Show(time);
    }

    /// <summary>A part at work, and how its target was before.</summary>
    private sealed class Moved(MotionPart part, LayoutRect target)
    {
        private readonly float length = part.By.Keys.Count > 0 ? part.By.Keys[^1].Time : 0;
        private readonly Vector2 place = target.Position, scale = target.Scale;
        private readonly float angle = target.Angle;
        private readonly CanvasGroup? group = part.Moves == MotionKind.Alpha ? target.Object.GetOrAdd<CanvasGroup>() : null;

        public bool MovesAt(float time) => target.Alive() && length > 0 && (!part.Once || time < length);

        public void Show(float time) => Set(part.By.At(part.Once || length <= 0 ? time : time % length));

        public void PutBack() => Set(part.Moves is MotionKind.Scale or MotionKind.Alpha ? 1 : 0);

        private void Set(float value)
        {
            if (!target.Alive())
                return;
            switch (part.Moves)
            {
                case MotionKind.X: target.Position = target.Position with { X = place.X + value }; break;
                case MotionKind.Y: target.Position = target.Position with { Y = place.Y + value }; break;
                case MotionKind.Angle: target.Angle = angle + value; break;
                case MotionKind.Scale: target.Scale = scale * value; break;
                case MotionKind.Alpha: group!.Alpha = value; break;
            }
        }
    }
}
