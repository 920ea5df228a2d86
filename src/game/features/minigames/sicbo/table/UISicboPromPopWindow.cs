namespace Qel.Brenlo;

/// <summary>A question at the dice table, with two buttons.</summary>
public class UISicboPromPopWindow : UIBasePopWindowTweenEffect
{
    public const string TemplatePath = "Prefabs/UI/Sicbo/UISicboPromPopWindow";

    [Element] private Text m_Content = null!;
    [Element] private Text m_confirmText = null!;
    [Element] private Button m_CancelButton = null!;
    [Element] private Button m_ConfirmButton = null!;

    private Action<bool>? mOperateCallback;

    /// <summary>Once the window has closed, the callback hears whether the player has confirmed.</summary>
    public void ShowSicboTipView(string message, string rightButtonText, Action<bool>? operateCallback)
    {
        m_Content.Value = message;
        m_confirmText.Value = rightButtonText;
        mOperateCallback = operateCallback;
    }

    protected override void RegisterButtonEvent()
    {
        m_CancelButton.Clicked += () => Answer(false);
        m_ConfirmButton.Clicked += () => Answer(true);
    }

    private void Answer(bool isConfirmed) => HidePopWindow(() => mOperateCallback?.Invoke(isConfirmed));
}
