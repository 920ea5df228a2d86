namespace Qel.Brenlo;

/// <summary>Boxes that hold a character of a code each.</summary>
internal static class CodeBoxes
{
    /// <summary>Boxes beyond the end of the code stay empty.</summary>
    public static void ShowCharacters(this Text[] boxes, string code)
    {
        for (var i = 0; i < boxes.Length; i++)
            boxes[i].Value = i < code.Length ? code[i..(i + 1)] : "";
    }
}
