/*
 * Sends the requests for delivery addresses, withdrawals, vouchers, prizes and the history of
 * balances, and passes the answers on through AccountDataMgr or as messages. Many posts end in one
 * of the Conclude overloads or in ConfirmPrize, which decide between raising the success message
 * and telling the player why not. Requests for lists in parts take reply and error themselves, so
 * that the waiting page learns of a failure. The static properties hold a choice shared between
 * pages; the requests don't read them but take ids and accounts as parameters.
 */
using static Qel.Brenlo.Answers;

namespace Qel.Brenlo;

/// <summary>Addresses, withdrawals, prizes and the history of the balances.</summary>
public static partial class AccountModuleManager
{
    /// <summary>An address is being chosen for a prize or an item, so the address pages lead back there.</summary>
    public static bool _isMaterialPopEntry { get; set; }

    /// <summary>The prize that is being delivered or confirmed.</summary>
    public static MyPrizeResponse? m_CurPrizes { get; set; }

    /// <summary>The item that is being redeemed.</summary>
    public static MaterialInfo? _currentMaterialinfo { get; set; }

    /// <summary>The address that was chosen for it.</summary>
    public static AddressInfo? _currentAddressInfo { get; set; }

    public static void RequestGetAddress() =>
        ServerRequests.Get(RequestPaths.GetSetAddressUrl, Taking<ResponseModelOfAddressResponseModel>(static reply =>
        {
            // The list is kept only on success, but the message below is told for any code.
            if (reply.code == S_Success)
                AccountDataMgr.SaveAddress(reply.data);
            Tell(reply.message);
        }));

    /// <summary>Changes an address.</summary>
    public static void RequestSetAddress(string id, string name, string mobile, string country, string city, string area,
        string defaults) =>
        SendAddress([("id", id), .. Address(name, mobile, country, city, area, defaults)]);

    /// <summary>Adds an address.</summary>
    public static void RequestSetAddress(string name, string mobile, string country, string city, string area, string defaults) =>
        SendAddress(Address(name, mobile, country, city, area, defaults));

    /// <summary>
    /// Success is silent: nothing is saved or raised, so a page that shows the default address must
    /// ask for it again.
    /// </summary>
    public static void RequestSetDefaultAddress(string id) =>
        ServerRequests.Post(RequestPaths.GetSetDefaultAddressUrl, Taking<ResponseEmpty>(static reply =>
        {
            // Prefers the message and falls back to the error, the reverse order of ErrorOf.
            if (reply.code != S_Success)
                Tell(string.IsNullOrEmpty(reply.message) ? reply.error : reply.message);
        }), ("id", id));

    /// <summary>
    /// Neither code nor data is tested before raising, so the listener itself must decide whether
    /// there is a default address.
    /// </summary>
    public static void RequestGetDefaultAddress() =>
        ServerRequests.Get(RequestPaths.GetSetDefaultAddressUrl, Taking<ResponseModelOfDefaultAddressResponseModel>(static reply =>
            Raise(UIEventUsage.ResponseGetDefaultAddressSuccess, reply.data)));

    /// <summary>
    /// The success message carries no id; the page has to remember which address it wanted deleted.
    /// </summary>
    public static void RequestDeleteAddress(string id) =>
        ServerRequests.Post(RequestPaths.DeleteAddressUrl,
            Taking<ResponseEmpty>(static reply => Conclude(reply, UIEventUsage.ResponseDeleteAddress)), ("id", id));

    public static void RequestGetWithdrawAccount() =>
        ServerRequests.Get(RequestPaths.GetWithdrawAccountUrl, Taking<ResponseModelOfGetWithdrawResponseModel>(static reply =>
        {
            // An empty list ends here without a save, so AccountDataMgr is not told that there are
            // no accounts. The code isn't looked at.
            if (reply.data.Count == 0)
                return;
            AccountDataMgr.SavaWithdrawAccount(reply.data);
            ApplicationManager.LogDebug(" response.data.Count:" + reply.data.Count);
        }));

    public static void RequestGetNewWithdrawAccount() =>
        ServerRequests.Get(RequestPaths.GetNewWithdrawAccountUrl, Taking<ResponseModelOfWithdrawListResponse>(static reply =>
        {
            // The presence of data decides here, not the code.
            if (reply.data is { } offer)
                AccountDataMgr.SavaNewWithdrawAccount(offer);
        }));

    /// <summary>
    /// The cast sends the type as its number; without it the interpolation would write the name of
    /// the enum member.
    /// </summary>
    public static void RequestSetWithdrawAccount(string account, WithdarwType type) =>
        ServerRequests.Post(RequestPaths.SetWithdrawAccountUrl,
            Taking<ResponseModelOfBindPaypalResponse>(static reply => Conclude(reply, UIEventUsage.ResponseSetWithdrawAccount)),
            ("account", account), ("type", $"{(int)type}"));

