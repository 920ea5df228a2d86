using Corvane.UI;

namespace Tools;

/// <summary>Sits through a rewarded video, whoever plays it: a network of the phone, or the app itself.</summary>
internal static class Watching
{
    private const string Network = "PhoneAdvert", Own = "UICustomerRewardAdPage";

    /// <summary>Whether a video plays.</summary>
    public static bool IsOn => Player is not null;

    private static string? Player => Nodes.Find(Network) is not null ? Network : Nodes.Find(Own) is not null ? Own : null;

    /// <summary>Waits for the video to begin, and ends it so that it pays; with "close" so that it does not.</summary>
    public static void Watch(Stage stage, Hands hands, string[] words)
    {
        if (words is not ([] or ["close"]))
            throw new Fault("Say: video [close]");
        var player = stage.Await(static () => Player, 15)
            ?? throw new Fault("No video plays.");
        if (words is ["close"] && player == Own)
            // The player can't. Only a notification that he follows takes him away from it.
            UIPageManager.HidePopwindow(Own);
        else if (words is ["close"])
            hands.Hold($"{Network}/Close", 0);
        else if (player == Own)
        {
            stage.Get("TickButton/Close");
            hands.Hold("TickButton", 0);
        }
        if (stage.Await(() => Nodes.Find(player) is null ? player : null) is null)
            throw new Fault("The video does not end.");
        stage.Frame();
    }
}
