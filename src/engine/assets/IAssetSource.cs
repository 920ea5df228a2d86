namespace Engine;

/// <summary>Where the bytes of assets come from; a store of downloaded packages can stand in front of the folder.</summary>
public interface IAssetSource
{
    /// <summary>The file at a path without extension, with its own extension; null when there is none.</summary>
    AssetFile? Open(string path);
}

/// <summary>The content of an asset and the kind of file it is.</summary>
public sealed record AssetFile(string Path, string Extension, byte[] Bytes);
