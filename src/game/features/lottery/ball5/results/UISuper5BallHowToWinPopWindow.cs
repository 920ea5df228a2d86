/*
 * Explains the play types by colouring the places of a draw that each one plays, and writes the
 * prizes when the rules arrive as a message. A caller may set an action with EntryBallAction,
 * which the play button runs once.
 */
namespace Qel.Brenlo;

/// <summary>Which places of a draw each play type of Super 5 Ball plays, and its prize.</summary>
public class UISuper5BallHowToWinPopWindow : UILotteryRulesPopWindow
{
    [Element] private Text m_Lucky5HowToWinText = null!;
    [Element] private Text m_Straight2HowToWinText = null!;
    [Element] private Text m_Straight3HowToWinText = null!;

    private Action? m_ActionBack;

    /// <summary>Sets what follows when the player leaves it in order to play.</summary>
    public void EntryBallAction(Action? actionBack) => m_ActionBack = actionBack;

    protected override void RegisterButtonEvent()
    {
        base.RegisterButtonEvent();
        m_PlayNowBtn.Clicked += () =>
        {
            // The action is dropped after the call, so a later press does not run it again unless
            // EntryBallAction has set a new one.
            m_ActionBack?.Invoke();
            m_ActionBack = null;
        };
    }

    protected override void RegistEventMessage()
    {
        base.RegistEventMessage();
        Listen<List<LotteryConfigModel>>(UIEventUsage.ResponseGetRule, (_, rules) =>
        {
            // Rules are matched to play types by place, and the text is found by the type's name
            // followed by PrizeText. If there are fewer rules than types, the remaining texts stay
            // as they are.
            foreach (var (type, rule) in Super5BallDataMgr.PlayTypes.Zip(rules))
                GetComponentByName<Text>($"{type}PrizeText").Value = Coins(rule.itemNum);
        });
    }

    protected override void OnAfterVisible()
    {
        static string Places(string played, string rest) => $"<color=#dec8ff>{played}</color><color=#A693D0>{rest}</color>";

        base.OnAfterVisible();
        m_Lucky5HowToWinText.Object.FillFrom(Super5BallModuleManager.RequestGetBallRule, static () => true);
        m_Lucky5HowToWinText.Value = Places("1-2-3-4-5 ", Say("@ball_5_award_list_option2_extra"));
        m_Straight2HowToWinText.Value = Places("1-2-", "3-4-5");
        m_Straight3HowToWinText.Value = Places("1-2-3-", "4-5");
    }
}
