/*
 * Keeps the latest replies of the account service in static state for the whole app. A save method
 * stores its reply first and then raises the matching message, so a listener that reads the
 * property finds the new value. News of a level, lucky time or dividend goes to the home page's
 * popup queue instead, and prizes are merely stored. The record lists are filled page by page
 * through Append, while the other lists are replaced. The PayPal account is held in several places
 * that are updated separately, and the remaining methods check input or read the stored state.
 */
using System.Text.RegularExpressions;

namespace Qel.Brenlo;

/// <summary>The last answers of the account service. Each one that is saved raises the message that pages wait for.</summary>
public static partial class AccountDataMgr
{
    private static readonly UIAutoPopupMarkInfor S_LevelUpWindow =
        new(NameDefine.UILevelUpPopupPageName, PathDefine.UILevelUpPopupPagePath, 0, 16, null);
    private static readonly UIAutoPopupMarkInfor S_LuckyWindow =
        new(NameDefine.UILuckyConfirmPageName, PathDefine.UILuckyConfirmPagePath, 0, 17, null);
    /// <summary>
    /// Opens the same page as the lucky window but with another mPageID. It has to stay below
    /// S_LuckyWindow, because static fields are initialised in the order they are written and the
    /// copy would otherwise be taken from an unset value.
    /// </summary>
    private static readonly UIAutoPopupMarkInfor S_DividendWindow = S_LuckyWindow with { mPageID = 1 };

    /// <summary>
    /// Runs after the field initialisers, when a member of this class is first used, so the type
    /// isn't registered before that.
    /// </summary>
    static AccountDataMgr() => PlayerEnd.Resets(typeof(AccountDataMgr));

    /// <summary>
    /// Has no setter: Append empties and refills this same list, so a page that holds on to it sees
    /// the new entries. The four record lists below work alike.
    /// </summary>
    public static List<RecordCoin> recordCoinsList { get; } = [];

    public static List<RecordCoin> recordDiamondsList { get; } = [];

    public static List<RecordCoin> recordTicketList { get; } = [];

    public static List<RecordCoin> recordMoneyList { get; } = [];

    public static List<RecordCoin> recordVouchersList { get; } = [];

    public static EmailInfo? emailInfo { get; private set; }

    public static List<FramesListInfo> framesListInfosList { get; private set; } = [];

    public static List<AddressInfo> addressInfoList { get; private set; } = [];

    public static List<WithdrawAccountModel> withdrawAccountModelsList { get; private set; } = [];

    public static AccountCenterResponseModel? accountCenterResponseModelInfo { get; private set; }

    public static List<UserLevelConfigModel> userLevelConfigList { get; private set; } = [];

    public static UserLevelModel? userLevelModelInfo { get; private set; }

    public static EmailStatus? emailStatus { get; private set; }

    /// <summary>The cash of the signed-in user; a log-out forgets it.</summary>
    public static WalletResponse? walletResponseInfo { get; set; }

    /// <summary>
    /// Starts as an empty object and not as null, so UpdatePayPalAccount can look into it before
    /// any offer has arrived.
    /// </summary>
    public static WithdrawListResponse withdrawListInfo { get; private set; } = new();

    public static LevelUpNoticeResponse? levelUpNoticeResponseInfo { get; private set; }

    public static List<MyPrizeResponse>? userMyPrizeResponse { get; private set; }

    public static DividendRecordModel? dividendRecordInfo { get; private set; }

    public static YesterdayDividendModel? myDividendInfo { get; private set; }

    /// <summary>The cell that is chosen among the frames.</summary>
    public static UIFrameItem? currentSelectFrame { get; set; }

    /// <summary>The frame that is chosen to buy or wear.</summary>
    public static int SelectFamreItemId { get; set; }

    /// <summary>The withdrawal that waits for its video.</summary>
    public static int mCurrentWithdrawId { get; private set; }

    public static double mCurrentWithdrawNumber { get; private set; }

    public static bool mIsSelectMembershi { get; private set; }

    /// <summary>Seconds until the lucky time ends, below 0 after it; -1 while nothing is known.</summary>
    public static long mLuckyDownTimeSecond =>
        accountCenterResponseModelInfo is { } center ? center.luckyEndAt - DateTime_Ex.ToTimestamp_Second(DateTime_Ex.UtcNow) : -1;

    /// <summary>The app version that last asked for a rating.</summary>
    public static string mLastShowStarsRatingVersion =>
        PlayerPrefsManager.HasKey(PlayerPrefsKeyDefine.LastShowStarsRatingVersion)
            ? PlayerPrefsManager.GetString(PlayerPrefsKeyDefine.LastShowStarsRatingVersion, "")
            : "";

