using System.Reflection;
using Corvane;
using Qel.Brenlo;

namespace Game.Tests.Defs;

public class TableTests
{
    /// <summary>What the app puts into the places of a path, or behind one that is continued. A path that nothing fills has no entry.</summary>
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

    /// <summary>The tables are complete, so no new path can join those that are still to be made.</summary>
    [Theory]
    [InlineData(typeof(NameDefine), 332)]
    [InlineData(typeof(PathDefine), 484, nameof(PathDefine.UIAvatarItemPath))] // shares the store's row
    [InlineData(typeof(PlayerPrefsKeyDefine), 84)]
    [InlineData(typeof(SpritePathDefine), 149)]
    [InlineData(typeof(AudioPathDefine), 24)]
    [InlineData(typeof(AppsFlyerEventDefine), 384)]
    [InlineData(typeof(Brenlo.DataBuryingPointDefine), 111)]
    public void A_table_has_all_its_entries_and_they_are_distinct(Type table, int count, string? twin = null)
    {
        var repeated = Entries(table).Where(entry => entry.Name != twin).GroupBy(static entry => entry.Value).Where(static group => group.Count() > 1);

        Assert.Equal(count, Entries(table).Count());
        Faults.None(repeated.Select(static group => string.Join(" = ", group.Select(static entry => entry.Name))));
    }

    /// <summary>Whoever makes an asset takes its path out of the list.</summary>
    [Fact]
    public void Every_path_has_its_asset_or_is_still_to_be_made()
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
        var toBeMade = Directory.GetFiles(Path.Combine(Repository.Root, "tests/game/to-be-made")).SelectMany(File.ReadLines)
            .Where(static line => line.Length > 0).ToHashSet();

        Faults.None(missing.Except(toBeMade).Select(static path => $"There is no {path}."));
        Faults.None(toBeMade.Except(missing).Select(static path => $"{path} is made: take it out of its list in to-be-made."));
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
