using System.Numerics;

namespace Qel.Brenlo;

/// <summary>The lower part of the match page: three tabs of markets, the player's orders, and the bet panel over them.</summary>
public class UITradeContentWidget : UIBaseWidget
{
    /// <summary>The tabs.</summary>
    public enum UITradeMenuEnum
    {
        HotEvent = 0,
        Score = 1,
        FiveMinute = 2,
        TradeRecord = 3,
    }

    /// <summary>A drag further than this slides the area up or down.</summary>
    private const float S_SlideDistance = 20;

    private static readonly Color S_CurrentLabel = ColorExpand.HtmToColor("#BB98F0FF");
    private static readonly Color S_OtherLabel = ColorExpand.HtmToColor("#CFB4FF");

    private readonly Dictionary<UITradeMenuEnum, UIBaseWidget> mAllTradeContentWidgets = [];

    [Element] private Button m_HotEvent = null!;
    [Element] private Button m_Score = null!;
    [Element] private Button m_FiveMinute = null!;
    [Element] private Button m_TradeRecord = null!;
    [Element] private Image m_HotEventState = null!;
    [Element] private Image m_ScoreState = null!;
    [Element] private Image m_FiveMinuteState = null!;
    [Element] private GradientPro m_HotEventText = null!;
    [Element] private GradientPro m_ScoreText = null!;
    [Element] private GradientPro m_FiveMinuteText = null!;
    [Element] private Image m_TradeRecordBg = null!;
    [Element] private Image m_TradeRecordState = null!;
    [Element] private SceneObject m_SelectTradeRecordContent = null!;
    [Element] private Text m_TradeRecordCount = null!;
    [Element] private ScrollView m_TradeContent = null!;
    [Element] private SceneObject m_FiveMinuteContentParent = null!;
    [Element] private SceneObject m_TradeRecordContentParent = null!;
    [Element] private SceneObject m_TradeOperateContent = null!;
    [Element] private LayoutRect m_GuideFunctionRect = null!;

    private bool isSliding;
    private Vector2 beginDragPosition;

    public UITradeMenuEnum CurUITradeMenuEnum { get; private set; }

    /// <summary>None before the first pick.</summary>
    public UITradeBettleOperateWidget? mUITradeBettleOperateWidget { get; private set; }

    private UITradeBettleOperateWidget? BetPanel =>
        mUITradeBettleOperateWidget ??= UITradeBettleOperateWidget.GetTradeWidget(m_TradeOperateContent, this);

    private UITradeHotEventWidget? HotEventWidget =>
        mAllTradeContentWidgets.GetValueOrDefault(UITradeMenuEnum.HotEvent) as UITradeHotEventWidget;

    // What the tutorial points at and does.
    public LayoutRect GetGuideStepFuctionTarget() => m_GuideFunctionRect;

    public LayoutRect? GetGuideStep1Target() => HotEventWidget?.GetFirstBetItemForGuide()?.Rect;

    public LayoutRect GetGuideTradeHistory() => m_TradeRecord.Rect;

    public void OnGuide1ClickBetItem() => HotEventWidget?.OnGuideHotMenuBetItemClick();

    public void CloseTradeOperateView() => mUITradeBettleOperateWidget?.HidePage();

    protected override void RegisterButtonEvent()
    {
        Opens(m_HotEvent, UITradeMenuEnum.HotEvent, AdvertHomeLocation.MatchDetailHot, AppsFlyerEventDefine.Math_Trade_Hot);
        Opens(m_Score, UITradeMenuEnum.Score, AdvertHomeLocation.MatchDetailScore, AppsFlyerEventDefine.Math_Trade_Score);
        Opens(m_FiveMinute, UITradeMenuEnum.FiveMinute, AdvertHomeLocation.MatchDetail5MGoal, AppsFlyerEventDefine.Math_Trade_5m);
        Opens(m_TradeRecord, UITradeMenuEnum.TradeRecord, AdvertHomeLocation.MatchDetailBetRecord, AppsFlyerEventDefine.Math_Trade_Record);
        FollowDrags(m_TradeContent.Object);

        void Opens(Button button, UITradeMenuEnum menu, AdvertHomeLocation place, string trace) =>
            button.ClickedAfterDraw(place, () => OnTrySwitchTradeMenu(menu, trace));
    }

    protected override void RegistEventMessage()
    {
        Listen<UITradeBettingItem?>(UIEventUsage.NotifySelectBettingContentChange, OnNotifySelectBettingContentChange);
        Listen<MatchMarketModel, MarketSelection, string, string>(
            UIEventUsage.NotifySelectFiveMinutBetting, OnNotifySelectFiveMinutBetting);
        Listen<MatchBetResponse?>(UIEventUsage.ResponseMatchTradeBettingSuccessOrFail, (_, _) =>
        {
            OnUnSelectTradeItem();
            RequestOrderCount();
        });
        Listen(UIEventUsage.NotifyGameMarketSuspend, _ => CloseTradeOperateView());
        Listen<int>(UIEventUsage.ResponseMatchTradeOrderCount, (_, count) => ShowOrderCount(count));
    }

    protected override void OnAfterVisible()
    {
        base.OnAfterVisible();
        CurUITradeMenuEnum = UITradeMenuEnum.HotEvent;
        isSliding = false;
        ShowOrderCount(0);
        RequestOrderCount();
        if (MatchInforDataMgr.CheckIfMyTradeMatch(MatchTradeDataMgr.mCurMatchID))
            MatchTradeModuleManager.RequestGetMatchTradeRecordOfMatchID(MatchTradeDataMgr.mCurMatchID, 0, 0, true);

        ShowTradeTitleView();
        ShowTradeContentView();
    }

