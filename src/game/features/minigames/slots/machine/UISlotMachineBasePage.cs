/*
 * Runs the page around the spin: it binds three reels, offers the stakes the server has sent,
 * remembers the chosen one per machine and shows the session's winnings. ShowSlotMachine does the
 * set-up and needs SlotMachineDataMgr to hold a description first. Stake changes, balance news and
 * the lock during a spin all end in ShowStakeButtons, which works out afresh what can be pressed.
 * Leaving the page settles an untold win, clears the shared data and keeps the machine type;
 * coming back asks for the description again, and its answer leads to ShowSlotMachine.
 */
using System.Globalization;

namespace Qel.Brenlo;

/// <summary>A slot machine: its reels, the stake and what it has won so far. The spin itself stands in the other part.</summary>
public abstract partial class UISlotMachineBasePage : UIBaseChangePage
{
    /// <summary>Full turns that a reel makes in a spin.</summary>
    public const int SRollCount = 3;

    /// <summary>Seconds that spins by themselves wait for an answer.</summary>
    public const float SMaxWaitResponseTime = 15;

    /// <summary>
    /// Key under which the machine type is kept on leaving and looked up on coming back; both sides
    /// must use the same one.
    /// </summary>
    private const string S_TypeParameter = "slotType";
    /// <summary>
    /// From this total on, the winnings are shown in the short money format: 999,999 is still
    /// written by Coins, 1,000,000 by HandleMoneyFormat.
    /// </summary>
    private const double S_ShortFrom = 1_000_000;

    /// <summary>The button that spins.</summary>
    public enum SlotchPlayButtonState
    {
        /// <summary>
        /// At rest. TryToPlaySlotMachine refuses to spin in this state, so a press sets one of the
        /// others first.
        /// </summary>
        None = 0,
        /// <summary>
        /// Spins repeat while this holds; releasing the button sets None, and the spin under way
        /// still finishes.
        /// </summary>
        AutoPlay = 1,
        /// <summary>
        /// A single spin was asked for.
        /// </summary>
        Stop = 2,
    }

    /// <summary>How far the answer and the reels of a spin are.</summary>
    public enum ReelState
    {
        /// <summary>
        /// Only now can a new spin be asked for or an answer be taken.
        /// </summary>
        None = 0,
        /// <summary>
        /// The answer is in and the rolling coroutine, which polls for this value, may start.
        /// </summary>
        DataReady = 1,
        StartRoll = 2,
        /// <summary>
        /// Set just before the new symbols replace the old ones, and held for one frame.
        /// </summary>
        RollingWaitStop = 3,
        /// <summary>
        /// Lasts beyond the standstill until the win has been shown, which keeps the next spin back
        /// until then.
        /// </summary>
        TryToStopRoll = 4,
    }

    /// <summary>Whether a spin runs, and of which kind.</summary>
    public enum SlotMachineState
    {
        /// <summary>
        /// An answer starts the rolling coroutine only in this state; otherwise one is running
        /// already and waits for it.
        /// </summary>
        Stop = 0,
        PlayOnce = 1,
        AutoPlay = 2,
    }

    [Element] protected SceneObject m_Reel1 = null!;
    [Element] protected SceneObject m_Reel2 = null!;
    [Element] protected SceneObject m_Reel3 = null!;
    [Element] protected SceneObject m_SlotMachine = null!;
    [Element] protected Text m_BetAmount = null!;
    [Element] protected GradientPro m_TotalWonAmount = null!;
    [Element] protected Button m_OnMinus = null!;
    [Element] protected Button m_OnPlus = null!;
    [Element] protected Button m_OnMax = null!;
    [Element] protected Button m_OnSlotHelp = null!;
    [Element] protected Image m_OnPlay = null!;
    [Element] protected Text m_PlayText1 = null!;
    [Element] protected Text m_PlayText2 = null!;

