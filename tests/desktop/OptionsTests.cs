/*
 * Starts the program with command lines it must refuse, and checks the exit code and the message
 * on standard error. The constructor redirects that stream before each case, as xUnit makes a new
 * instance for each.
 */
namespace Desktop.Tests;

public sealed class OptionsTests : IDisposable
{
    private readonly StringWriter said = new();
    /// <summary>
    /// The file really exists, so a folder below it, as in FILE/player, can't be made.
    /// </summary>
    private readonly string file = Path.GetTempFileName();

    public OptionsTests() => Console.SetError(said);

    [Theory]
    [InlineData("--dta here", 2, "no option --dta")]
    [InlineData("--data", 2, "--data needs a folder")]
    [InlineData("--data here --server nowhere", 2, "--server needs an address")]
    [InlineData("--data here --server /", 2, "No game with a server of its own")]
    [InlineData("--data FILE/player", 1, "can't be written")]
    public void What_it_can_not_start_with_is_named(string words, int code, string line)
    {
        Assert.Equal(code, Play.Run(words.Replace("FILE", file).Split(' ')));
        Assert.Contains(line, said.ToString());
    }

    public void Dispose() => File.Delete(file);
}
