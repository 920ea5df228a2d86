using System.Collections;
using Engine;

namespace Device;

/// <summary>Shows the newest short message or mail above the game, which goes on meanwhile.</summary>
internal static class MessageScreen
{
    private const float Seconds = 30;
    private const int CodeLength = 6;

    private static SceneObject? shown;

    /// <summary>
    /// It goes when it is tapped, when its code has been typed, or after a while.
    /// Tapping a mail opens its link, and the answer takes its place.
    /// </summary>
    public static void Show(Phone phone, string text, string link)
    {
        shown.OrNull()?.Destroy();
        var screen = PhoneScreen.Open("Prefabs/Device/PhoneMessage");
        shown = screen;
        PhoneScreen.Write(screen, "Text", text);
        PhoneScreen.OnClick(screen, "Message", () =>
        {
            screen.Destroy();
            if (link.Length > 0)
                phone.Receive(phone.OpenLink(link));
        });
        phone.Screen.StartRoutine(Stay(screen, text));
    }

    private static IEnumerator Stay(SceneObject screen, string text)
    {
        var end = Clock.Time + Seconds;
        while (screen.Alive() && Clock.Time < end && !IsCodeTyped(text))
            yield return null;
        screen.OrNull()?.Destroy();
    }

    private static bool IsCodeTyped(string text) =>
        Input.Typing.OrNull()?.Value is { Length: CodeLength } typed && typed.All(char.IsDigit) && text.Contains(typed);
}
