namespace Qel.Brenlo;

/// <summary>Announces a gift box and what it may hold.</summary>
public class UIFreeGiftBoxPopup : UIBasePopWindowTweenEffect
{
    [Element] private Button m_mask = null!;
    [Element] private Text m_UpToText = null!;
    [Element] private Button m_ShareBtn = null!;
    [Element] private Button m_CloseBtn = null!;

    public static void ShowGiftBoxPop(string money) =>
        UIPageManager.ShowPopWindow<UIFreeGiftBoxPopup>()?.ShowView(money);

    public void ShowView(string money) => m_UpToText.Value = Say("@UpTo", money);

    protected override void RegisterButtonEvent()
    {
        m_mask.Clicked += OnCloseClick;
        m_ShareBtn.Clicked += OnCloseClick;
        m_CloseBtn.Clicked += OnCloseClick;
    }

    private void OnCloseClick() => HidePopWindow();
}
