/*
 * Holds colours as bytes, between Color's floats and Skia's own colours.
 */
using SkiaSharp;

namespace Engine;

/// <summary>A colour with parts from 0 to 255.</summary>
public readonly record struct Color32(byte R, byte G, byte B, byte A = 255)
{
    public static implicit operator Color32(Color color) => new(Part(color.R), Part(color.G), Part(color.B), Part(color.A));

    public static implicit operator SKColor(Color32 color) => new(color.R, color.G, color.B, color.A);

    /// <summary>
    /// Adding 0.5 rounds to the nearest: 0.5 gives 128, 1.2 gives 255.
    /// </summary>
    private static byte Part(float share) => (byte)Math.Clamp(share * 255 + 0.5f, 0, 255);
}
