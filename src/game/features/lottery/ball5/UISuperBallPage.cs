/*
 * Joins the three play-type tabs, their pickers and the shared keyboard to the server's answers,
 * which arrive as messages. When the page becomes visible it selects Lucky5 and then runs either
 * the tutorial or RequestStart, which asks for the issue and the tips and keeps polling. The
 * issue's answer goes to OnResponseGetBallIssue, which replaces that polling through the same Run
 * and mRound once a draw can be shown. S_Tabs gives the order by which pickers and tips are
 * matched.
 */
using System.Collections;

namespace Qel.Brenlo;

/// <summary>Super 5 Ball: five balls of eleven, drawn every few minutes. This file holds the picking; the draw has its own.</summary>
public partial class UISuperBallPage() : UILotteryPage(AdvertLocation.UISuperBallPage)
{
    private const string GuideNumber = "1,2,3,4,5";

    /// <summary>
    /// The order counts: jackpots, tips and mPickers are matched to it by place, and the tutorial
    /// takes mPickers[0] for Lucky5. Reordering the tabs alone would put prizes and hot numbers
    /// under the wrong type.
    /// </summary>
    private static readonly Tab[] S_Tabs =
    [
        new(SuperBallType.Lucky5, "Lucky", "Locky5Sel", AdvertHomeLocation.Ball5Lucky5,
            AppsFlyerEventDefine.Select_the_Any_Five_gameEvent),
        new(SuperBallType.Straight2, "Straight2", "Straight2Sel", AdvertHomeLocation.Ball5Straight2,
            AppsFlyerEventDefine.Select_Straight_Pick_2Event),
        new(SuperBallType.Straight3, "Straight3", "Straight3Sel", AdvertHomeLocation.Ball5Straight3,
            AppsFlyerEventDefine.Select_Straight_Pick_3Event),
    ];

    [Element] private Button m_HelpBtn = null!;
    [Element] private Button m_TradeRecord = null!;
    [Element] private Button m_TopWinningNumber = null!;
    [Element("KeyboardHideBtn")] private UIKeyboard m_Keyboard = null!;

    private List<UILuckySelectNumberContryller> mPickers = [];
    private SuperBallType m_CurrentSelectType;

    protected override bool IsGuiding => UISuper5BallModule_Guide.IsGuiding;

    protected override void GetUIComponentReference()
    {
        m_Keyboard.Initialize();
        mPickers = [.. S_Tabs.Select(tab => GetGameObjectByName(tab.Prefix + "Panel").Get<UILuckySelectNumberContryller>()!)];
        mPickers.ForEach(picker => picker.Initialize(m_Keyboard));
    }

    protected override void RegisterButtonEvent()
    {
        // The button bears the name of the enum member, such as Lucky5, and not the prefix Lucky,
        // so renaming a member of SuperBallType would lose its button.
        foreach (var tab in S_Tabs)
            GetComponentByName<Button>($"{tab.Type}").ClickedAfterAdvert(tab.Place, () => OnTabClick(tab));
        m_HelpBtn.ClickedAfterAdvert(AdvertHomeLocation.Ball5Rule, APPFunctionJumpManager.S_Instance.EntrySuper5BallHelpPage,
            AppsFlyerEventDefine.Click_on_the_Help_button_for_an_introduction_to_how_to_playEvent);
        m_TradeRecord.ClickedAfterAdvert(AdvertHomeLocation.Ball5WinningRules,
            static () => APPFunctionJumpManager.S_Instance.EntrySuper5BallHowToWinPage(null));
        m_TopWinningNumber.Clicked += () =>
        {
            // Tested at the tap and ahead of the advert, so the advert step is not reached for
            // results that will not open.
            if (!UIEntryConfig.DisableSuperBallResultsSwitch())
                m_TopWinningNumber.AfterAdvert(AdvertHomeLocation.Ball5Result, OpenResults);
        };
    }

    protected override void RegistEventMessage()
    {
        base.RegistEventMessage();
        Listen<LotyIssueResponse, bool>(UIEventUsage.ResponseGetBallIssue, OnResponseGetBallIssue);
        Listen<Ball5TipsResponse>(UIEventUsage.ResponseGetBallTips, OnResponseGetBallTips);
        Listen<LotyOrderResponse>(UIEventUsage.ResponseGetPlaceOrder, OnResponseGetPlaceOrder);
        Listen<ResponseModelOfBall5AwardResponse?, HttpErrorResponse?>(UIEventUsage.ResponseGetSuper5BallWinPrize,
            (_, reply, error) => mNews.TellWins(reply?.data, NewsKind.Ball5, Super5BallDataMgr.IssueInfo?.prevIssue, error));
    }