    /// <summary>
    /// The type isn't checked against the list. It travels as the third value of the message, which
    /// is the same message for the four kinds that use SaveRecords, so it is what tells them apart.
    /// </summary>
    public static void SaveRecordDiamondInfo(int pageIndex, ResponseModelOfRecordCoinResponseModel? reply, HttpErrorResponse? error,
        int type) =>
        SaveRecords(recordDiamondsList, pageIndex, reply, error, type);

    public static void SaveRecordCoinInfo(int pageIndex, ResponseModelOfRecordCoinResponseModel? reply, HttpErrorResponse? error,
        int type) =>
        SaveRecords(recordCoinsList, pageIndex, reply, error, type);

    public static void SaveRecordTicketInfo(int pageIndex, ResponseModelOfRecordCoinResponseModel? reply, HttpErrorResponse? error,
        int type) =>
        SaveRecords(recordTicketList, pageIndex, reply, error, type);

    public static void SaveVonchersInfo(int pageIndex, ResponseModelOfRecordCoinResponseModel? reply, HttpErrorResponse? error, int type) =>
        SaveRecords(recordVouchersList, pageIndex, reply, error, type);

    /// <summary>The wallet page waits for this one, and takes the message by its two values.</summary>
    public static void SaveRecordMoneyInfo(int pageIndex, ResponseModelOfRecordCoinResponseModel? reply, HttpErrorResponse? error)
    {
        // Doesn't go through SaveRecords, since that sends three values and the listener here
        // takes two.
        Append(recordMoneyList, pageIndex, reply, error);
        EventTrigger.TriggerMessage((int)UIEventUsage.ResponseGetRecordCoin, reply, error);
    }

    public static void SaveEmailInfo(EmailInfo info)
    {
        emailInfo = info;
        Raise(UIEventUsage.ResponseSetEmail, info);
    }

    public static void SaveBindEmailInfo(EmailStatus status)
    {
        emailStatus = status;
        Raise(UIEventUsage.ResponseBindEmail, status);
    }

    public static void SaveFramesInfo(List<FramesListInfo> frames)
    {
        // Empties the old list for anyone still holding it. The new list must be a different
        // object, or it would be emptied too.
        framesListInfosList.Clear();
        framesListInfosList = frames;
        Raise(UIEventUsage.ResponseGetFrames, frames);
    }

    public static void SaveAddress(List<AddressInfo> addresses)
    {
        addressInfoList = addresses;
        Raise(UIEventUsage.ResponseGetAddress, addresses);
    }

    /// <summary>At least one account is bound.</summary>
    public static void SavaWithdrawAccount(List<WithdrawAccountModel> accounts)
    {
        withdrawAccountModelsList = accounts;
        // The first account counts as the PayPal account. An empty list would throw here, after
        // the list was stored and before the message was raised.
        UpdateCenterPaypal(accounts[0].account);
        Raise(UIEventUsage.ResponseBindPalPay, accounts);
    }

    public static void SavaNewWithdrawAccount(WithdrawListResponse offer)
    {
        withdrawListInfo = offer;
        Raise(UIEventUsage.ResponseGetWithdraw, offer);
    }

    public static void SaveUserCenter(AccountCenterResponseModel center)
    {
        accountCenterResponseModelInfo = center;
        // Profile, coins and money are passed on before the message goes out, so a page that
        // redraws on it finds the user's data in step with the centre.
        OauthDataMgr.UpdateProfile(center);
        OauthDataMgr.UpdateCoinAmount(center.coin, false, true);
        OauthDataMgr.UpdateMoneyAmount(center.money);
        Raise(UIEventUsage.ResponseGetUserCenter, center);
    }

    public static void SaveLevelList(List<UserLevelConfigModel> levels)
    {
        // Sorts the list passed in, in place: levels 3, 1, 2 become 1, 2, 3.
        levels.Sort(static (one, other) => one.level.CompareTo(other.level));
        userLevelConfigList = levels;
        Raise(UIEventUsage.ResponseLevelConfig, levels);
    }

    public static void SaveMyLevel(UserLevelModel level)
    {
        userLevelModelInfo = level;
        Raise(UIEventUsage.ResponseMyLevel, level);
    }

    public static void SaveMyWallet(WalletResponse wallet)
    {
        walletResponseInfo = wallet;
        Raise(UIEventUsage.ResponseMyWallet, wallet);
    }

    /// <summary>
    /// Null is accepted, and IsCompletedPrizeOrder then answers false.
    /// </summary>
    public static void SaveMyPrize(List<MyPrizeResponse>? prizes) => userMyPrizeResponse = prizes;

    /// <summary>The home page shows the news when its turn has come.</summary>
    public static void SaveLevelUpNotice(LevelUpNoticeResponse news)
    {
        levelUpNoticeResponseInfo = news;
        // Zero means no news. The two checks are independent, so level 3 with luckyManEndAt 0
        // queues one window, and both values set queue two.
        if (news.level != 0)
            UIHomeAutoPopupManager.RecordPoppage(S_LevelUpWindow);
        if (news.luckyManEndAt != 0)
            UIHomeAutoPopupManager.RecordPoppage(S_LuckyWindow);
        // It comes at each showing of the home page, where windows may have waited since the player left it.
        UIHomeAutoPopupManager.TryCheckAutoPopup();
    }

