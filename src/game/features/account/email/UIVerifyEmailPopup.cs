/*
 * Collects an address to link and requests a code for it. The opener calls SetPanelShow to pick
 * the explanation by entry point; a click on the verify button then checks the address and sends
 * the request. When ResponseSetEmail arrives, the popup for the code opens with the remaining time
 * and the address, and this one closes.
 */
namespace Qel.Brenlo;

/// <summary>Asks a member for the mail address that he wants to link, and says what it is good for.</summary>
public class UIVerifyEmailPopup : UIBasePopWindow
{
    [Element] private SceneObject m_pageContainer = null!;
    [Element] private InputField m_EmailInputField = null!;
    [Element] private Button m_CloseButton = null!;
    [Element] private Button m_EmailVerifyButton = null!;
    [Element] private Text m_VerifyTip1Text = null!;
    [Element] private Text m_VerifyTip2Text = null!;

    public override bool mIsPopWindowBlockAnyWherePopWindow { get; set; } = true;

    /// <summary>Shows the field for the address, with the reason that fits where the player came from.</summary>
    public void SetPanelShow(bool isShow, EmailBindEntry entry)
    {
        m_pageContainer.Active = isShow;
        // One translated text feeds both tip lines, parted by an ampersand: "A&B" gives "A" and
        // "B", while "A" alone leaves the second line empty. Split returns at least one element,
        // so lines[0] exists whatever the entry; lines[1] may not, hence ElementAtOrDefault. Parts
        // after a second ampersand are not shown.
        var lines = UIPageHelpUtility.TextOf(entry switch
        {
            EmailBindEntry.NewUser => "@UIVerifyEmail_Tip_NewUser",
            EmailBindEntry.BagPage or EmailBindEntry.RedeemPage => "@UIVerifyEmail_Tip_Redeem",
            EmailBindEntry.FissionHome => "@UIVerifyEmail_Tip_Fission_Cash",
            EmailBindEntry.GrowUpTask or EmailBindEntry.UserInfor => "@UIVerifyEmail_Tip_Task",
            EmailBindEntry.VIPInfor or EmailBindEntry.VIPVerify => "@UIVerifyEmail_Tip_VIPPrivilege",
            _ => "",
        }).Split('&');
        m_VerifyTip1Text.Value = lines[0];
        m_VerifyTip2Text.Value = lines.ElementAtOrDefault(1) ?? "";
    }

    protected override void RegisterButtonEvent()
    {
        m_CloseButton.Clicked += Close;
        m_EmailVerifyButton.Clicked += OnEmailVerifyClick;
    }

    protected override void RegistEventMessage()
    {
        base.RegistEventMessage();
        Listen<EmailInfo>(UIEventUsage.ResponseSetEmail, OnResponseSetEmail);
    }

    private void Close()
    {
        m_EmailInputField.Value = "";
        UIPageManager.HidePopwindow(this);
    }

    private void OnEmailVerifyClick()
    {
        // Only an address that passes the check is requested; an empty field and a malformed
        // address get different hints.
        if (AccountDataMgr.CheckInputEmail(m_EmailInputField.Value))
            AccountModuleManager.RequestSetEmail(m_EmailInputField.Value);
        else
            Tell(m_EmailInputField.Value.Length == 0 ? "@enterEmailPlaceholder" : "@emailWrong1");
    }

    private void OnResponseSetEmail(int messageId, EmailInfo sent)
    {
        UIPageManager.ShowPopWindow<UIBindEmailPopup>(NameDefine.UIBingEmailPopupName, PathDefine.UIBingEmailPopupPath)
            ?.InitView(sent.timeLeft, m_EmailInputField.Value);
        // Comes last because Close empties the field from which InitView takes the address.
        Close();
    }
}
