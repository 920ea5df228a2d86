namespace Qel.Brenlo;

/// <summary>Takes the player where a tapped notification points.</summary>
public static class AppNotifyManager
{
    public static void OnNotificationClick(string clickContent) { }
}
