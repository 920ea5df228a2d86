/*
 * Takes a friend's code, sends it and shows the reward once the server has accepted it.
 * OnOkButtonClick only sends the request; the success event closes the window and opens the
 * reward. A refused code raises no such event, so the input stays open for another try.
 */
namespace Qel.Brenlo;

/// <summary>Takes the code of the friend who has invited the player, and shows its reward.</summary>
public class UIInputInviteCodePopWindow : UIBasePopWindowTweenEffect
{
    private const AdvertHomeLocation S_Place = AdvertHomeLocation.UserCenterInviteCodeRewarkTipClose;

    [Element] private Button m_OkButton = null!;
    [Element] private InputField m_EmailInputField = null!;
    [Element] private Button m_OnClose = null!;
    [Element] private Text m_Number = null!;

    /// <summary>
    /// Empty as long as the common data has not been loaded.
    /// </summary>
    private static string Reward => $"{CommonDataMgr.mCommonIndexModel?.enterCodeReward}";

    protected override void RegisterButtonEvent()
    {
        m_OkButton.Clicked += OnOkButtonClick;
        m_OnClose.ClickedAfterDraw(S_Place, () => HidePopWindow());
    }

    protected override void RegistEventMessage()
    {
        base.RegistEventMessage();
        Listen(UIEventUsage.ResponseInviteSuccess, OnResponseGetInviteSuccessData);
        ListenToLateOrders(() => HidePopWindow(), RequestPaths.SetInvitedUrl);
    }

    protected override void OnAfterVisible()
    {
        base.OnAfterVisible();
        m_Number.Value = Reward;
    }

    private void OnOkButtonClick()
    {
        // Only an empty field is refused here; whether the code is valid is left to the server.
        if (m_EmailInputField.Value.Length == 0)
            Tell("@InputInviteCode");
        else
            InviteModuleManager.RequestSetInvited(m_EmailInputField.Value);
    }

    private void OnResponseGetInviteSuccessData(int messageId)
    {
        HidePopWindow();
        var hub = APPFunctionJumpManager.S_Instance;
        // Without account data the prize item is unknown, so the general reward is shown, and
        // confirming leads to the invitations. With account data, only an item of coins or dollars
        // opens the prize window; other kinds open none.
        if (AccountDataMgr.accountCenterResponseModelInfo is not { } center)
            hub.EntryBindInviteCodePage(Say("@Pop_BindInviteCode_YouReceive"), Reward, Say("@Pop_BindInviteCode_Tips"), "",
                () => APPFunctionJumpManager.JumpTo(ClickType.Invite));
        else if (center.inviteItem is { ItemId: BusiType.Coin or BusiType.Dollar } item)
            hub.EntryMultiplePrize("", $"{item.ItemNum}", item.ItemId, null, "", true, S_Place);
        // The answer brings no balances.
        AccountModuleManager.RequestUserCenter(false);
    }
}
