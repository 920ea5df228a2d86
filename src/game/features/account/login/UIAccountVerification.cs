namespace Qel.Brenlo;

/// <summary>On a new device: takes the code that another device of the player shows, and signs in when it is complete.</summary>
public class UIAccountVerification : UIBasePopWindow
{
    private const int S_CodeLength = 6;

    [Element] private Button m_onClose = null!;
    [Element] private Button m_ReSendBtn = null!;
    [Element] private SceneObject m_NumberPanel = null!;
    [Element] private InputField m_InputCode = null!;
    [Element] private Text m_ReSendText = null!;

    private readonly Countdown mCountdown = new();
    private Text[] m_Numbers = [];
    private string m_Account = "";
    private int m_UserType;

    /// <summary>Says who wants to sign in, and when another code may be asked for.</summary>
    public void SetDeviceInfo(string account, string accessKey, int userType, int timeLeft)
    {
        m_Account = account;
        m_UserType = userType;
        mCountdown.Start(timeLeft, OnTick);
        // The field lies unseen over the boxes, so nothing would ask for a tap on it.
        m_InputCode.Value = "";
        m_InputCode.Focus();
    }

    protected override void GetUIComponentReference()
    {
        m_Numbers = [.. m_NumberPanel.Below<Text>()];
        m_InputCode.Limit = S_CodeLength;
    }

    protected override void RegisterButtonEvent()
    {
        m_onClose.Clicked += () => UIPageManager.HidePopwindow(this);
        m_ReSendBtn.Clicked += () => AccountModuleManager.RequestReSendDeviceAuth(m_Account);
        m_InputCode.Changed += OnInputChanged;
    }

    protected override void RegistEventMessage()
    {
        base.RegistEventMessage();
        Listen<OauthDeviceCode>(UIEventUsage.OnResponse_ReSendDeviceAuth, OnResponseReSend);
    }

    protected override void OnBeforeInVisible()
    {
        base.OnBeforeInVisible();
        mCountdown.Stop();
    }

    private void OnResponseReSend(int messageId, OauthDeviceCode code)
    {
        m_ReSendBtn.Interactable = false;
        mCountdown.Start(code.timeLeft, OnTick);
        m_InputCode.Focus();
    }

    private void OnTick(TimeSpan left)
    {
        var caption = Say("@Account_Verification_ReSend");
        m_ReSendText.Value = left == TimeSpan.Zero ? caption : $"{caption} ({left.TotalSeconds})";
        if (left == TimeSpan.Zero)
            m_ReSendBtn.Interactable = true;
    }

    private void OnInputChanged(string text)
    {
        m_Numbers.ShowCharacters(text);
        if (text.Length < S_CodeLength)
            return;
        OauthModuleManager.LoginOauth_Device(m_Account, m_UserType, text, () => OnFailed(text));
    }

    /// <summary>The next code is typed without deleting this one first.</summary>
    private void OnFailed(string code)
    {
        if (m_InputCode.Value == code)
            m_InputCode.Value = "";
    }
}
