/*
 * Routes a click type and its text value to the page or action it stands for. Callers come in
 * through JumpTo or the Jump overloads, which meet in the overload with the large switch; it first
 * drops notification clicks whose feature is switched off. Simple types call a page directly, and
 * those that carry data go to a private helper that parses the value and returns quietly if what
 * it needs is missing. Web addresses for the outside browser pass through OpenWebAddress, which
 * checks the scheme.
 */
using System.Globalization;
using System.Text.Json.Nodes;

namespace Qel.Brenlo;

/// <summary>
/// The hub between the features: opens the page or action that a click names. The other parts open the games, the single pages, what the
/// phone does, and the window that shows prizes.
/// </summary>
public sealed partial class APPFunctionJumpManager : Single<APPFunctionJumpManager>
{
    /// <summary>
    /// Unpacks the parameter for the overload below. A null parameter does nothing, and a null
    /// value becomes empty text, since the helpers expect a string.
    /// </summary>
    public void Jump(AppJumpParameter? jumpParameter)
    {
        if (jumpParameter is not null)
            Jump(jumpParameter.mClickType, jumpParameter.mClickValue ?? "", jumpParameter.JumFromEntry);
    }

    /// <summary>Goes where a click within the app leads.</summary>
    public static void JumpTo(ClickType clickType, string? clickValue = "") =>
        S_Instance.Jump(clickType, clickValue ?? "", AppFucJumFromEntry.Normal);

    /// <summary>
    /// Does what the type says with the value, which is JSON for most. A value that can't be read does nothing.
    /// Notifications open only what is switched on.
    /// </summary>
    public void Jump(ClickType clickType, string jsonStr, AppFucJumFromEntry appFucJumFromEntry)
    {
        // Only clicks from the notification bar are tested against the switches. A click within
        // the app arrives as Normal and goes straight on.
        if (appFucJumFromEntry == AppFucJumFromEntry.NotifyBar && IsSwitchedOff(clickType))
            return;
        switch (clickType)
        {
            case ClickType.Alert: UIUserInfoChangePage.ShowUserInfoChange(); break;
            case ClickType.Webview: OpenWebview(jsonStr); break;
            case ClickType.Browser: OpenBrowser(jsonStr); break;
            case ClickType.MatchList: UIMatchListPage.EntryMathListPageAll(); break;
            case ClickType.MatchBet: OpenMatch(jsonStr); break;
            case ClickType.SimulateCup: EntryVirtualWorlCup(); break;
            case ClickType.Recharge or ClickType.PropMall: EntryStorepage(StoreType.Coins); break;
            case ClickType.BindEmail: EntryBindEmail(EmailBindEntry.FissionHome); break;
            case ClickType.Praise: RateApp(jsonStr); break;
            case ClickType.MatchBetOrders:
                JumpToUIAllTransactionPage(TransactionGameType.ScoreGame, TradeTransactionTypeEnum.Settlemented, null);
                break;
            case ClickType.Share: ShareText("", false, ShareType.CommonShare); break;
            case ClickType.MissionList: UITaskMainPage.ShowTaskView(TaskMenuEnum.None); break;
            case ClickType.PartyList: UIHomePage.OnPartyButtonClick(); break;
            case ClickType.MaterialMall: EntryRedeemPage(); break;
            case ClickType.LottoOrders: EntrySuperLottoPage(); break;
            case ClickType.PickOrders: EntrySuperPickPage(); break;
            case ClickType.Ball5Orders: EntrySuper5BallPage(); break;
            case ClickType.SlotBet: EntrySloatMachinePage(); break;
            case ClickType.SicboBet: EntrySicbo(); break;
            case ClickType.Invite: UIInviteMainPage.ShowInviteView(); break;
            case ClickType.Withdraw: EntryWithdraw(); break;
            case ClickType.Login: OauthModuleManager.RequestLogoutOauth(); break;
            case ClickType.EnterInviteCode: EnterInviteCode(); break;
            case ClickType.Index: JumpToHomePage(); break;
            case ClickType.ShareAdd: ShareWithdrawal(jsonStr); break;
            case ClickType.ExchangeDiamond: EntryMyWallet(false); break;
            case ClickType.RedeemCoin: EntryMyWallet(true); break;
            case ClickType.DoubleSign: UITaskDaily_NoviceBaseWidget.DoDoubleSign(jsonStr); break;
            case ClickType.MyLevel: EntryMyLevel(); break;
            case ClickType.WithdrawRecord: EntryWithdrawHistory(); break;
            // A notification passes false as the purchase entry flag, and any other origin passes
            // true.
            case ClickType.Treasure: OpenDraw(jsonStr, isPushchaseEntry: appFucJumFromEntry != AppFucJumFromEntry.NotifyBar); break;
            case ClickType.TreasureMyPrize: EntryMyPrizes(); break;
            case ClickType.TreasureList: UIOnePushchaseProductListPage.ShowProductListView(); break;
            case ClickType.BuyAvatarFrame: EntryStorepage(StoreType.AvatarFrame); break;
            case ClickType.UserMail: EntryInboxPage(); break;
            case ClickType.ExchangeCodePage:
                // The code field is filled only if the window was opened. A value that can't be
                // read as ClickValue hands null to Enter.
                UIInputRedemptionCodePopWindow.ShowUIInputRedemptionCodePop()
                    ?.Enter(SerializeManager.DeserializeObject<ClickValue>(jsonStr)?.boldStr);
                break;
            case ClickType.NFL: EntryNFL(); break;
            // Nothing of the app belongs to these.
            case ClickType.None or ClickType.Draw or ClickType.RechargeCallback or ClickType.HourseBet or ClickType.WatchAdvert
                or ClickType.MyWalletCoins or ClickType.MyWalletCash: break;
            // Notifications cast a plain number to ClickType, so a value outside the enum can
            // arrive. It ends here with a log entry instead of an exception.
            default: ApplicationManager.LogDebugError("No case for the click type {0}", clickType); break;
        }
    }