    /// <summary>
    /// Numbered from left to right; the column indexes 0 to 2 and the rows of a winning line rely
    /// on this order.
    /// </summary>
    protected VerticalLoopCircleTween mVerticalLoopCircleTween1 = null!;
    protected VerticalLoopCircleTween mVerticalLoopCircleTween2 = null!;
    protected VerticalLoopCircleTween mVerticalLoopCircleTween3 = null!;

    private SceneObject? mWheelItem;
    private SceneObject? mWinBall;
    /// <summary>
    /// Whether the stake may be changed at all; ShowStakeButtons combines it with what the stakes
    /// allow.
    /// </summary>
    private bool mIsStakeOpen;

    public SlotMachineType mSlotMachineEnum { get; private set; }

    /// <summary>The stakes on offer, as the server orders them.</summary>
    public List<int> mBettingLevel { get; private set; } = [];

    /// <summary>
    /// Has to be one of mBettingLevel for plus and minus to work; it is 0 until a machine has been
    /// shown.
    /// </summary>
    public int mCurBettingCount { get; private set; }

    /// <summary>Coins won since the page was opened.</summary>
    public double mTotalWinAccount { get; private set; }

    /// <summary>
    /// Starts at -1, which is no named state, so the first one set is a change. The base only reads
    /// it: an override of SetPlayButtonStateAndView has to store the state, or no spin would start.
    /// </summary>
    public SlotchPlayButtonState mSlotchPlayButtonState { get; protected set; } = (SlotchPlayButtonState)(-1);

    public ReelState mReelStateInfor { get; private set; }

    public SlotMachineState mSlotMachineState { get; private set; }

    /// <summary>Whether the player came back here and the machine is still to be shown.</summary>
    public bool mIsBackPageOperate { get; private set; }

    public SlotMachineType mBackPageSlotMachineType { get; private set; }

    public override bool mIsOpenBackMenuBackPage { get; set; } = true;

    public override bool mIsPageBlockAnyWherePopWindow { get; set; } = true;

    /// <summary>The template of a cell.</summary>
    protected virtual SceneObject? mUISlotMachineWheelItem => mWheelItem ??=
        ResourcesManagerUtility.LoadAssetSync<SceneObject>(PathDefine.UIUISlotMachineWheelItemPath, mVerticalLoopCircleTween1, null)
            ?.mLoadAssetInstance;

    /// <summary>
    /// Name and path of each win window come from the derived page, so every machine can open its
    /// own; ShowWinningEffect uses them.
    /// </summary>
    protected abstract string UISlotMachineBigWinBasePopWindowName { get; set; }

    protected abstract string UISlotMachineBigWinBasePopWindowPath { get; set; }

    protected abstract string UISlotMachineSmallWinPopBaseWindowName { get; set; }

    protected abstract string UISlotMachineSmallWinPopBaseWindowPath { get; set; }

    /// <summary>The ball that runs along the winning lines.</summary>
    protected virtual SceneObject? Effect_WinBallAnim =>
        mWinBall = mWinBall.OrNull()
            ?? ResourcesManagerUtility.InstantiateAssetSync(EffectDefine.Effect_SlotWinBallAnimPath, m_SlotMachine);

    private IEnumerable<VerticalLoopCircleTween> Reels => [mVerticalLoopCircleTween1, mVerticalLoopCircleTween2, mVerticalLoopCircleTween3];

    /// <summary>Shows a machine as the server has described it.</summary>
    public void ShowSlotMachine(SlotMachineType slotType)
    {
        // Stored even when there is no description yet, since the remembered stake and the cells'
        // pictures depend on it.
        mSlotMachineEnum = slotType;
        if (SlotMachineDataMgr.mCurSlotMachine is not { } machine)
            return;
        mBettingLevel = [.. machine.betLevels];
        mIsShowTimeoutView = false;
        SetLineEffectState(false);
        SetPlayButtonStateAndView(SlotchPlayButtonState.None);
        SetOperateBettingButtonState(true);
        OnCreateReelView();
        // The remembered stake comes first; 0 means it can't be used, and the balance decides
        // instead.
        mCurBettingCount = GetDefaultBettingCost();
        if (mCurBettingCount == 0)
            mCurBettingCount = GetPerfectBettingCost();
        ShowBettingCost();
        ShowTotalWin();
        // Asks the field and not Effect_WinBallAnim, which would create a ball just to hide it.
        mWinBall.OrNull()?.SetActive_Ex(false);
        HideAllWinItem();
    }

