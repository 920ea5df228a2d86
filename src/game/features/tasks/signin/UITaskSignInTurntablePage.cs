/*
 * Runs the daily sign-in wheel and the list of gifts for consecutive days below it. A click on the
 * wheel's button leads to Spin if today's draw is unused; RequestDraw fetches the result and keeps
 * the whole response, and ShowPrizes later uses it to update the shared sign-in data and choose
 * the prize window. Gifts are claimed separately through OnRewardItemClick and answered in
 * OnResponseComboSign. The list and the checks read MissionDataMgr.LoginSignInfo afresh each time,
 * so that data must be updated before the list is reloaded.
 */
namespace Qel.Brenlo;

/// <summary>The wheel that is spun once a day for signing in, above the gifts for days in a row.</summary>
public class UITaskSignInTurntablePage : UITurntablePage
{
    /// <summary>Before its first spin the smaller wheel rests between two sectors.</summary>
    private const float S_Cell8Offset = -22.5f;

    [Element] private RecyclingList m_Scroller = null!;
    [Element] private Text m_CheckInText = null!;

    /// <summary>
    /// Carries the draw's response from RequestDraw to ShowPrizes, which needs more than the base
    /// page's Result holds: the new sign-in data, the record id and the surprise wheel. ShowPrizes
    /// relies on it not being null, so it may run only after a successful draw.
    /// </summary>
    private SignResponseInfo? responseSignIn;

    private static LoginSignInfo? SignInfo => MissionDataMgr.LoginSignInfo;

    /// <summary>Opens the wheel with so many sectors and this picture.</summary>
    public static UITaskSignInTurntablePage? GetTaskSignInTurntablePage(int itemCount, string itemPath)
    {
        var page = UIPageManager.OpenChangePage<UITaskSignInTurntablePage>();
        page?.ShowTurntableView(itemCount, itemPath);
        return page;
    }

    protected override void OnInitialed()
    {
        base.OnInitialed();
        var template = m_Scroller.Template(PathDefine.UITaskSignInRewardItemPath);
        // The list gets functions, not a fixed list, so a Reload is enough to show changed data.
        // Without sign-in data it is empty.
        m_Scroller.Show<UITaskSignInRewardItem, LoginSignMission>(static () => SignInfo?.missionList ?? [],
            static (cell, gift) => cell.ShowItemView(gift, SignInfo?.curComboDays ?? 0, OnRewardItemClick),
            _ => template?.Rect.Size.X ?? 0);
    }

    protected override void OnBeforeVisible()
    {
        base.OnBeforeVisible();
        m_CheckInText.Value = Title("@TaskCheckInTurntable");
    }

    protected override void RegistEventMessage()
    {
        base.RegistEventMessage();
        Listen(UIEventUsage.UINotifyTurnableOperateButtonClick, OnUINotifyTurnableOperateButtonClick);
        Listen<SignResponseInfo?, HttpErrorResponse?>(UIEventUsage.ResponseMissionCheckIn, OnResponseMissionCheckIn);
        Listen<SignResponseInfo?, HttpErrorResponse?>(UIEventUsage.ResponseComboSign, OnResponseComboSign);
        Listen(UIEventUsage.Notify_OneDayPass, static _ => MissionMuduleManager.RequestGetMissioinList(false));
        Listen(UIEventUsage.ResponeReflushSignInfor, _ => m_Scroller.Reload(keepPosition: true));
    }

    protected override void OnAfterVisible()
    {
        // The list is filled first, because the scroll position set below refers to its content.
        m_Scroller.Reload();
        // Today's gift is in view, also late in the week.
        if (SignInfo is not { missionList: { Count: > 1 } gifts } signed)
            return;
        // Taking todaySign off gives the days before today, so the same gift is found before and
        // after signing in. With gifts for days 1 to 7, both 2 days unsigned and 3 days signed
        // give 2, and so the gift for day 3 at index 2. Its position is 2 / 6, about 0.33; the
        // check for more than one gift keeps the divisor above zero.
        var today = gifts.FindIndex(gift => gift.signDay > signed.curComboDays - signed.todaySign);
        m_Scroller.Object.Get<ScrollView>()!.Position = new(today / (gifts.Count - 1f), 0);
    }

    protected override void OnBeforeInVisible()
    {
        RegisterBackPageProcess();
        base.OnBeforeInVisible();
    }

    protected override void OnBackPageProcessCallback(UIBaseChangePage uIBaseChange, Dictionary<string, object?> parameters)
    {
        // The wheel is rebuilt on the page that is passed in, from the current sign-in data.
        // ShowTurntableView also offers the repair again if days are still missed.
        base.OnBackPageProcessCallback(uIBaseChange, parameters);
        (uIBaseChange as UITaskSignInTurntablePage)?.ShowTurntableView(SignInfo?.ItemCount ?? 0, SignInfo?.ItemsPic);
    }

    protected override void OnBackButtonClick() => UIPageManager.BackPage();

    protected override void RequestDraw(Action<Result?, HttpErrorResponse?> answer) =>
        MissionMuduleManager.RequestSignTurnDraw((signed, error) =>
        {
            responseSignIn = signed;
            // A missing response is passed on as a null result together with the error, so there
            // is no sector to stop at.
            if (signed is null)
                answer(null, error);
            else
                answer(new(signed.itemIndex, GetShowTurableResult(signed.gifts, dealDollar: true), signed.memberInfo), error);
        });

