/*
 * Puts asset packages through their whole life: made and signed, offered by the test server,
 * fetched, checked, installed, loaded and replaced. Tests go through the helpers of the base class
 * in a fixed order: Offer writes the archive, Ask learns which address is due, Install fetches it
 * and then runs its script, and Downloaded reads a text back. Spoil changes the offered archive
 * after signing, while Plant changes files in the store after installing. Errors collects what is
 * logged, and serves both to see refusals and to see whether a script ran.
 */
using System.IO.Compression;
using System.Security.Cryptography;
using Corvane.ResourcesEx;
using Corvane.Upgrade;

namespace Game.Tests.Resources;

public class PackageTests : PackageWorld
{
    /// <summary>
    /// A script has no return value a test could read, so it logs an error, and finding "the script
    /// ran" in Errors shows that it was executed.
    /// </summary>
    private const string Shout = "CS.Debug.LogError('the script ran')";

    /// <summary>
    /// Only a number, E, a number, E and the rest gives a size and hash. "1024E77Eab12EF" yields
    /// 1024 and "ab12EF", so an E within the hash must not split it again. A missing part or a
    /// negative number gives size 0 and a null hash instead of an exception.
    /// </summary>
    [Theory]
    [InlineData("1024E77Eab12EF", 1024, "ab12EF")]
    [InlineData("1024E77", 0, null)]
    [InlineData("1024E-1Eab", 0, null)]
    [InlineData("E77Eab", 0, null)]
    [InlineData("page", 0, null)]
    public void The_name_of_a_bundle_says_what_its_file_should_be(string name, long size, string? md5) =>
        Assert.Equal(new UpdateAssetBundleInfor(name, 5, size, md5, "path"),
            new UpdateAssetBundleInfor(name, 5, new AssetBundleInfor(), "path"));

    [Fact]
    public void A_package_is_fetched_once_and_the_next_one_takes_its_place_in_the_same_run()
    {
        // The app has its own picture at this path with another width, so a width of 47 tells that
        // the downloaded one was taken.
        const string Coin = "UISprites/icons/coin";
        Offer(Key, ("Notes/a.txt", "first"), ($"{Coin}.svg", """<svg xmlns="http://www.w3.org/2000/svg" width="47" height="47"/>"""));
        Assert.Equal(UpgradeStateUsage.UpgradeSuccess, Install(Ask()));

        var image = new SceneObject("image").Add<Image>();
        Assert.Equal(47, ResourcesManagerUtility.LoadSpriteAssetSync(Coin, image)!.mLoadAssetInstance!.Size.X);
        // The same path asked for from local resources only must still give the app's own picture.
        Assert.NotEqual(47,
            ResourcesManagerUtility.LoadSpriteAssetSync(Coin, image, LoadAssetChannelUsage.LocalResourcesOnly)!.mLoadAssetInstance!.Size.X);
        // An empty address means that nothing is due, which is how the app avoids fetching an
        // installed package twice.
        Assert.Equal(("first", ""), (Downloaded("Notes/a"), Ask().url));

        Offer(Key, ("Notes/a.txt", "second"));
        // The second package has no coin, so Coin must become null: a package replaces the one
        // before it as a whole and isn't merged into it.
        Install(Ask());
        Assert.Equal(("second", null), (Downloaded("Notes/a"), Downloaded(Coin)));
        Assert.Empty(Errors);

        // With a minimum version above that of the installed package its assets are no longer
        // served, without another install or start.
        ApplicationManager.SetBundleAssetMinVersion("99.0.0");
        Assert.Null(Downloaded("Notes/a"));
    }

