using System.Numerics;
using SkiaSharp;

namespace Engine;

/// <summary>Numbers and vectors by name, for the painter of its shader.</summary>
public sealed class Material : EngineObject
{
    public string Shader { get; set; } = "";

    public Dictionary<string, Vector4> Values { get; } = [];

    /// <summary>How images with a material are drawn, by shader; the app adds its own.</summary>
    public static Dictionary<string, Action<SKCanvas, Image>> Painters { get; } = [];
}
