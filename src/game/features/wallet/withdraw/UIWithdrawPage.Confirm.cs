/*
 * Takes a withdrawal from the press on the confirm button to the server's answer. OnConfirmClick
 * chooses between voucher and account, and each way checks its obstacles in turn, shows the first
 * one it meets, or else asks a last question. A payment to the account is stored in AccountDataMgr
 * before it is sent, since a video may come in between and SendWithdrawal reads it from there.
 * Each answer passes through TakeBalances, so that the next press is judged by fresh balances and
 * limits.
 */
namespace Qel.Brenlo;

/// <summary>The confirm button: what stands in the way of a withdrawal, the last question, and the server's answers.</summary>
public partial class UIWithdrawPage
{
    /// <summary>
    /// Whether a video comes before a withdrawal. The last one may have got through after all: then the press finds that out first, and not
    /// after one more video.
    /// </summary>
    private static bool IsVideoFirst => Options.withdrawAdSwitch == 1 && WatchAdvertDataMgr.S_Instance.CheckCurAdReady()
        && !Orders.IsOpen(new(RequestPaths.WithdrawUrl.Path));

    /// <summary>Sends the withdrawal that was confirmed last, perhaps after its video.</summary>
    public static void SendWithdrawal() =>
        AccountModuleManager.RequestWithdraw($"{AccountDataMgr.mCurrentWithdrawId}", Plain(AccountDataMgr.mCurrentWithdrawNumber),
            AccountDataMgr.mIsSelectMembershi ? "1" : "0");

    private void OnConfirmClick()
    {
        // While the options are unknown no limit can be checked, so the press only asks for them
        // and has to be repeated. With vouchers chosen but none selected, nothing happens.
        if (!AreOptionsKnown)
            RequestOptions();
        else if (m_CurWithdrawType == UserWithdrawType.Premier && m_lastPremierItem is { } voucher)
            ConfirmPremier(voucher);
        else if (m_CurWithdrawType == UserWithdrawType.General)
            ConfirmGeneral();
    }

    private static void ConfirmPremier(UIWithdrawPremierItem voucher)
    {
        // Exactly 0 means that none are left; any other number passes this check.
        if (Options.voucherMaxTimes == 0)
            ShowLimit("@Withdraw_limit");
        else if (voucher.m_Number > OauthDataMgr.UserMoney)
            ShowLimit("@betTips1");
        else
        {
            var question = Say("@WithdrawPremierConfirmTips", QelCommon.HandleCurrencyDisplay(voucher.m_Number, 2), voucher.m_DoubleNumber);
            // Worked out before the question is asked, so the amount sent is the one the question
            // named, whatever is chosen afterwards.
            var amount = QelCommon.HandleCurrencyDisplay(voucher.m_Number, 1);
            Ask("@PopupPage_Tips_Title", question, "@confirmBtnTxt",
                () => AccountModuleManager.RequestWithdrawVoucher(amount, $"{Options.voucherRatio}"));
        }
    }

    private void ConfirmGeneral()
    {
        // This check has to stay first: the question and Withdraw below read withdrawAccount
        // without testing it for null. The later ones go from money and daily limits to the linked
        // phone and invited friends, and only the first obstacle is shown.
        if (!IsAccountBound)
            UIInputBindPaypalPopWindow.Show();
        else if (m_currentWithdrawNumber > OauthDataMgr.UserMoney)
            ShowPicturePrompt("@betTips1", "@OnePushcha_BetFail_MoneyNot_Task", PromptButtonStateEnum.DoubleButton, isWithdraw: true,
                static () => APPFunctionJumpManager.JumpTo(ClickType.Invite));
        else if (!m_IsSelectMembershi && Options.todayHaveCount == 0)
            ShowLimit("@Withdraw_limit");
        else if (m_IsSelectMembershi && Options.vipWithdrawCount == 0)
            Ask("", Options.IsVipDay == 1 ? "@Withdraw_limit" : m_BannerText.Value, "@confirm", null);
        else if (string.IsNullOrEmpty(OauthDataMgr.UserOauthInfor?.mobile) && !UIEntryConfig.DisableBindPhoneSwitch())
            Ask("", "@GoBindMobile", "@confirm", APPFunctionJumpManager.S_Instance.EntryBindPhone);
        else if (FriendsMissing() is not 0 and var friends)
            UITipsPopupPage.ShowTipsPop("", "", Say("@WithdrawInviteCount", friends), "@InvitePageTitle", "", true,
                UIInviteMainPage.OnInviteNowClick);
        else
        {
            // What reaches the account after the fee: 100 at a rate of 0.02 is announced as 98.
            // The order itself carries the full 100.
            var paid = QelCommon.HandleCurrencyDisplay(m_currentWithdrawNumber - m_feeMoney, 2);
            // Read once and kept, so that the question's wording and the promise given to Withdraw
            // agree.
            var isVideoFirst = IsVideoFirst;
            var question = isVideoFirst ? "@Withdraw_ConfirmVideo" : "@Withdraw_Confirm_Tips";
            Ask("@PopupPage_Tips_Title", Say(question, paid, Options.withdrawAccount!.account), "@confirmBtnTxt",
                () => Withdraw(isVideoFirst));
        }
    }

