/*
 * Tests how Preferences keeps values on disk, in a temporary folder made anew for each test.
 * Restart plays the end and new start of the program: it points Host.DataFolder elsewhere through
 * LetGo and then back, so what is read afterwards has to come from the files. The settings used
 * are static, so the constructor sets them up, and Dispose lets go of the folder before deleting
 * it.
 */
namespace Engine.Tests;

public class PreferencesTests : World
{
    private readonly string folder = Directory.CreateTempSubdirectory("brenlo").FullName;

    public PreferencesTests()
    {
        Preferences.IsSecret = static key => key == "token";
        Host.DataFolder = folder;
    }

    public override void Dispose()
    {
        LetGo();
        Preferences.IsSecret = static _ => false;
        Directory.Delete(folder, true);
        base.Dispose();
    }

    [Fact]
    public void Values_of_all_kinds_outlive_the_run()
    {
        Preferences.Set("number", 5);
        // The same key is set again with another type. The float replaces the int, so after the
        // restart no int is found under it.
        Preferences.Set("number", 5f);
        Preferences.Set("text", "Grüße 😀");
        Preferences.Set("gone", 1);
        Preferences.Delete("gone");
        Preferences.Set("token", "abc");
        Restart();

        Assert.False(Preferences.TryGet("number", out int _));
        Assert.True(Preferences.TryGet("number", out float number) && number == 5);
        Assert.True(Preferences.TryGet("text", out string text) && text == "Grüße 😀");
        Assert.True(Preferences.TryGet("token", out string token) && token == "abc");
        Assert.False(Preferences.Has("gone"));
        Assert.DoesNotContain(Directory.GetFiles(folder), static file => File.ReadAllText(file).Contains("abc"));
        if (!OperatingSystem.IsWindows())
            Assert.Equal(UnixFileMode.UserRead | UnixFileMode.UserWrite, File.GetUnixFileMode(Path.Combine(folder, "secrets.key")));

        Preferences.DeleteAll();
        Restart();
        Assert.False(Preferences.Has("text") || Preferences.Has("token"));
    }

    [Fact]
    public void Changes_are_written_soon_and_before_the_background()
    {
        var file = Path.Combine(folder, "preferences.json");
        Preferences.Set("number", 1);
        // There is no file after 10 frames but there is one after 35 in all, so writing is put off
        // for a while. Losing the focus writes without waiting for a frame.
        Frames(10);
        Assert.False(File.Exists(file));
        Frames(25);
        Assert.Contains("1", File.ReadAllText(file));
        Preferences.Set("number", 2);
        Loop.SetFocus(false);
        Assert.Contains("2", File.ReadAllText(file));
    }

    [Theory]
    [InlineData("preferences.json")]
    [InlineData("secrets")]
    [InlineData("secrets.key")]
    public void A_damaged_file_is_set_aside_and_the_others_stay(string name)
    {
        Preferences.Set("number", 1);
        Preferences.Set("token", "abc");
        LetGo();
        // JSON without its closing brace, written after LetGo so that the next read meets it.
        // Damage to secrets or to secrets.key costs the token but not the number; damage to
        // preferences.json does the reverse.
        File.WriteAllText(Path.Combine(folder, name), "{\"Ints\": null");
        var warnings = new List<string>();
        Log.Sink = (_, line) => warnings.Add(line);
        Host.DataFolder = folder;

        Assert.Equal(name != "preferences.json", Preferences.Has("number"));
        Assert.Equal(name == "preferences.json", Preferences.Has("token"));
        Assert.Contains(warnings, line => line.StartsWith(Path.Combine(folder, name)));
        Assert.True(File.Exists(Path.Combine(folder, name + ".damaged")));

        Preferences.Set("token", "new");
        Restart();
        Assert.True(Preferences.TryGet("token", out string token) && token == "new");
    }

    private void Restart()
    {
        LetGo();
        Host.DataFolder = folder;
    }

    /// <summary>Writes the files and forgets them.</summary>
    private static void LetGo()
    {
        Host.DataFolder = "";
        // Callers count on the files being written once this returns: one test overwrites them
        // next, and Dispose deletes them.
        Preferences.Has("");
    }
}
