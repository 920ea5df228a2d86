using static Qel.Protocol.MissionType;
using Click = Qel.Protocol.ClickType;

namespace Server.Tasks;

/// <summary>
/// What tasks count, with the kind that the app knows it as and where its button leads. Each has a title under its name in the texts, and
/// another for a target of one.
/// </summary>
internal enum Goal
{
    [Shown(AllBet)] Bets,
    [Shown(AllReward)] Wins,
    [Shown(CoinSpend)] CoinsStaked,
    [Shown(AllReward)] CoinsWon,
    [Shown(Energy)] Videos,
    [Shown(Share, Click.Share)] Shares,
    [Shown(ShareAdd, Click.ShareAdd)] Pictures,
    [Shown(Recharge, Click.Recharge)] Purchases,
    [Shown(Invite, Click.Invite)] Friends,
    [Shown(EnterInviteCode, Click.EnterInviteCode)] InviteCode,
    [Shown(BindEmail, Click.BindEmail)] Mail,
    [Shown(Withdraw, Click.Withdraw)] Withdrawals,
    [Shown(Praise, Click.Praise)] Rating,
    [Shown(BeginnerGuide)] Tutorials,
    [Shown(Login, Click.MissionList)] SignIns,
    [Shown(Energy)] Spins,
    [Shown(Energy, Click.None)] Tasks,
    [Shown(Online)] Minutes,
    [Shown(WatchAdvert, Click.WatchAdvert)] TaskVideos,
    [Shown(Energy, Click.None)] Rescue,
}