    /// <summary>The player comes back to this machine; it shows as soon as the server has described it again.</summary>
    public void SetBackPageParemeter(SlotMachineType slotMachineType)
    {
        // Must be set before the description arrives, because its handler ignores answers while
        // this is false.
        mIsBackPageOperate = true;
        mSlotMachineEnum = mBackPageSlotMachineType = slotMachineType;
        MakeReady();
    }

    protected override void OnInitialed()
    {
        base.OnInitialed();
        mVerticalLoopCircleTween1 = m_Reel1.Get<VerticalLoopCircleTween>()!;
        mVerticalLoopCircleTween2 = m_Reel2.Get<VerticalLoopCircleTween>()!;
        mVerticalLoopCircleTween3 = m_Reel3.Get<VerticalLoopCircleTween>()!;
        InitialPlayButtonState();
        // Comes after the three reels are found, as the cell template is loaded with the first
        // reel as an argument.
        foreach (var reel in Reels)
            reel.initialed(mUISlotMachineWheelItem);
    }

    protected override void RegisterButtonEvent()
    {
        base.RegisterButtonEvent();
        m_OnMinus.Clicked += OnMinusButtonClick;
        m_OnPlus.Clicked += OnPlusButtonClick;
        m_OnMax.Clicked += OnMaxButtonClick;
        m_OnSlotHelp.Clicked += OnShowSlotRuleButtonClick;
    }

    protected override void OnBeforeVisible()
    {
        base.OnBeforeVisible();
        mSlotMachineState = SlotMachineState.Stop;
        mTotalWinAccount = 0;
        // An answer still on its way from an earlier visit is then not taken for a spin of this
        // one.
        mIsAwaitingAward = false;
        MakeReady();
        ShowTotalWin();
        AudioManager.S_Instance.PlayBackgroundAudioSync(AudioPathDefine.SlotMachineBGPath, 0.2f);
        UIHeadInforPopup.ShowUIHeadInforPopup([HeadContentMenuEnum.Gold], static () => true)?.ShowShareButton();
    }

    protected override void RegistEventMessage()
    {
        base.RegistEventMessage();
        Listen<ResponseModelOfSlotsRequestResponse?, HttpErrorResponse?>(
            UIEventUsage.ResponseGetSlotMachineAward, OnResponseGetSlotMachineAward);
        Listen<ResponseModelOfSlotsResponse?, HttpErrorResponse?>(
            UIEventUsage.ResponseGetSlotMachineConfigure, OnResponseGetSlotMachineConfigure);
        // The highest stake depends on the balance, so the buttons are worked out again whenever
        // it is refreshed.
        Listen(UIEventUsage.Notify_AccountReflush, _ => ShowStakeButtons());
    }

    /// <summary>The balance is the server's already; a spin that is cut off only stops hiding it, and says what it has won.</summary>
    protected override void OnBeforeInVisible()
    {
        base.OnBeforeInVisible();
        // Whose login ends reads that. Home tells the win once he is back.
        if (mUntoldWin > 0 && OauthDataMgr.IsLogin)
        {
            // The text has to be made first, since CountWinAsTold sets the amount to 0.
            TellAnywhere(Say("@Room_WonAway", Coins(mUntoldWin)));
            CountWinAsTold();
        }
        // Drops a win that wasn't told because the login has ended, before the balance is
        // unlocked.
        mUntoldWin = 0;
        UIHeadInforPopup.UnLockReflushAccountInfor(true);
        mIsBackPageOperate = false;
        HomeMusic.Play();
        AudioManager.S_Instance.StopAllNormalAudio();
        SlotMachineDataMgr.ClearData();
        foreach (var reel in Reels)
            reel.ResetView();
        UIPageManager.HidePopwindow(mUISlotMachineBigWinBasePopWindow);
        UIPageManager.HidePopwindow(mUISlotMachineSmallWinPopBaseWindow);
        AddBackPageParameters(S_TypeParameter, mSlotMachineEnum);
        RegisterBackPageProcess();
    }

