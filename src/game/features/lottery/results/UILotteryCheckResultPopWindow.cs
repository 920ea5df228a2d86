namespace Qel.Brenlo;

/// <summary>The answer of a number check: the draw, and what each line would have won in it.</summary>
public abstract class UILotteryCheckResultPopWindow(
    AdvertHomeLocation closePlace, AdvertHomeLocation changePlace, AdvertHomeLocation confirmPlace) : UILotteryPopWindow(closePlace)
{
    private const float HeightWithoutRows = 650;
    private const float HeightPerRow = 120;
    private const float ScrollingHeight = 870;

    [Element] private Text m_Title = null!;
    [Element] private Button m_ChangeBtn = null!;
    [Element] private Button m_CheckNumberBtn = null!;
    [Element] protected SceneObject m_NumberPanel = null!;
    [Element] protected LayoutRect m_RawBackground = null!;

    /// <summary>Leads back to the number check.</summary>
    protected abstract void OpenCheck();

    protected override void RegisterButtonEvent()
    {
        base.RegisterButtonEvent();
        m_CheckNumberBtn.ClickedAfterAdvert(confirmPlace, Close);
        m_ChangeBtn.ClickedAfterAdvert(changePlace, () =>
        {
            Close();
            OpenCheck();
        });
    }

    protected void ShowVerdict(LotyCheckResponse check)
    {
        var hasWon = check.results.Exists(static result => result.prize > 0);
        m_Title.Value = Say(hasWon ? "@ball_5_check_result_win_tip" : "@ball_5_check_result_lose_tip");
    }

    /// <summary>Shows the draw and a row for each line. The window grows by one or two rows; more of them scroll.</summary>
    protected void ShowRows<TRow>(LotyCheckResponse check, Action<TRow, LotyNumsResult> show) where TRow : class
    {
        ShowVerdict(check);
        m_NumberPanel.WriteDraw(check.openCode);
        GetComponentByName<Text>("DrawNumber").Value = $" {check.issue}";
        GetGameObjectByName("UIItemPanel").ShowEach(check.results, show);
        var scrolls = check.results.Count >= 3;
        GetComponentByName<ScrollView>("UIItemScroll").Vertical = scrolls;
        m_RawBackground.SetSize(Axis.Vertical, scrolls ? ScrollingHeight : HeightWithoutRows + HeightPerRow * check.results.Count);
    }
}
