using Engine;

namespace Corvane.CacheEx;

/// <summary>What a cache knows of one of its files.</summary>
/// <param name="Md5Code">The digest of the bytes; none for a file that was found on the disk.</param>
/// <param name="AliveTimeSecond">How long it may be used from now on; 0 is no limit.</param>
/// <param name="Data">The bytes, where they are kept in memory.</param>
public sealed record CacheInfor(string? Md5Code = null, uint AliveTimeSecond = 0, byte[]? Data = null)
{
    private readonly DateTimeOffset LastModifyTime = Clock.UtcNow;

    public bool IsExpired => AliveTimeSecond > 0 && (Clock.UtcNow - LastModifyTime).TotalSeconds >= AliveTimeSecond;
}
