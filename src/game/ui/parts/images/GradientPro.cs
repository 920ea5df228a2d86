namespace Corvane.UI;

/// <summary>Colours a text from top to bottom, whatever colour it has itself. Pages set the text through it.</summary>
public class GradientPro : MeshEffect
{
    [Stored] public Text? mTargetText;
    [Stored] public Color32 topColor = new(255, 255, 255, 255);
    [Stored] public Color32 bottomColor = new(0, 0, 0, 255);

    /// <summary>The colours from the next time on that the text is drawn anew.</summary>
    public void SetColor(Color32 top, Color32 bottom)
    {
        topColor = top;
        bottomColor = bottom;
    }

    public void SetColor(Color32 newColor, bool isTop) => SetColor(isTop ? newColor : topColor, isTop ? bottomColor : newColor);

    public override void Change(Mesh mesh)
    {
        if (mesh.Vertices.Count == 0)
            return;
        var lowest = mesh.Vertices.Min(static vertex => vertex.Position.Y);
        var height = mesh.Vertices.Max(static vertex => vertex.Position.Y) - lowest;
        for (var i = 0; i < mesh.Vertices.Count; i++)
        {
            var vertex = mesh.Vertices[i];
            mesh.Vertices[i] = vertex with { Color = ColorAt(height > 0 ? (vertex.Position.Y - lowest) / height : 1) };
        }
    }

    protected override void OnCreated()
    {
        if (mTargetText.OrNull()?.Object != Object)
            mTargetText = Object.Get<Text>();
    }

    private Color32 ColorAt(float share)
    {
        byte Part(byte bottom, byte top) => (byte)(bottom + (top - bottom) * share);
        return new(
            Part(bottomColor.R, topColor.R),
            Part(bottomColor.G, topColor.G),
            Part(bottomColor.B, topColor.B),
            Part(bottomColor.A, topColor.A));
    }
}