    protected override void OnBackPageProcessCallback(UIBaseChangePage uIBaseChange, Dictionary<string, object?> parameters)
    {
        // Other target pages, or a missing type, skip the request and go straight to the base.
        if (uIBaseChange is UISlotMachineBasePage page && parameters.GetValueOrDefault(S_TypeParameter) is SlotMachineType type)
        {
            page.SetBackPageParemeter(type);
            SlotMachineModuleManager.RequestGetSlotMachineConfigure();
        }
        base.OnBackPageProcessCallback(uIBaseChange, parameters);
    }

    protected override void OnBackMenuClickBackPage() => UIHeadInforPopup.BackOperate();

    protected virtual void OnCreateReelView()
    {
        CreateReel1View();
        CreateReel2View();
        CreateReel3View();
    }

    protected virtual void CreateReel1View() => CreateReel(mVerticalLoopCircleTween1, 0);

    protected virtual void CreateReel2View() => CreateReel(mVerticalLoopCircleTween2, 1);

    protected virtual void CreateReel3View() => CreateReel(mVerticalLoopCircleTween3, 2);

    protected virtual void ShowBettingCost()
    {
        m_BetAmount.Value = mCurBettingCount.ToString(CultureInfo.InvariantCulture);
        ShowStakeButtons();
    }

    protected virtual void ShowTotalWin() => m_TotalWonAmount.mTargetText!.Value =
        mTotalWinAccount < S_ShortFrom ? Coins(mTotalWinAccount) : QelCommon.HandleMoneyFormat(mTotalWinAccount);

    /// <summary>The stake can only be changed while no spin runs.</summary>
    protected virtual void SetOperateBettingButtonState(bool isInteractable)
    {
        mIsStakeOpen = isInteractable;
        ShowStakeButtons();
    }

    /// <summary>The stake of the last time, if it is still on offer and covered; else 0.</summary>
    protected virtual int GetDefaultBettingCost()
    {
        // Nothing remembered, a stake no longer offered or one above the balance gives 0; a
        // balance equal to the stake is enough.
        var last = SlotMachineDataMgr.GetLocalStoreSlotBettingAccount(mSlotMachineEnum);
        return last > 0 && OauthDataMgr.UserConin >= last && mBettingLevel.Contains(last) ? last : 0;
    }

    /// <summary>The highest stake that the balance covers, or the first one.</summary>
    protected virtual int GetPerfectBettingCost()
    {
        // Takes the last covered stake in the server's order. With 10, 50, 100 and a balance of 60
        // that is 50; with a balance of 5 FindLast gives 0 and the first stake, 10, is used.
        // Without stakes the result is 0.
        var stake = mBettingLevel.FindLast(static level => OauthDataMgr.UserConin >= level);
        if (stake == 0)
            stake = mBettingLevel.FirstOrDefault();
        SlotMachineDataMgr.SetLocalStoreSlotBettingAccount(mSlotMachineEnum, stake);
        return stake;
    }

    protected virtual void OnMinusButtonClick()
    {
        // A stake that isn't on offer has place -1 and, like the first one, can't go down.
        var place = mBettingLevel.IndexOf(mCurBettingCount);
        if (place > 0)
            ChangeStake(mBettingLevel[place - 1], AppsFlyerEventDefine.Slot_BetOperateX);
    }

    protected virtual void OnPlusButtonClick()
    {
        var place = mBettingLevel.IndexOf(mCurBettingCount);
        if (place >= 0 && place < mBettingLevel.Count - 1)
            ChangeStake(mBettingLevel[place + 1], AppsFlyerEventDefine.Slot_BetOperateX);
    }

