using System.Numerics;
using System.Text;
using System.Xml;
using System.Xml.Linq;
using SkiaSharp;

namespace Engine;

/// <summary>Numbers and vectors by name, for the painter of its shader.</summary>
public sealed class Material : EngineObject
{
    public string Shader { get; set; } = "";

    public Dictionary<string, Vector4> Values { get; } = [];

    /// <summary>A picture for the painter.</summary>
    public Texture? Texture { get; set; }

    /// <summary>How images with a material are drawn, by shader; the app adds its own.</summary>
    public static Dictionary<string, Action<SKCanvas, Image>> Painters { get; } = [];

    /// <summary>Reads &lt;material shader="…" Name="1 2 3 4"/&gt;.</summary>
    internal static Material Read(AssetFile file)
    {
        XElement root;
        try
        {
            root = XElement.Parse(Encoding.UTF8.GetString(file.Bytes));
        }
        catch (XmlException error)
        {
            throw new FormatException($"{file.Path}:{error.LineNumber}: {error.Message}", error);
        }
        var material = new Material { Shader = root.Attribute("shader")?.Value ?? throw new FormatException("a material has a shader") };
        foreach (var value in root.Attributes().Where(static value => value.Name != "shader"))
        {
            var numbers = Array.ConvertAll(LookValue.Words(value.Value), LookValue.Number);
            Array.Resize(ref numbers, 4);
            material.Values[value.Name.LocalName] = new Vector4(numbers);
        }
        return material;
    }
}