    /// <summary>
    /// The second value is a part of the one error that is expected. Missing, renamed and added
    /// entries count as "altered" just like changed bytes, so the seal has to cover the list of
    /// files as well as their content.
    /// </summary>
    [Theory]
    [InlineData("another key", "another key")]
    [InlineData("unsigned", "not signed")]
    [InlineData("altered", "altered")]
    [InlineData("cut off", "no whole archive")]
    [InlineData("empty", "no whole archive")]
    [InlineData("without its bundle", "altered")]
    [InlineData("renamed", "altered")]
    [InlineData("AssetBundle/seal.new/", "altered")]
    [InlineData("enormous", "too large")]
    [InlineData("../outside", "outside")]
    [InlineData("AssetBundle/../../outside", "outside")]
    [InlineData("/tmp/outside", "outside")]
    public void A_package_that_is_not_ours_changes_nothing_and_keeps_nobody_out(string wrong, string fault)
    {
        // A good package goes in first, so that there is something a refused one could damage.
        Offer(Key, ("Notes/a.txt", "good"));
        Install(Ask());
        Offer(wrong == "another key" ? ECDsa.Create(ECCurve.NamedCurves.nistP256) : Key, ("Notes/a.txt", "bad"), ("fix.lua", Shout));
        // Spoiling comes before Ask, so the server names the spoilt archive itself and the
        // transfer succeeds. The refusal must then come from the checks on the package, not from a
        // broken download.
        Spoil(wrong);

        // A refused package still ends in UpgradeSuccess, since a fault in it must not stop the
        // player from getting into the game.
        Assert.Equal(UpgradeStateUsage.UpgradeSuccess, Install(Ask()));

        Assert.Contains(fault, Assert.Single(Errors));
        Assert.Equal("good", Downloaded("Notes/a"));
        // Asking again renews the version info. The refused package must not be due a second time,
        // or each start would fetch it in vain.
        Ask();
        Assert.False(CommonDataMgr.CheckResourcesUpgradeState());
        Errors.Clear();
        // A line break leaves the key the same but changes its file, and that is enough for the
        // refused package to be tried again.
        File.AppendAllText(Host.PackageKey, "\n");
        Assert.True(CommonDataMgr.CheckResourcesUpgradeState());
        Assert.Empty(Directory.GetFiles(Host.DataFolder, "outside", SearchOption.AllDirectories));
    }

    [Fact]
    public void A_package_that_is_cut_off_on_its_way_fails_and_is_offered_again()
    {
        Offer(Key, ("Notes/a.txt", "good"), ("fix.lua", Shout));
        var whole = File.ReadAllBytes(Offered);
        // The address is taken while the archive is whole, so what arrives afterwards doesn't
        // match what was named. Unlike a refused package, this gives UpgradeFail, leaves no store
        // and runs no script.
        var named = Ask();
        File.WriteAllBytes(Offered, whole[..(whole.Length / 2)]);

        Assert.Equal(UpgradeStateUsage.UpgradeFail, Install(named));
        Assert.False(Directory.Exists(Store));
        Assert.DoesNotContain("the script ran", Errors);

        // The same bytes are accepted now, so a broken transfer is not remembered against the
        // package.
        File.WriteAllBytes(Offered, whole);
        Assert.Equal(UpgradeStateUsage.UpgradeSuccess, Install(Ask()));
        Assert.Contains("the script ran", Errors);
    }

    /// <summary>Files are replaced one by one, so a stop leaves some of the new ones among the old.</summary>
    [Theory]
    [InlineData(1)]
    [InlineData(2)]
    [InlineData(3)]
    [InlineData(4)]
    public void An_upgrade_that_stops_after_any_file_is_finished_by_the_next_start(int files)
    {
        Offer(Key, ("Notes/a.txt", "old"));
        Install(Ask());
        Offer(Key, ("Notes/a.txt", "new"), ("Notes/b.txt", "more"), ("fix.lua", "x = 1"));
        // Unpacks straight into the store folder to imitate a stop. Folders pass without being
        // counted, because the left side of the || decides first; with files = 2, two files are
        // written and the later ones are turned down.
        ZIPCompressUtility.UnzipFile(Offered, ConstDefine.S_LoadDownloadAssetStoryDirectoryUri, OnPreUnzip: entry => entry.IsDirectory
            || files-- > 0);
        // Drops the bundles held in memory, so that the load below has to start from the half
        // replaced store, as a new process would.
        AssetBundleManager.Use(null);

        AssetBundleManager.LoadLocalABundleConfig();
        XluaManager.S_Instance.DoLoadLocalBugFix();
        // Which text is found depends on the files that got through. Old, new and nothing are all
        // allowed, but loading must not throw or give anything else.
        Assert.Contains(Downloaded("Notes/a"), new[] { "old", "new", null });

        Assert.Equal(UpgradeStateUsage.UpgradeSuccess, Install(Ask()));
        Assert.Equal(("new", "more"), (Downloaded("Notes/a"), Downloaded("Notes/b")));
    }

    [Fact]
    public void What_is_changed_in_the_store_later_counts_as_missing()
    {
        Offer(Key, ("Notes/a.txt", "good"));
        Install(Ask());
        // Plant stores both files in the encrypted form, so they differ from installed ones in
        // content only. Neither the planted text nor the planted script may be used, and the old
        // text doesn't come back either.
        Plant(XluaManager.PrebugFixFileName, Bytes(Shout));
        Plant("assets.bundle", AssetBundle.Pack([new("Notes/a.txt", Bytes("bad"))]));

        XluaManager.S_Instance.DoLoadLocalBugFix();

        Assert.Null(Downloaded("Notes/a"));
        Assert.DoesNotContain("the script ran", Errors);
    }

