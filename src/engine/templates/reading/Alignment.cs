namespace Engine;

/// <summary>
/// Reads "left", "top right" or "left center". Directions that are not spoken of stay as they were, unless "center" is said.
/// </summary>
internal static class Alignment
{
    public static Align Read(string text, Align before)
    {
        int? across = null, down = null;
        var isCentered = false;
        foreach (var word in LookValue.Words(text))
            switch (word)
            {
                case "left": across = 0; break;
                case "right": across = 2; break;
                case "top": down = 0; break;
                case "bottom": down = 2; break;
                case "center": isCentered = true; break;
                default: throw new FormatException($"\"{word}\" is none of left, right, top, bottom and center");
            }
        across ??= isCentered ? 1 : (int)before % 3;
        down ??= isCentered ? 1 : (int)before / 3;
        return (Align)(down.Value * 3 + across.Value);
    }
}
