/*
 * Announces a single win and leads on to its draw or to a shared picture. GetWinView only opens
 * the window, so the caller must follow with ShowOnePushWinSelf, which fills it and keeps what the
 * buttons need later.
 */
using static Qel.Brenlo.DrawViews;

namespace Qel.Brenlo;

/// <summary>Tells the player at home that he has won a draw.</summary>
public class UIOnePushchaseWinPopwindow : UIBasePopWindowTweenEffect
{
    [Element] private Text m_TipText = null!;
    [Element] private NetImage m_ProductIcon = null!;
    [Element] private Button m_onShare = null!;
    [Element] private Button m_onView = null!;
    [Element] private Button m_onClose = null!;

    private int mIssuseID;
    private string mProductName = "";
    private string mProductIconUrl = "";

    public static UIOnePushchaseWinPopwindow? GetWinView() =>
        UIPageManager.ShowPopWindow<UIOnePushchaseWinPopwindow>();

    public void ShowOnePushWinSelf(int issue, int issuseid, string? name, string? icon)
    {
        // Two different numbers: the issue is the one shown in the text, while this id is what the
        // main page is opened with.
        mIssuseID = issuseid;
        mProductName = name ?? "";
        mProductIconUrl = icon ?? "";
        m_TipText.Value = Say("@OnePushcha_BetFail_WinTip", issue);
        ShowProduct(m_ProductIcon, icon);
    }

    protected override void RegisterButtonEvent()
    {
        m_onClose.Clicked += () => HidePopWindow();
        // The id is read on the click and not on registering, so the handler uses the win that was
        // stored last.
        m_onView.Clicked += () => HidePopWindow(() => UIOnePushchasePage.ShowOnePushMainView(mIssuseID, 0, true, false));
        m_onShare.Clicked += () => HidePopWindow(Share);
    }

    private void Share() =>
        UIOnePushchaseWinnerShareView.ShareWinProductView(UISharePoster.ShareAsTask, mProductName, mProductIconUrl);
}
