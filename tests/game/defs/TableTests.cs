using System.Reflection;

namespace Game.Tests.Defs;

public class TableTests
{
    /// <summary>
    /// What the app puts into the places of a path, or behind one that is continued. A path that nothing fills has no entry.
    /// </summary>
    private static readonly Dictionary<string, string[]> Fillings = new()
    {
        [SpritePathDefine.Sprite_CellularX] = Numbers(1, 4),
        [SpritePathDefine.Sprite_WifiX] = Numbers(1, 3),
        [SpritePathDefine.UIHomepage_DynamicMenuXPath] = ["WatchADFreeCoin", "AwardAD", "DayOnline", "Event", "LimitedRecharge", "Chest"],
        [SpritePathDefine.UIHomepage_DynamicMenuXNorPath] = ["AwardAD", "DayOnline"],
        [SpritePathDefine.UIHomepage_GameIconPath] = [.. Numbers(1, 12), .. Numbers(19, 21)],
        [SpritePathDefine.zhenrong_duiyuanweizhidi_X_alPath] = ["huang", "lan", "lv", "hong"],
        [SpritePathDefine.MatchJackpot_NumXPath] = Numbers(0, 9),
        [SpritePathDefine.HomePageRankingRank] = Numbers(1, 3),
        [SpritePathDefine.HomePageRankingLieBiao] = Numbers(1, 4),
        [SpritePathDefine.HomePageRankingShuJu] = Numbers(1, 4),
        [SpritePathDefine.RankingNum_X] = Numbers(1, 3),
        [SpritePathDefine.RankingNumBG_X] = Numbers(1, 3),
        [SpritePathDefine.DefaultUserCoinAvaterSpritePath] = ["Coin"],
        [SpritePathDefine.VirtualCupSaibao_button_XPath] = Numbers(1, 4),
        [SpritePathDefine.SlotYingChaoSymbol__XPath] = Numbers(1, 8),
        [SpritePathDefine.SlotXiJiaSymbol__XPath] = Numbers(1, 8),
        [SpritePathDefine.SlotYiJiaSymbol__XPath] = Numbers(1, 8),
        [SpritePathDefine.SicboBetSelectionIconPath] = Numbers(0, 3),
        [SpritePathDefine.SicboTotalOptionIconPath] = Numbers(4, 17),
        [SpritePathDefine.SicboDoubleOptionIconPath] = Numbers(1, 6),
        [SpritePathDefine.SicboWhiteIconPath] = Numbers(1, 6),
        [SpritePathDefine.SicboTouZiIconPath] = Numbers(1, 6),
        [SpritePathDefine.LevelBottomProgressSpritePath] = Numbers(1, 3),
        [SpritePathDefine.LevelIconSpritePath] = Numbers(1, 5),
        [SpritePathDefine.LevelPath] = Numbers(1, 10),
        [SpritePathDefine.NFLTeamLogoSpritePath] = ["NYG", "CHI"], // of the tutorials; the server's teams bring more
        [SpritePathDefine.NBATeamLogoSpritePath] = ["BOS", "LAL"],
        [SpritePathDefine.MLBTeamLogoSpritePath] = ["OAK", "STL"],
    };

    /// <summary>Entries that no page loads, and that therefore need no asset.</summary>
    private static readonly string[] Unused =
    [
        "Prefabs/UI/Account/UIAccountMoneyHistoryPage",
        "Prefabs/UI/Account/UIUserInfoPage",
        "UISprites/Common/tankuang_button_zise",
        "Prefabs/UI/OnePurchase/UIOnePushChaseBarrageItem",
        "UISprites/PurchaseAsset/img_product_add_highlight@2x",
        "UISprites/PurchaseAsset/img_product_add_disable@2x",
        "UISprites/PurchaseAsset/img_product_minus_highlight@2x",
        "UISprites/PurchaseAsset/img_product_minus_disable@2x",
        "Prefabs/UI/Account/UIAllTransactionItem_Small",
        "Prefabs/UI/Exchange/UIExchangePage",
        "Prefabs/UI/Exchange/UICoinItem",
        "Prefabs/UI/Exchange/UIDiamondItem",
        "Prefabs/UI/Exchange/UIMyRedeemContentItem",
        "Prefabs/UI/Task/UITaskPointWallWidget", // no tab shows it
        "Prefabs/UI/Turntable/UTurntableBaseAwardItem", // the wheels' pictures carry their sectors
    ];

    [Theory]
    [InlineData(typeof(NameDefine))]
    [InlineData(typeof(PathDefine), nameof(PathDefine.UIAvatarItemPath))] // shares the store's row
    [InlineData(typeof(PlayerPrefsKeyDefine))]
    [InlineData(typeof(SpritePathDefine))]
    [InlineData(typeof(AudioPathDefine))]
    [InlineData(typeof(AppsFlyerEventDefine))]
    [InlineData(typeof(Brenlo.DataBuryingPointDefine))]
    public void The_entries_of_a_table_are_distinct(Type table, string? twin = null)
    {
        var repeated = Entries(table).Where(entry => entry.Name != twin).GroupBy(static entry => entry.Value)
            .Where(static group => group.Count() > 1);

        Faults.None(repeated.Select(static group => string.Join(" = ", group.Select(static entry => entry.Name))));
    }

    [Fact]
    public void Every_path_has_its_asset_unless_nothing_loads_it()
    {
        var missing = new[]
        {
            Missing(typeof(PathDefine), ".xml"),
            Missing(typeof(EffectDefine), ".xml"),
            Missing(typeof(SpritePathDefine), ".svg", ".png", ".sprite"),
            Missing(typeof(AudioPathDefine), ".score", ".ogg", ".wav"),
            Missing(typeof(FontDefine), ".font"),
            Missing(typeof(MaterialDefine), ".material"),
        }.SelectMany(static paths => paths).ToHashSet();

        Faults.None(missing.Except(Unused).Select(static path => $"There is no {path}."));
        Faults.None(Unused.Except(missing).Select(static path => $"{path} has an asset: take it out of the unused paths."));
    }

    private static IEnumerable<string> Missing(Type table, params string[] extensions) => Entries(table)
        .SelectMany(static entry => Filled(entry.Value))
        .Where(path => !extensions.Any(extension => File.Exists(Path.Combine(Repository.Assets, path + extension))));

    private static IEnumerable<string> Filled(string path)
    {
        var isContinued = path.EndsWith('/') || path.EndsWith('_');
        if (!isContinued && !path.Contains("{0}"))
            return [path];
        return Fillings.GetValueOrDefault(path, []).Select(filling => isContinued ? path + filling : path.Replace("{0}", filling));
    }

    private static string[] Numbers(int first, int last) =>
        [.. Enumerable.Range(first, last - first + 1).Select(static number => $"{number}")];

    private static IEnumerable<(string Name, string Value)> Entries(Type table) => table
        .GetFields(BindingFlags.Public | BindingFlags.Static)
        .Select(static field => (field.Name, (string)field.GetValue(null)!));
}
