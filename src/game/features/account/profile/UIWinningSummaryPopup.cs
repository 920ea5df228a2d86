/*
 * Shows a popup with an amount, a line of text and a picture, all handed in through
 * ShowGiftBoxPop, and closes it on a click of any of its three buttons.
 */
namespace Qel.Brenlo;

/// <summary>Shows one prize with its amount and a line about it.</summary>
public class UIWinningSummaryPopup : UIBasePopWindowTweenEffect
{
    private const float S_IconWidth = 198;

    [Element] private Button m_mask = null!;
    [Element] private Button m_CloseBtn = null!;
    [Element] private Button m_ShareBtn = null!;
    [Element] private Text m_MoneyText = null!;
    [Element] private Text m_ContentText = null!;
    [Element] private NetImage m_Icon = null!;

    /// <summary>Opens it; the texts are shown as they are.</summary>
    public static void ShowGiftBoxPop(string money, string content, string iconUrl) =>
        UIPageManager.ShowPopWindow<UIWinningSummaryPopup>()?.ShowView(money, content, iconUrl);

    protected override void RegisterButtonEvent()
    {
        // One handler serves all three, so the mask and the share button close the popup just as
        // the close button does.
        foreach (var button in new[] { m_mask, m_CloseBtn, m_ShareBtn })
            button.Clicked += () => HidePopWindow();
    }

    /// <summary>
    /// Runs once the popup is open, and is skipped when ShowPopWindow gives null.
    /// </summary>
    private void ShowView(string money, string content, string iconUrl)
    {
        m_MoneyText.Value = money;
        m_ContentText.Value = content;
        m_Icon.ShowPicture(iconUrl, S_IconWidth);
    }
}