    [Theory]
    [InlineData("assets.bundle", true)]
    [InlineData("assets.bundle", false)]
    [InlineData("seal", false)]
    public void A_package_that_was_damaged_later_is_fetched_again(string file, bool isCut)
    {
        Offer(Key, ("Notes/a.txt", "good"));
        Install(Ask());
        // Shows that nothing is due before the damage, so that the fetch below can only be caused
        // by it.
        Assert.Equal("", Ask().url);
        var path = Path.Combine(Store, file);
        if (isCut)
            File.WriteAllBytes(path, File.ReadAllBytes(path)[..20]);
        else
            File.Delete(path);

        // Nothing new is offered here: Ask has to notice the damaged store and name the same
        // package again.
        Install(Ask());

        Assert.Equal(("good", ""), (Downloaded("Notes/a"), Ask().url));
    }

    [Fact]
    public void The_script_of_the_next_package_undoes_the_one_before_in_the_same_run()
    {
        Offer(Key, ("fix.lua", "hotfix('Corvane.UI.UIPageManager', 'BackPage', print)"));
        Install(Ask());
        // Try tells whether a patch is in force for the method. The next package has no script, so
        // installing it must also take away the patch left by the last one.
        Assert.True(LuaPatch.Try(typeof(UIPageManager), "BackPage"));

        Offer(Key, ("Notes/a.txt", "without a script"));
        Install(Ask());
        Assert.False(LuaPatch.Try(typeof(UIPageManager), "BackPage"));
    }

    /// <summary>A start that does not reach the home page counts against the script, but perhaps the player just closed the game.</summary>
    [Fact]
    public void A_script_that_keeps_starts_from_the_home_page_is_left_out_longer_each_time()
    {
        // Plays one start of the app: forget the loaded script, load it, and load it once more if
        // the trial admits it. Pass stands for reaching the home page. Errors is cleared first, so
        // the result speaks of this start alone.
        bool Start(bool isHomeReached)
        {
            Errors.Clear();
            XluaManager.S_Instance.DisposeInstance();
            XluaManager.S_Instance.DoLoadLocalBugFix();
            if (PackageTrial.Admit())
                XluaManager.S_Instance.DoLoadLocalBugFix();
            if (isHomeReached)
                PackageTrial.Pass();
            return Errors.Contains("the script ran");
        }

        Offer(Key, ("fix.lua", Shout));
        Install(Ask());
        // Install has already run the script once, so that run is marked as good before the
        // counted starts begin.
        PackageTrial.Pass();
        bool[] reachHome = [true, false, true, false, true, true, true, true, true];
        // The second start runs the script and misses the home page, so the third leaves it out.
        // The fourth runs it and misses again, so the fifth to seventh leave it out: one start,
        // then three. The eighth runs it and gets home, so the ninth runs it too.
        Assert.Equal([true, true, false, true, false, false, false, true, true], reachHome.Select(Start));

        Offer(Key, ("fix.lua", Shout + " -- another one"));
        Install(Ask());
        Assert.Contains("the script ran", Errors);
    }

    [Fact]
    public void Bundles_that_need_each_other_stay_open_and_a_circle_opens_none()
    {
        static AssetBundleInfor Listed(string asset, params string[] needs) =>
            new() { ContainAssetReUri = { [asset] = asset }, DepABundleInfor = [.. needs] };
        var list = new AssetBundleAssetTotalInfor
        {
            mTotalAssetBundleInfor = { ["page"] = Listed("page", "star"), ["star"] = Listed("UISprites/star"), ["alone"] = Listed("alone"),
                ["hen"] = Listed("hen", "egg"), ["egg"] = Listed("egg", "hen") },
        };
        const string Star = """<svg xmlns="http://www.w3.org/2000/svg" width="47" height="47"/>""";
        // Write takes the entries as they are given, so the config can hold dependencies between
        // bundles, which Offer has no parameter for.
        PackageMaker.Write(Offered, Key, new()
        {
            [AssetBundleManager.ConfigFileName] = Bytes(SerializeManager.SerializeObject(list)!),
            ["page"] = AssetBundle.Pack([new("page.xml", Bytes("""<page><image name="Star" sprite="star" size="9"/></page>"""))]),
            ["star"] = AssetBundle.Pack([new("UISprites/star.svg", Bytes(Star))]),
            ["alone"] = AssetBundle.Pack([new("alone.txt", Bytes("alone"))]),
        });
        Install(Ask());

        Assert.Equal(47, ResourcesManagerUtility.InstantiateAssetSync("page", null, false)!.Find("Star")!.Get<Image>()!.Sprite!.Size.X);
        Assert.Equal("alone", Downloaded("alone"));
        // The living page keeps its bundle open, and "star" stays because "page" needs it. Nothing
        // holds "alone", so its record goes, but the next load opens it again.
        AssetBundleManager.RemoveAllUnReferenceAssetBundleRecord(isForceCheck: true);
        Assert.Equal(["page", "star"],
            list.mTotalAssetBundleInfor.Keys.Where(static name =>
                AssetBundleManager.LoadAssetBundleRecordInforFromCache(name) is not null));
        Assert.Equal("alone", Downloaded("alone"));
        Assert.Empty(Errors);

        // "hen" needs "egg" and "egg" needs "hen", so the load must end with null and an error
        // naming the dependency, not in endless recursion.
        Assert.Null(Downloaded("hen"));
        Assert.Contains("加载 的依赖资源egg 失败", Errors);
    }

