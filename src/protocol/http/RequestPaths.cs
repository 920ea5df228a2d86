/*
 * Lists the endpoints of the HTTP API as static entries, read one by one through a property or
 * together through All. Each initializer calls a helper named after a server, which goes through
 * Add to create the entry and append it to S_All; the chained Get, Post, OrderByGet and
 * OrderByPost calls then record method, reply type and field names on that same entry.
 * Initializers run in textual order, so the order of the properties is the order of All. Orders is
 * gathered from S_All on its first read and then kept, so a request added to an entry later would
 * not show up in it.
 */
namespace Qel.Protocol.Http;

/// <summary>
/// Every path of the HTTP API: its server, its methods with the reply of each, and the fields that the app sends beside
/// its defaults. A blank or an odd case in a path is how it is.
/// </summary>
public static class RequestPaths
{
    /// <summary>
    /// Has to stay above the properties: static initializers run from top to bottom, and with this
    /// one further down Add would meet null and the whole type would fail to initialize. All hands
    /// out this same list under a read-only type, not a copy.
    /// </summary>
    private static readonly List<RequestPath> S_All = [];

    /// <summary>
    /// The first initializer to call Add, so this entry is All[0], and the one entry with the
    /// Configuration role. Get is called without field names, which leaves Fields empty and records
    /// a single GET request.
    /// </summary>
    public static RequestPath ServerAddressConfigureUrl { get; } = Configuration("/Config").Get<ResponseModelOfConfigHosts>();
    public static RequestPath SetLanguageUrl { get; } = Trading("/Account/Language").Post<ResponseEmpty>("lang");
    /// <summary>
    /// RequestPath splits the string at blanks, so Fields becomes page, limit, type in that order.
    /// A comma would end up inside a name, and nothing checks the names, so they must be spelled
    /// exactly as they are sent.
    /// </summary>
    public static RequestPath GetRecordUrl { get; } =
        Trading("/Account/Record").Get<ResponseModelOfRecordCoinResponseModel>("page limit type");
    public static RequestPath SetEmailUrl { get; } = Trading("/Account/Email").Post<ResponseModelOfSetEamilResponseModel>("email");
    /// <summary>
    /// Takes its place in All, but with a null Role and no requests. IsOrder therefore answers
    /// false for whatever method is asked, and Orders gets no row from it.
    /// </summary>
    public static RequestPath VerifyEmailUrl { get; } = Unused("/Email/Verify");
    /// <summary>
    /// A GET that is still an order: OrderByGet sets the flag, so the request carries its number in
    /// the field "order" besides isNew. That extra field is not part of the string here, and the
    /// HTTP method alone does not tell an order from a plain read.
    /// </summary>
    public static RequestPath CheckEmailUrl { get; } =
        Trading("/Account/Email/Check").OrderByGet<ResponseModelOfCheckEmailResponseModel>("isNew");
    public static RequestPath GetFramesUrl { get; } = Trading("/Account/Avatar/Frames").Get<ResponseModelOfGetFramesResponseModel>();
    public static RequestPath SetFramesUrl { get; } =
        Trading("/Account/Avatar/Frame").Post<ResponseModelOfSetFramesResponseModel>("itemId");
    /// <summary>
    /// One entry with two requests of different kinds. IsOrder(HttpMethod.Post) is true and
    /// IsOrder(HttpMethod.Get) is false, so the question has to be asked with the method, and
    /// Orders holds one row for this path, with Post.
    /// </summary>
    public static RequestPath GetSetAddressUrl { get; } =
        Trading("/Account/Address")
            .OrderByPost<ResponseEmpty>("id name mobile country city area default")
            .Get<ResponseModelOfAddressResponseModel>();
    /// <summary>
    /// Two requests again, neither an order. The POST sends id and is answered by ResponseEmpty,
    /// the GET sends no field and has an envelope with data of its own, so the path alone is not
    /// enough to pick the type to read a reply into.
    /// </summary>
    public static RequestPath GetSetDefaultAddressUrl { get; } =
        Trading("/Account/Address/Default").Post<ResponseEmpty>("id").Get<ResponseModelOfDefaultAddressResponseModel>();
    public static RequestPath DeleteAddressUrl { get; } = Trading("/Account/Address/Del").Post<ResponseEmpty>("id");
    public static RequestPath SetUserAvatarUrl { get; } = Trading("/Account/Avatar").Post<ResponseModelOfSetAvatarResponseModel>();
    /// <summary>
    /// Has the same path text as SetWithdrawAccountUrl, but is a separate entry that knows only the
    /// GET. A search of All by path that stops at the first hit ends here and misses the POST.
    /// </summary>
    public static RequestPath GetWithdrawAccountUrl { get; } =
        Trading("/Account/Withdraw/Account").Get<ResponseModelOfGetWithdrawResponseModel>();
    /// <summary>
    /// The second entry for this path, holding the POST that is an order. Entries do not share
    /// their requests: GetWithdrawAccountUrl.IsOrder(HttpMethod.Post) is false, while the same
    /// question here gives true.
    /// </summary>
    public static RequestPath SetWithdrawAccountUrl { get; } =
        Trading("/Account/Withdraw/Account").OrderByPost<ResponseModelOfBindPaypalResponse>("account type");
    public static RequestPath GetNewWithdrawAccountUrl { get; } =
        Trading("/Account/NewWithdraw/Account").Get<ResponseModelOfWithdrawListResponse>();
    /// <summary>
    /// This path is also the beginning of others, such as /Account/Withdraw/Request. Matching has
    /// to compare whole paths, since a test for the beginning would mistake the POST to
    /// /Account/Withdraw/WithdrawProgress for this order.
    /// </summary>
    public static RequestPath WithdrawUrl { get; } =
        Trading("/Account/Withdraw").OrderByPost<ResponseModelOfWithdrawResponseModel>("accountId amount isVipDay");
    public static RequestPath CancelWithdrawUrl { get; } =
        Trading("/Account/CancelWithdraw").OrderByPost<ResponseModelOfAccountMemberInfo>("id");
    public static RequestPath WithdrawRequestUrl { get; } =
        Trading("/Account/Withdraw/Request").Get<ResponseModelOfIEnumerableOfWithdrawModel>("page limit");
    /// <summary>
    /// A POST without being an order: Post leaves isOrder at its default of false, so no number is
    /// sent along and Orders does not list it.
    /// </summary>
    public static RequestPath WithdrawProgressUrl { get; } =
        Trading("/Account/Withdraw/WithdrawProgress").Post<ResponseModelOfWProgressResponse>("id");
    public static RequestPath GetUserCenterUrl { get; } = Trading("/Account/UserCenter").Get<ResponseModelOfAccountCenterResponseModel>();
    public static RequestPath GetMyLevelUrl { get; } = Trading("/Account/Level").Get<ResponseModelOfUserLevelModel>();
    public static RequestPath GetMyWalletUrl { get; } = Trading("/Account/MyWallet").Get<ResponseModelOfWalletResponse>();
    public static RequestPath GetYesterdayADDividend { get; } =
        Trading("/Account/YesterdayDividendNotice").Get<ResponseModelOfDividendRecordModel>();
    public static RequestPath GetMyDividend { get; } = Trading("/Account/YesterdayDividend").Get<ResponseModelOfYesterdayDividendModel>();
    public static RequestPath GetDeviceOauthUrl { get; } = Trading("/Account/DeviceOauth").Get<ResponseModelOfDeviceOauthModel>();
    public static RequestPath GetResendDeviceAuthUrl { get; } =
        Trading("/Oauth/ResendDeviceAuth").Get<ResponseModelOfOauthDeviceResponseModel>("account");
    public static RequestPath AccountBindMobileUrl { get; } = Trading("/Account/Mobile").Post<ResponseEmpty>("mobile code");
    public static RequestPath GetAccountPrizesUrl { get; } =
        Trading("/Account/Prizes").Get<ResponseModelOfListOfMyPrizeResponse>("limit page");
    public static RequestPath SetAccountPrizesUrl { get; } =
        Trading("/Account/Prize/Set").OrderByPost<ResponseModelOfPrizeSetResponse>("id addressId account");
    public static RequestPath SendEmailUrl { get; } =
        Trading("/Account/SendEmail").Post<ResponseModelOfOauthSendCodeResponse>("email type");
    public static RequestPath CheckCodeUrl { get; } = Trading("/Account/CheckCode").Post<ResponseEmpty>("email code");
    public static RequestPath FindPwdUrl { get; } = Trading("/Account/FindPwd").Post<ResponseEmpty>("account pwd code");
    /// <summary>
    /// An order although its reply type is ResponseEmpty. The flag comes from the builder method
    /// that is called and from nothing else, so neither the reply type nor the field names can be
    /// used to work it out.
    /// </summary>
    public static RequestPath SetUserNameUrl { get; } = Trading("/Account/Username").OrderByPost<ResponseEmpty>("name");
    public static RequestPath ConfirmPrizeUrl { get; } =
        Trading("/Account/Prize/Confirm").OrderByPost<ResponseModelOfPrizeSetResponse>("id account");
    public static RequestPath WithdrawVoucherDetailUrl { get; } =
        Trading("/Account/Withdraw/Voucher/Detail").Get<ResponseModelOfWithdrawVoucherDetailResponse>("id");
    public static RequestPath WithdrawVoucherUrl { get; } =
        Trading("/Account/Withdraw/Voucher").OrderByPost<ResponseModelOfWithdrawVoucherResponse>("amount ratio");
    public static RequestPath GetAccountDeleteUrl { get; } = Trading("/Account/Delete").Post<ResponseEmpty>();
    public static RequestPath GetInvite_MyInvitedUrl { get; } =
        Trading("/Invite/MyInvited").Get<ResponseModelOfMyInviteResponse>("page limit");
    public static RequestPath GetInviteUrl { get; } = Trading("/Invite").Get<ResponseModelOfInviteResponseModel>("page limit");
    public static RequestPath GetInviteTipsUrl { get; } = Trading("/Invite/NewTips").Get<ResponseModelOfInviteTipResponse>();
    public static RequestPath SetInvitedUrl { get; } =
        Trading("/Invite/Invited").OrderByPost<ResponseModelOfSerInvitedResponseModel>("invitedCode");
    public static RequestPath GetInviteProcessUrl { get; } =
        Trading("/Invite/InviteMission").Get<ResponseModelOfListOfInviteMissionResponse>("invitedUid");
    public static RequestPath GetInviteRulesUrl { get; } = Trading("/Invite/Rules").Get<ResponseModelOfInviteRulesModel>();
    public static RequestPath GetTokenUrl { get; } = Trading("/Oauth/Token").Get<ResponseModelOfOauthResponseModel>();
    /// <summary>
    /// Splits into twelve names on a single request. The table does not record which of them are
    /// required or which belong together, so that knowledge has to come from the code that fills
    /// them in.
    /// </summary>
    public static RequestPath LoginOauthUrl { get; } =
        Trading("/Oauth").Post<ResponseModelOfOauthResponseModel>(
            "userType account accessKey isBind deviceAuth password code isRegister guest guestUid tokenType token");
    public static RequestPath SendLoginCodeUrl { get; } =
        Trading("/Oauth/Send").Get<ResponseModelOfOauthSendResponseModel>("userType account captcha captchaToken isBind");
    public static RequestPath LogoutOauthUrl { get; } = Trading("/Oauth/Logout").Get<ResponseEmpty>("tokenType token");
    public static RequestPath GetCaptchaUrl { get; } = Trading("/Oauth/Captcha").Get<ResponseModelOfCaptchaResponseModel>("width height");
    /// <summary>
    /// Shares its reply type with SendEmailUrl, which is a POST with other fields. A change to that
    /// envelope reaches both requests.
    /// </summary>
    public static RequestPath GetCodeUrl { get; } =
        Trading("/Oauth/GetCode").Get<ResponseModelOfOauthSendCodeResponse>("phone captcha captchaToken");
    public static RequestPath GetCheckPhoneCodeUrl { get; } =
        Trading("/Oauth/CheckPhoneCode").Post<ResponseModelOfCheckPhoneCodeResponseModel>("phone code");
    public static RequestPath UserSignUrl { get; } = Trading("/Mission/Sign").OrderByGet<ResponseModelOfSignResponseModel>("url combo day");
    public static RequestPath UserReSignUrl { get; } =
        Trading("/Mission/RepairSign").OrderByGet<ResponseModelOfSignResponseModel>("isWatch");
    /// <summary>
    /// The same envelope answers CancelWithdrawUrl, MissionReceive_DoubleUrl and
    /// MissionSignInReceiveDoubleUrl. A reply type can serve several entries, so it cannot be used
    /// as a key to find one.
    /// </summary>
    public static RequestPath UserTurnDrawUrl { get; } = Trading("/Mission/TurnDraw").OrderByGet<ResponseModelOfAccountMemberInfo>("type");
    public static RequestPath GetMissionUrl { get; } = Trading("/Mission/NewList").Get<ResponseModelOfNewMissionListResponse>();
    public static RequestPath UserSignTurnDrawUrl { get; } =
        Trading("/Mission/SignTurnDraw").OrderByGet<ResponseModelOfSignResponseModel>("url combo");
    public static RequestPath MissionReceiveUrl { get; } =
        Trading("/Mission/NewReceive").OrderByGet<ResponseModelOfNewMissionWithMemberResponse>("recordId isNew");
    public static RequestPath MissionReceive_DoubleUrl { get; } =
        Trading("/Mission/ReceiveDouble").OrderByGet<ResponseModelOfAccountMemberInfo>("recordId isNew");
    public static RequestPath MissionShareUrl { get; } = Trading("/Mission/Share").OrderByGet<ResponseModelOfShareResponse>();
    public static RequestPath MissionPraiseUrl { get; } = Trading("/Mission/Praise").Get<ResponseEmpty>();
    public static RequestPath MissionBeginnerGuide { get; } =
        Trading("/Mission/BeginnerGuide").OrderByGet<ResponseModelOfGuideResponseModel>();
    public static RequestPath MissionSignNotice { get; } = Trading("/Mission/SignNotice").Get<ResponseEmpty>("time");
    public static RequestPath MissionCancelSignNotice { get; } = Trading("/Mission/CancelSignNotice").Get<ResponseEmpty>();
    public static RequestPath MissionOnlineTimeReceive { get; } =
        Trading("/Mission/OnlineTimeReceive").OrderByGet<ResponseModelOfNewMissionWithMemberResponse>();
    public static RequestPath MissionTurnReceive { get; } =
        Trading("/Mission/TurnReceive").OrderByGet<ResponseModelOfNewMissionWithMemberResponse>("type");
    /// <summary>
    /// The property and the path are spelled differently. An entry stores only the path and not the
    /// name of its property, so renaming the property touches nothing that is sent, while changing
    /// the string does.
    /// </summary>
    public static RequestPath MissionShreeAdMoney { get; } = Trading("/Mission/ShareAddMoney").Get<ResponseModelOfShareAddResponse>();
    public static RequestPath MissionShareAddUrl { get; } = Trading("/Mission/ShareAdd").Get<ResponseEmpty>();
    /// <summary>
    /// Close to MissionReceive_DoubleUrl in name and equal in reply type, but with another path and
    /// without the field isNew. The two cannot stand in for each other.
    /// </summary>
    public static RequestPath MissionSignInReceiveDoubleUrl { get; } =
        Trading("/Mission/SignReceiveDouble").OrderByGet<ResponseModelOfAccountMemberInfo>("recordId");
    /// <summary>
    /// Its envelope is a Reply&lt;string&gt;, so data is read as plain text and not as a record.
    /// </summary>
    public static RequestPath MissIonUnlockUrl { get; } =
        Trading("/Mission/Unlock").OrderByGet<ResponseModelOfString>("missionId timeType");
    public static RequestPath MissionNotifyToSignUrl { get; } = Unused("/MissionNotify/ToSign");
    /// <summary>
    /// Paths under /Advert are divided between servers: this one and the two Track paths belong to
    /// Information, Draw and Receive to Trading. The server has to be read from Role and cannot be
    /// derived from the beginning of a path.
    /// </summary>
    public static RequestPath GetAdvertUrl { get; } = Information("/Advert").Get<ResponseModelOfListOfAdvertResponseModel>("location");
    public static RequestPath TrackAdvertUrl { get; } = Information("/Advert/Track").Post<ResponseEmpty>("info");
    public static RequestPath GetAdvertDrawUrl { get; } = Trading("/Advert/Draw").Get<ResponseModelOfAdvertDrawResponse>("location");
    public static RequestPath GetAdvertReceiveUrl { get; } =
        Trading("/Advert/Receive").OrderByPost<ResponseModelOfAdvertReceiveResponse>("recordId");
    public static RequestPath TrackAdvertNewUrl { get; } = Information("/Advert/TrackNew").Post<ResponseEmpty>("list");
    public static RequestPath GetCommonIndexUrl { get; } = Trading("/Common/Index").Get<ResponseModelOfCommonIndexModel>("iap forUnity");
    public static RequestPath GetLoginTipsUrl { get; } = Trading("/Common/LoginTips").Get<ResponseModelOfLoginTipsResponse>();
    public static RequestPath GetCommonTimeUrl { get; } = Information("/Common/Time").Get<ResponseModelOfCommonTime>();
    public static RequestPath PostCommonAccessLogUrl { get; } = Information("/Common/AccessLog").Post<ResponseEmpty>("time");
    public static RequestPath GetCommonVersionUrl { get; } =
        Information("/Common/Version").Get<ResponseModelOfCommonVersionInfo>("packetVersion packetMd5");
    public static RequestPath GetCommonCountryCodeUrl { get; } =
        Information("/Common/Country/Codes").Get<ResponseModelOfListOfCountryCodeModelcs>();
    public static RequestPath ReportTokenUrl { get; } = Information("/Common/ReportToken").Get<ResponseEmpty>("token tokenType");
    /// <summary>
    /// Only reads the lock. GetGameUnLockUrl also uses GET and sends the same gameId, but is an
    /// order, so the two differ by path and flag and not by method or field.
    /// </summary>
    public static RequestPath GetGameLockInfoUrl { get; } =
        Trading("/Common/GameLockInfo").Get<ResponseModelOfGameLockInfoResponse>("gameId");
    public static RequestPath GetGameUnLockUrl { get; } =
        Trading("/Common/GameUnlock").OrderByGet<ResponseModelOfGameUnlockResponse>("gameId");
    public static RequestPath GetShareQRCodeUrl { get; } =
        Information("/Common/ShareQRCode").Get<ResponseModelOfListOfShareQRCodeResponse>("forUnity");
    public static RequestPath GetNoticeBadgeUrl { get; } = Information("/Notice/Badge").Get<ResponseModelOfBadgeModel>();
    public static RequestPath GetNoticeListUrl { get; } = Information("/Notice").Get<ResponseModelOfListOfNoticeInfoModel>("limit page");
    public static RequestPath GetNoticeDetailUrl { get; } = Information("/Notice/Detail").Get<ResponseModelOfNoticeInfoModel>("id");
    /// <summary>
    /// Has the same reply type as GetBall5AwardUrl, so one reader serves both paths.
    /// </summary>
    public static RequestPath GetNoticeAwardUrl { get; } = Information("/Notice/Award").Get<ResponseModelOfBall5AwardResponse>();
    public static RequestPath GetBall5AwardUrl { get; } = Information("/Notice/Ball5Award").Get<ResponseModelOfBall5AwardResponse>();
    public static RequestPath GetMessageListUrl { get; } =
        Information("/Message").Get<ResponseModelOfListOfMessageDetailModel>("limit page");
    public static RequestPath GetMessageDeailUrl { get; } = Information("/Message/Detail").Get<ResponseModelOfMessageDetailModel>("id");
    /// <summary>
    /// An order on the Information server. The flag and the role are independent of each other, so
    /// code that handles orders cannot limit itself to Trading.
    /// </summary>
    public static RequestPath GetMessageReceiveAwardUrl { get; } =
        Information("/Message/Receive").OrderByGet<ResponseModelOfExtraMemberInfo>("id");
    public static RequestPath GetMessageReadAllUrl { get; } = Information("/Message/ReadAll").Get<ResponseEmpty>();
    /// <summary>
    /// The two fields are sent with a GET that is an order, unlike GetMessageReadAllUrl, which is a
    /// plain GET without fields.
    /// </summary>
    public static RequestPath GetMessageDeleteAllUrl { get; } =
        Information("/Message/DelAll").OrderByGet<ResponseEmpty>("prizesFrom prizesTo");
    /// <summary>
    /// Role is null here and in the next entry. Code that walks All and turns a role into a host
    /// has to deal with null before it does so.
    /// </summary>
    public static RequestPath GetDrawConfigureUrl { get; } = Unused("/Draw");
    public static RequestPath GetDrawAwardAllUrl { get; } = Unused("/Draw/Go");
    public static RequestPath GetSlotMachineConfigureUrl { get; } = Trading("/Slots").Get<ResponseModelOfSlotsResponse>();
    /// <summary>
    /// The POST that spends goes to its own path and carries coin, while GetSlotMachineConfigureUrl
    /// is a plain GET on /Slots. Orders lists this entry only.
    /// </summary>
    public static RequestPath GetSlotMachineAwardUrl { get; } =
        Trading("/Slots/Go").OrderByPost<ResponseModelOfSlotsRequestResponse>("coin");
    public static RequestPath GetRecommendUrl { get; } = Information("/Recommend").Get<ResponseModelOfListOfRecommendInfoModel>();
    public static RequestPath SendFeedbackUrl { get; } = Information("/Feedback").Post<ResponseEmpty>("email content");
    public static RequestPath GetMatchInfoListUrl { get; } = Trading("/MatchInfo/BetList").Get<ResponseModelOfMyTradeMatch>();
    public static RequestPath GetMatchJackpotInforUrl { get; } = Trading("/MatchInfo/Jackpot").Get<ResponseModelOfJackpotResponse>("id");
    /// <summary>
    /// Paths under /Match/ belong to Information, while /MatchInfo and /MatchTrade belong to
    /// Trading, so a test for "/Match" alone would mix two servers. The last field is pager, not
    /// page as in other lists, and a helper that always fills in page would miss it.
    /// </summary>
    public static RequestPath GetMatchRankListUrl { get; } =
        Information("/Match/Rank/Bet").Get<ResponseModelOfMatchRankInfoList>("matchId type limit pager");
    public static RequestPath GetMatchLineUpUrl { get; } = Information("/Match/Lineup").Get<ResponseModelOfMatchLineupInfo>("matchId");
    public static RequestPath GetMatchCasePrimaryUrl { get; } =
        Information("/Match/Case/Primary").Get<ResponseModelOfMatchPrimaryCaseInfo>("matchId");
    public static RequestPath GetMatchStatPrimaryUrl { get; } =
        Information("/Match/Stat/Primary").Get<ResponseModelOfMatchPrimaryStatInfo>("matchId");
    /// <summary>
    /// The lower case belongs to the path, although the entries below write /MatchTrade. A
    /// case-sensitive comparison with "/MatchTrade/Bet" does not find this entry.
    /// </summary>
    public static RequestPath GetMatchBettingUrl { get; } =
        Trading("/matchtrade/bet").OrderByPost<ResponseModelOfMatchBetResponse>("amount matchId content");
    /// <summary>
    /// Answered by the same envelope as GetMatchBettingUrl, but with six fields of its own. Both
    /// are orders by POST, so the path is what tells them apart.
    /// </summary>
    public static RequestPath MatchTradeCashOutUrl { get; } =
        Trading("/MatchTrade/CashOut/Order").OrderByPost<ResponseModelOfMatchBetResponse>("orderId v1 v2 v3 placedResult requestPrice");
    public static RequestPath GetMatchTradOrderCountUrl { get; } =
        Trading("/MatchTrade/MatchBetNum").Get<ResponseModelOfMatchAllOrderNumResponse>("matchId");
    public static RequestPath GetMatchTradOrderRecordUrl { get; } =
        Trading("/MatchTrade/MatchBetRecord").Get<ResponseModelOfMatchAllOrderListResponse>("matchId page limit");
    /// <summary>
    /// The field is "Id" with a capital, whereas GetMatchJackpotInforUrl sends "id". Fields keeps
    /// the case as written, so a case-sensitive search for "id" comes back empty here.
    /// </summary>
    public static RequestPath GetMatchJackpotRewardUrl { get; } =
        Trading("/MatchTrade/Jackpot/Get").OrderByGet<ResponseModelOfJackpotGetResponse>("Id");
    public static RequestPath GetMatchTradeBetRecord { get; } =
        Trading("/MatchTrade/BetRecord").Get<ResponseModelOfListOfMatchProjectListResponse>("type page limit");
    /// <summary>
    /// ResponseModelOfObject has a code and a message but no data, and it does not implement
    /// ICodedReply. Code that reads the result through that interface needs a separate case for
    /// this request and for GetBallAdvertUrl, GetLottoAdvertUrl and GetPickAdvertUrl.
    /// </summary>
    public static RequestPath GetMatchTradeAdvertUrl { get; } =
        Trading("/MatchTrade/Advert").OrderByPost<ResponseModelOfObject>("projectId");
    /// <summary>
    /// This and GetPartyByTypeUrl are the two entries of the Payment server. Both are plain GETs
    /// with the same reply type, so Orders has no row with that role.
    /// </summary>
    public static RequestPath GetPartyUrl { get; } = Payment("/Party").Get<ResponseModelOfPartyResponseModel>("limit page");
    public static RequestPath GetPartyByTypeUrl { get; } = Payment("/Party/GetPartyByType").Get<ResponseModelOfPartyResponseModel>("type");
    public static RequestPath GetRankUrl { get; } = Information("/Rank").Get<ResponseModelOfRankResponseModel>("type prev");
    public static RequestPath GetRankRuleUrl { get; } = Information("/Rank/Rule").Get<ResponseModelOfRuleDescription>();
    public static RequestPath GetExchangeUrl { get; } = Trading("/Exchange/Prop").Get<ResponseModelOfExchangePropResponseModel>();
    public static RequestPath GetExchangeRecordUrl { get; } =
        Trading("/Exchange/Record").Get<ResponseModelOfExchangeRecordResponseModel>("page limit");
    public static RequestPath GetMaterialUrl { get; } = Trading("/Exchange/Material").Get<ResponseModelOfMaterialResponseModel>();
    public static RequestPath ExchangeUrl { get; } = Trading("/Exchange").OrderByPost<ResponseModelOfExchangeResponseModel>("id");
    public static RequestPath ExchangeCashUrl { get; } =
        Trading("/Exchange/Cash").OrderByPost<ResponseModelOfExchangeCashResponseModel>("amount ratio");
    /// <summary>
    /// Takes the same fields as ExchangeCashUrl and has the same reply type. Nothing but the path
    /// says which exchange is meant, so mixing up the two properties would compile and go unnoticed
    /// here.
    /// </summary>
    public static RequestPath ExchangeCashToCoinUrl { get; } =
        Trading("/Exchange/CashToCoin").OrderByPost<ResponseModelOfExchangeCashResponseModel>("amount ratio");
    public static RequestPath ExchangeCashToCoinRatioUrl { get; } =
        Trading("/Exchange/CashToCoin/Ratio").Get<ResponseModelOfCashRatiolResponseModel>();
    public static RequestPath ExchangeCashRatioUrl { get; } = Trading("/Exchange/Cash/Ratio").Get<ResponseModelOfCashRatiolResponseModel>();
    public static RequestPath ExchangeNewPropUrl { get; } = Trading("/Exchange/NewProp").Get<ResponseModelOfListOfExchangeListResponse>();
    public static RequestPath ExchangeBankruptcyUrl { get; } =
        Trading("/Exchange/Cash/Bankruptcy").OrderByPost<ResponseModelOfExchangeOrderResponse>("amount coin");
    public static RequestPath GetExchangeCodeUrl { get; } =
        Trading("/ExchangeCode/Exchange").OrderByPost<ResponseModelOfExchangeCodeResponseModel>("code");
    /// <summary>
    /// Sends number as an ordinary field and is no order itself, so asking for an outcome does not
    /// need a number in the field "order".
    /// </summary>
    public static RequestPath GetOrderOutcomeUrl { get; } = Trading("/Order/Outcome").Post<ResponseModelOfOrderOutcome>("number");
    public static RequestPath GetRechargeUrl { get; } = Trading("/Recharge").Get<ResponseModelOfRechargeResponseModel>("iap");
    public static RequestPath GetGoRechargeUrl { get; } =
        Trading("/Recharge/Go").Post<ResponseModelOfRechargeGoResponseModel>("id payType");
    /// <summary>
    /// Five fields on a plain POST. The names orderStatus and orderData are ordinary fields and not
    /// the number that flagged requests carry in "order".
    /// </summary>
    public static RequestPath GetGoRechargeCallbackUrl { get; } =
        Trading("/Recharge/Callback")
            .Post<ResponseModelOfRechargeCallbackResponse>("payType payment rechargeNo orderStatus orderData");
    public static RequestPath GetDiscountListUrl { get; } =
        Trading("/Recharge/DiscountList").Get<ResponseModelOfListOfRechargeConfigInfoModel>("iap");
    /// <summary>
    /// Sends start by POST, while GetIssueListUrl sends the same field by GET and gets the same
    /// reply type. The method has to be taken from the entry, since a similar purpose does not mean
    /// the same method.
    /// </summary>
    public static RequestPath GetDayLastIssueUrl { get; } =
        Trading("/Ball5Issue/DayLastIssue").Post<ResponseModelOfListOfLotySimpleIssueModel>("start");
    public static RequestPath GetTipsUrl { get; } = Trading("/Ball5Issue/Tips").Get<ResponseModelOfBall5TipsResponse>();
    public static RequestPath GetIssueUrl { get; } = Trading("/Ball5Issue/Issue").Get<ResponseModelOfLotyIssueResponse>("issue");
    public static RequestPath GetBallHistoryUrl { get; } =
        Trading("/Ball5Issue/History").Get<ResponseModelOfListOfLotySimpleIssueModel>("limit page");
    public static RequestPath GetCheckNumsUrl { get; } =
        Trading("/Ball5Issue/CheckNums").Post<ResponseModelOfLotyCheckResponse>("issue openCodes");
    public static RequestPath GetIssueListUrl { get; } =
        Trading("/Ball5Issue/IssueList").Get<ResponseModelOfListOfLotySimpleIssueModel>("start");
    /// <summary>
    /// Paging is done by POST here and in GetMultiDetailUrl and GetOrdersUrl, so limit and page are
    /// no sign of a GET.
    /// </summary>
    public static RequestPath GetMultiRecordUrl { get; } =
        Trading("/Ball5/MultiRecord").Post<ResponseModelOfListOfLotyMultiDrawResponse>("limit page");
    public static RequestPath GetMultiDetailUrl { get; } =
        Trading("/Ball5/MultiDetail").Post<ResponseModelOfListOfIssueOrderViewModel>("issueOrderId limit page");
    public static RequestPath GetBallRuleUrl { get; } = Trading("/Ball5/Rule").Get<ResponseModelOfListOfLotteryConfigModel>();
    /// <summary>
    /// Eight fields, the longest of the three PlaceOrder lists. Lotto has neither issueCount nor
    /// type, and Pick has freeLines in their place; the reply type is the same for all three, so
    /// reading the answer can be shared but filling in the fields cannot.
    /// </summary>
    public static RequestPath GetPlaceOrderUrl { get; } =
        Trading("/Ball5/PlaceOrder")
            .OrderByPost<ResponseModelOfLotyOrderResponse>("betCodes choiceForm issue issueCount lines multiple total type");
    public static RequestPath GetProjectsUrl { get; } =
        Trading("/Ball5/Projects").Get<ResponseModelOfListOfLotyProjectResponse>("limit page status");
    public static RequestPath GetOrdersUrl { get; } =
        Trading("/Ball5/Orders").Post<ResponseModelOfListOfLotyProOrderViewModel>("projectNo limit page");
    public static RequestPath GetBallAdvertUrl { get; } = Trading("/Ball5/Advert").OrderByPost<ResponseModelOfObject>("projectId");
    /// <summary>
    /// Has a reply type of its own, whereas GetBallRuleUrl and GetPickRuleUrl share another.
    /// Treating the three rule requests alike would read this reply into the wrong type.
    /// </summary>
    public static RequestPath GetLottoRuleUrl { get; } = Trading("/Lotto/Rule").Get<ResponseModelGetLottoRule>();
    public static RequestPath GetLottoPlaceOrderUrl { get; } =
        Trading("/Lotto/PlaceOrder").OrderByPost<ResponseModelOfLotyOrderResponse>("betCodes choiceForm issue lines multiple total");
    public static RequestPath GetLottoProjectsUrl { get; } =
        Trading("/Lotto/Projects").Get<ResponseModelGetLottoProjects>("limit page status");
    /// <summary>
    /// An entry without a server between entries that have one. It still counts in All, so a
    /// position in that list is not a position among the paths in use.
    /// </summary>
    public static RequestPath GetLottoOrdersUrl { get; } = Unused("/Lotto/Orders");
    public static RequestPath GetLottoIssueUrl { get; } = Trading("/LottoIssue/Issue").Get<ResponseModelGetLottoIssue>("issue");
    public static RequestPath GetLottoHistoryUrl { get; } = Trading("/LottoIssue/History").Get<ResponseModelGetLottoHistory>("limit page");
    public static RequestPath GetLottoCheckNumsUrl { get; } =
        Trading("/LottoIssue/CheckNums").Post<ResponseModelGetLottoCheckNums>("issue openCodes");
    /// <summary>
    /// The path starts with a blank before the slash. RequestPath stores the text untouched, so a
    /// search for "/LottoIssue/IssueList" does not match it, and trimming the text in one place
    /// only would make the two sides of a comparison differ.
    /// </summary>
    public static RequestPath GetLottoIssueListUrl { get; } =
        Trading(" /LottoIssue/IssueList").Get<ResponseModelOfListOfLotySimpleIssueModel>("start");
    public static RequestPath GetLottoAdvertUrl { get; } = Trading("/Lotto/Advert").OrderByPost<ResponseModelOfObject>("projectId");
    public static RequestPath GetSuperPickIssue { get; } = Trading("/PickIssue/Issue").Get<ResponseModelOfLotyIssueResponse>("issue");
    /// <summary>
    /// Reuses the reply type of GetLottoHistoryUrl, as GetPickProjectsUrl reuses that of
    /// GetLottoProjectsUrl. A change made to these envelopes for Lotto applies to Pick as well.
    /// </summary>
    public static RequestPath GetPickHistoryUrl { get; } = Trading("/PickIssue/History").Get<ResponseModelGetLottoHistory>("limit page");
    public static RequestPath GetSuperPickCheckNumsUrl { get; } =
        Trading("/PickIssue/CheckNums").Post<ResponseModelOfLotyCheckResponse>("issue openCodes");
    /// <summary>
    /// Splits into seven names, the last being freeLines, which the other two PlaceOrder requests
    /// do not have.
    /// </summary>
    public static RequestPath GetPickPlaceOrderUrl { get; } =
        Trading("/Pick/PlaceOrder")
            .OrderByPost<ResponseModelOfLotyOrderResponse>("betCodes choiceForm issue lines multiple total freeLines");
    public static RequestPath GetPickRuleUrl { get; } = Trading("/Pick/Rule").Get<ResponseModelOfListOfLotteryConfigModel>();
    public static RequestPath GetPickProjectsUrl { get; } =
        Trading("/Pick/Projects").Get<ResponseModelGetLottoProjects>("limit page status");
    public static RequestPath GetPickAdvertUrl { get; } = Trading("/Pick/Advert").OrderByPost<ResponseModelOfObject>("projectId");
    public static RequestPath GetLevelListUrl { get; } = Trading("/Level/List").Get<ResponseModelOfListOfUserLevelConfigModel>();
    public static RequestPath GetLevelRecordUrl { get; } =
        Trading("/Level/Record").Get<ResponseModelOfListOfBecomeLuckyRecordModel>("count");
    public static RequestPath GetLevelUpRecommendUrl { get; } = Trading("/Level/LevelUpRecommend").Get<ResponseModelOfLevelUpResponse>();
    public static RequestPath GetLevelUpNoticeUrl { get; } = Trading("/Level/LevelUpNotice").Get<ResponseModelOfLevelUpNoticeResponse>();
    public static RequestPath GetWatchAdvertConfig { get; } = Trading("/WatchAdvert/Config").Get<ResponseModelOfWatchAdvertResponse>();
    /// <summary>
    /// Both this and GetWatchAdvertConfig are GETs without fields and with the same reply type. The
    /// difference is the flag: this one is an order and carries a number, the other only reads.
    /// </summary>
    public static RequestPath GetWatchAdvertCoin { get; } =
        Trading("/WatchAdvert/Coin").OrderByGet<ResponseModelOfWatchAdvertResponse>();
    public static RequestPath GetAfterWatchUrl { get; } =
        Trading("/WatchAdvert/AfterWatch").OrderByPost<ResponseModelOfAfterWatchResponse>("type itemId");
    public static RequestPath GetTreasureDetailUrl { get; } = Unused("/Treasure/Detail");
    public static RequestPath GetTreasureGoodsUrl { get; } = Trading("/Treasure/Goods").Get<ResponseModelOfTreasureGoodsResponse>("id");
    /// <summary>
    /// Rules and SuperprizeNotify belong to Information, while Goods, History, Projects and
    /// OpenDetail belong to Trading. Moving a Treasure path to the helper its neighbours use would
    /// send it to another server.
    /// </summary>
    public static RequestPath GetTreasureRulersUrl { get; } = Information("/Treasure/Rules").Get<ResponseModelOfTreasureRuleModel>();
    public static RequestPath GetTreasureHistoryUrl { get; } =
        Trading("/Treasure/History").Get<ResponseModelOfListOfTreasureHistoryResponse>("id limit page issue");
    public static RequestPath GetTreasureProjectsUrl { get; } =
        Trading("/Treasure/Projects").Get<ResponseModelOfListOfTreasureProjectResponse>("limit page type");
    public static RequestPath GetTreasureOpenDetailUrl { get; } =
        Trading("/Treasure/OpenDetail").Get<ResponseModelOfTreasureOpenDetailResponse>("id");
    public static RequestPath GetTreasureSuperprizeNotify { get; } =
        Information("/Treasure/SuperprizeNotify").Get<ResponseModelOfListOfSuperprizeNotifyResponse>("opened");
    /// <summary>
    /// A plain GET for the state of the chests. The two TreasureBox requests after it are orders by
    /// GET and share one reply type, so this is the one of the three that can be asked without a
    /// number.
    /// </summary>
    public static RequestPath GetTreasureBoxLuckDrawInfoUrl { get; } =
        Trading("/TreasureBox/LuckDrawInfo").Get<ResponseModelOfTreasureBoxResponse>();
    public static RequestPath GetTreasureBoxLuckDrawUrl { get; } =
        Trading("/TreasureBox/LuckDraw").OrderByGet<ResponseModelOfLuckDrawResponse>("boxType boxOpenType");
    public static RequestPath GetTreasureBoxReceiveDoubleUrl { get; } =
        Trading("/TreasureBox/ReceiveDouble").OrderByGet<ResponseModelOfLuckDrawResponse>("recordNo");
    public static RequestPath GetVirtualCupHistoryUrl { get; } =
        Trading("/SimulateCup/History").Get<ResponseModelOfListOfSimulateCupIssueHistory>("page limit");
    public static RequestPath GetSubscribeInfoUrl { get; } = Trading("/Subscribe/Info").Get<ResponseModelOfGetSubscribeInfoResponse>();
    /// <summary>
    /// Names no fields, yet is an order, so the number in "order" is still sent. An empty Fields
    /// therefore does not mean that a request goes out without parameters.
    /// </summary>
    public static RequestPath GetUserSubscribeUrl { get; } =
        Trading("/Subscribe/UserSubscribe").OrderByGet<ResponseModelOfUserSubscribeResponse>();
    public static RequestPath GetReceivePrizeUrl { get; } =
        Trading("/Subscribe/ReceivePrize").Get<ResponseModelOfReceivePrizeResponse>("subscribeId");
    /// <summary>
    /// The three cups from here on follow one pattern: rules from Information, history from
    /// Trading. Their histories have the same reply type as GetVirtualCupHistoryUrl, and their
    /// rules share one as well.
    /// </summary>
    public static RequestPath GetAmericanFootballCupRulesUrl { get; } =
        Information("/AmericanFootballCup/Rules").Get<ResponseModelOfRuleResponseModel>();
    public static RequestPath GetAmericanFootballCupHistoryUrl { get; } =
        Trading("/AmericanFootballCup/History").Get<ResponseModelOfListOfSimulateCupIssueHistory>("limit page");
    public static RequestPath GetBaseballCupRulesUrl { get; } = Information("/BaseballCup/Rules").Get<ResponseModelOfRuleResponseModel>();
    public static RequestPath GetBaseballCupHistoryUrl { get; } =
        Trading("/BaseballCup/History").Get<ResponseModelOfListOfSimulateCupIssueHistory>("limit page");
    public static RequestPath GeBasketballCupCupRulesUrl { get; } =
        Information("/BasketballCup/Rules").Get<ResponseModelOfRuleResponseModel>();
    /// <summary>
    /// The last initializer to call Add, so this is the last element of All. An entry put in higher
    /// up moves each one after it by one place, which matters to code that keeps positions.
    /// </summary>
    public static RequestPath GetBasketballCupHistoryUrl { get; } =
        Trading("/BasketballCup/History").Get<ResponseModelOfListOfSimulateCupIssueHistory>("limit page");

