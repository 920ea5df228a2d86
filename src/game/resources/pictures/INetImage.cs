namespace Corvane.UI;

/// <summary>Shows one picture at a time, wherever it comes from. Callbacks get whether there is a picture, and its sprite.</summary>
public interface INetImage : INetTexture2D
{
    /// <summary>
    /// Shows the picture at an address; until it comes, and if it doesn't, one of the app's own if wished. What comes too late is dropped.
    /// </summary>
    NetImageDownloadState SetSpriteFromUrl(string? url, Action<bool, Sprite?>? completeCallback = null, bool isSetDefaultSprite = false,
        string defaultSpriteUri = "");

    /// <summary>Shows a sprite that stays the caller's.</summary>
    void SetSpriteFromSprite(Sprite? spriteInstance, Action<bool, Sprite?>? completeCallback = null);

    /// <summary>Shows one of the app's own pictures.</summary>
    void SetSprteFromResourcesUri(string uri, Action<bool, Sprite?>? completeCallback = null);
}
