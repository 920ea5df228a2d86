/*
 * Shows the verdict of a number check, the drawn balls and a list of the results.
 * ShowPickCheckResultView stores the answer, fills the texts, sizes the window and reloads the
 * list, whose rows read the stored answer. The draws are kept only to be handed back when the
 * check is opened again.
 */
namespace Qel.Brenlo;

/// <summary>The answer of Super Pick's number check.</summary>
public class UISuperPickCheckResultPopWindow() : UILotteryCheckResultPopWindow(
    AdvertHomeLocation.PickResultSearchResultTipClose,
    AdvertHomeLocation.PickResultSearchResultTipChange,
    AdvertHomeLocation.PickResultSearchResultTipConfirm)
{
    [Element] private Text m_WinningNumber = null!;
    [Element] private Text m_TypeContent = null!;
    [Element] private RecyclingList m_Scroller = null!;

    /// <summary>
    /// Starts as an empty answer, so the list has an object to read before the first result is
    /// shown.
    /// </summary>
    private LotyCheckResponse mResponse = new();
    private List<LotySimpleIssueModel> mLast30Historys = [];

    /// <summary>The draws are those that the check offers again when the player goes back to it.</summary>
    public void ShowPickCheckResultView(SuperPickMenu menu, LotyCheckResponse check, List<LotySimpleIssueModel> draws)
    {
        mResponse = check;
        mLast30Historys = draws;
        ShowVerdict(check);
        m_WinningNumber.Value = Say("@ball_5_winning_nums_title") + QelCommon.DataTimeFormat_DDMMYYYY(check.openTime);
        var type = SuperPickDataMgr.GetSuperPickTypeString(menu);
        m_TypeContent.Value = $"{Say("@ball_t_win_prize_type").TrimEnd()} <color=#dec8ff>{type}</color>";
        m_NumberPanel.ShowDrawnBalls(SuperPickDataMgr.NumbersOf(check.openCode));
        // Two results give a window of 770 and a list of 180. From three on both sizes stay fixed,
        // and the list scrolls.
        var (window, list) = check.results.Count switch { <= 1 => (680, 90), 2 => (770, 180), _ => (800, 210) };
        m_RawBackground.SetSize(Axis.Vertical, window);
        m_Scroller.Rect.SetSize(Axis.Vertical, list);
        m_Scroller.Reload();
    }

    protected override void OnInitialed()
    {
        base.OnInitialed();
        // The function reads mResponse at each call, so a later answer shows up after Reload
        // without registering again.
        m_Scroller.Show<UISupperPickCheckResultItem, LotyNumsResult>(() => mResponse.results,
            (row, result) => row.ShowPickCheckResult(result, SuperPickDataMgr.NumbersOf(mResponse.openCode)));
    }

    protected override void OpenCheck() => UISuperPickCheckNumberPopWindow.Open(mLast30Historys);
}
