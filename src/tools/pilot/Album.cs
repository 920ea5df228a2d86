using Corvane.UI;

namespace Tools;

/// <summary>Pictures of every page, window and widget that a script comes by, each named after the template that is new on it.</summary>
internal sealed class Album(string folder)
{
    /// <summary>After so many frames a window has unfolded, and after so many more its numbers have run up.</summary>
    private const int First = 8, Last = 40;

    private readonly HashSet<string> pictured = [];
    private string screen = "";
    private string? file;
    private int frames;

    /// <summary>Pictures a screen with something new on it while it stays; the last picture is kept.</summary>
    public void Turn(Stage stage)
    {
        var shown = Nodes.Screens.SelectMany(static root => root.Below<UGUIComponentReference>(withInactive: false))
            .Select(static template => template.Object.Name.Split('(', ' ')[0]).Distinct().ToList();
        var now = string.Join(' ', shown);
        if (now != screen)
        {
            screen = now;
            file = null;
            frames = 0;
        }
        frames++;
        if (frames == First && shown.FindAll(pictured.Add) is [var fresh, ..])
            file = Path.Combine(folder, $"{Moves.Pages()[0]}-{fresh}.png");
        if (file is not null && frames is >= First and <= Last && frames % First == 0)
            stage.Shoot(file);
    }
}
