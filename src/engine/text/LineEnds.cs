namespace Engine;

/// <summary>Where the lines of a paragraph end.</summary>
internal enum LineEnds
{
    /// <summary>Each as late as it can.</summary>
    Late,

    /// <summary>A little earlier where a lost word would be left for the last line.</summary>
    Tidy,

    /// <summary>So that all are about equally long, and Chinese ones end at a comma or full stop if they can.</summary>
    Even,
}