    protected override UIBasePopWindow? ShowPrizes(List<UIShowPrizeInfor> prizes)
    {
        // The shared data is updated before the reload, since the cells take their days and states
        // from it. This page does so here, not when the draw is answered, so the answer alone does
        // not make it redraw the list.
        MissionDataMgr.UpdareSignInInfor(responseSignIn!.signInfo);
        m_Scroller.Reload(keepPosition: true);
        return ShowSignReward(responseSignIn, prizes);
    }

    private static UIBasePopWindow? ShowSignReward(SignResponseInfo responseInfo, List<UIShowPrizeInfor> prizes)
    {
        void ShowSurprise()
        {
            // A surprise wheel follows only if the response brings sectors for it.
            if (responseInfo.ItemCount > 0)
                UISurpriseTurntablePage.ShowHomeSurpriseTurntablePage(
                    responseInfo.ItemCount, responseInfo.ItemsPic, static () => UIPageManager.BackPage(2));
        }

        // A draw that can be doubled goes to the window with the video offer, which gets the
        // record id. This branch returns before the surprise wheel is considered.
        if (responseInfo.isDouble == 1)
            return UIHomeTurntableMultiplePrizeSharePopWindow.ShowMultiplePrizeView(prizes, responseInfo.recordId, null,
                isShowWatch: true, TurntableType.TaskSignInTurntable, true, WatchAdvertDataMgr.SignDouble);
        // Both callbacks end in ShowSurprise, so sharing does not cost the player the surprise
        // wheel; the second one shares first.
        return UIMultiplePrizeConfirmPage.ShowMultiplePrizeView(prizes, true, ShowSurprise, () =>
        {
            ShareTaskSignIn();
            ShowSurprise();
        }, true, AdvertHomeLocation.None, false);
    }

    /// <summary>
    /// The invitation is shared from the poster's callback, so it waits until the poster has been
    /// captured. Without sign-in data the amount is 0.
    /// </summary>
    private static void ShareTaskSignIn() =>
        UITaskSignInShareView.ShareNewUserRegisterView(SignInfo?.SignMoney ?? 0, static _ => AccountModuleManager.ShareInvitation());

    /// <summary>Only members take the gifts; a guest is offered to sign in.</summary>
    private static void OnRewardItemClick(UITaskSignInRewardItem cell)
    {
        // A gift already taken ignores the click. One that is still ahead, such as day 7 at 3 days
        // in a row, only tells how many days it needs.
        if (cell.SignMission is not { received: 0 } gift)
            return;
        if (SignInfo?.curComboDays < gift.signDay)
            Tell(Say("@SignIn_GiftAhead", gift.signDay));
        else if (APPFunctionJumpManager.S_Instance.AdmitMember())
            MissionMuduleManager.RequestComboSign(gift.signDay, null);
    }

    private void ShowTurntableView(int itemCount, string? itemPath)
    {
        // The offset of -22.5 is half of 45 degrees, the width of one of eight equal sectors;
        // other wheel types start at 0.
        ShowWheel(itemCount, itemPath, GetUITurntableType(itemCount) == UITurntableType.Cell8 ? S_Cell8Offset : 0);
        if (SignInfo is { repairDays: > 0 })
            UITaskReCheckInPopWindow.GetUITaskReCheckInPopWindow();
    }

    private void OnUINotifyTurnableOperateButtonClick(int messageId)
    {
        // Spinning needs sign-in data whose todayTurnDraw is 0; everything else gets the message.
        if (SignInfo is { todayTurnDraw: 0 })
            Spin();
        else
            Tell("@TodayAlreadySign");
    }

    private void OnResponseComboSign(int messageId, SignResponseInfo? signed, HttpErrorResponse? error)
    {
        Tell(error?.message);
        // The error is told first; without a response there is no gift, so account, sound and
        // prize window are left alone.
        if (signed is null)
            return;
        OauthDataMgr.UpdateAccount(signed.memberInfo, false, true);
        mAudioController.PlayNormalAudioSync(TaskSounds.Reward, TaskSounds.Volume, true);
        var prizes = GetShowTurableResult(signed.gifts, dealDollar: false);
        UIMultiplePrizeConfirmPage.ShowMultiplePrizeView(prizes, true, null, ShareTaskSignIn, true, AdvertHomeLocation.None, false);
        m_Scroller.Reload(keepPosition: true);
    }

    private void OnResponseMissionCheckIn(int messageId, SignResponseInfo? signed, HttpErrorResponse? error)
    {
        Tell(error?.message);
        // The window for the repair leaves telling a failure to this handler. The success prompt
        // needs the new sign-in data, because it names the repaired number of days.
        if (signed?.signInfo is not { } repaired)
            return;
        UIPageHelpUtility.PushSpecialPromptPage_DoubleButton(true, "", Say("@TaskAlreadyCheckInTip", repaired.curComboDays),
            "@confirm", "@shareBtnTxt", null, ShareTaskSignIn, false);
        m_Scroller.Reload(keepPosition: true);
    }
}