    protected override void OnAfterVisible()
    {
        base.OnAfterVisible();
        // Select is called directly because OnTabClick returns at once when Lucky5 is still the
        // current type, and reports a tap otherwise.
        Select(SuperBallType.Lucky5);
        ShowStage(Stage.Unknown);
        m_HelpBtn.Object.Active = !UIEntryConfig.DisableSuperBallRuleSwitch();
        m_TradeRecord.Object.Active = !UIEntryConfig.DisableSuperBallHelpSwitch();
        // The tutorial writes its own draw into the number panel, so the live round starts only
        // when the tutorial ends with RequestStart.
        if (UISuper5BallModule_Guide.CheckIfNeedShowGuide())
            BeginGuide(UISuper5BallModule_Guide.CreateSuper5BallModuleGuide(rectTransform), Guide());
        else
            RequestStart();
    }

    protected override void OnBeforeInVisible()
    {
        base.OnBeforeInVisible();
        // Hidden pickers are cleared too, since switching tabs leaves their lines as they were.
        mPickers.ForEach(static picker => picker.ClearInfo());
        m_Keyboard.ShowHideKeyboardPanel(false, KeyBoardType.MultiDraw);
    }

    /// <summary>The back key puts the keyboard away before it leaves the page.</summary>
    protected override void OnBackMenuClickBackPage()
    {
        if (m_Keyboard.Object.Active)
            m_Keyboard.ShowHideKeyboardPanel(false, KeyBoardType.MultiDraw);
        else
            base.OnBackMenuClickBackPage();
    }

    private void RequestStart()
    {
        Super5BallDataMgr.ForgetIssue();
        // Passing true makes the issue's handler take the answer even if its prevIssue is older
        // than LastIssue, and show it without turning the reels.
        Super5BallModuleManager.RequestGetIssue(0, true);
        Super5BallModuleManager.RequestGetBallTips();
        // Until the first answer, as while a draw is awaited.
        Run(Poll());
    }

    private static void OpenResults() =>
        UIPageManager.ShowPopWindow<UISuperBallResultsPopWindow>()?.ShowListView();

    private static void OnResponseGetPlaceOrder(int messageId, LotyOrderResponse order)
    {
        OauthDataMgr.UpdateCoinAmount(order.coin, false, true);
        // The answer may have come after the draw.
        var issue = Super5BallDataMgr.IssueInfo;
        // If the order's draw opens at 12:00 and the issue's at 12:05, the order belongs to
        // prevIssue. Without an issue the comparison with null is false, and the number stays
        // empty.
        var isOfLast = order.openTime < issue?.openTime;
        var draw = LotteryTimes.IssueLine($"{(isOfLast ? issue?.prevIssue : issue?.issue)}");
        UIPurchaseTipsPopupPage.ShowOrder(order, BetType.SuperBall, order.tips ?? "", draw);
    }

    private void OnTabClick(Tab tab)
    {
        if (tab.Type == m_CurrentSelectType)
            return;
        Select(tab.Type);
        // Reported here and not at the button, so a tap on the tab already open is not counted.
        AppsFlyerManager.AppsFlyCommonTrace(tab.Trace);
    }

    private void Select(SuperBallType type)
    {
        m_CurrentSelectType = type;
        foreach (var (tab, picker) in S_Tabs.Zip(mPickers))
            picker.Object.Active = GetGameObjectByName(tab.Mark).Active = tab.Type == type;
    }

    private void OnResponseGetBallTips(int messageId, Ball5TipsResponse tips)
    {
        // A code of 3,7 becomes four spaces and then 3 and 7 with two spaces between them; a null
        // code leaves just the four spaces.
        static string Spaced(string? code) => "    " + code?.Replace(",", "  ");

        // Zip ends with the shorter list, so with two tips the third tab keeps its old texts.
        foreach (var (tab, tip) in S_Tabs.Zip(tips.tips))
        {
            TextOf(tab, "HotNumber").Value = Spaced(tip.mostCode);
            TextOf(tab, "ColdNumber").Value = Spaced(tip.leastCode);
        }
    }

    private Text TextOf(Tab tab, string name) => GetComponentByName<Text>(tab.Prefix + name);

    private IEnumerator Guide()
    {
        m_NumberPanel.WriteDraw(GuideNumber);
        // The number panel is active in this stage only; in another one the sample draw would be
        // hidden.
        ShowStage(Stage.OnSale);
        yield return GuideStep("NumberGuidePanel", "MenuGuidePanel", "TipsGuidePanel");
        yield return GuideStep("GuideHelpPanel", "GuideNumberPanel", "GuideLuckyDipPanel");

        // A full line makes the picker show its clear button and m_LuckyMultiStakePanel before the
        // next step points at the clear button and the draws.
        mPickers[0].LuckyRandowSelectClick();
        yield return GuideStep("GuideEmptyPanel", "GuideMultiPanel");
        yield return GuideStep("GuidePlayPanel", "GuideStakePanel");

        GuideSampleOrder(LotteryTimes.IssueLine("0325288"), () =>
        {
            mPickers[0].ClearInfo();
            RequestStart();
        });
    }

    private IEnumerator GuideStep(params string[] targets) => GuideStep([.. targets.Select(name => GetGameObjectByName(name).Rect)]);

    /// <summary>A play type: how the names of its picker's nodes begin, the mark of its tab, and what a tap on that reports.</summary>
    private sealed record Tab(SuperBallType Type, string Prefix, string Mark, AdvertHomeLocation Place, string Trace);
}
