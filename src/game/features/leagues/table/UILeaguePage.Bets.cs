namespace Qel.Brenlo;

/// <summary>Stakes and bets: a tap on a chip chooses the amount, a tap on a team bets it, and every bet flies to its card.</summary>
public abstract partial class UILeaguePage
{
    [Element] private SceneObject m_Table = null!;
    [Element] private SceneObject m_BottomContainer = null!;

    private bool mIsCanBet;

    /// <summary>One for each amount on offer.</summary>
    protected IReadOnlyList<UINFLBetItem> BettingItems { get; private set; } = [];

    /// <summary>The seats from which chips fly.</summary>
    private IReadOnlyList<UINFLOtherPlayerItem> mAllPlayerItems = [];

    /// <summary>Makes so many buttons for stakes.</summary>
    protected abstract IReadOnlyList<UINFLBetItem> CreateBettingItems(SceneObject parent, int count);

    /// <summary>Shows who sits where, and returns the seats from which chips fly.</summary>
    protected abstract IReadOnlyList<UINFLOtherPlayerItem> ShowSeats(IReadOnlyList<ResponseVirtualCupPlayerModel?> players);

    /// <summary>The button from which the chip of the player's own bet flies.</summary>
    protected abstract UINFLBetItem? BettingItemOf(LeagueBetModel bet);

    /// <summary>Makes a button's amount the stake.</summary>
    protected void SelectBettingItem(UINFLBetItem item)
    {
        Data.SelectBettingAmount = item.mBettingAmount;
        Data.SelectBetIndex = item.mBetLevel + 1;
        foreach (var other in BettingItems)
            other.UpdateSelectedState(item.mBettingAmount);
    }

    /// <summary>Books a bet of the tutorial as if the room had taken it, for nothing.</summary>
    protected void OnTryGuideBetTeam(int teamID, int betAmount, int betlevel)
    {
        var bet = new ResponseNFLOtherPlayerBetModel
        {
            teamId = teamID,
            betAmount = betAmount,
            betLevel = betlevel,
            coin = (long)OauthDataMgr.UserConin,
        };
        Data.ResponseBet(bet, "");
    }

    private void CreateAndShowBettingItem()
    {
        var amounts = Data.mCurModel?.betLevels ?? [];
        BettingItems = CreateBettingItems(m_BottomContainer, amounts.Count);
        for (var i = 0; i < amounts.Count; i++)
            BettingItems[i].InitialedAndShowVirtualCupBettingView(amounts[i], i, OnBettingItemClick, Data.SelectBettingAmount);
    }

    private void CreateAndShowPlayerItems()
    {
        var emptySeats = new ResponseVirtualCupPlayerModel?[LeagueDataMgr.VipSeats];
        mAllPlayerItems = ShowSeats(Data.Top10Players.Count > 0 ? Data.Top10Players : emptySeats);
    }

    private void OnResponseGetPlayerList(int messageId) => CreateAndShowPlayerItems();

    private void OnBettingItemClick(UINFLBetItem item, int amount)
    {
        if (amount >= 0 && Data.mCurModel is { IsRunning: false } && OauthDataMgr.CheckUserCoinEnough(amount))
            SelectBettingItem(item);
    }

    private void OnResponseSelectMatch(int messageId, LeagueTeamModel team)
    {
        if (mIsCanBet && Data.mCurModel is { } round && OauthDataMgr.CheckUserCoinEnough(Data.SelectBettingAmount))
            Client.RequestBetAmount(Data.SelectBettingAmount, round.issue, round.round, team.id, Data.SelectBetIndex);
    }

    private void OnResponseBet(int messageId, LeagueBetModel? bet, string? error)
    {
        if (bet is null)
            Tell(error);
        else
            ShowBet(bet, BettingItemOf(bet), isSelfOperate: true);
    }

    private void OnNotifyOtherPlayerBet(int messageId, LeagueBetModel? bet)
    {
        if (bet is not null)
            ShowBet(bet, mAllPlayerItems.FirstOrDefault(seat => seat.mPlayerModel?.uid == bet.uid), isSelfOperate: false);
    }

    private void ShowBet(LeagueBetModel bet, Component? start, bool isSelfOperate)
    {
        var card = Cards.FirstOrDefault(card => card.TryUpdateMatchTeamBetView(bet));
        if (start is not null)
            card?.BeginDoChipsAnimation(bet, start.Rect.WorldPosition, isSelfOperate, m_Table);
        else if (!isSelfOperate)
            card?.LayChip(bet);
    }
}