    private void OnTrySwitchTradeMenu(UITradeMenuEnum menu, string trace)
    {
        // The match may have ended while a video played.
        if (menu == CurUITradeMenuEnum || !mIsActivite)
            return;

        AppsFlyerManager.AppsFlyCommonTrace(trace);
        CurUITradeMenuEnum = menu;
        OnUnSelectTradeItem();
        ShowTradeTitleView();
        ShowTradeContentView();
    }

    private void ShowTradeTitleView()
    {
        ShowTab(UITradeMenuEnum.HotEvent, m_HotEventState, m_HotEventText);
        ShowTab(UITradeMenuEnum.Score, m_ScoreState, m_ScoreText);
        ShowTab(UITradeMenuEnum.FiveMinute, m_FiveMinuteState, m_FiveMinuteText);
        var isOnRecords = CurUITradeMenuEnum == UITradeMenuEnum.TradeRecord;
        m_TradeRecordBg.Enabled = isOnRecords;
        m_TradeRecordState.ShowSprite(
            isOnRecords ? SpritePathDefine.Touzhu_yeqian_xuanzhong_iconPath : SpritePathDefine.Touzhu_yeqian_iconSpritePath);

        void ShowTab(UITradeMenuEnum menu, Image marker, GradientPro label)
        {
            marker.Enabled = label.Enabled = menu == CurUITradeMenuEnum;
            label.mTargetText!.Color = label.Enabled ? S_CurrentLabel : S_OtherLabel;
        }
    }

    /// <summary>Shows the current tab's widget, which is made at its first time, and hides the others.</summary>
    private void ShowTradeContentView()
    {
        foreach (var (menu, widget) in mAllTradeContentWidgets)
            if (menu != CurUITradeMenuEnum)
                widget.HidePage();

        var markets = m_TradeContent.Content.Object;
        mAllTradeContentWidgets[CurUITradeMenuEnum] = CurUITradeMenuEnum switch
        {
            UITradeMenuEnum.HotEvent => ShowWidget<UITradeHotEventWidget>(markets),
            UITradeMenuEnum.Score => ShowWidget<UITradeScoreWidget>(markets),
            UITradeMenuEnum.FiveMinute => ShowWidget<UITradeFiveMinuteWidget>(m_FiveMinuteContentParent),
            _ => ShowWidget<UITradeRecordWidget>(m_TradeRecordContentParent),
        };
        m_TradeContent.Position = new Vector2(0, 1);

        if (CurUITradeMenuEnum is not (UITradeMenuEnum.FiveMinute or UITradeMenuEnum.TradeRecord))
            return;

        // These stand beside the markets, and a list in them takes the drags for itself.
        var tab = mAllTradeContentWidgets[CurUITradeMenuEnum].transform!;
        FollowDrags(tab);
        foreach (var list in tab.Below<ScrollView>())
            FollowDrags(list.Object);
    }

    /// <summary>On a bad line it is asked for until it comes. Which matches are the player's own may not have come either.</summary>
    private void RequestOrderCount() => m_TradeRecord.Object.GetOrAdd<RequestedContent>().Ask(
        static () => MatchTradeModuleManager.RequestGetMatchTradeOrderCount(MatchTradeDataMgr.mCurMatchID),
        static () => true, isQuiet: true);

    private void ShowOrderCount(int count)
    {
        m_SelectTradeRecordContent.Active = count > 0;
        m_TradeRecordCount.Value = $"{count}";
    }

    private void OnUnSelectTradeItem()
    {
        MatchTradeDataMgr.RecordSelectBettingInfor(null, null);
        CloseTradeOperateView();
    }

    private void OnNotifySelectBettingContentChange(int messageId, UITradeBettingItem? cell)
    {
        if (cell is null || !MatchTradeDataMgr.IsSelectBettingItem)
        {
            OnUnSelectTradeItem();
            return;
        }

        BetPanel?.ShowBettingOperateView(cell);
        if (UIMatchModule_Guide.CheckIfNeedShowGuide())
            UIMatchModule_Guide.Instance?.MoveNext();
    }

    private void OnNotifySelectFiveMinutBetting(
        int messageId, MatchMarketModel market, MarketSelection selection, string leftText, string rightText)
    {
        if (MatchTradeDataMgr.IsSelectBettingItem)
            BetPanel?.ShowBettingOperateView(
                MatchTradeDataMgr.mCurMatchID, selection, leftText, rightText, Say("@nextfivetogoalDescription"));
        else
            OnUnSelectTradeItem();
    }

    /// <summary>Drags on this node slide the area up or down, whatever else they do there.</summary>
    private void FollowDrags(SceneObject node)
    {
        var drags = EventTriggerListener.Get(node);
        drags.onBeginDrag = OnBeginDrag;
        drags.onDrag = static (_, _) => { };
        drags.onEndDrag = OnEndDrag;
    }

    private void OnBeginDrag(SceneObject list, PointerEvent pointer)
    {
        if (isSliding)
            return;

        isSliding = true;
        beginDragPosition = pointer.Position;
    }

    private void OnEndDrag(SceneObject list, PointerEvent pointer)
    {
        isSliding = false;
        var up = pointer.Position.Y - beginDragPosition.Y;
        if (Math.Abs(up) > S_SlideDistance)
            EventTrigger.TriggerMessage((int)UIEventUsage.ResponseExpandTradeContent, up > 0);
    }
}
