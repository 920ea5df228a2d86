/*
 * Lists the player's purchases in the current issue in a recycling scroller. The list is bound
 * once in OnInitialed and filled again each time the window becomes visible.
 */
using static Qel.Brenlo.DrawViews;

namespace Qel.Brenlo;

/// <summary>All numbers that the player holds in the issue, purchase by purchase.</summary>
public class UIOnePushchaseMyDrawsPopWindow : UIBasePopWindowTweenEffect
{
    [Element] private Text m_NumberText = null!;
    [Element] private Text m_RecordInforText = null!;
    [Element] private RecyclingList m_Scroller = null!;
    [Element] private Button m_ConfirmButton = null!;
    [Element] private Button m_onClose = null!;

    public static UIOnePushchaseMyDrawsPopWindow? ShowMyDraw() =>
        UIPageManager.ShowPopWindow<UIOnePushchaseMyDrawsPopWindow>();

    protected override void OnInitialed()
    {
        base.OnInitialed();
        // The source is a delegate that looks up Record when called, so the binding outlasts a
        // change of issue; a missing record gives an empty list. Rows differ in height, hence the
        // height function.
        m_Scroller.Show<UIOnePushchaseMyDrawItem, TreasureBuyNoes>(static () => Record?.myBuy ?? [],
            static (row, purchase) => row.ShowItemView(purchase), UIOnePushchaseMyDrawItem.GetItemHeight);
    }

    protected override void RegisterButtonEvent()
    {
        m_ConfirmButton.Clicked += () => HidePopWindow();
        m_onClose.Clicked += () => HidePopWindow();
    }

    protected override void OnAfterVisible()
    {
        base.OnAfterVisible();
        m_NumberText.Value = Say("@OnePushcha_historyNumber", Record?.issue ?? 0);
        m_RecordInforText.Value = Say("@OnePushcha_DrawNumberCountTitle", $"<color=#ffd200ff>{State.TotalMyBuyCount}</color>");
        // Needed because the window may be shown again after the record has changed.
        m_Scroller.Reload();
    }
}
