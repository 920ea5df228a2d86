/*
 * Shows one of two rankings, picked by mCurMatchRankEnum and read through CurRankInfor from the
 * store in MatchTradeDataMgr. Choosing a tab draws what is stored and sends a request only if
 * nothing is. An answer comes as a message that carries its tab, and ShowRanking then reads the
 * store again, so the ranking must be in there before the message is handled. The store is emptied
 * when the window opens and when it closes.
 */
namespace Qel.Brenlo;

/// <summary>The twenty who have staked most on the match, or made most of it, and the player's own place.</summary>
public class UIMatchRankingPopWindow : UIBasePopWindowTweenEffect
{
    private const int pageItemCount = 20;
    private const float S_NameWidth = 150;

    [Element] private Button m_onClose = null!;
    [Element] private Button m_Stakes = null!;
    [Element] private Button m_PnL = null!;
    [Element] private Text m_StakeOrPnL = null!;
    [Element] private SceneObject m_Places = null!;
    [Element] private RecyclingList m_Scroller = null!;
    [Element] private SceneObject m_panelHaveNoData = null!;
    [Element] private Image m_SelfRankTop = null!;
    [Element] private SceneObject m_SelfRankText = null!;
    [Element] private Text m_SelfRankValue = null!;
    [Element] private NetImage m_SelfAvatar = null!;
    [Element] private NetImage m_AvatarFrame = null!;
    [Element] private SceneObject m_Crown = null!;
    [Element] private Text m_SelfRankNickName = null!;
    [Element] private Text m_SelfRankStakesOrPnL = null!;
    [Element] private Image m_Lv = null!;

    private MatchRankEnum mCurMatchRankEnum;

    /// <summary>None until the tab's answer has come.</summary>
    private MatchRankInfoList? CurRankInfor => MatchTradeDataMgr.GetMatchRankinfor(mCurMatchRankEnum);

    protected override void OnInitialed()
    {
        base.OnInitialed();
        // The callbacks read the current tab whenever rows are drawn, so a switch needs only a
        // reload and no new binding.
        m_Scroller.Show<UIMatchRankingItem, MatchRankInfoModel>(
            () => CurRankInfor?.list ?? [], (row, rank) => row.InitialedRankingItem(rank, mCurMatchRankEnum));
        // Adds the component that TrySwitchTransaction and RequestRanking later fetch with Get and
        // expect to be there.
        m_Places.GetOrAdd<RequestedContent>().Refreshes = RefreshRanking;
    }

    protected override void RegisterButtonEvent()
    {
        m_onClose.Clicked += () => HidePopWindow();
        m_Stakes.Clicked += () => TrySwitchTransaction(MatchRankEnum.BettingAmoutRank);
        m_PnL.Clicked += () => TrySwitchTransaction(MatchRankEnum.Profitability);
    }

    protected override void OnBeforeVisible()
    {
        base.OnBeforeVisible();

        // The header stores the ranking of every finished match that is looked at.
        MatchTradeDataMgr.mAllMatchRankingInfor.Clear();
        // TrySwitchTransaction ignores the tab that is already chosen. Without this reset, a
        // window last closed on the stakes would neither draw nor ask when it opens again.
        mCurMatchRankEnum = MatchRankEnum.None;
        m_SelfRankNickName.Value = UIHelper.ControlTextLength(m_SelfRankNickName, OauthDataMgr.NickName, S_NameWidth, "...");
        m_Crown.Active = OauthDataMgr.CheckIsRechargeUser();
        UIMatchRankingItem.ShowOwnLevel(m_Lv);
        TrySwitchTransaction(MatchRankEnum.BettingAmoutRank);
    }

    protected override void RegistEventMessage()
    {
        base.RegistEventMessage();
        Listen<MatchRankEnum, ResponseModelOfMatchRankInfoList?, HttpErrorResponse?>(
            UIEventUsage.ResponseMatchRankList, OnResponseMatchRankList);
    }

