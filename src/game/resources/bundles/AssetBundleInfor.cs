namespace Corvane.Upgrade;

/// <summary>What the list says of one bundle.</summary>
public sealed class AssetBundleInfor
{
    private AsserBundleDetail? _ABundleDetail;

    /// <summary>Its folder within the store; empty for the store itself.</summary>
    public string RelDirctory { get; set; } = "";

    /// <summary>From the path that the app asks for to the name inside the bundle.</summary>
    public Dictionary<string, string> ContainAssetReUri { get; set; } = [];

    /// <summary>The names of the bundles that it needs.</summary>
    public HashSet<string> DepABundleInfor { get; set; } = [];

    /// <summary>What its file name says, read once; empty when the name says nothing.</summary>
    public AsserBundleDetail GetABundleDetail(string assetBundleFileName) =>
        _ABundleDetail ??= AsserBundleDetail.GetAsserBundleDetail(assetBundleFileName, out var detail) ? detail : new();
}
