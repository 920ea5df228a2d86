namespace Engine;

/// <summary>Where the lines of a paragraph end.</summary>
internal enum LineEnds
{
    /// <summary>Each as late as it can.</summary>
    Late,

    /// <summary>A little earlier where a lost word would be left for the last line.</summary>
    Tidy,

    /// <summary>At commas and full stops if that takes no more lines, else so that all are about equally long.</summary>
    Even,
}
