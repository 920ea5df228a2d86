using System.Collections;

namespace Qel.Brenlo;

/// <summary>A win that is counted up before the player's eyes.</summary>
internal static class WinCount
{
    private const float Delay = 0.3f;
    private const float Seconds = 1;

    /// <summary>Counts from 1 up to the win. The actions run when the counting begins and when it has ended.</summary>
    public static IEnumerator Show(UIBasePopWindow window, Text text, int win, Action begin, Action end)
    {
        text.Value = "";
        yield return window.BeSeen(Delay);
        text.Value = "0";
        begin();
        double shown = 1;
        Tween.To(text, () => shown, ShowCount, win, Seconds);
        yield return window.BeSeen(Seconds);
        end();

        void ShowCount(double count)
        {
            shown = count;
            text.Value = Coins(Math.Round(count));
        }
    }
}
