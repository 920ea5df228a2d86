using Corvane;
using Engine;

namespace Qel.Brenlo;

/// <summary>So many red balls and perhaps the blue one, as a picture and in words.</summary>
public class UISuperLottoHowToWinContentItem : Component
{
    public void InitShowView(int reds, int blue)
    {
        foreach (var (place, ball) in Object.FindBelow("Balls")!.Children.Index())
            ball.Active = place < reds;
        Object.FindBelow("PowerBall")!.Active = blue == 1;
        var plural = reds > 1 && LanguageController.CurrentLanguage == LanguageType.en_US ? "s" : "";
        string[] parts =
        [
            reds > 0 ? $"{reds} {"@super_lotto_award_list_red".Format_Localization()}{plural}" : "",
            blue != 0 ? $"{blue} {"@super_lotto_award_list_blue".Format_Localization()}" : "",
        ];
        this.PartNamed<Text>("Explain").Value = string.Join('+', parts.Where(static part => part.Length > 0));
    }
}
