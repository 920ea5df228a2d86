using System.Diagnostics.CodeAnalysis;
using System.Globalization;

namespace Corvane.Upgrade;

/// <summary>What a bundle's file name can say of the file, as in "1024E77Eab12EF".</summary>
public sealed record AsserBundleDetail(long Size = 0, uint CRC = 0, string? MD5 = null)
{
    /// <summary>Whether the name carries a detail. All behind the second separator is the MD5, further separators too.</summary>
    public static bool GetAsserBundleDetail(string? assetBundleFileNameUri, [NotNullWhen(true)] out AsserBundleDetail? detail)
    {
        detail = null;
        if (string.IsNullOrEmpty(assetBundleFileNameUri))
            Debug.LogError("选择的参数为null");
        else if (assetBundleFileNameUri.Split(ConstDefine.S_AssetBundleAssetNameSeparatorChar, 3) is [var sizeText, var crcText, var md5]
            && long.TryParse(sizeText, CultureInfo.InvariantCulture, out var size)
            && uint.TryParse(crcText, CultureInfo.InvariantCulture, out var crc))
            detail = new(size, crc, md5);
        return detail is not null;
    }
}
