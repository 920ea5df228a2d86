/*
 * Runs Pilot scripts on small pages and checks the exit code and what was written to the error
 * stream. The class is itself the asset source: the constructor puts it at the front of
 * Assets.Sources and turns Console.Error into a writer the tests can read, and Open then answers
 * from the fixed pages or from those a test has put into its dictionary. Both changes reach beyond
 * the instance, so Dispose has to undo them.
 */
using Engine;

namespace Tools.Tests;

public sealed class ScriptTests : IDisposable, IAssetSource
{
    /// <summary>
    /// Under and Cover have the same size and no place of their own, so the later one hides the
    /// earlier. Nine rows of 90 make at least 810 in a list 200 high, so Row[9] can be tapped only
    /// after a drag.
    /// </summary>
    private const string Page = """
        <page>
          <Teller/>
          <text name="Said">Nothing</text>
          <button name="Under" size="200 100"/>
          <button name="Cover" size="200 100" fill="#000"/>
          <button name="Beside" at="left 0 top 0" size="200 100"><text name="Label">Balance 1,250.50</text></button>
          <scroll name="List" at="left 0 bottom 0" size="300 200">
            <column><each n="1..9"><button name="Row" size="300 90"><text>Row {n}</text></button></each></column>
          </scroll>
        </page>
        """;

    private readonly StringWriter said = new();
    private readonly string picture = Path.Combine(Path.GetTempPath(), $"pilot-{Environment.ProcessId}.png");
    private readonly Dictionary<string, string> own = [];

    public ScriptTests()
    {
        Assets.Sources.Insert(0, this);
        // Lets the pages name components of this assembly, such as Teller, Opener and Grumbler, as
        // elements.
        Templates.Know(typeof(Teller).Assembly);
        Console.SetError(said);
    }

    [Theory]
    [InlineData("tap Beside; expect Beside 'Balance 1,250.50'", null)]
    [InlineData("tap Under", "Cover lies in front of Under")]
    [InlineData("tap Nobody", "no Nobody on the screen")]
    [InlineData("expect Label 250.50", "It shows \"Balance 1,250.50\"")]
    [InlineData("tap Row[9]", "Row[9] lies")]
    [InlineData("drag List 0 900; tap Row[9]; expect Said 'Row 9'", null)]
    [InlineData("wait !Cover", "Cover is still there")]
    [InlineData("tapp Beside", "no command \"tapp Beside\"")]
    [InlineData("open Test/none", "no template")]
    [InlineData("repeat 2; repeat 2; tap Beside; end; tap Nobody; end", "no Nobody on the screen")]
    [InlineData("repeat 2; tap Beside", "repeat 3; …; end")]
    [InlineData("tap Beside\n\n# as a person\ntap Nobody", "tap Nobody (line 4): There is no Nobody")]
    public void Steps_are_done_as_a_person_would_or_end_the_script_with_a_clear_line(string script, string? fault)
    {
        var code = Pilot.Run($"open Test/page; {script}");

        Assert.Equal(fault is null ? 0 : 1, code);
        // Each string contains the empty one, so where no fault is expected the exit code alone
        // decides.
        Assert.Contains(fault ?? "", said.ToString());
    }

