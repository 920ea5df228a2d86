using Corvane;
using Engine;

namespace Qel.Brenlo;

/// <summary>Requests of the login service.</summary>
public static class OauthModuleManager
{
    /// <summary>The id of this device.</summary>
    public static string Uuid => Host.DeviceId;

    /// <summary>The store that the app came from.</summary>
    public static int mCurChannel { get; private set; }

    public static void GetSupportChannel() => mCurChannel = UnityActivity.current.Call<int>("GetAndroidChannelid");

    /// <summary>Signs in by phone or with an account of another service.</summary>
    public static void LoginOauth_Phone(string account, int userType, string accessKey, string IsBind) { }

    /// <summary>Signs the user out.</summary>
    public static void RequestLogoutOauth() => APPFunctionJumpManager.S_Instance.EntryLogin();
}
