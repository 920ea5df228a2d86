namespace Qel.Brenlo;

/// <summary>A form of the phone log-in page. Each has a button that sends a code, and a mask over it while there is no number.</summary>
public abstract class UIPhoneLoginForm : UIBaseWidget
{
    protected abstract Button GetCodeButton { get; }

    protected abstract Text CodeText { get; }

    protected abstract SceneObject CodeMask { get; }

    protected abstract Text CodeMaskText { get; }

    protected override void RegisterButtonEvent() => CodeMask.Get<Button>()!.Clicked += AskForNumber;

    /// <summary>The number is typed on the page, above the form.</summary>
    protected void AskForNumber() => (mParentUIPage as UIPhoneLoginBasePage)?.AskForNumber();

    public void SetCodeText(string text) => CodeText.Value = text;

    public void SetCodeMaskText(string text) => CodeMaskText.Value = text;

    public void ShowCodeMaskBtn(bool isShown) => CodeMask.Active = isShown;

    public void SetEnable(bool isEnable) => GetCodeButton.Interactable = isEnable;
}
