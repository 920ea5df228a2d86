/*
 * Collects lines of one play type and a draw, and has them checked. The type dropdown decides both
 * how many numbers a line takes and how Check encodes the lines, so changing it begins the lines
 * anew. The answer arrives as a message, upon which this window closes and hands type, answer and
 * draws to the result window, which can open this one again with the same draws.
 */
namespace Qel.Brenlo;

/// <summary>The number check of Super Pick, for lines of one play type.</summary>
public class UISuperPickCheckNumberPopWindow() : UILotteryCheckPopWindow(
    PathDefine.UISuperPickCheckNumberInputItemPath, AdvertHomeLocation.PickResultSearchTipClose,
    AppsFlyerEventDefine.Close_the_inquiry_pop_up_windowEvent)
{
    [Element] private DropDown m_TypeDropdown = null!;

    protected override int NumbersPerLine => SuperPickDataMgr.GetPickNumber(SelectMenu);

    /// <summary>
    /// The dropdown counts from 0 and the play types from 1, so index 0 is type 1. This holds only
    /// while OnBeforeVisible fills the entries in that order.
    /// </summary>
    private SuperPickMenu SelectMenu => (SuperPickMenu)(m_TypeDropdown.Index + 1);

    /// <summary>Opens it with the draws to choose from.</summary>
    public static void Open(List<LotySimpleIssueModel> draws) =>
        UIPageManager.ShowPopWindow<UISuperPickCheckNumberPopWindow>()?.ShowCheckNumberView(draws);

    protected override void RegisterButtonEvent()
    {
        base.RegisterButtonEvent();
        m_AddLineBtn.ClickedAfterAdvert(AdvertHomeLocation.PickResultSearchTipAdd, () => AddLine(), AppsFlyerEventDefine.Add_a_betEvent);
        m_DrawDataDropdown.Changed += static _ => AppsFlyerManager.AppsFlyCommonTrace(AppsFlyerEventDefine.Select_the_draw_dateEvent);
        m_TypeDropdown.Changed += OnTypeDropDownValueChange;
    }

    protected override void OnBeforeVisible()
    {
        base.OnBeforeVisible();
        // Runs at each showing, so without clearing first the three types would be listed again.
        m_TypeDropdown.Clear();
        m_TypeDropdown.Add(Enumerable.Range(1, 3).Select(SuperPickDataMgr.GetSuperPickTypeString));
        AppsFlyerManager.AppsFlyCommonTrace(AppsFlyerEventDefine.Select_the_gameEvent);
    }

    protected override void RegistEventMessage()
    {
        base.RegistEventMessage();
        Listen<HttpErrorResponse?, ResponseModelOfLotyCheckResponse?>(UIEventUsage.ResponsePickCheckNumber, OnResponsePickCheckNumber);
        Listen<LotyIssueResponse?, int>(UIEventUsage.ResponseGetPickIssue, (_, issue, _) => Follow(issue));
    }

    protected override UILotteryCheckLine AddLine()
    {
        // The cast relies on the base building its line from the item path given in the
        // constructor.
        var line = (UISuperPickCheckNumberInputItem)base.AddLine();
        // Removing a line makes room for another, so the add button is brought up to date then.
        line.mDeleteCallback = UpdateAddButton;
        return line;
    }

    protected override void Check(int issue, List<List<int>> lines)
    {
        SuperPickModuleManager.S_Instance.RequestSuperPickCheckNums(issue, SuperPickDataMgr.GetBetCodeString(SelectMenu, lines));
        AppsFlyerManager.AppsFlyCommonTrace(AppsFlyerEventDefine.Click_the_inquiry_buttonEvent);
    }

    protected override void RequestLastDraws() => RequestDraws(() =>
        SuperPickModuleManager.S_Instance.RequestGetSuperPickHistory(0, mDraws.Count,
            (reply, error, _) => Answers.Take(reply?.data, error, ShowCheckNumberView)));

    private void OnTypeDropDownValueChange(int index)
    {
        AppsFlyerManager.AppsFlyCommonTrace(AppsFlyerEventDefine.Select_the_gameEvent);
        // Lines already entered may have the wrong length for the new type.
        BeginLines();
    }

    private void OnResponsePickCheckNumber(int messageId, HttpErrorResponse? error, ResponseModelOfLotyCheckResponse? reply)
    {
        // Without data the window stays open and keeps the lines.
        if (reply?.data is not { } check)
            return;
        Close();
        // The type and the draws are still read from this window after Close, so closing must not
        // reset them.
        UIPageManager.ShowPopWindow<UISuperPickCheckResultPopWindow>()?.ShowPickCheckResultView(SelectMenu, check, mDraws);
    }
}
