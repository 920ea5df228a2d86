/*
 * Runs PackageInspection.FaultsOf on a folder that holds a single file and checks the lines it
 * returns. Each case gives the file's relative path, its text and the start of the expected line,
 * or null where nothing may be found. xUnit makes a new instance for each case, so the folder
 * field gives each its own empty folder, and Dispose removes it with its content.
 */
namespace Tools.Tests;

public sealed class PackageInspectionTests : IDisposable
{
    private readonly string folder = Directory.CreateTempSubdirectory("brenlo-pack-").FullName;

    [Theory]
    [InlineData("fix.lua", "local a = 1\nlocal = 2", "fix.lua:2: ")]
    [InlineData("Scripts/page.lua", "end", "Scripts/page.lua:1: ")]
    [InlineData("Prefabs/Some.xml", "<page>\n<text>", "Prefabs/Some.xml:2: ")]
    [InlineData("Prefabs/Some.xml", "<page>\n<txet/></page>", "Prefabs/Some.xml:2: ")]
    [InlineData("UISprites/star.svg", "<svg", "UISprites/star.svg")]
    [InlineData("Prefabs/Some.xml~", "<page/>", "Prefabs/Some.xml~: the app reads no such files")]
    [InlineData("Prefabs/Some.xml", "<page><text>@Nowhere</text></page>", "Prefabs/Some.xml: there is no text @Nowhere in zh_HK")]
    [InlineData("Prefabs/UI/HomePage/UIHomePage.xml", "<page/>", "Prefabs/UI/HomePage/UIHomePage.xml: there is no element \"UpperMenus\"")]
    [InlineData("Localization/texts/fix.en_US.csv", "@New,{0} of {1}\n@shareBtnTxt,Share {0",
        "Localization/texts/fix.en_US.csv:2: @shareBtnTxt has")]
    [InlineData("Localization/texts/fix.zh_CN.csv", "@shareBtnTxt,{0}", "Localization/texts/fix.zh_CN.csv:1: @shareBtnTxt has")]
    [InlineData("Localization/texts/fix.en_US.csv", "Key,Text\n@shareBtnTxt,Share", "Localization/texts/fix.en_US.csv:1: this is no text")]
    [InlineData("mend/fix.lua", "x = 1", "mend/fix.lua: ")]
    [InlineData("fragments/some/line.xml", "<fragment needs=\"text\"><text>{text}</text></fragment>", null)]
    [InlineData("Prefabs/Some.xml", "<page/>", null)]
    public void What_no_game_could_use_is_named_with_its_file_and_line(string file, string text, string? fault)
    {
        var path = Path.Combine(folder, file);
        // Paths such as "Prefabs/UI/HomePage/UIHomePage.xml" need their folders first, as
        // WriteAllText makes none.
        Directory.CreateDirectory(Path.GetDirectoryName(path)!);
        File.WriteAllText(path, text);

        var faults = PackageInspection.FaultsOf(folder);

        // Null demands an empty result. Otherwise one line must begin with the given text, and
        // other faults may stand beside it.
        if (fault is null)
            Assert.Empty(faults);
        else
            Assert.Contains(faults, line => line.StartsWith(fault, StringComparison.Ordinal));
    }

    public void Dispose() => Directory.Delete(folder, true);
}
