namespace Engine;

/// <summary>A row of a <see cref="RecyclingList"/>; out of view it is inactive until it is used again.</summary>
public abstract class ListRow : Component
{
    /// <summary>The name of its template; rows are only used again for their own.</summary>
    public string Kind { get; set; } = "";

    /// <summary>Its place among the rows in use.</summary>
    public int Place { get; set; }

    /// <summary>Its place in the data.</summary>
    public int Index { get; set; }

    public bool InUse { get; set; }

    internal SceneObject? Template { get; set; }

    /// <summary>What it said when it was put away with a finger on it.</summary>
    internal string? PressedWords { get; set; }

    /// <summary>Shows its data again.</summary>
    public virtual void Refresh() { }
}
