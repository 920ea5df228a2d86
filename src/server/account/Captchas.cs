/*
 * Draws digits as a distorted PNG and stores them as a code, so that a client can show that
 * somebody has read them. Make invents the digits, has Draw paint them between two layers of
 * Scribble, and keeps them in Codes under a fresh token, by which Codes.UsePicture later checks
 * the answer. Drawing shares one random source, which Make locks for the whole picture.
 */
using SkiaSharp;

namespace Server.Account;

/// <summary>Pictures with digits that people read more easily than programs do. Each counts for one try.</summary>
internal sealed class Captchas(Services services)
{
    private const int Digits = 4;
    /// <summary>
    /// The box that Strokes are drawn in; zoom and centring in Draw count on it.
    /// </summary>
    private const float DigitWidth = 60;
    private const float DigitHeight = 100;

    // Strokes of the digits in a box of 60 by 100. Drawn by hand, they need no font on this machine.
    private static readonly string[] Strokes =
    [
        "M30 5C50 5 55 25 55 50C55 75 50 95 30 95C10 95 5 75 5 50C5 25 10 5 30 5Z",
        "M14 26L36 6L36 95",
        "M8 28C8 12 18 5 31 5C46 5 53 15 53 27C53 45 30 60 7 95L55 95",
        "M9 12C20 2 50 2 50 26C50 42 36 47 24 47C40 47 55 54 55 71C55 98 18 100 6 86",
        "M43 95L43 5L5 68L57 68",
        "M50 6L15 6L11 45C22 36 55 36 55 66C55 98 18 100 6 86",
        "M47 10C25 2 6 25 6 62C6 85 16 95 31 95C46 95 55 84 55 69C55 54 45 44 31 44C17 44 6 54 6 68",
        "M6 6L54 6L24 95",
        "M30 47C14 47 9 36 9 26C9 13 18 5 30 5C42 5 51 13 51 26C51 36 46 47 30 47"
            + "C12 47 5 58 5 71C5 86 16 95 30 95C44 95 55 86 55 71C55 58 48 47 30 47Z",
        "M13 90C35 98 54 75 54 38C54 15 44 5 29 5C14 5 5 16 5 31C5 46 15 56 29 56C43 56 54 46 54 32",
    ];

    private readonly Random random = services.Random("captchas");

    public GestCaptchaResponseModel Make(int width, int height, Request request)
    {
        var token = Guid.NewGuid().ToString("N");
        var (code, picture) = request.Aside("captcha", () =>
        {
            // Invent does not draw on random, so a seed repeats the distortions but not the
            // digits.
            var digits = services.Codes.Invent(Digits);
            lock (random)
                return (digits, Draw(digits, width, height));
        });
        // The token stands as receiver, so each picture has its own row. One wrong answer brings
        // tries to 0, and Last finds the code no more.
        services.Codes.Keep(CodeUse.ReadsPicture, token, request.Device, code, tries: 1);
        return new() { token = token, image = Convert.ToBase64String(picture) };
    }

    private byte[] Draw(string code, int width, int height)
    {
        using var surface = SKSurface.Create(new SKImageInfo(width, height));
        var canvas = surface.Canvas;
        using var paint = new SKPaint
        {
            IsAntialias = true,
            Style = SKPaintStyle.Stroke,
            StrokeCap = SKStrokeCap.Round,
            StrokeJoin = SKStrokeJoin.Round,
        };
        canvas.Clear(new SKColor(0xFFF3E9FF));
        Scribble(canvas, paint, width, height, lines: 7, new SKColor(0x55A583FF));

        // The tighter side decides: at 200 by 80, height allows 0.496 and width 160 / 336 = 0.476,
        // so a digit is about 48 pixels high.
        var zoom = Math.Min(height * 0.62f / DigitHeight, width * 0.8f / (code.Length * DigitWidth * 1.4f));
        for (var i = 0; i < code.Length; i++)
        {
            canvas.Save();
            canvas.Translate(width * (i + 0.5f) / code.Length * 0.86f + width * 0.07f, height / 2f + Between(-0.06f, 0.06f) * height);
            canvas.RotateDegrees(Between(-20, 20));
            canvas.Skew(Between(-0.2f, 0.2f), 0);
            canvas.Scale(zoom * Between(0.9f, 1.1f));
            // Skia applies the last transform first: the box is centred on the origin here, so
            // that scaling, skewing and turning happen around the digit's middle before it moves
            // to its place.
            canvas.Translate(-DigitWidth / 2, -DigitHeight / 2);
            using var digit = SKPath.ParseSvgPathData(Strokes[code[i] - '0']);
            paint.Color = SKColor.FromHsl(Between(230, 320), 70, 40);
            paint.StrokeWidth = Between(11, 15);
            canvas.DrawPath(digit, paint);
            canvas.Restore();
        }
        // These lines cross over the digits, the earlier ones lie beneath; both colours are
        // translucent, so the strokes stay visible.
        Scribble(canvas, paint, width, height, lines: 3, new SKColor(0xAA6C3DF0));

        using var picture = surface.Snapshot();
        using var png = picture.Encode(SKEncodedImageFormat.Png, 100);
        return png.ToArray();
    }

    private void Scribble(SKCanvas canvas, SKPaint paint, int width, int height, int lines, SKColor color)
    {
        for (paint.Color = color; lines > 0; lines--)
        {
            using var line = new SKPathBuilder();
            line.MoveTo(0, Between(0, height));
            line.CubicTo(width * 0.3f, Between(0, height), width * 0.7f, Between(0, height), width, Between(0, height));
            using var path = line.Detach();
            paint.StrokeWidth = Between(2, 6);
            canvas.DrawPath(path, paint);
        }
    }

    /// <summary>
    /// Call it only while random is locked, as Make does.
    /// </summary>
    private float Between(float low, float high) => low + random.NextSingle() * (high - low);
}