    /// <summary>
    /// Several cases come in pairs that mark a limit: Glow, 300 wide, covers the Close button of 80
    /// and is a fault until touch='no' lets presses through, and an @ inside a word passes while
    /// one that begins a word does not.
    /// </summary>
    [Theory]
    [InlineData("<text width='200'>Short</text>", null)]
    [InlineData("<text width='40'>Much too long</text>", "in page: \"Much too long\" needs")]
    [InlineData("<text size='100 30' wrap='yes'>It has more lines than room</text>", "needs")]
    [InlineData("<row size='100 40'><text>One beside</text><text>the other</text></row>", "leaves row")]
    [InlineData("<box size='60 40' clip='yes'><text at='center'>Behind a mask</text></box>", "is cut by box")]
    [InlineData("<box size='60 40' clip='yes'><Spills/><text at='center'>Behind a mask</text></box>", null)]
    [InlineData("<text at='left 700 top 0'>At the very edge</text>", "is cut by the screen")]
    [InlineData("<text>You have {0} coins</text>", "\"{0}\" stands on the screen")]
    [InlineData("<text>Well done: @Prize_Name</text>", "\"@Prize_Name\" stands on the screen")]
    [InlineData("<text>Write to ann@example.org</text>", null)]
    [InlineData("<text>@NoSuchText</text>", "NoSuchText")]
    [InlineData("<image size='50'/>", "no picture")]
    [InlineData("<button name='Close' size='80'/><box name='Glow' look='glow' size='300'/>", "Glow swallows the presses")]
    [InlineData("<button name='Close' size='80'/><box name='Glow' look='glow' size='300' touch='no'/>", null)]
    [InlineData("<column><list name='Rows'/></column>", "Rows in page: the list has no height")]
    public void What_a_reader_would_stumble_over_ends_the_script(string part, string? fault)
    {
        var path = $"Test/{Guid.NewGuid()}/page"; // templates are kept by their path
        own[path] = $"<page>{part}</page>";

        var code = Pilot.Run($"open {path}; wait 1");

        Assert.Contains(fault ?? "", said.ToString());
        Assert.Equal(fault is null ? 0 : 1, code);
    }

    /// <summary>
    /// With "old, new" the first page takes "old" off the queue and the one made by compare finds
    /// "new". A single entry is never taken off, so there the remade page starts from the same
    /// text, and the tap must be done again for Said to be "Chosen".
    /// </summary>
    [Theory]
    [InlineData("old, new", "wait 1; compare", "Said said \"old\", made anew it says \"new\"")]
    [InlineData("old, new", "wait 1; compare anyway; expect Said new", null)]
    [InlineData("1, 2, 3, 4, 5", "wait 1; compare", null)] // never the same, and so no fault
    [InlineData("new", "tap Choose; expect Said Chosen; compare; expect Said Chosen", null)]
    public void A_page_must_say_the_same_when_it_is_made_anew_and_the_same_is_done_on_it(string news, string script, string? fault)
    {
        // Opener asks for this very path, and NewsPage looks up Said and Choose by name without a
        // null check.
        own["Test/news"] = "<page><text name='Said' at='top'>-</text><button name='Choose' size='200 100'/></page>";
        var path = $"Test/{Guid.NewGuid()}/page";
        own[path] = $"<page><Opener News='{news}'/></page>";

        var code = Pilot.Run($"open {path}; {script}");

        Assert.Contains(fault ?? "", said.ToString());
        Assert.Equal(fault is null ? 0 : 1, code);
    }

    [Fact]
    public void An_error_in_the_log_ends_the_script_with_a_picture_unless_it_is_allowed()
    {
        // Grumbler logs only on quitting, so the error comes after the last step. The allowed run
        // goes first, because the failing one leaves a picture that would break the check for
        // none.
        Assert.Equal(0, Pilot.Run("allow 'ends badly'; open Test/page; open Test/grumbler"));
        Assert.False(File.Exists(picture));

        Assert.Equal(1, Pilot.Run("open Test/page; open Test/grumbler"));
        Assert.Contains("ends badly", said.ToString());
        Assert.Contains(picture, said.ToString());
        Assert.NotNull(Texture.Decode(File.ReadAllBytes(picture)));
    }

    public void Dispose()
    {
        // Failing scripts of other cases may leave a picture too; a missing file is no error here.
        File.Delete(picture);
        Assets.Sources.Remove(this);
        Console.SetError(new StreamWriter(Console.OpenStandardError()) { AutoFlush = true });
    }

    /// <summary>
    /// Null for an unknown path is what lets "open Test/none" end with "no template".
    /// </summary>
    AssetFile? IAssetSource.Open(string path) =>
        path switch { "Test/page" => Page, "Test/grumbler" => "<page><Grumbler/></page>", _ => own.GetValueOrDefault(path) } is { } text
            ? new AssetFile(path, ".xml", System.Text.Encoding.UTF8.GetBytes(text))
            : null;
}