    protected virtual void OnMaxButtonClick()
    {
        var stake = GetHighestStake();
        if (stake != mCurBettingCount)
            ChangeStake(stake, AppsFlyerEventDefine.Slot_BetOperateMax);
    }

    protected virtual void OnShowSlotRuleButtonClick()
    {
        AppsFlyerManager.AppsFlyCommonTrace(AppsFlyerEventDefine.Slot_ViewDescription);
        UIPageManager.ShowPopWindow<UISlotMachineRulePopWindow>()
            ?.ShowSlotMachineRule(mSlotMachineEnum, SlotMachineDataMgr.GetDefaultSlotBettingAmount(mSlotMachineEnum));
    }

    /// <summary>The highest stake that leaves something over.</summary>
    private int GetHighestStake()
    {
        // Sorted upwards and strictly below the balance: with 10, 50, 100 and a balance of 100 it
        // gives 50. The lowest is skipped unchecked; if nothing else is covered, the first stake
        // in the server's order is returned, or 0 without stakes.
        var covered = mBettingLevel.Order().Skip(1).TakeWhile(static level => OauthDataMgr.UserConin > level);
        return covered.LastOrDefault(mBettingLevel.FirstOrDefault());
    }

    /// <summary>Only buttons that would change the stake can be pressed.</summary>
    private void ShowStakeButtons()
    {
        var place = mBettingLevel.IndexOf(mCurBettingCount);
        m_OnMinus.Interactable = mIsStakeOpen && place > 0;
        m_OnPlus.Interactable = mIsStakeOpen && place >= 0 && place < mBettingLevel.Count - 1;
        m_OnMax.Interactable = mIsStakeOpen && GetHighestStake() != mCurBettingCount;
    }

    private void ChangeStake(int stake, string eventName)
    {
        // Set first, because the display, the buttons and the report all read it; a stake of 50 is
        // reported as 51.
        mCurBettingCount = stake;
        SlotMachineDataMgr.SetLocalStoreSlotBettingAccount(mSlotMachineEnum, stake);
        ShowBettingCost();
        TraceEvent(eventName);
    }

    /// <summary>Reports an event, whose name may have a place for the stake: by agreement it says one coin more.</summary>
    private void TraceEvent(string eventName) =>
        AppsFlyerManager.AppsFlyCommonTrace(string.Format(CultureInfo.InvariantCulture, eventName, mCurBettingCount + 1));

    private void CreateReel(VerticalLoopCircleTween reel, int index)
    {
        // Both handlers are set before Refill, which brings the cells into being; the second one
        // relies on the component that the first one adds.
        reel.OnItemCreateAct = static (rect, _) => rect.Object.GetAddComponentEx<UISlotMachineWheelItem>();
        reel.OnItemShowAct = (rect, _) => rect.Object.Get<UISlotMachineWheelItem>()!.InitialAndShowView(index, mSlotMachineEnum);
        Refill(reel, index);
    }

    private static void Refill(VerticalLoopCircleTween reel, int index)
    {
        // Resets even without data, so a machine that isn't described keeps no old cells; the
        // check below guards columns the description doesn't have.
        reel.ResetView();
        if (index < SlotMachineDataMgr.mAllSlotMachineWheelItems.Count)
            reel.RefillData(SlotMachineDataMgr.mAllSlotMachineWheelItems[index].Count, 0);
    }

    private void OnResponseGetSlotMachineConfigure(int messageId, ResponseModelOfSlotsResponse? response, HttpErrorResponse? errorResponse)
    {
        // The flag stays set until the page is left, so a description asked for again by the play
        // button is shown too.
        if (!mIsBackPageOperate)
            return;
        if (errorResponse is not null)
            Tell(errorResponse.message);
        else
            ShowSlotMachine(mBackPageSlotMachineType);
    }
}