    public static void RequestWithdraw(string accountId, string amount, string isVipDay) =>
        ServerRequests.Post(RequestPaths.WithdrawUrl,
            Taking<ResponseModelOfWithdrawResponseModel>(static reply => Conclude(reply, UIEventUsage.ResponseWithdraw)),
            ("accountId", accountId), ("amount", amount), ("isVipDay", isVipDay));

    public static void RequestCancelWithdraw(string id) =>
        ServerRequests.Post(RequestPaths.CancelWithdrawUrl, Taking<ResponseModelOfAccountMemberInfo>(static reply =>
        {
            // The balances are only raised, not taken over here, so a listener has to do that. Any
            // other code ends without a word from this handler.
            if (reply is { code: S_Success, data: { } balances })
                Raise(UIEventUsage.ResponseCancelWithdraw, balances);
        }), ("id", id));

    /// <summary>Asks for a part of the past withdrawals. The page hears of failures too.</summary>
    public static void ResponseWithdrawRequest(int limit, int page, bool isShowMask) =>
        ServerRequests.Get<ResponseModelOfIEnumerableOfWithdrawModel>(RequestPaths.WithdrawRequestUrl,
            static (reply, error) => EventTrigger.TriggerMessage((int)UIEventUsage.ResponseGetWithdrawHistory, reply, error),
            isShowMask, 0, Part(limit, page));

    /// <summary>Shows how far a withdrawal is; until it is being paid, it can be cancelled there.</summary>
    public static void ResponseWithdrawProgress(int id, WithdrawStatus status) =>
        ServerRequests.Post<ResponseModelOfWProgressResponse>(RequestPaths.WithdrawProgressUrl, (reply, _) =>
        {
            // The error is discarded and a null reply fails the pattern, so after a failure no
            // window opens at all.
            if (reply is not { code: S_Success, data: { } progress })
                return;
            // This is the status that the caller passed in, not one from the reply. It decides
            // both the label and the action of the second button, which must stay in step.
            var isOpen = status is WithdrawStatus.Init or WithdrawStatus.Reviewed;
            var text = Say("@WithdrawalNumber", progress.queueNumber, progress.prevCount);
            UITipsPopupPage.ShowTipsPop("@Invite_ProcessTitle", "", text, "@shareBtnTxt", isOpen ? "@CancelWithdraw" : "@confirm", true,
                ShareInvitation, isOpen ? () => AskToCancel(id) : static () => { });
        }, ("id", $"{id}"));

    public static void RequestWithdrawVoucher(string amount, string ratio) =>
        ServerRequests.Post(RequestPaths.WithdrawVoucherUrl,
            Taking<ResponseModelOfWithdrawVoucherResponse>(static reply =>
            {
                // Raises the whole reply rather than its data, so a listener must take the reply
                // type, unlike with the voucher detail below.
                if (reply.code == S_Success)
                    Raise(UIEventUsage.ResponseWithdrawVoucher, reply);
            }), ("amount", amount), ("ratio", ratio));

    public static void ResponseWithdrawVoucherDetail(string id) =>
        ServerRequests.Get(RequestPaths.WithdrawVoucherDetailUrl, Taking<ResponseModelOfWithdrawVoucherDetailResponse>(static reply =>
        {
            if (reply is { code: S_Success, data: { } voucher })
                Raise(UIEventUsage.ResponseWithdrawVoucherDetail, voucher);
        }), ("id", id));

    public static void ReuqestMyWallet() =>
        ServerRequests.Get(RequestPaths.GetMyWalletUrl, Taking<ResponseModelOfWalletResponse>(static reply =>
        {
            if (reply is { code: S_Success, data: { } wallet })
                AccountDataMgr.SaveMyWallet(wallet);
        }));

    /// <summary>Asks for a part of the won prizes. The page hears of failures too.</summary>
    public static void RequestMyPrizes(int limit, int page, bool isShowMask) =>
        ServerRequests.Get<ResponseModelOfListOfMyPrizeResponse>(RequestPaths.GetAccountPrizesUrl, static (reply, error) =>
        {
            if (reply is not null)
                AccountDataMgr.SaveMyPrize(reply.data);
            // A failure only goes to the log here; telling the player is left to the page that
            // gets the error.
            if (error is not null)
                ApplicationManager.LogDebugError("MyPrizes获取失败");
            // Raised last and in both cases: the prizes are already saved when the page hears of
            // them, and a failed request doesn't leave it waiting.
            EventTrigger.TriggerMessage((int)UIEventUsage.ResponseMyPrizes, reply, error);
        }, isShowMask, 0, Part(limit, page));

    public static void RequestSetPrize(int id, int addressId, string account) =>
        ServerRequests.Post(RequestPaths.SetAccountPrizesUrl,
            Taking<ResponseModelOfPrizeSetResponse>(static reply => ConfirmPrize(reply, UIEventUsage.ResponseSetMyPrizes)),
            ("id", $"{id}"), ("addressId", $"{addressId}"), ("account", account));

