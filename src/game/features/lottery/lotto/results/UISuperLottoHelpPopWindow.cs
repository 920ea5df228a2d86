/*
 * Shows the Super Lotto rules with two analytics events handed to the base window, the first for
 * its play button and the second for closing.
 */
namespace Qel.Brenlo;

/// <summary>Explains Super Lotto.</summary>
public class UISuperLottoHelpPopWindow() : UILotteryRulesPopWindow(
    AppsFlyerEventDefine.super_lotto_Click_the_Enter_button_in_the_help_pop_up_windowEvent,
    AppsFlyerEventDefine.super_lotto_Close_the_game_introduction_pop_up_windowEvent)
{
    [Element] private Text m_Subtitle1 = null!;

    protected override void OnAfterVisible()
    {
        base.OnAfterVisible();
        // The subtitle is joined from two translated texts at each showing.
        m_Subtitle1.Value = $"{Say("@super_lotto_rule_number_6")} + {Say("@super_lotto_rule_number_1")}";
    }
}