    /// <summary>All of them in this order.</summary>
    public static IReadOnlyList<RequestPath> All => S_All;

    /// <summary>Those that cost or give something, with the method that does.</summary>
    public static IReadOnlyList<(RequestPath Path, HttpMethod Method)> Orders => field ??=
        [.. from path in S_All from request in path.Requests where request.IsOrder select (path, request.Method)];

    /// <summary>
    /// The entry is registered by this call and not by the request chained to it. A path written
    /// without Get or Post would still appear in All, with a role but with an empty Requests.
    /// </summary>
    private static RequestPath Configuration(string path) => Add(path, HostRole.Configuration);

    /// <summary>
    /// Fixes only the server. Whether a request is an order is decided by the builder chained to
    /// it, so this role covers plain requests and orders alike.
    /// </summary>
    private static RequestPath Trading(string path) => Add(path, HostRole.Trading);

    private static RequestPath Information(string path) => Add(path, HostRole.Information);

    private static RequestPath Payment(string path) => Add(path, HostRole.Payment);

    // Known to the app, asked by nobody and answered by no server.
    private static RequestPath Unused(string path) => Add(path, null);

    /// <summary>
    /// Each helper ends here, so an entry lands in S_All exactly once, whether it has a server or a
    /// null role. Nothing looks for duplicates: /Account/Withdraw/Account is added twice and both
    /// entries stay.
    /// </summary>
    private static RequestPath Add(string path, HostRole? role)
    {
        // The path is kept as given, with no trimming, change of case or check for a leading
        // slash, so the string in the initializer has to be exact.
        var entry = new RequestPath(path, role);
        // Happens before the caller chains its requests, so the entry is still empty when it is
        // appended. That works because the list holds a reference to the object that the chained
        // calls go on to fill.
        S_All.Add(entry);
        // The caller adds its requests to this object, and each builder method returns it again,
        // so the property and the list end up with the same instance.
        return entry;
    }
}