    /// <summary>
    /// Needs no address, unlike RequestSetPrize; otherwise both end alike in ConfirmPrize and
    /// differ in the message they raise.
    /// </summary>
    public static void RequestConfirmPrize(int id, string account) =>
        ServerRequests.Post(RequestPaths.ConfirmPrizeUrl,
            Taking<ResponseModelOfPrizeSetResponse>(static reply => ConfirmPrize(reply, UIEventUsage.ResponseConfirmMyPrizes)),
            ("id", $"{id}"), ("account", account));

    /// <summary>Asks for a part of the history of one balance. The page hears of failures too.</summary>
    public static void RequestGetRecord(int limit, int page, int type)
    {
        // Picks the method that stores the answer before anything is sent. All share the signature
        // page, reply, error, type; SaveRecordMoneyInfo takes no type, hence the lambda that drops
        // it. A new RecordType needs its own arm here.
        Action<int, ResponseModelOfRecordCoinResponseModel?, HttpErrorResponse?, int>? save = (RecordType)type switch
        {
            RecordType.RecordDiamond => AccountDataMgr.SaveRecordDiamondInfo,
            RecordType.RecordCoin => AccountDataMgr.SaveRecordCoinInfo,
            RecordType.RecordTicket => AccountDataMgr.SaveRecordTicketInfo,
            RecordType.RecordMoney => static (page, reply, error, _) => AccountDataMgr.SaveRecordMoneyInfo(page, reply, error),
            RecordType.Voucher => AccountDataMgr.SaveVonchersInfo,
            _ => null,
        };
        // An unknown type sends no request and raises nothing. A known one adds its number to the
        // two fields of Part, so the server gets limit, page and type.
        if (save is not null)
            ServerRequests.Get<ResponseModelOfRecordCoinResponseModel>(RequestPaths.GetRecordUrl,
                (reply, error) => save(page, reply, error, type), [.. Part(limit, page), ("type", $"{type}")]);
    }

    /// <summary>
    /// Part(20, 2) gives limit "20" and page "2"; the page number goes out as the caller counts it.
    /// </summary>
    private static (string, string)[] Part(int limit, int page) => [("limit", $"{limit}"), ("page", $"{page}")];

    /// <summary>
    /// The first names are those the server reads, so "default" must stay although the parameter is
    /// called defaults.
    /// </summary>
    private static (string, string)[] Address(string name, string mobile, string country, string city, string area, string defaults) =>
        [("name", name), ("mobile", mobile), ("country", country), ("city", city), ("area", area), ("default", defaults)];

    /// <summary>
    /// Changing and adding post to the same URL; only the "id" field that the longer
    /// RequestSetAddress puts in front tells them apart.
    /// </summary>
    private static void SendAddress((string, string)[] fields) =>
        ServerRequests.Post(RequestPaths.GetSetAddressUrl,
            Taking<ResponseEmpty>(static reply => Conclude(reply, UIEventUsage.ResponseSerAddress)), fields);

    /// <summary>
    /// For replies whose data doesn't matter: the success message goes out without a value, and a
    /// failure is told by ErrorOf, error first and then message.
    /// </summary>
    private static void Conclude(ResponseEmpty reply, UIEventUsage success)
    {
        if (reply.code == S_Success)
            Raise(success);
        else
            Tell(ErrorOf(reply));
    }

    /// <summary>
    /// For replies with data, which the success message carries. A success whose data is null
    /// neither raises nor tells anything, so a waiting page hears nothing.
    /// </summary>
    private static void Conclude<T>(Reply<T> reply, UIEventUsage success)
    {
        if (reply.code != S_Success)
            Tell(reply.message);
        else if (reply.data is { } data)
            Raise(success, data);
    }

    private static void ConfirmPrize(ResponseModelOfPrizeSetResponse reply, UIEventUsage success)
    {
        // Another code ends here without a message or a word to the player.
        if (reply.code != S_Success)
            return;
        // The length pattern fails on null data, null tips and empty tips alike, and each of these
        // leads to the standard text.
        Tell(reply.data is { tips.Length: > 0 } prize ? prize.tips : "@SetMyPrizesConfirmed");
        Raise(success);
    }

    /// <summary>
    /// The request goes out only when the player confirms; the id is kept by the closure until then
    /// and turned into the string that RequestCancelWithdraw expects.
    /// </summary>
    private static void AskToCancel(int id) =>
        UIPageHelpUtility.PushSpecialPromptPage_SureButton(true, "@WinPopTips", "@AreYouSure", "@confirm", "@cancel",
            () => RequestCancelWithdraw($"{id}"), null, true);

    /// <summary>Shares the link that carries the player's invite code.</summary>
    public static void ShareInvitation() => ShareInvitation(isGetReward: true);

    /// <summary>The same where sharing may not be rewarded.</summary>
    public static void ShareInvitation(bool isGetReward) =>
        APPFunctionJumpManager.S_Instance.ShareText(Say("@shareText") + Invitation.Link, isGetReward, ShareType.CommonShare);
}
