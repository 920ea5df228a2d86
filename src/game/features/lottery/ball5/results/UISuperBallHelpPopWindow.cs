/*
 * Shows the rules of the game and adds a button that leads to the how-to-win page, handing over
 * Close so that the jump can shut this window.
 */
namespace Qel.Brenlo;

/// <summary>Explains Super 5 Ball.</summary>
public class UISuperBallHelpPopWindow() : UILotteryRulesPopWindow(
    AppsFlyerEventDefine.super_5_ball_Click_the_Enter_button_in_the_help_pop_up_windowEvent,
    AppsFlyerEventDefine.super_5_ball_Close_the_game_introduction_pop_up_windowEvent)
{
    [Element] private Button m_HowToWinBtn = null!;

    protected override void RegisterButtonEvent()
    {
        base.RegisterButtonEvent();
        m_HowToWinBtn.Clicked += () => APPFunctionJumpManager.S_Instance.EntrySuper5BallHowToWinPage(Close);
    }
}