    public static void SaveYesterdayADDividend(DividendRecordModel news)
    {
        dividendRecordInfo = news;
        // An amount of 0 queues nothing. Unlike in SaveLevelUpNotice, no call to TryCheckAutoPopup
        // follows.
        if (news.amount > 0)
            UIHomeAutoPopupManager.RecordPoppage(S_DividendWindow);
    }

    public static void SaveMyDividend(YesterdayDividendModel dividend)
    {
        myDividendInfo = dividend;
        Raise(UIEventUsage.ResponseGetDividend, dividend);
    }

    /// <summary>Keeps a withdrawal until its video has been watched.</summary>
    public static void SetWithdrawInfo(int id, double number, bool isSelectMembershi)
    {
        // The three values belong together and are overwritten by the next call, so one withdrawal
        // can wait at a time.
        mCurrentWithdrawId = id;
        mCurrentWithdrawNumber = number;
        mIsSelectMembershi = isSelectMembershi;
    }

    public static void UpdateCenterPaypal(string? paypal)
    {
        // The centre and the signed-in user hold separate copies. Either may be missing and is
        // then skipped; a null paypal clears both.
        if (accountCenterResponseModelInfo is { } center)
            center.paypal = paypal;
        if (OauthDataMgr.UserOauthInfor is { } user)
            user.paypalAccount = paypal;
    }

    public static void UpdatePayPalAccount(string? paypal)
    {
        // Changes the copy inside the withdrawal offer, which UpdateCenterPaypal leaves alone.
        if (withdrawListInfo.withdrawAccount is { } account)
            account.account = paypal;
    }

    /// <summary>
    /// Judges by the stored end alone and doesn't ask the clock: an end that has passed still gives
    /// TempLucky, while mLuckyDownTimeSecond is then below 0.
    /// </summary>
    public static LuckyType CheckIsLucky() => accountCenterResponseModelInfo?.luckyEndAt switch
    {
        null or 0 => LuckyType.NoLucky,
        EndTime.Never => LuckyType.PermanentLucky,
        _ => LuckyType.TempLucky,
    };

    public static bool CheckInputEmail(string? text) => !string.IsNullOrEmpty(text) && _regexEmail().IsMatch(text);

    /// <summary>6 to 30 letters and digits, with at least one of each.</summary>
    public static bool CheckInputPassword(string? text) => !string.IsNullOrEmpty(text) && _regexPassword().IsMatch(text);

    /// <summary>The form in which a password leaves the device.</summary>
    public static string PasswordDigest(string password) =>
        MD5Helper.GetStingMD5(password + ApplicationManager.AppDynamicConfigure.PasswordSalt);

    public static bool IsCompletedPrizeOrder() =>
        userMyPrizeResponse?.Exists(static prize => prize.status == PrizeStatus.Delivered) == true;

    [GeneratedRegex(@"\w+([-+.']\w+)*@\w+([-.]\w+)*\.\w+([-.]\w+)*")]
    private static partial Regex _regexEmail();

    /// <summary>
    /// The two lookaheads refuse text of digits only or letters only: "abc123" passes, "123456" and
    /// "abcdef" fail, and "abc12" is too short. The closing \z also refuses a trailing line break,
    /// which $ would let through.
    /// </summary>
    [GeneratedRegex(@"^(?![0-9]+$)(?![a-zA-Z]+$)[0-9A-Za-z]{6,30}\z")]
    private static partial Regex _regexPassword();

    /// <summary>
    /// The message is raised after a failure too, so a waiting page hears of it.
    /// </summary>
    private static void SaveRecords(List<RecordCoin> records, int pageIndex, ResponseModelOfRecordCoinResponseModel? reply,
        HttpErrorResponse? error, int type)
    {
        Append(records, pageIndex, reply, error);
        EventTrigger.TriggerMessage((int)UIEventUsage.ResponseGetRecordCoin, reply, error, type);
    }

    private static void Append(List<RecordCoin> records, int pageIndex, ResponseModelOfRecordCoinResponseModel? reply,
        HttpErrorResponse? error)
    {
        // Page 0 starts the list anew, even when its request failed, which leaves the list empty.
        // A failed later page keeps what was loaded before.
        if (pageIndex == 0)
            records.Clear();
        if (reply is not null && error is null)
            records.AddRange(reply.data);
    }

    /// <summary>
    /// For messages with a single value; those of the record lists carry two or three and are sent
    /// directly.
    /// </summary>
    private static void Raise<T>(UIEventUsage message, T value) => EventTrigger.TriggerMessage((int)message, value);
}
