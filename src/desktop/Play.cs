using Engine;

namespace Desktop;

/// <summary>The game in its window, from start to end.</summary>
internal static class Play
{
    public static int Run(string[] words)
    {
        if (Options.Read(words) is not { } options)
        {
            Console.Error.WriteLine(Options.Usage);
            return 2;
        }
        Machine.Describe(options.DataFolder);
        using var window = new Window("Brenlo", new GameLoop(TimeProvider.System));
        if (Assets.LoadSprite("UISprites/App/icon") is { } icon)
            window.SetIcon(icon);
        window.Run();
        return 0;
    }
}