    /// <summary>
    /// Maps a click type to the switch of its feature; true means the notification is ignored. A
    /// type that isn't listed counts as switched on, so a new feature with a switch needs its own
    /// entry here. Some types share a switch, such as Recharge and BuyAvatarFrame.
    /// </summary>
    private static bool IsSwitchedOff(ClickType clickType) => clickType switch
    {
        ClickType.Recharge or ClickType.BuyAvatarFrame => UIEntryConfig.DisableRechargeSwitch(),
        ClickType.BindEmail => UIEntryConfig.DisableBindEmailSwitch(),
        ClickType.MissionList => UIEntryConfig.DisableTaskSwitch(),
        ClickType.PartyList => UIEntryConfig.DisableActivitySwitch(),
        ClickType.LottoOrders => UIEntryConfig.DisableSuperLottoSwitch(),
        ClickType.PickOrders => UIEntryConfig.DisableSuperPickSwitch(),
        ClickType.Ball5Orders => UIEntryConfig.DisableSuper5BallSwitch(),
        ClickType.SlotBet => UIEntryConfig.DisableSlotMachineSwitch(),
        ClickType.SicboBet => UIEntryConfig.DisableSicboSwitch(),
        ClickType.Invite => UIEntryConfig.DisablenviteSwitch(),
        ClickType.MyLevel => UIEntryConfig.DisableViewMyLevelSwitch(),
        ClickType.Treasure => UIEntryConfig.DisableSuperTreasureSwitch(),
        ClickType.TreasureMyPrize or ClickType.TreasureList => UIEntryConfig.DisableMyPrizesSwitch(),
        ClickType.UserMail => UIEntryConfig.DisableInboxSwitch(),
        _ => false,
    };

    private void OpenWebview(string jsonStr)
    {
        // The pattern fails both when nothing could be read and when url is null, so the code
        // below has a url to work with.
        if (SerializeManager.DeserializeObject<ClickValue>(jsonStr) is not { url: { } url } value)
            return;
        // Addresses of the two games that the app has itself open the built-in page instead of the
        // web view. The test finds the text anywhere in the address and minds upper and lower
        // case: "/slots/3" matches, "/Slots" doesn't.
        if (url.Contains("/sic_bo", StringComparison.Ordinal))
            JumpTo(ClickType.SicboBet);
        else if (url.Contains("/slots", StringComparison.Ordinal))
            JumpTo(ClickType.SlotBet);
        else
            JumpWebView(GetWebViewUrl(url), "", "", "", value.landscape, 0, 0);
    }

