using System.Numerics;
using SkiaSharp;

namespace Engine;

/// <summary>
/// Throws small sprites out of its rectangle whenever it is shown: bursts of coins, sparks, confetti. It never takes touches.
/// Where a member has two numbers, each sprite gets one between them.
/// </summary>
public sealed class Emitter : Graphic
{
    private static readonly Lazy<SKImage> Spark = new(DrawSpark);

    private readonly List<Particle> particles = [];

    /// <summary>Where they were drawn last, in pixels. They are strewn wide, and what lies between them is not painted again.</summary>
    private readonly List<SKRect> covered = [];

    private float scale = 1, time, due;
    private Vector2 stood;
    private bool isBursting;

    public Emitter() => HitTarget = false;

    /// <summary>What is thrown, picked by chance; without any they are glowing sparks.</summary>
    [Stored] public List<Sprite> Sprites { get; set; } = [];

    /// <summary>Tints, picked by chance.</summary>
    [Stored] public List<Color> Tints { get; set; } = [];

    /// <summary>How many come at once at the beginning.</summary>
    [Stored] public int Burst { get; set; }

    /// <summary>How many come a second.</summary>
    [Stored] public float Rate { get; set; }

    /// <summary>For how long they come; 0 is until it is stopped.</summary>
    [Stored] public float Seconds { get; set; }

    /// <summary>How long each lives, in seconds.</summary>
    [Stored] public Vector2 Life { get; set; } = new(1);

    /// <summary>The way they fly off, in degrees; 90 is up.</summary>
    [Stored] public float Direction { get; set; } = 90;

    /// <summary>Degrees between the outermost ways; 360 is all around.</summary>
    [Stored] public float Spread { get; set; } = 360;

    /// <summary>Units a second at the start.</summary>
    [Stored] public Vector2 Speed { get; set; } = new(200);

    /// <summary>Units a second by which they fall faster each second.</summary>
    [Stored] public float Gravity { get; set; }

    /// <summary>Degrees a second, anticlockwise.</summary>
    [Stored] public Vector2 Spin { get; set; }

    /// <summary>The longer side, in units.</summary>
    [Stored] public Vector2 Size { get; set; } = new(20);

    /// <summary>The last part of the life, 0 to 1, in which they fade away.</summary>
    [Stored] public float Fade { get; set; } = 0.3f;

    /// <summary>Size of all that it throws, and of the way it flies.</summary>
    [Stored] public float Scale { get => scale; set => Change(ref scale, value); }

    /// <summary>What has been thrown does not follow when the object moves: a trail.</summary>
    [Stored] public bool StaysBehind { get; set; }

    /// <summary>Whether more will come.</summary>
    public bool IsEmitting { get; private set; }

    /// <summary>Begins anew; what flies already flies on.</summary>
    public void Emit()
    {
        IsEmitting = isBursting = true;
        time = due = 0;
    }

    /// <summary>Throws no more; what flies already flies on.</summary>
    public void StopEmitting() => IsEmitting = isBursting = false;

    protected internal override void Draw(SKCanvas canvas)
    {
        Damage.Add(covered);
        covered.Clear();
        canvas.Scale(scale);
        using var paint = new SKPaint { IsAntialias = true };
        foreach (var particle in particles)
        {
            canvas.Save();
            canvas.Translate(particle.Place.X, particle.Place.Y);
            canvas.RotateDegrees(particle.Angle);
            canvas.Scale(1, -1);
            covered.Add(canvas.TotalMatrix.MapRect(Around(new Vector2(particle.Size))));
            Draw(canvas, particle, paint);
            canvas.Restore();
        }
        Damage.Add(covered);
    }

    protected override void OnActivated() => Emit();

    protected override void OnLateFrame()
    {
        if (!IsEmitting && particles.Count == 0)
            return;
        var behind = StaysBehind ? Rect.FromWorld(stood) : Vector2.Zero;
        stood = Rect.WorldPosition;
        foreach (var particle in particles)
            particle.Fly(Clock.Delta, Gravity, behind);
        particles.RemoveAll(static particle => particle.Age >= particle.Life);
        if (IsEmitting)
            Throw(Clock.Delta);
        Object.TouchParts();
    }

    protected override void OnDeactivated()
    {
        StopEmitting();
        particles.Clear();
    }

    private void Throw(float seconds)
    {
        time += seconds;
        due += Rate * seconds + (isBursting ? Burst : 0);
        isBursting = false;
        for (; due >= 1; due--)
            particles.Add(Make());
        IsEmitting = Rate > 0 && (Seconds <= 0 || time < Seconds);
    }

    private Particle Make()
    {
        var own = Rect.Own;
        var way = (Direction + Chance.Between(-Spread / 2, Spread / 2)) * MathF.PI / 180;
        return new Particle
        {
            Place = own.Min + own.Size * new Vector2(Chance.Between(0f, 1f), Chance.Between(0f, 1f)),
            Speed = new Vector2(MathF.Cos(way), MathF.Sin(way)) * Within(Speed),
            Angle = Spin == Vector2.Zero ? 0 : Chance.Between(0f, 360f),
            Spin = Within(Spin),
            Life = Within(Life),
            Size = Within(Size),
            Sprite = Sprites.Count == 0 ? null : Sprites[Chance.Between(0, Sprites.Count)],
            Tint = Tints.Count == 0 ? Color.White : Tints[Chance.Between(0, Tints.Count)],
        };
    }

    private void Draw(SKCanvas canvas, Particle particle, SKPaint paint)
    {
        var left = 1 - particle.Age / particle.Life;
        var color = Color * particle.Tint;
        color = color.WithAlpha(color.A * (Fade > 0 ? Math.Min(1, left / Fade) : 1));
        paint.Color = SKColors.White;
        paint.ColorFilter = null; // or the tint of the one before would stay
        SpritePainter.Tint(paint, color);
        if (particle.Sprite.OrNull() is { } sprite)
        {
            var size = sprite.Size * particle.Size / Math.Max(sprite.Size.X, sprite.Size.Y);
            SpritePainter.Draw(canvas, sprite, Around(size), paint, Drawing.Detail);
        }
        else
            canvas.DrawImage(Spark.Value, Around(new Vector2(particle.Size)), SpritePainter.Smooth, paint);
    }

    private static SKRect Around(Vector2 size) => SKRect.Create(-size.X / 2, -size.Y / 2, size.X, size.Y);

    /// <summary>A bright core with a glow around it.</summary>
    private static SKImage DrawSpark()
    {
        const int size = 64;
        using var surface = SKSurface.Create(new SKImageInfo(size, size));
        using var glow = SKShader.CreateRadialGradient(new SKPoint(size / 2, size / 2), size / 2,
            [SKColors.White, SKColors.White, SKColors.White.WithAlpha(70), SKColors.White.WithAlpha(0)],
            [0, 0.3f, 0.5f, 1], SKShaderTileMode.Clamp);
        using var paint = new SKPaint { Shader = glow };
        surface.Canvas.DrawPaint(paint);
        return surface.Snapshot();
    }

    private static float Within(Vector2 range) => Chance.Between(range.X, range.Y);

    private sealed class Particle
    {
        public Vector2 Place, Speed;
        public float Angle, Spin, Age, Life, Size;
        public Sprite? Sprite;
        public Color Tint;

        public void Fly(float seconds, float gravity, Vector2 drift)
        {
            Age += seconds;
            Angle += Spin * seconds;
            Place += drift + Speed * seconds - new Vector2(0, gravity * seconds * seconds / 2);
            Speed.Y -= gravity * seconds;
        }
    }
}
