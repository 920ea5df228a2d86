/*
 * Opens through the page manager and carries no data of its own; a tap on the mask or on either of
 * the two buttons hides it again.
 */
namespace Qel.Brenlo;

/// <summary>A card about the top winners.</summary>
public class UITopWinnersPopup : UIBasePopWindowTweenEffect
{
    [Element] private Button m_mask = null!;
    [Element] private Button m_ShareBtn = null!;
    [Element] private Button m_CloseBtn = null!;

    public static void ShowTopWinnersPop() => UIPageManager.ShowPopWindow<UITopWinnersPopup>();

    protected override void RegisterButtonEvent()
    {
        foreach (var button in new[] { m_mask, m_ShareBtn, m_CloseBtn })
            button.Clicked += () => HidePopWindow();
    }
}
