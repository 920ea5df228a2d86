using System.Collections;
using Corvane;
using Qel.Protocol;

namespace Qel.Brenlo;

/// <summary>The signed-in user and the balances.</summary>
public static class OauthDataMgr
{
    public static OauthResponseModel? UserOauthInfor { get; private set; }

    /// <summary>The login that was kept from the last run.</summary>
    public static OauthResponseModel? oauthResponseModel { get; set; }

    public static bool IsLogin { get; set; }

    public static bool IsSaveUserLoginInfo => oauthResponseModel is not null;

    /// <summary>How the user signed in.</summary>
    public static LoginType LoginStatus { get; private set; }

    public static long Uid => UserOauthInfor?.uid ?? 0;

    /// <summary>The token as the game rooms take it; empty when nobody is signed in.</summary>
    public static string GetAuthorzationToken_Socket() => UserOauthInfor?.token?.tokenValue ?? "";

    public static void SaveUserInfoData(OauthResponseModel? user) => UserOauthInfor = user;

    /// <summary>Completes a login.</summary>
    public static void SaveUserLoginOauth(OauthResponseModel reply)
    {
        LoginStatus = (LoginType)PlayerPrefsManager.GetInt(PlayerPrefsKeyDefine.LastEntryAccountType, 0);
        SaveUserInfoData(reply);
    }

    /// <summary>Steps that ask again and again whether another device wants to sign in.</summary>
    public static IEnumerator LoopDeivceOauth()
    {
        yield break;
    }

    public static void UpdateCoinAmount(double coin, bool isForeceReflush, bool isHttpRequest)
    {
        if (UserOauthInfor is { } user)
            user.coin = coin;
    }

    public static void UpdateMoneyAmount(double money)
    {
        if (UserOauthInfor is { } user)
            user.money = money;
    }

    public static void UpdateDiamondAmount(long diamond)
    {
        if (UserOauthInfor is { } user)
            user.diamond = diamond;
    }

    public static string UserAvatar => UserOauthInfor?.avatar ?? "";

    public static long UserDiamond => UserOauthInfor?.diamond ?? 0;

    public static double UserConin => UserOauthInfor?.coin ?? 0;

    /// <summary>Whether the user has ever bought something.</summary>
    public static bool CheckIsRechargeUser() => UserOauthInfor?.userIdentity == UserIdentity.Vip;

    /// <summary>Whether the user is a guest.</summary>
    public static bool CheckIsVisitor() => LoginStatus == LoginType.LOGIN_TYPE_TOURISTS;

    /// <summary>Takes over all balances.</summary>
    public static void UpdateAccount(AccountMemberInfo? accountMemberInfo, bool isForeceReflush, bool isHttpRequest)
    {
        if (UserOauthInfor is { } user && accountMemberInfo is { } sent)
            (user.coin, user.money, user.coupon, user.diamond) = (sent.coin, sent.money, sent.coupon, sent.diamond);
    }
}
