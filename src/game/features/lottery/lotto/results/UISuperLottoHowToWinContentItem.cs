/*
 * Draws one winning combination twice, as lit balls and as a short text.
 */
namespace Qel.Brenlo;

/// <summary>So many red balls and perhaps the blue one, as a picture and in words.</summary>
public class UISuperLottoHowToWinContentItem : Component
{
    public void InitShowView(int reds, int blue)
    {
        // Places count from 0, so 3 reds light places 0, 1 and 2 and turn the others off.
        foreach (var (place, ball) in Object.FindBelow("Balls")!.Children.Index())
            ball.Active = place < reds;
        Object.FindBelow("PowerBall")!.Active = blue == 1;
        // Only English adds an "s", and only from two reds up.
        var plural = reds > 1 && LanguageController.CurrentLanguage == LanguageType.en_US ? "s" : "";
        string[] parts =
        [
            reds > 0 ? $"{reds} {Say("@super_lotto_award_list_red")}{plural}" : "",
            blue != 0 ? $"{blue} {Say("@super_lotto_award_list_blue")}" : "",
        ];
        // Empty parts are dropped first, so blue alone shows no stray plus sign.
        this.PartNamed<Text>("Explain").Value = string.Join('+', parts.Where(static part => part.Length > 0));
    }
}
