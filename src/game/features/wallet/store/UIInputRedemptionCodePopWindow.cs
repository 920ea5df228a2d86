/*
 * Takes a gift code, sends it on confirmation and handles the answer. The input is emptied before
 * the window becomes visible, so a code given through Enter has to come after that. A refusal
 * brings a message, while success shows the prizes, updates the account and closes the window.
 */
namespace Qel.Brenlo;

/// <summary>Takes a gift code.</summary>
public class UIInputRedemptionCodePopWindow : UIBasePopWindowTweenEffect
{
    /// <summary>
    /// The two values of status that count as a refusal; any other value is handled as success.
    /// </summary>
    private const int S_Unknown = 1, S_Expired = 2;

    [Element] private Button m_ConfirmButton = null!;
    [Element] private InputField m_RedemptionInputField = null!;
    [Element] private Button m_OnClose = null!;

    public static UIInputRedemptionCodePopWindow? ShowUIInputRedemptionCodePop() =>
        UIPageManager.ShowPopWindow<UIInputRedemptionCodePopWindow>();

    /// <summary>Fills in a code that the player has been given, so that he only confirms it.</summary>
    public void Enter(string? code) => m_RedemptionInputField.Value = code ?? "";

    protected override void RegisterButtonEvent()
    {
        m_ConfirmButton.ClickedWhileOpen(this, OnConfirmButtonClick);
        m_OnClose.Clicked += () => HidePopWindow();
    }

    protected override void OnBeforeVisible()
    {
        base.OnBeforeVisible();
        m_RedemptionInputField.Value = "";
    }

    protected override void RegistEventMessage()
    {
        base.RegistEventMessage();
        Listen<ExchangeCodeResponse>(UIEventUsage.ResponseExchangeCode, OnResponseExchangeCode);
    }

    private void OnConfirmButtonClick()
    {
        // An empty input is answered here without a request, with the same message as an unknown
        // code.
        if (m_RedemptionInputField.Value.Length == 0)
            Tell("@InputCorrectExchangeCode");
        else
            ExchangeModuleManager.RequestExchangeCode(m_RedemptionInputField.Value);
    }

    private void OnResponseExchangeCode(int messageId, ExchangeCodeResponse result)
    {
        // Returns without closing, so the text stays and the player can correct it.
        if (result.status is S_Unknown or S_Expired)
        {
            Tell(result.status == S_Expired ? "@InvalidExchangeCode" : "@InputCorrectExchangeCode");
            return;
        }
        APPFunctionJumpManager.S_Instance.EntryMultiplePrize(result.memberInfo?.items, null, false, AdvertHomeLocation.None, false);
        OauthDataMgr.UpdateAccount(result.memberInfo, false, true);
        HidePopWindow();
    }
}
