namespace Qel.Brenlo;

/// <summary>A picture of lottery wins, which grows by a row for each of the first winning lines.</summary>
public abstract class UILotteryPoster : UISharePoster
{
    private const float Width = 700;
    private const float RowHeight = 70;

    [Element] private SceneObject m_UIItemScroll = null!;
    [Element("RawBackground")] private LayoutRect m_Body = null!;
    [Element] protected Text m_Title1 = null!;

    protected static string WonLine(double coins) => Say("@finishedMatchResult2") + QelCommon.ConverDoubleToIntN0(coins);

    /// <summary>Adds the rows to a picture of this height, and takes it.</summary>
    protected void Capture<TRow, TWin>(float height, IEnumerable<TWin> wins, Action<TRow, TWin> show, Action<string> callback)
        where TRow : class
    {
        var shown = wins.Take(LotteryWins.MostLines).ToList();
        m_UIItemScroll.ShowEach(shown, show);
        m_Body.SizeDelta = new(Width, height + RowHeight * shown.Count);
        Capture(callback);
    }
}
