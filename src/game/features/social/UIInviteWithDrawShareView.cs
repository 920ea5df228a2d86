namespace Qel.Brenlo;

/// <summary>Draws the pictures that tell friends of a withdrawal.</summary>
public static class UIInviteWithDrawShareView
{
    /// <summary>Makes the picture for so many dollars; the callback gets its file.</summary>
    public static void ShareInviteWithDrawView(Action<string>? callback, double money) { }
}
