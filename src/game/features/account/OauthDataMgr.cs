using System.Globalization;

namespace Qel.Brenlo;

/// <summary>
/// The signed-in user: facts, token and balances. Everything that the user owns is read and changed here only. Without a user
/// the facts are empty and changes do nothing.
/// </summary>
public static partial class OauthDataMgr
{
    private static LoginType _loginStatus;

    static OauthDataMgr()
    {
        PlayerEnd.Resets(typeof(OauthDataMgr));
        Listen();
    }

    /// <summary>The record as the server sent it, kept up to date here.</summary>
    public static OauthResponseModel? UserOauthInfor { get; private set; }

    /// <summary>The login that is kept for the next start; none after a log-out.</summary>
    public static OauthResponseModel? oauthResponseModel
    {
        get => AppNetResponseCacheManager.GetCache_OauthResponseModel(out _);
        private set
        {
            if (value is null)
                AppNetResponseCacheManager.Remove_OauthResponseModel();
            else
                AppNetResponseCacheManager.Update_OauthResponseModel(value);
        }
    }

    /// <summary>What log-ins with an account of another service are for at the moment.</summary>
    public static OauthType IsLoginType { get; set; }

    /// <summary>Whether a login has been completed in this run, and not ended since.</summary>
    public static bool IsLogin { get; set; }

    /// <summary>How the user signed in; 0 before that.</summary>
    public static LoginType LoginStatus => _loginStatus;

    public static long Uid => UserOauthInfor?.uid ?? 0;

    public static string NickName => UserOauthInfor?.username ?? "";

    public static string UserIEmail => UserOauthInfor?.email ?? "";

    public static string UserAvatar => UserOauthInfor?.avatar ?? "";

    public static double UserMoney => UserOauthInfor?.money ?? 0;

    public static double UserColdMoney => UserOauthInfor?.coldMoney ?? 0;

    public static long UserDiamond => UserOauthInfor?.diamond ?? 0;

    public static double UserConin => UserOauthInfor?.coin ?? 0;

    public static string UserInviteCode => UserOauthInfor?.myInviteCode ?? "";

    public static List<VoucherModuleResponse> UserVouchers => userVouchers;

    /// <summary>What one voucher is worth in dollars.</summary>
    public static double ExchangeMoney => userVouchers is [{ Quantity: > 0 } voucher, ..] ? voucher.ExchangeCash / voucher.Quantity : 0;

    public static bool IsSaveUserLoginInfo => oauthResponseModel is not null;

    public static bool IsBindPaypalAccount => !string.IsNullOrEmpty(UserOauthInfor?.paypalAccount);

    /// <summary>Whether a new user may choose a name.</summary>
    public static bool IsShowChangeUserNamePopup => UserOauthInfor is { newUser: > 0, editNameNum: > 0 };

    /// <summary>The header by which requests say who asks.</summary>
    public static string GetAuthorzationToken() => UserOauthInfor?.token is { } token ? $"{token.tokenType} {token.tokenValue}" : "";

    /// <summary>The token as the game rooms want it.</summary>
    public static string GetAuthorzationToken_Socket() => UserOauthInfor?.token?.tokenValue ?? "";

    /// <summary>What games in the web view are told about the user.</summary>
    public static string HttpHeadUserInfoJson
    {
        get
        {
            if (UserOauthInfor is null)
                return "";
            var facts = new Dictionary<string, string>
            {
                ["coin"] = UserConin.ToString(CultureInfo.InvariantCulture),
                ["money"] = UserMoney.ToString(CultureInfo.InvariantCulture),
                ["goBit"] = CommonDataMgr.GoBit.ToString(CultureInfo.InvariantCulture),
            };
            return SerializeManager.SerializeObject(facts) ?? "";
        }
    }

    /// <summary>Whether the user is a guest.</summary>
    public static bool CheckIsVisitor() => _loginStatus == LoginType.LOGIN_TYPE_TOURISTS;

    public static bool CheckIfNewUser() => PlayerPrefsManager.Getbool(NewUserKey, false);

    /// <summary>Whether the user registered today or within the seven days before.</summary>
    public static bool CheckIfNovice()
    {
        if (UserOauthInfor is not { } user)
            return false;
        var end = DateTime_Ex.TimestampToDateTime(user.CreatedAt).AddDays(8).Date;
        return DateTime_Ex.ToTimestamp_Second(end) >= DateTime_Ex.UtcNowToTimestamp_Second();
    }

    /// <summary>Whether the user has ever bought something.</summary>
    public static bool CheckIsRechargeUser() => UserOauthInfor?.userIdentity == UserIdentity.Vip;

    /// <summary>Whether the balance covers a price; if not, the player is offered ways to get coins.</summary>
    public static bool CheckUserCoinEnough(double costCoin)
    {
        if (costCoin <= UserConin)
            return true;
        APPFunctionJumpManager.S_Instance.EntryCoinInsufficient();
        return false;
    }

    /// <summary>Offers a video for those who are short of coins.</summary>
    public static void DefaultNotEnoughCoinWatchAdAction()
    {
        WatchAdvertDataMgr.S_Instance.SetWatchType(WatchType.Betting);
        UIAdRewardPopupPage.ShowAdRewardPop(PromptType.PROMPT_HAVE_TITLE, true, "", "@slotCoinNotEnough", "@GoExchange", "@WatchVideoAds",
            static () => APPFunctionJumpManager.S_Instance.EntryMyWallet(false), null, 0, PromptButtonStateEnum.DoubleButton, 0);
    }

    /// <summary>Offers the store to those who are short of coins.</summary>
    public static void DefaultGetCoinAction() =>
        UIPageHelpUtility.PushSpecialPromptPage_DoubleButton(true, "", "@slotCoinNotEnough", "@recharge", "@cancel",
            static () => APPFunctionJumpManager.JumpTo(ClickType.Recharge), null, true);

    private static string NewUserKey => string.Format(CultureInfo.InvariantCulture, PlayerPrefsKeyDefine.IsNewUserState, Uid);
}
