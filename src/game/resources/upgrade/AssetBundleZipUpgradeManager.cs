namespace Corvane.Upgrade;

/// <summary>Unpacks downloaded packages over the local store.</summary>
public sealed class AssetBundleZipUpgradeManager : Single<AssetBundleZipUpgradeManager>
{
    /// <summary>Reads the list of the local bundles again.</summary>
    public void OnAssetBundelCompleteUpgrade() { }
}