    protected override void OnBeforeInVisible()
    {
        base.OnBeforeInVisible();
        MatchTradeDataMgr.mAllMatchRankingInfor.Clear();
    }

    private void TrySwitchTransaction(MatchRankEnum tab)
    {
        if (tab == mCurMatchRankEnum)
            return;

        // Has to change before the calls below, since CurRankInfor and the request both go by it.
        mCurMatchRankEnum = tab;
        var isStakes = tab == MatchRankEnum.BettingAmoutRank;
        m_Stakes.Object.Get<Image>()!.Color = Color.White.WithAlpha(isStakes ? 1 : 0);
        m_PnL.Object.Get<Image>()!.Color = Color.White.WithAlpha(isStakes ? 0 : 1);
        m_StakeOrPnL.Value = Say(isStakes ? "@stakesPlaced" : "@pnlTxt");
        ShowRanking(keepPosition: false);
        // Going from stakes to profit and back sends two requests and not three, provided that the
        // first answer was stored by then.
        if (CurRankInfor is null)
            RequestRanking(isQuiet: false);
        else
            m_Places.Get<RequestedContent>()!.Forget();
    }

    /// <summary>
    /// Both lambdas read the tab when they run, not when they are made, so they follow a later
    /// switch.
    /// </summary>
    private void RequestRanking(bool isQuiet) => m_Places.Get<RequestedContent>()!.Ask(
        () => MatchTradeModuleManager.RequestGetMatchRank(
            MatchTradeDataMgr.mCurMatchID, mCurMatchRankEnum, pageItemCount, 0, isShowMask: true),
        isKnown: () => CurRankInfor is not null, isQuiet);

    /// <summary>After an absence the other tab is as old as this one, and asks anew when it is chosen.</summary>
    private void RefreshRanking()
    {
        // ToList copies the keys first, so that removing entries doesn't disturb the loop. The
        // current tab's entry stays, and its rows can remain while the new answer is awaited.
        foreach (var other in MatchTradeDataMgr.mAllMatchRankingInfor.Keys.Where(tab => tab != mCurMatchRankEnum).ToList())
            MatchTradeDataMgr.mAllMatchRankingInfor.Remove(other);
        RequestRanking(isQuiet: true);
    }

    private void OnResponseMatchRankList(
        int messageId, MatchRankEnum tab, ResponseModelOfMatchRankInfoList? response, HttpErrorResponse? error)
    {
        // An answer for the tab that was left isn't drawn, and an error leaves the rows as they
        // are.
        if (tab == mCurMatchRankEnum && error is null)
            ShowRanking(keepPosition: true);
    }

    private void ShowRanking(bool keepPosition)
    {
        // The pattern doesn't match null, so the hint shows for an empty ranking but not while the
        // answer is still awaited.
        m_panelHaveNoData.Active = CurRankInfor is { list.Count: 0 };
        m_Scroller.Reload(keepPosition);

        // Without an own entry, isTop is false and rank and sum show "--"; the avatar then comes
        // from the signed-in player's data.
        var own = CurRankInfor?.my;
        var isTop = own is { rank: <= UIMatchRankingItem.TopRanks };
        m_SelfRankTop.Enabled = isTop;
        m_SelfRankText.Active = !isTop;
        m_SelfRankValue.Value = own is null ? "--" : $"{own.rank}";
        m_SelfRankStakesOrPnL.Value = own is null ? "--" : UIMatchRankingItem.SumText(own, mCurMatchRankEnum);
        m_SelfAvatar.ShowAvatar(own?.avatar ?? OauthDataMgr.UserAvatar, m_AvatarFrame, OauthDataMgr.UserOauthInfor?.avatarFrame);
        if (isTop)
            m_SelfRankTop.ShowSprite(SpritePathDefine.RankingNum_X, own!.rank);
    }
}
