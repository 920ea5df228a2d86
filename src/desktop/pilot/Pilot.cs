using Engine;

namespace Desktop;

/// <summary>Runs a script against the game; the exit code is 1 when a step can't be done or the game logs an error.</summary>
internal static class Pilot
{
    public static int Run(string script)
    {
        using var stage = new Stage();
        var commands = new Commands(stage);
        var at = "";
        try
        {
            foreach (var words in Script.Read(script))
            {
                at = string.Join(' ', words);
                commands.Run(words);
            }
            return 0;
        }
        catch (Fault fault)
        {
            Console.Error.WriteLine(at.Length > 0 ? $"{at}: {fault.Message}" : fault.Message);
        }
        catch (Exception error)
        {
            Console.Error.WriteLine($"{at}: {error}");
        }
        Show(stage);
        return 1;
    }

    /// <summary>Leaves a picture of what the screen showed when the script ended.</summary>
    private static void Show(Stage stage)
    {
        var file = Path.Combine(Path.GetTempPath(), $"pilot-{Environment.ProcessId}.png");
        try
        {
            stage.Shoot(file);
            Console.Error.WriteLine($"The screen at that moment: {file}");
        }
        catch (Exception error)
        {
            Log.Warning($"No picture of the screen: {error.Message}");
        }
    }
}
