namespace Qel.Brenlo;

/// <summary>Explains Super Pick, and makes way for its prizes.</summary>
public class UISuperPickHelpPopWindow() : UILotteryRulesPopWindow(
    AppsFlyerEventDefine.Click_the_Enter_button_in_the_help_pop_up_windowEvent, AppsFlyerEventDefine.Close_the_help_pop_up_windowEvent)
{
    [Element] private Button m_HowToWinBtn = null!;

    protected override void RegisterButtonEvent()
    {
        base.RegisterButtonEvent();
        m_HowToWinBtn.ClickedAndTraced(SuperPickModuleManager.S_Instance.RequestGetSuperPickRule,
            AppsFlyerEventDefine.Click_the_How_to_win_button_in_the_help_pop_up_windowEvent);
    }

    protected override void RegistEventMessage()
    {
        base.RegistEventMessage();
        // The page below hears the same answer, and it is the page that opens the prizes or tells of a failure.
        Listen<HttpErrorResponse?, ResponseModelOfListOfLotteryConfigModel?>(UIEventUsage.ResponseGetPickRule, (_, _, reply) =>
        {
            if (reply?.data.Count > 0)
                Close();
        });
    }
}