    /// <summary>How many friends must still be invited for the chosen amount.</summary>
    private int FriendsMissing()
    {
        // Neither the member day's amount nor the exclusive first amount asks for friends, and
        // without a chosen item there is nothing to look up.
        if (m_IsSelectMembershi || m_lastItem is not { m_IsExclusive: false } item)
            return 0;
        // A list of another length says nothing about these amounts.
        var friends = Options.withdrawMoneyTips;
        // The lists are matched by place: for amounts 10, 20, 50 and friends 0, 3, 5, choosing 50
        // needs 5 friends. If both lists are null their counts are equal, and the result is still
        // 0.
        return friends?.Count == Options.withdrawMoney?.Count ? friends?.ElementAtOrDefault(item.m_Index) ?? 0 : 0;
    }

    private void Withdraw(bool isVideoAnnounced)
    {
        // Must come before both branches, because SendWithdrawal reads the amount, the account and
        // the member day from AccountDataMgr.
        AccountDataMgr.SetWithdrawInfo(Options.withdrawAccount!.id, m_currentWithdrawNumber, m_IsSelectMembershi);
        // Checked again, since time has passed while the question was open. A video that is no
        // longer possible is skipped and the order goes out at once; one that only now became
        // possible is not shown, because the player was not told of it.
        if (isVideoAnnounced && IsVideoFirst)
            APPFunctionJumpManager.S_Instance.PlayVideoAd(WatchType.Withdraw, true, WatchAdvertDataMgr.Withdraw);
        else
            SendWithdrawal();
    }

    private static void OnResponseWithdraw(int messageId, WithdrawModel withdrawal)
    {
        TakeBalances(withdrawal.memberInfo);
        UITipsPopupPage.ShowTipsPop("@collectSuccess", "", Say("@WithdrawalNumber", withdrawal.queueNumber, withdrawal.prevCount),
            "@shareBtnTxt", "@confirm", true, AccountModuleManager.ShareInvitation);
    }

    private void OnResponseWithdrawVoucher(int messageId, ResponseModelOfWithdrawVoucherResponse reply)
    {
        // The reply may come without data; null is then passed on as the balances, and the options
        // are asked for all the same.
        TakeBalances(reply.data?.memberInfo);
        // The first button leads to the history, where the new voucher can be opened; the second
        // has an empty action.
        UITipsPopupPage.ShowTipsPop("@PopupPage_Tips_Title", "", "@Withdraw_History_Success", "@UseCoupon", "@Guide_ClickConfirm", true,
            OnHistoryClick, static () => { });
    }

    private void OnResponseCancelWithdraw(int messageId, AccountMemberInfo balances)
    {
        Ask("@WinPopTips", "@SUCCESS", "@confirm", null);
        TakeBalances(balances);
        // Opening the history asks for its list again, so the cancelled record appears with its
        // new status.
        OnHistoryClick();
    }

    /// <summary>The options hold what is left for today, by which the next withdrawal is judged.</summary>
    private static void TakeBalances(AccountMemberInfo? balances)
    {
        OauthDataMgr.UpdateAccount(balances, false, true);
        AccountModuleManager.RequestGetNewWithdrawAccount();
        WalletParts.Chime();
    }

    /// <summary>
    /// A null action is for messages that only inform: nothing further follows the sure button.
    /// </summary>
    private static void Ask(string title, string message, string button, Action? action) =>
        UIPageHelpUtility.PushSpecialPromptPage_SureButton(true, title, message, button, "@cancel", action, null, true);

    /// <summary>
    /// No invite action is given, as inviting friends does not lift a limit; the way to the tasks
    /// remains.
    /// </summary>
    private static void ShowLimit(string message) =>
        ShowPicturePrompt(message, "@Withdraw_Confirm_Btn", PromptButtonStateEnum.SureCloseButton, isWithdraw: false, null);

    /// <summary>Says why nothing can be withdrawn, and leads to the tasks.</summary>
    private static void ShowPicturePrompt(string message, string toTasks, PromptButtonStateEnum buttons, bool isWithdraw, Action? invite) =>
        UIPageManager
            .ShowPopWindow<UIImageGeneratePopupPage>(
                NameDefine.UIImageGeneratePopupPageName, PathDefine.UIImageGeneratePopupPagePath, isCreateInstanceIfIsShowing: true)
            ?.SetMessage(PromptType.PROMPT_HAVE_TITLE, false, "", Say("@collectFailed"), Say(message), Say(toTasks),
                Say("@OnePushcha_BetFail_MoneyNot_Invite"), 0, buttons,
                static () => UITaskMainPage.ShowTaskView(TaskMenuEnum.None), invite, isWithdraw);
}
