using Engine;
using Qel.Brenlo;

namespace Corvane.CacheEx;

/// <summary>Pictures that stay with the player's files, and in memory while the app runs.</summary>
public sealed class AppTextureCacheManager : BaseCacheManager<AppTextureCacheManager>
{
    public static string S_TextureCacheTopDirectory => $"{Host.DataFolder}/{ConstDefine.S_LocalStoreDirectoryName}/TextureCache/";

    protected override string TopDirectory => S_TextureCacheTopDirectory;

    protected override bool IsInMemory => true;

    protected override bool IsLogged => true;
}
