namespace Qel.Brenlo;

/// <summary>Stands in place of the markets once a match is over: how the player's bets went, or the way to another match.</summary>
public class UIMathFinishWidget() : UIMatchOrdersWidget("finishedNoBetConatiner")
{
    [Element] private Button m_onJoinNow = null!;

    protected override void RegisterButtonEvent() => m_onJoinNow.Clicked += static () => APPFunctionJumpManager.JumpTo(ClickType.MatchList);
}