    private static void OpenBrowser(string jsonStr)
    {
        ApplicationManager.LogDebug("跳转外部浏览器 " + jsonStr);
        if (jsonStr.Length == 0)
            return;
        // An exception from reading the value or opening the address is logged and stops here, so
        // a malformed value can't break the caller.
        try
        {
            OpenWebAddress(SerializeManager.DeserializeObject<ClickValue>(jsonStr)?.url);
        }
        catch (Exception exception)
        {
            Debug.LogError(exception.Message);
        }
    }

    private void OpenMatch(string jsonStr)
    {
        // The id arrives as text, and a missing or non-numeric one leaves the method without
        // effect. The callback ignores its argument and reopens the main match page.
        if (int.TryParse(SerializeManager.DeserializeObject<MatchValue>(jsonStr)?.matchId, CultureInfo.InvariantCulture, out var matchId))
            EntrySpecialSoloMatch(matchId, static _ =>
                UIPageManager.ReopenChangePage<UIMatchMainPage>(NameDefine.UIMatchMainPageName, PathDefine.UIMatchMainPagePath));
    }

    private static void RateApp(string jsonStr)
    {
        // Without a url, neither the browser is opened nor the praise mission reported.
        if (SerializeManager.DeserializeObject<ClickValue>(jsonStr) is not { url: { } url })
            return;
        OpenWebAddress(url);
        MissionMuduleManager.RequestMissionPraise();
    }

    private void EnterInviteCode()
    {
        // A visitor gets a prompt in place of the invite code page. Its login choice runs
        // RequestLogoutOauth, the same call that ClickType.Login makes.
        if (!OauthDataMgr.CheckIsVisitor())
            EntryInviteCodePage();
        else
            UIPageHelpUtility.PushSpecialPromptPage_DoubleButton(
                true, "", TwoLines("@User_conter_Guest_Login", "@User_conter_Guest_Login1"),
                "@JumpLogin", "@cancel", OauthModuleManager.RequestLogoutOauth, null, false);
    }

    private void ShareWithdrawal(string jsonStr)
    {
        // The value here is a bare number such as 12.5, not a JSON object. The invariant culture
        // keeps the dot as the decimal sign whatever language the phone uses.
        if (double.TryParse(jsonStr, CultureInfo.InvariantCulture, out var money))
            UIInviteWithDrawShareView.Share(money);
    }

    /// <summary>
    /// Needs a JSON object with at least one of the two ids. Number gives -1 for an id that is
    /// missing, and the page gets 0 in its place: {"issueId":7} opens with 7 and 0, while {} opens
    /// nothing.
    /// </summary>
    private static void OpenDraw(string jsonStr, bool isPushchaseEntry)
    {
        if (SerializeManager.DeserializeObject(jsonStr) is not JsonObject value)
            return;
        var issueId = Number(value, "issueId");
        var pubId = Number(value, "pubId");
        if ((issueId, pubId) != (-1, -1))
            UIOnePushchasePage.ShowOnePushMainView(issueId == -1 ? 0 : issueId, pubId == -1 ? 0 : pubId, true, isPushchaseEntry);
    }

    /// <summary>
    /// Going through text accepts both 7 and "7". A missing key, a null or text that isn't a whole
    /// number gives -1, which OpenDraw reads as absent.
    /// </summary>
    private static int Number(JsonObject value, string key) =>
        int.TryParse(value[key]?.ToString(), CultureInfo.InvariantCulture, out var number) ? number : -1;

    /// <summary>
    /// Looks up both keys here and joins the results, so the caller passes finished text rather
    /// than a key.
    /// </summary>
    private static string TwoLines(string first, string second) =>
        $"{Say(first)}\n{Say(second)}";

    /// <summary>Opens a page of the web in the browser. Any other address could open files or start programs, and does nothing.</summary>
    public static void OpenWebAddress(string? url)
    {
        // IsWebAddress is false for null, which is why the url can be taken as not null inside.
        if (IsWebAddress(url))
            Host.OpenUrl(url!);
    }

    /// <summary>
    /// Relative addresses and null fail TryCreate. Uri gives the scheme in lower case, so "HTTPS"
    /// passes as well. The "or" belongs to the pattern on Scheme, so both schemes still need the
    /// address to have parsed.
    /// </summary>
    private static bool IsWebAddress(string? url) =>
        Uri.TryCreate(url, UriKind.Absolute, out var address) && address.Scheme is "http" or "https";
}
