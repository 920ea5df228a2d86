/*
 * Checks how looks combine names with single attributes, how faults in style text are reported,
 * and what an unknown name leads to. Looks holds its loaded styles in static state, which the
 * fault cases lean on. Errors, inherited from World, shows what was logged.
 */
namespace Engine.Tests;

public class LookTests : World
{
    [Fact]
    public void Every_look_in_the_style_files_can_be_read_and_has_its_picture() => Assert.All(Looks.Names, static name =>
        Assert.True(Looks.Read(name) is { Picture: var path } && (path.Length == 0 || Assets.LoadSprite(path) is not null)));

    [Fact]
    public void Later_names_win_and_single_attributes_win_over_them()
    {
        var look = Looks.Read("violet round; edge: none; font: 20");

        // Weight 800 is not among the attributes: "font: 20" replaces the size and leaves the
        // weight that the names gave.
        Assert.Equal(76, look.Size.X);
        Assert.Equal(new Corners(999), look.Corner);
        Assert.True(look.Edge.IsNone);
        Assert.Equal((20, 800), (look.TextSize, look.TextWeight));
        Assert.Equal(Color.White, look.TextColor);
    }

    [Theory]
    [InlineData("<looks>\n<look name='a' fil='#fff'/></looks>", "no attribute \"fil\"")]
    [InlineData("<looks>\n<look name='a' like='nobody'/></looks>", "no look \"nobody\"")]
    [InlineData("<looks>\n<look name='a' fill='#ggg'/></looks>", "\"#ggg\" is not a colour")]
    [InlineData("<looks>\n<look name='a' edge='#fff'/></looks>", "not a width and a colour")]
    [InlineData("<looks>\n<look name='gold'/></looks>", "two looks named \"gold\"")]
    [InlineData("<looks>\n<look name='a' </looks>", "")]
    public void A_fault_in_a_style_file_is_named_with_file_and_line(string text, string fault)
    {
        // The "gold" text holds a single look, so its clash must be with one already known; hence
        // Names is read first.
        _ = Looks.Names;
        var error = Assert.Throws<FormatException>(() => Looks.Load(text, "some.xml"));

        // Each text has its fault on the second line; the malformed XML case checks just this
        // position.
        Assert.StartsWith("some.xml:2: ", error.Message);
        Assert.Contains(fault, error.Message);
    }

    [Fact]
    public void An_unknown_name_is_logged_once_and_draws_nothing()
    {
        Looks.Find("goldd");
        Looks.Find("goldd");

        Assert.Equal("Look \"goldd\": there is no look \"goldd\"", Assert.Single(Errors));
    }
}
