namespace Engine;

/// <summary>Keeps rectangles right on demand: a change is only noted, and worked out when one that depends on it is read.</summary>
internal static class Layout
{
    /// <summary>Goes up with every change of a size; a rectangle that has seen this number is up to date.</summary>
    public static int Stamp { get; private set; } = 1;

    /// <summary>Something about this rectangle changed that its groups must hear of.</summary>
    public static void Changed(LayoutRect rect)
    {
        Stamp++;
        // A group's wish depends on its content, so the news goes up as long as sizes are asked for.
        for (SceneObject? at = rect.Object; at is not null; at = at.Parent)
        {
            var group = at.Rect.Group;
            if (group is not null)
                group.IsOutdated = true;
            if (at != rect.Object && group is null && at.Rect.Fit is null)
                return;
        }
    }
}
