namespace Tools;

/// <summary>Runs a script against the game; the exit code is 1 when a step can't be done or the game logs an error.</summary>
internal static class Pilot
{
    public static int Run(string script)
    {
        try
        {
            using var stage = new Stage(Visit.Own?.Now ?? Script.Start(script));
            return Run(script, stage);
        }
        catch (Fault unreadable)
        {
            Console.Error.WriteLine(unreadable.Message);
            return 1;
        }
    }

    private static int Run(string script, Stage stage)
    {
        using var signals = new Signals(stage.Interrupt);
        try
        {
            new Commands(stage).Run(script);
            stage.Quit();
            return 0;
        }
        catch (OperationCanceledException) when (stage.IsInterrupted)
        {
            return 1;
        }
        catch (Fault fault)
        {
            Console.Error.WriteLine(fault.Message);
        }
        if (stage.HasBegun)
            Show(stage);
        return 1;
    }

    /// <summary>Leaves a picture of what the screen showed when the script ended.</summary>
    private static void Show(Stage stage)
    {
        var file = Path.Combine(Path.GetTempPath(), $"pilot-{Environment.ProcessId}.png");
        stage.Shoot(file);
        Console.Error.WriteLine($"The screen at that moment: {file}");
    }
}
