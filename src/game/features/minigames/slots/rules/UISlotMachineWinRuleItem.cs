/*
 * Shows a symbol's picture in the machine's theme, or none without a theme, beside its win for
 * three, so 50 reads "3X =50".
 */
using System.Globalization;

namespace Qel.Brenlo;

/// <summary>One symbol of the pay table.</summary>
public class UISlotMachineWinRuleItem : Component
{
    public void ShowRule(SlotMachineType slotMachineType, int symbol, int win)
    {
        var picture = Object.FindBelow("Symbol")!.Get<Image>()!;
        if (SlotTheme.Of(slotMachineType) is { } theme)
            picture.ShowSprite(theme.PictureOf(symbol));
        else
            picture.Sprite = null;
        Object.FindBelow("Content")!.Get<Text>()!.Value = string.Format(CultureInfo.InvariantCulture, "3X ={0}", win);
    }
}
