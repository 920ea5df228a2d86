using System.Collections;
using Qel.Protocol;

namespace Qel.Brenlo;

/// <summary>The signed-in user and the balances.</summary>
public static class OauthDataMgr
{
    public static OauthResponseModel? UserOauthInfor { get; private set; }

    /// <summary>The login that was kept from the last run.</summary>
    public static OauthResponseModel? oauthResponseModel { get; set; }

    public static bool IsLogin { get; set; }

    public static long Uid => UserOauthInfor?.uid ?? 0;

    /// <summary>The token as the game rooms take it; empty when nobody is signed in.</summary>
    public static string GetAuthorzationToken_Socket() => UserOauthInfor?.token?.tokenValue ?? "";

    public static void SaveUserInfoData(OauthResponseModel? user) => UserOauthInfor = user;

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
}
