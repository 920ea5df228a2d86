namespace Qel.Brenlo;

/// <summary>
/// What the app knows of one league or the cup while its page is open: the round, who sits in the room, the stake and the last win.
/// </summary>
/// <param name="seats">The most seats that the page shows.</param>
/// <param name="seatsSelf">Whether the player gets a seat when the room's list names him.</param>
public abstract class LeagueDataMgr(LeagueMessages messages, int seats, bool seatsSelf)
{
    /// <summary>The first seats are kept for VIPs, and stay empty without them.</summary>
    public const int VipSeats = 5;

    private const int MostOfAKind = 15;

    private List<ResponseVirtualCupPlayerModel> mCurPlayers = [];

    /// <summary>What this league raises.</summary>
    public LeagueMessages Messages => messages;

    /// <summary>Whether the tutorial is still to be played. Until then its rounds stand here, and the room is not entered.</summary>
    public abstract bool IsGuidePending { get; }

    /// <summary>None before the room is entered, and after an entry that failed.</summary>
    public ILeagueRound? mCurModel { get; private set; }

    /// <summary>Who sits on which seat; none on an empty one.</summary>
    public List<ResponseVirtualCupPlayerModel?> Top10Players { get; } = [];

    /// <summary>What a tap on a team stakes; -1 until the first round has come.</summary>
    public int SelectBettingAmount { get; set; } = -1;

    /// <summary>The place of that amount among those on offer, from 1.</summary>
    public int SelectBetIndex { get; set; } = -1;

    /// <summary>What the player has won in this round, until the page has shown it.</summary>
    public int WinAmount { get; set; }

    /// <summary>Forgets everything, and tells nobody.</summary>
    public void ClearData()
    {
        mCurModel = null;
        mCurPlayers = [];
        SelectBettingAmount = -1;
        SelectBetIndex = -1;
        WinAmount = 0;
        Top10Players.Clear();
    }

    /// <summary>Replaces the round.</summary>
    public void SaveEntry(ILeagueRound? response)
    {
        mCurModel = response;
        EventTrigger.TriggerMessage((int)messages.Round);
    }

    /// <summary>The team of the round that has this id.</summary>
    public LeagueTeamModel? GetTeamModel(int id) => mCurModel?.Teams.FirstOrDefault(team => team?.id == id);

    /// <summary>Books the player's own bet; without one the message says why it was not taken.</summary>
    public void ResponseBet(LeagueBetModel? response, string? errormessage)
    {
        if (response is not null)
            OauthDataMgr.UpdateCoinAmount(response.coin, true, true);
        UpdateBetAmount(response, isMyself: true);
        EventTrigger.TriggerMessage((int)messages.Bet, response, errormessage);
    }

    /// <summary>Books the bet of another player.</summary>
    public void NotifyOtherPlayerBet(LeagueBetModel? response)
    {
        UpdateBetAmount(response, isMyself: false);
        EventTrigger.TriggerMessage((int)messages.OtherBet, response);
    }

    /// <summary>Adds the player's win to his balance, if he is among the winners.</summary>
    public void SavePlayerWinMessage(IEnumerable<RoomWinPlayerModel>? winners)
    {
        WinAmount = winners?.FirstOrDefault(static winner => winner.uid == OauthDataMgr.Uid)?.bonus ?? 0;
        if (WinAmount != 0)
            OauthDataMgr.UpdateCoinAmount(OauthDataMgr.UserConin + WinAmount, false, true);
    }

    /// <summary>Replaces everybody in the room.</summary>
    public void SavePlayers(List<ResponseVirtualCupPlayerModel>? players)
    {
        mCurPlayers = players?.FindAll(player => seatsSelf || player.uid != OauthDataMgr.Uid) ?? [];
        SortOtherPlayer(messages.Players);
    }

    /// <summary>Somebody has sat down, or looks different now.</summary>
    public void UpdatePlayerEntry(ResponseVirtualCupPlayerModel? playerModel)
    {
        if (playerModel is null)
            return;
        var wasHere = mCurPlayers.RemoveAll(player => player.uid == playerModel.uid) > 0;
        if (!wasHere && playerModel.uid == OauthDataMgr.Uid)
            return;
        mCurPlayers.Add(playerModel);
        SortOtherPlayer(messages.PlayersChanged);
    }

    /// <summary>Somebody has left.</summary>
    public void UpdatePlayerLeave(long uid)
    {
        if (mCurPlayers.RemoveAll(player => player.uid == uid) > 0)
            SortOtherPlayer(messages.PlayersChanged);
    }

    /// <summary>Hands a page of past champions to the window that lists them.</summary>
    public void SaveHistory(ResponseModelOfListOfSimulateCupIssueHistory? response, HttpErrorResponse? errorResponse) =>
        EventTrigger.TriggerMessage((int)messages.History, response, errorResponse);

    private void UpdateBetAmount(LeagueBetModel? bet, bool isMyself)
    {
        if (bet is null || GetTeamModel(bet.teamId) is not { } team)
            return;
        team.amount += bet.betAmount;
        team.myAmount += isMyself ? bet.betAmount : 0;
    }

    /// <summary>Seats the two highest ranks, each by experience.</summary>
    private void SortOtherPlayer(UIEventUsage message)
    {
        Top10Players.Clear();
        foreach (var rank in mCurPlayers.GroupBy(static player => player.UserIdentity).OrderByDescending(static rank => rank.Key).Take(2))
        {
            if (rank.Key != UserIdentity.Vip)
                LeaveVipSeatsEmpty();
            Top10Players.AddRange(rank
                .OrderBy(static player => player.exper).ThenBy(static player => player.uid)
                .Take(Math.Min(MostOfAKind, seats - Top10Players.Count)));
        }
        LeaveVipSeatsEmpty();
        EventTrigger.TriggerMessage((int)message);
    }

    private void LeaveVipSeatsEmpty()
    {
        while (Top10Players.Count < VipSeats)
            Top10Players.Add(null);
    }
}
