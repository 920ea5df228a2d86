/*
 * Lists the buyers of the current issue and asks for more as the end comes near. The rows are read
 * from Record, while the total and the flags for a running or finished fetch are kept in State.
 * ShowProductView, a purchase notice and a server answer all end in RefreshPlayerParticipateView,
 * which sizes the list and reloads it.
 */
using System.Numerics;
using static Qel.Brenlo.DrawViews;

namespace Qel.Brenlo;

/// <summary>Who has bought, the newest first. Earlier buyers are fetched as the list is scrolled.</summary>
public class UIOnePushchasePlayerBuyWidget : UIOnePushchasePart
{
    private const int MaxViewItemCount = 6;
    private const int RowHeight = 100;
    private const int PageSize = TreasureSocketClient.mMaxParticipatePlayer;

    [Element] private Text m_ParticipantsTipText = null!;
    [Element] private SceneObject m_ParticipantsList = null!;
    [Element] private RecyclingList m_PlayerScroller = null!;

    private NestedDrag mDrag = null!;
    /// <summary>
    /// Tells a return to the same issue from a change of issue; it is updated only after the two
    /// have been compared.
    /// </summary>
    private int mShownIssuseId;

    private static List<TreasureBuyerInfo> Buyers => Record?.buyers ?? [];

    public static UIOnePushchasePlayerBuyWidget? GetPlayerBuyWidget(SceneObject parent, UIBasePage page) =>
        UIPageManager.GetOrCreateWidgetInstance<UIOnePushchasePlayerBuyWidget>(page, parent);

    /// <summary>Shows the buyers, inside the page's own scroll view.</summary>
    public void ShowProductView(ScrollView productDetailContent)
    {
        ShowPage();
        mDrag.Page = productDetailContent;
        // Fewer buyers than one page means that there are no earlier ones to fetch. The |= never
        // clears a flag that is already set.
        State.mIsFinisheShowPlayerData |= State.TotalParticipatePlayerCount < PageSize;
        // For the same issue, rows that came in meanwhile are counted as new at the top: a total
        // of 25 against 22 rows gives 3. For another issue that difference would mean nothing, so
        // it is not taken.
        if (State.mCurIssuseId == mShownIssuseId)
            TakeNewBuyers();
        else
            RefreshPlayerParticipateView();
        mShownIssuseId = State.mCurIssuseId;
    }

    protected override void OnInitialed()
    {
        base.OnInitialed();
        mDrag = new(m_PlayerScroller);
        m_PlayerScroller.Show<UIOnePushchaseParticipantItem, TreasureBuyerInfo>(static () => Buyers,
            static (row, buyer) => row.ShowItemView(buyer, buyer != Buyers[^1]));
        m_PlayerScroller.Scrolled += (_, _, _) => RequestMore();
    }

    protected override void RegistEventMessage()
    {
        Listen(UIEventUsage.UINotifyOnePushUserBuy, _ => TakeNewBuyers());
        Listen<bool, int>(UIEventUsage.ResponseOnePushUserParticipate, OnResponseOnePushUserParticipate);
    }

    /// <summary>They stand at the top.</summary>
    private void TakeNewBuyers() =>
        RefreshPlayerParticipateView(Math.Max(0, State.TotalParticipatePlayerCount - m_PlayerScroller.RowCount));

    private void RequestMore()
    {
        // The rows still below the visible ones. If a page held 20 and row 35 of 50 were the last
        // visible, 15 would be left and the next page requested.
        var rowsAhead = m_PlayerScroller.RowCount - m_PlayerScroller.LastVisible;
        if (State.mIsFinisheShowPlayerData || State.mIsRequestingPlayerData || rowsAhead >= PageSize)
            return;
        // Set before sending, so that further scroll events do not ask for the same page; the
        // answer clears it, whether it succeeded or not.
        State.mIsRequestingPlayerData = true;
        TreasureSocketClient.Instance.RequestTreasureParticipatePlayer(State.mCurIssuseId, PageSize);
    }

    private void OnResponseOnePushUserParticipate(int messageId, bool isSuccess, int count)
    {
        State.mIsRequestingPlayerData = false;
        // Only a successful short page marks the end. After a failure, scrolling can ask again.
        State.mIsFinisheShowPlayerData |= isSuccess && count < PageSize;
        if (count > 0)
            RefreshPlayerParticipateView();
    }

    private void RefreshPlayerParticipateView(int newBefore = 0)
    {
        var rows = Math.Min(MaxViewItemCount, State.TotalParticipatePlayerCount);
        m_ParticipantsTipText.Object.Active = rows == 0;
        m_ParticipantsTipText.Value = Say("@haveNoData");
        m_ParticipantsList.Active = rows > 0;
        // Six rows take 600 plus five gaps, and more buyers do not make it higher; they are
        // reached by scrolling. The case of no rows is apart, as it would otherwise count minus
        // one gap.
        var height = rows == 0 ? 0 : m_PlayerScroller.Gap * (rows - 1) + rows * RowHeight;
        m_ParticipantsList.Get<LayoutItem>()!.Preferred = new Vector2(-1, height);
        m_PlayerScroller.Reload(keepPosition: rows > 0, newBefore);
    }
}
