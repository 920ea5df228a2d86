namespace Qel.Brenlo;

/// <summary>Makes the pictures that players share.</summary>
public static class ShareTool
{
    /// <summary>Deletes pictures of earlier days.</summary>
    public static void DeleteAllShareTexture() { }
}
