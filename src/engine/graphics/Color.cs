/*
 * Calculates with colours as floats and reads them from hex text. Parts are not held to 0 to 1
 * here; that happens on the way through Color32, which both TryParse and the conversion to SKColor
 * use.
 */
using System.Globalization;
using SkiaSharp;

namespace Engine;

/// <summary>A colour with parts from 0 to 1.</summary>
public readonly record struct Color(float R, float G, float B, float A = 1)
{
    public static readonly Color White = new(1, 1, 1);
    public static readonly Color Black = new(0, 0, 0);
    public static readonly Color Clear = new(0, 0, 0, 0);

    /// <summary>The same colour with another opacity.</summary>
    public Color WithAlpha(float alpha) => this with { A = alpha };

    /// <summary>Reads #rgb, #rgba, #rrggbb or #rrggbbaa.</summary>
    public static bool TryParse(string? text, out Color color)
    {
        // The result is white whenever reading fails.
        color = White;
        if (text is null || !text.StartsWith('#'))
            return false;
        var digits = text[1..];
        // Short forms double each digit: #f80 becomes ff8800, and the next step adds ff for full
        // opacity.
        if (digits.Length is 3 or 4)
            digits = string.Concat(digits.Select(static digit => $"{digit}{digit}"));
        if (digits.Length == 6)
            digits += "ff";
        if (digits.Length != 8 || !uint.TryParse(digits, NumberStyles.HexNumber, CultureInfo.InvariantCulture, out var value))
            return false;
        // The first pair of digits is the highest byte, so red is shifted down by 24 bits and
        // alpha by none.
        color = new Color32((byte)(value >> 24), (byte)(value >> 16), (byte)(value >> 8), (byte)value);
        return true;
    }

    /// <summary>
    /// A share outside 0 to 1 goes past the ends.
    /// </summary>
    public static Color Lerp(Color from, Color to, float share) =>
        new(
            from.R + (to.R - from.R) * share,
            from.G + (to.G - from.G) * share,
            from.B + (to.B - from.B) * share,
            from.A + (to.A - from.A) * share);

    public static Color operator *(Color a, Color b) => new(a.R * b.R, a.G * b.G, a.B * b.B, a.A * b.A);

    public static implicit operator Color(Color32 color) => new(color.R / 255f, color.G / 255f, color.B / 255f, color.A / 255f);

    public static implicit operator SKColor(Color color) => (Color32)color;
}
