/*
 * Shows the drawn balls, the play type, the draw time and a row for each checked line. The number
 * check opens it and must call InitView, as the window fetches nothing itself.
 */
namespace Qel.Brenlo;

/// <summary>The answer of Super 5 Ball's number check. Balls of the draw that the play type does not play are pale.</summary>
public class UISuperBallWinPrizePopWindow() : UILotteryCheckResultPopWindow(
    AdvertHomeLocation.Ball5ResultSearchResultTipClose,
    AdvertHomeLocation.Ball5ResultSearchResultTipChange,
    AdvertHomeLocation.Ball5ResultSearchResultTipConfirm)
{
    [Element] private Text m_WinningNumberTime = null!;
    [Element] private Text m_TypeContent = null!;

    public void InitView(SuperBallType type, LotyCheckResponse check)
    {
        // The enum's value is the count of balls in play: Straight2 leaves places 0 and 1 opaque
        // and sets places 2 and up to half alpha.
        foreach (var (place, ball) in m_NumberPanel.Children.Index())
            ball.Get<Image>()!.Color = Color.White.WithAlpha(place < (int)type ? 1 : 0.5f);
        m_TypeContent.Value = " " + Super5BallDataMgr.GetTypeName(type);
        m_WinningNumberTime.Value = LotteryTimes.DrawTime(check.openTime);
        // Parsed once and shared by the rows, which compare their own numbers with it.
        var draw = SuperPickDataMgr.NumbersOf(check.openCode);
        ShowRows<UIWinPrizeNumberInfoItem>(check, (row, result) => row.SetInfo(result, draw));
    }

    protected override void OpenCheck() => UISuperBallCheckNumberPopWindow.Open();
}
