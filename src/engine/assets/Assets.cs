namespace Engine;

/// <summary>Loads what the app names by path, without extension and with exact case.</summary>
public static class Assets
{
    /// <summary>The main thing at the path: a template, text, clip, font, material or sprite. None when there is nothing.</summary>
    public static EngineObject? Load(string path) => throw new NotImplementedException();

    /// <summary>Loads over the next frames.</summary>
    public static AssetRequest LoadLater(string path) => throw new NotImplementedException();

    public static void Unload(EngineObject asset) => throw new NotImplementedException();

    public static void UnloadUnused() => throw new NotImplementedException();
}
