namespace Qel.Brenlo;

/// <summary>Changes of the balances and the profile, and the messages by which pages hear of them.</summary>
public static partial class OauthDataMgr
{
    private static List<VoucherModuleResponse> userVouchers = [];

    /// <summary>
    /// How often all balances were taken over, or an order was answered. A request can tell by it that another answer has overtaken
    /// its own.
    /// </summary>
    [field: OfDevice]
    public static int AccountUpdates { get; internal set; }

    /// <summary>The virtual cup and sic bo show their own counting of coins; an answer that changes nothing must not disturb it.</summary>
    public static bool IsCanReflushView =>
        !UIPageManager.IsCurPageMatch(NameDefine.UIVirtualCupMainPageName) && !UIPageManager.IsCurPageMatch(NameDefine.UISicboMainPageName);

    /// <summary>
    /// Takes over all balances. Those pushed by a game room are always shown anew, answers of requests only when they bring a change.
    /// </summary>
    public static void UpdateAccount(AccountMemberInfo? accountMemberInfo, bool isForeceReflush, bool isHttpRequest)
    {
        if (UserOauthInfor is not { } user || accountMemberInfo is not { } sent)
            return;
        var isChanged = user.coin != sent.coin || user.money != sent.money || user.coupon != sent.coupon || user.diamond != sent.diamond
            || (sent.vouchers is null ? userVouchers.Count > 0 : sent.vouchers != userVouchers);
        user.coin = sent.coin;
        user.money = sent.money;
        user.coupon = sent.coupon;
        user.diamond = sent.diamond;
        userVouchers = sent.vouchers ?? [];
        AccountUpdates++;
        ApplicationManager.LogDebug($"UpdateAccount {SerializeManager.SerializeObject(sent)} coin={user.coin}");
        Reflush(isChanged, isForeceReflush, isHttpRequest);
    }

    /// <summary>
    /// For balances that show only when the player closes a window: the action takes them over, unless newer ones have come by then.
    /// </summary>
    public static Action UpdateAccountLater(AccountMemberInfo? accountMemberInfo)
    {
        var (coin, money) = (UserConin, UserMoney);
        return () =>
        {
            if ((coin, money) == (UserConin, UserMoney))
                UpdateAccount(accountMemberInfo, false, true);
        };
    }

    public static void UpdateCoinAmount(double coin, bool isForeceReflush, bool isHttpRequest)
    {
        if (UserOauthInfor is not { } user)
            return;
        var isChanged = user.coin != coin;
        user.coin = coin;
        ApplicationManager.LogDebug($"UpdateCoinAmount {coin}");
        Reflush(isChanged, isForeceReflush, isHttpRequest);
    }

    public static void UpdateMoneyAmount(double money)
    {
        if (UserOauthInfor is not { } user || user.money == money)
            return;
        user.money = money;
        EventTrigger.TriggerMessage((int)UIEventUsage.Notify_AccountReflush);
    }

    public static void UpdateDiamondAmount(long diamond)
    {
        if (UserOauthInfor is not { } user || user.diamond == diamond)
            return;
        user.diamond = diamond;
        EventTrigger.TriggerMessage((int)UIEventUsage.Notify_AccountReflush);
    }

    public static void UpdateUserVouchersAmount(List<VoucherModuleResponse> vouchers) => userVouchers = vouchers;

    public static void UpdateUserVip(UserIdentity userIdentity)
    {
        if (UserOauthInfor is not { } user)
            return;
        user.userIdentity = userIdentity;
        EventTrigger.TriggerMessage((int)UIEventUsage.ResponseVipReflush);
    }

    /// <summary>Takes over an address that the user has confirmed.</summary>
    public static void UpdateEmail(string? email)
    {
        if (UserOauthInfor is not { } user)
            return;
        user.email = email;
        user.emailVfStatus = EmailVfStatus.Verified;
        EventTrigger.TriggerMessage((int)UIEventUsage.ResponseEmailReflush);
    }

    public static void UpdateAvatar(string? avatarUrl)
    {
        if (UserOauthInfor is not { } user)
            return;
        user.avatar = avatarUrl;
        EventTrigger.TriggerMessage((int)UIEventUsage.ResponseSetAvatar);
    }

    public static void UpdateAvatarFrame(SetFramesInfo frameInfo)
    {
        if (UserOauthInfor is not { } user)
            return;
        user.avatarFrame = frameInfo.itemPic;
        user.avatarFrameId = frameInfo.itemId;
    }

    /// <summary>
    /// Takes over what may have changed since the sign-in, such as a frame whose time is over or an address that was confirmed in the mail.
    /// </summary>
    public static void UpdateProfile(AccountCenterResponseModel center)
    {
        if (UserOauthInfor is not { } user)
            return;
        user.username = center.username;
        user.editNameNum = center.editNameNum;
        user.level = center.level;
        user.diamond = center.diamond;
        user.avatar = center.avatar;
        user.avatarFrame = center.avatarFrame;
        user.avatarFrameId = center.avatarFrameId;
        user.mobile = center.mobile;
        user.email = center.email;
        user.emailVfStatus = center.emailVfStatus;
        user.invitedStatus = center.invitedStatus;
    }

    public static void UpdateMobile(string? mobile)
    {
        if (UserOauthInfor is { } user)
            user.mobile = mobile;
    }

    private static void Reflush(bool isChanged, bool isForeceReflush, bool isHttpRequest)
    {
        if (isForeceReflush || isChanged || !isHttpRequest || IsCanReflushView)
            EventTrigger.TriggerMessage((int)UIEventUsage.Notify_AccountReflush);
    }
}
