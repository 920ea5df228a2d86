namespace Qel.Brenlo;

/// <summary>On a signed-in device: shows the code that a new device of the player waits for.</summary>
public class UIVerificationCodePopup : UIBasePopWindow
{
    [Element] private Button m_onConfirm = null!;
    [Element] private SceneObject m_Content = null!;

    private Text[] m_Numbers = [];

    public void SetNumber(string code) => m_Numbers.ShowCharacters(code);

    protected override void GetUIComponentReference() => m_Numbers = [.. m_Content.Below<Text>()];

    protected override void RegisterButtonEvent() => m_onConfirm.Clicked += () => UIPageManager.HidePopwindow(this);
}
