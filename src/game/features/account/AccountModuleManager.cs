using static Qel.Brenlo.Answers;

namespace Qel.Brenlo;

/// <summary>
/// Requests of the account service. Pages call them and wait for a message: the answers go to <see cref="AccountDataMgr"/>. What
/// fails is told to the player in the server's words, unless a request says otherwise.
/// </summary>
public static partial class AccountModuleManager
{
    private const int S_Success = ServerRequests.Success;

    static AccountModuleManager()
    {
        PlayerEnd.Resets(typeof(AccountModuleManager));
        Listen();
    }

    /// <summary>Whether the answer to the player's deletion got lost.</summary>
    internal static bool mIsDeletionUnknown { get; private set; }

    public static string AccountServerAddress => HttpProtocolUrls.PreServeTraderHostUrl;

    /// <summary>Tells the server which language the player reads. The player hears nothing of it.</summary>
    public static void RequestSetLanguage()
    {
        var lang = LanguageController.GetLanguageString(LanguageController.GetLanguageType());
        ServerRequests.Post<ResponseEmpty>(RequestPaths.SetLanguageUrl, (_, error) =>
        {
            if (error is not null)
                ApplicationManager.LogDebugError("切换多语言失败 " + lang);
        }, ("lang", lang));
    }

    public static void RequestGetFrames() =>
        ServerRequests.Get(RequestPaths.GetFramesUrl, Taking<ResponseModelOfGetFramesResponseModel>(static reply =>
        {
            if (reply.code != S_Success)
                return;
            AccountDataMgr.SaveFramesInfo(reply.data);
            Tell(reply.message);
        }));

    /// <summary>Puts a frame around the avatar; "0" takes it off.</summary>
    public static void RequestSetFrames(string itemId) =>
        ServerRequests.Post(RequestPaths.SetFramesUrl, Taking<ResponseModelOfSetFramesResponseModel>(static reply =>
        {
            if (reply is not { code: S_Success, data: { } frame })
                return;
            OauthDataMgr.UpdateAvatarFrame(frame);
            Tell("@collectSuccess");
            Raise(UIEventUsage.ResponseSetFrame, frame);
        }), ("itemId", itemId));

    /// <summary>Sends a picture as the new avatar.</summary>
    public static void RequestSetAvatar(byte[] body)
    {
        Dictionary<string, string>? query = UnityNetworkManager.GetDefaultRequestQuery();
        var url = HttpProtocolUrls.MakePostUrl(AccountServerAddress, HttpProtocolUrls.SetUserAvatarUrl, ref query);
        var answer = Taking<ResponseModelOfSetAvatarResponseModel>(static reply =>
        {
            if (reply is not { code: S_Success, data: { } avatar })
                return;
            Debug.Log("设置头像成功，头像地址：" + avatar.url);
            OauthDataMgr.UpdateAvatar(avatar.url);
        });
        UnityNetworkManager.RequestPostDic(url, query, answer, body, true);
    }

    public static void RequestSetUserName(string name) =>
        ServerRequests.Post(RequestPaths.SetUserNameUrl, Taking<ResponseEmpty>(static reply =>
        {
            if (reply.code == S_Success)
                Raise(UIEventUsage.ResponseSetUserNameProp);
        }), ("name", name));

    /// <summary>Asks for the player's own page and his balances.</summary>
    public static void RequestUserCenter(bool isShowMask)
    {
        var updates = OauthDataMgr.AccountUpdates;
        ServerRequests.Get(RequestPaths.GetUserCenterUrl, Taking<ResponseModelOfAccountCenterResponseModel>(reply =>
        {
            if (reply is not { code: S_Success, data: { } center })
                return;
            // A reward that was answered meanwhile, as that of a share on coming back, may have been paid after these balances were read.
            if (updates != OauthDataMgr.AccountUpdates && OauthDataMgr.UserOauthInfor is { } user)
            {
                center.coin = user.coin;
                center.money = user.money;
                center.diamond = (int)user.diamond;
            }
            AccountDataMgr.SaveUserCenter(center);
        }), isShowMask);
    }

    /// <summary>Deletes the account; the player is signed out then, and the phone forgets his address.</summary>
    public static void RequestAccountDelect() =>
        ServerRequests.Post<ResponseEmpty>(RequestPaths.GetAccountDeleteUrl, static (reply, error) =>
        {
            mIsDeletionUnknown = error is not null && NetworkProbe.IsMissing(error);
            if (mIsDeletionUnknown)
                AskWhetherDeleted(isFirst: true);
            else if (error is not null)
                Tell(error.message);
            else if (reply is { code: S_Success })
                EndAccount();
        });

    /// <summary>The server has deleted the account.</summary>
    internal static void EndAccount()
    {
        PlayerPrefsManager.DeleteKey(PlayerPrefsKeyDefine.m_LastLoginEmail);
        if (OauthDataMgr.CheckIsVisitor())
            PlayerPrefsManager.DeleteKey(PlayerPrefsKeyDefine.LastVisitorUserID);
        OauthDataMgr.Logout();
        UIPushchaseGetFreeOrderTextPopWindow.ShowGenerateTextTip(true, "@Deleted", default, false);
    }

    /// <summary>The token of a deleted player counts no more, and the answer to that ends his account here too.</summary>
    private static void AskWhetherDeleted(bool isFirst) =>
        OauthModuleManager.RequestGetToken(isShowMask: isFirst, isUpdate: true, isKnown =>
        {
            if (isKnown)
            {
                mIsDeletionUnknown = false;
                Tell("@NotDeleted");
                return;
            }
            if (isFirst)
                Tell("@OrderUnknown");
            AsyncManager.DelayDoActionAuto(AsyncManager.WaitFor_Second_5, static () =>
            {
                if (mIsDeletionUnknown)
                    AskWhetherDeleted(isFirst: false);
            });
        });

    private static void Raise(UIEventUsage message) => EventTrigger.TriggerMessage((int)message);

    private static void Raise<T>(UIEventUsage message, T value) => EventTrigger.TriggerMessage((int)message, value);
}