    [Fact]
    public void An_archive_with_a_password_keeps_its_folders_and_names()
    {
        var folder = Path.Combine(Host.DataFolder, "A");
        var archive = Path.Combine(Host.DataFolder, "a.zip");
        var output = Path.Combine(Host.DataFolder, "out");
        SafeFile.Write(Path.Combine(folder, "好运", "b"), Bytes("luck"));

        // The folder itself becomes the top entry, so the file comes out below "A". The Chinese
        // name shows that names survive beyond ASCII, and a wrong password gives false.
        Assert.True(ZIPCompressUtility.Zip([folder], archive, "word"));

        Assert.False(ZIPCompressUtility.UnzipFile(archive, output, "other"));
        Assert.True(ZIPCompressUtility.UnzipFile(File.ReadAllBytes(archive), output, "word"));
        Assert.Equal("luck", File.ReadAllText(Path.Combine(output, "A", "好运", "b")));
    }

    /// <summary>
    /// Overwrites a file of the installed store and encrypts it in place, leaving the seal as it
    /// was.
    /// </summary>
    private static void Plant(string name, byte[] content)
    {
        File.WriteAllBytes(Path.Combine(Store, name), content);
        QuickDataProcessor.Encryption(Path.Combine(Store, name));
    }

    /// <summary>
    /// Damages the archive that Offer has just written, so it must be called after Offer and before
    /// the fetch. A name without a case of its own is used as the path of an added entry.
    /// </summary>
    private void Spoil(string wrong)
    {
        // These leave no readable archive, so they are done on the raw bytes, before ZipFile would
        // have to open it.
        if (wrong is "cut off" or "empty")
        {
            File.WriteAllBytes(Offered, wrong == "empty" ? [] : File.ReadAllBytes(Offered)[..500]);
            return;
        }
        using var archive = ZipFile.Open(Offered, ZipArchiveMode.Update);
        switch (wrong)
        {
            // Nothing to change, as the caller has already signed with a different key.
            case "another key":
                break;
            case "unsigned":
                archive.GetEntry("AssetBundle/seal")!.Delete();
                break;
            case "altered":
                // The stream starts at the beginning of the existing content, so this replaces the
                // first byte and keeps the length.
                using (var script = archive.GetEntry($"AssetBundle/{XluaManager.PrebugFixFileName}")!.Open())
                    script.WriteByte(0);
                break;
            case "without its bundle":
                archive.GetEntry("AssetBundle/assets.bundle")!.Delete();
                break;
            case "renamed":
                // A zip entry can't be renamed, so its content is copied to a new one. The stream
                // must be closed before Delete, which throws while the entry is open.
                var entry = archive.GetEntry("AssetBundle/assets.bundle")!;
                var content = new MemoryStream();
                using (var bundle = entry.Open())
                    bundle.CopyTo(content);
                entry.Delete();
                using (var moved = archive.CreateEntry("AssetBundle/other.bundle").Open())
                    content.WriteTo(moved);
                break;
            default:
                // 130,000,000 zeros shrink to a small archive, so the limit must be on the
                // unpacked size and not on that of the download.
                using (var added = archive.CreateEntry(wrong == "enormous" ? "AssetBundle/zeros" : wrong, CompressionLevel.Fastest).Open())
                    added.Write(new byte[wrong == "enormous" ? 130_000_000 : 1]);
                break;
        }
    }
}
