namespace Engine;

/// <summary>
/// Puts its object in front of all else on the canvas, for the eye and for touches, wherever it stands in the tree. Of several, the later
/// one in the tree is in front. Masks and opacities of what it stands in do not reach it.
/// </summary>
public sealed class TopLayer : Component
{
    private static readonly List<TopLayer> Active = [];

    /// <summary>The objects in front of a canvas, back to front.</summary>
    internal static IEnumerable<SceneObject> Before(Canvas canvas) =>
        Active.Where(layer => layer.Object.Above<Canvas>() == canvas)
            .Select(static layer => layer.Object)
            .OrderBy(PathOf, Comparer<int[]>.Create(Compare));

    protected override void OnActivated()
    {
        Active.Add(this);
        Object.IsOnTop = true;
        Object.TouchPlace();
    }

    protected override void OnDeactivated()
    {
        Active.Remove(this);
        Object.IsOnTop = false;
        Object.TouchPlace();
    }

    /// <summary>Its place in the tree: an index for each level.</summary>
    private static int[] PathOf(SceneObject thing)
    {
        var path = new List<int>();
        for (var at = thing; at is not null; at = at.Parent)
            path.Insert(0, at.SiblingIndex);
        return [.. path];
    }

    private static int Compare(int[]? a, int[]? b) => a.AsSpan().SequenceCompareTo(b);
}
