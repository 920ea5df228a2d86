using System.Security.Cryptography;
using System.Text;
using Corvane.ResourcesEx;
using Corvane.Upgrade;
using Game.Tests.Net;

namespace Game.Tests.Resources;

/// <summary>An app that trusts one key, and a server that offers whatever is put before it.</summary>
public abstract class PackageWorld : NetWorld
{
    protected PackageWorld()
    {
        Assert.NotNull(Server);
        ApplicationManager.mIsDebugLog = false;
        Host.PackageKey = Path.Combine(Host.DataFolder, "package.pub");
        File.WriteAllText(Host.PackageKey, Key.ExportSubjectPublicKeyInfoPem());
        ApplicationManager.SetBundleAssetMinVersion(Host.Version);
    }

    protected ECDsa Key { get; } = ECDsa.Create(ECCurve.NamedCurves.nistP256);

    protected static string Store => ConstDefine.S_LocalAssetBundleTopDirectoryPath;

    protected string Offered => global::Server.GameServer.PackageFile(ServerFolder);

    public override void Dispose()
    {
        AssetBundleManager.Use(null);
        XluaManager.S_Instance.DisposeInstance();
        AppUpgradeManager.S_Instance.DisposeInstance();
        AssetBundleZipUpgradeManager.S_Instance.DisposeInstance();
        Host.PackageKey = "";
        base.Dispose();
    }

    protected static byte[] Bytes(string text) => Encoding.UTF8.GetBytes(text);

    /// <summary>The text at a path if a downloaded bundle has it.</summary>
    protected static string? Downloaded(string path) =>
        (AssetBundleManager.AssetBundleLoadAssetSync(path)?.GetLoadAsset() as TextAsset)?.Text;

    /// <summary>Lets frames pass until something is so.</summary>
    protected void Run(Func<bool> isDone)
    {
        for (var frames = 0; !isDone(); frames++)
        {
            Assert.True(frames < 300, "It does not end.");
            Pass(1 / 30.0);
        }
    }

    /// <summary>Has the server offer a package of these files.</summary>
    protected void Offer(ECDsa key, params (string Path, string Text)[] files)
    {
        var folder = Path.Combine(Host.DataFolder, Guid.NewGuid().ToString());
        foreach (var (path, text) in files)
            SafeFile.Write(Path.Combine(folder, path), Bytes(text));
        PackageMaker.Make(folder, key, Offered);
    }

    /// <summary>What the server names when the app asks about versions.</summary>
    protected CommonDataCheck Ask()
    {
        CommonDataMgr.mCommonVersionInfo = null;
        CommonMuduleManager.RequestGetCommonVersion(2);
        Run(static () => CommonDataMgr.mCommonVersionInfo is not null);
        return CommonDataMgr.mCommonVersionInfo!.dataCheck!;
    }

    /// <summary>Fetches and installs what was named, and runs its script as a start would.</summary>
    protected UpgradeStateUsage Install(CommonDataCheck named)
    {
        var upgrade = AppUpgradeManager.S_Instance;
        var steps = AsyncManager.StartCoroutineEx(upgrade.OnBeginUpgrade(named.url!))!;
        Run(() => steps.CoroutineState > CoroutineStateUsage.Running);
        XluaManager.S_Instance.DoLoadLocalBugFix();
        return upgrade.mUpgradeState;
    }
}
