using System.Collections;

namespace Qel.Brenlo;

/// <summary>
/// A spin, from the tap to the end of its win. The server takes the stake and pays the win when it answers; until the reels stand,
/// the bar shows the balance without the win.
/// </summary>
public abstract partial class UISlotMachineBasePage
{
    /// <summary>A longer press lets the machine spin by itself.</summary>
    private const float S_LongPress = 0.5f;

    /// <summary>A request usually gives up after just as long as the machine, and knows better what to say.</summary>
    private const float S_RequestFirst = 1;

    private const float S_Volume = 0.5f;
    private const float S_RollTime = 2.5f;
    private const float S_BetweenReels = 0.25f;
    private const float S_BallTime = 0.3f;
    private const float S_WindowTime = 0.3f;

    private UISlotMachineBigWinBasePopWindow? mUISlotMachineBigWinBasePopWindow;
    private UISlotMachineSmallWinPopBaseWindow? mUISlotMachineSmallWinPopBaseWindow;
    private float mLastTimeRecordPointDownTime;
    private float mLastTimeRecordResquest;
    private bool mIsShowTimeoutView;

    /// <summary>Whether a spin was asked for and not answered yet.</summary>
    private bool mIsAwaitingAward;

    /// <summary>What the spin on the reels has won, until its window has counted it.</summary>
    private double mUntoldWin;

    /// <summary>The spin that has won it.</summary>
    private Order? mOrder;

    public override double UntoldCoins => UIHeadInforPopup.m_IsDlayRefreshView ? mUntoldWin : 0;

    /// <summary>The cells of each line that the last spin has won with, from left to right.</summary>
    protected List<List<UISlotMachineWheelItem>> mAllWinSlotItems { get; } = [];

    protected virtual void InitialPlayButtonState()
    {
        var touches = EventTriggerListener.Get(m_OnPlay.Object);
        touches.onDown = (_, _) => OnClickDown();
        touches.onUp = (_, _) => OnClickUp();
    }

    /// <summary>Shows the state of the button that spins.</summary>
    protected virtual void SetPlayButtonStateAndView(SlotchPlayButtonState state) { }

    /// <summary>The reels begin to roll or stand again.</summary>
    protected virtual void SetLineEffectState(bool isPlaying) { }

    /// <summary>A big win begins or ends.</summary>
    protected virtual void OnShowOrHideBigWinAinimation(bool isShow) { }

    /// <summary>Asks for a spin if the balance covers it and none is on its way.</summary>
    protected virtual bool TryToPlaySlotMachine()
    {
        mAudioController.PlayNormalAudioSync(AudioPathDefine.SlotButtonPath, S_Volume);
        var isDescribed = SlotMachineDataMgr.mCurSlotMachine is not null && SlotMachineDataMgr.mAllSlotMachineWheelItems.Count > 0;
        if (!isDescribed || mBettingLevel.Count == 0)
        {
            // It couldn't be described when the player came back to it.
            MakeReady();
            SlotMachineModuleManager.RequestGetSlotMachineConfigure();
            Tell("@SystemBusy");
            return false;
        }
        if (!OauthDataMgr.CheckUserCoinEnough(mCurBettingCount))
        {
            MakeReady();
            return false;
        }
        if (mReelStateInfor != ReelState.None || mSlotchPlayButtonState == SlotchPlayButtonState.None || mIsAwaitingAward)
            return false;
        SetOperateBettingButtonState(false);
        mIsAwaitingAward = true;
        SlotMachineModuleManager.RequestGetSlotMachineAward(mCurBettingCount);
        return true;
    }

    protected virtual void OnResponseGetSlotMachineAward(
        int messageId, ResponseModelOfSlotsRequestResponse? response, HttpErrorResponse? errorResponse)
    {
        // The answer to a spin of an earlier visit only changes the balance.
        if (!mIsAwaitingAward)
            return;
        mIsAwaitingAward = false;
        if (errorResponse is not null || response?.data is null)
        {
            StopAllCoroutine();
            mSlotMachineState = SlotMachineState.Stop;
            MakeReady();
            Tell(errorResponse?.message ?? "@SystemBusy");
            return;
        }
        if (mReelStateInfor != ReelState.None)
            return;
        mReelStateInfor = ReelState.DataReady;
        mUntoldWin = SlotMachineDataMgr.WinAmount;
        mOrder = mUntoldWin > 0 ? Orders.BeginTelling() : null;

        // Reckoned back from the answer, since the balance at hand may be behind it or hold this spin already.
        var staked = response.data.memberInfo is { } balances
            ? balances.coin - SlotMachineDataMgr.WinAmount
            : OauthDataMgr.UserConin - mCurBettingCount;
        OauthDataMgr.UpdateCoinAmount(staked, false, true);
        UIHeadInforPopup.LockReflushAccountInfor();
        OauthDataMgr.UpdateAccount(response.data.memberInfo, false, true);
        if (mSlotMachineState == SlotMachineState.Stop)
            StartCoroutine(BegingRollingReels());
        else
            HideAllWinItem();
    }

    /// <summary>One spin, or one after the other until the player ends it.</summary>
    protected virtual IEnumerator BegingRollingReels()
    {
        if (mSlotchPlayButtonState != SlotchPlayButtonState.AutoPlay)
        {
            mSlotMachineState = SlotMachineState.PlayOnce;
            HideAllWinItem();
            while (mReelStateInfor != ReelState.DataReady)
                yield return AsyncManager.WaitFor_Second_0_1;
            yield return DoBegingRollingReels();
            SetPlayButtonStateAndView(SlotchPlayButtonState.None);
        }
        while (mSlotchPlayButtonState == SlotchPlayButtonState.AutoPlay)
        {
            mSlotMachineState = SlotMachineState.AutoPlay;
            HideAllWinItem();
            mLastTimeRecordResquest = Clock.Time; // game time: no answer is handed out in the background
            while (mReelStateInfor != ReelState.DataReady)
            {
                if (Clock.Time - mLastTimeRecordResquest > SMaxWaitResponseTime + S_RequestFirst)
                {
                    GiveUpWaiting();
                    yield break;
                }
                yield return AsyncManager.WaitFor_Second_0_1;
            }
            yield return DoBegingRollingReels();
            if (mSlotchPlayButtonState != SlotchPlayButtonState.AutoPlay)
                break;
            yield return BeSeen(1); // Nothing is staked behind the store or a video.
            if (mSlotchPlayButtonState != SlotchPlayButtonState.AutoPlay || !TryToPlaySlotMachine())
                break;
        }
        mSlotMachineState = SlotMachineState.Stop;
    }

    /// <summary>Rolls the reels, which stop one after the other on the answer, and shows what it has won.</summary>
    protected virtual IEnumerator DoBegingRollingReels()
    {
        mReelStateInfor = ReelState.StartRoll;
        mAudioController.PlayNormalAudioSync(AudioPathDefine.SlotSpinPath, S_Volume);
        SetLineEffectState(true);
        Roll(mVerticalLoopCircleTween1);
        yield return Wait.Seconds(S_BetweenReels);
        Roll(mVerticalLoopCircleTween2);
        yield return Wait.Seconds(S_BetweenReels);
        Roll(mVerticalLoopCircleTween3);
        yield return Wait.Seconds(S_RollTime / 2);

        // What comes into view from now on is what the reels will rest on.
        mReelStateInfor = ReelState.RollingWaitStop;
        SlotMachineDataMgr.UpdateDataWithTemp();
        yield return null;
        mReelStateInfor = ReelState.TryToStopRoll;
        while (mVerticalLoopCircleTween3.IsScrolling)
            yield return null;
        mAudioController.StopNormalAudio(AudioPathDefine.SlotSpinPath, false);
        yield return AsyncManager.WaitFor_Second_0_5;

        SetLineEffectState(false);
        SetOperateBettingButtonState(true);
        mTotalWinAccount += SlotMachineDataMgr.WinAmount;
        ShowTotalWin();
        UIHeadInforPopup.UnLockReflushAccountInfor(true);
        yield return ShowWinningEffect();
        mReelStateInfor = ReelState.None;
    }

    protected virtual IEnumerator ShowWinningEffect()
    {
        if (SlotMachineDataMgr.WinAmount == 0)
            yield break;
        yield return ShowWinLineTable();
        if (SlotMachineDataMgr.BigWinLevel == 1)
        {
            yield return BeSeen(0.2f);
            mUISlotMachineBigWinBasePopWindow = UIPageManager.ShowPopWindow<UISlotMachineBigWinBasePopWindow>(
                UISlotMachineBigWinBasePopWindowName, UISlotMachineBigWinBasePopWindowPath);
            mUISlotMachineBigWinBasePopWindow?.WhenRead += CountWinAsTold;
            mUISlotMachineBigWinBasePopWindow?.ShowSlotMachineBigWin(SlotMachineDataMgr.WinAmount, S_WindowTime);
            OnShowOrHideBigWinAinimation(true);
            yield return mUISlotMachineBigWinBasePopWindow?.BeSeen(5);
            mUISlotMachineBigWinBasePopWindow?.HideSlotMachineBigWin(S_WindowTime);
            OnShowOrHideBigWinAinimation(false);
        }
        else
        {
            yield return BeSeen(0.1f);
            mUISlotMachineSmallWinPopBaseWindow = UIPageManager.ShowPopWindow<UISlotMachineSmallWinPopBaseWindow>(
                UISlotMachineSmallWinPopBaseWindowName, UISlotMachineSmallWinPopBaseWindowPath);
            mUISlotMachineSmallWinPopBaseWindow?.StandAbove(m_Reel1.Rect);
            mUISlotMachineSmallWinPopBaseWindow?.WhenRead += CountWinAsTold;
            mUISlotMachineSmallWinPopBaseWindow?.ShowSlotMachineSmallWin(SlotMachineDataMgr.WinAmount, S_WindowTime);
            yield return mUISlotMachineSmallWinPopBaseWindow?.BeSeen(3);
            mUISlotMachineSmallWinPopBaseWindow?.HideSlotMachineSmallWin(S_WindowTime);
        }
        yield return Wait.Seconds(0.4f);
    }

    /// <summary>Lights the winning lines one after the other, and the ball runs along them.</summary>
    protected virtual IEnumerator ShowWinLineTable()
    {
        mAllWinSlotItems.Clear();
        foreach (var rows in SlotMachineDataMgr.SlotMachineHitInforWinningLines ?? [])
            mAllWinSlotItems.Add([.. Reels.Zip(rows, static (reel, row) => CellInRow(reel, row)).OfType<UISlotMachineWheelItem>()]);
        foreach (var line in mAllWinSlotItems)
        {
            line.ForEach(static cell => cell.ShowSelectEffect());
            if (Effect_WinBallAnim is not { } ball)
                continue;
            for (var i = 0; i < line.Count; i++)
            {
                var place = line[i].Rect.WorldPosition;
                if (i == 0)
                {
                    ball.Rect.WorldPosition = place;
                    ball.Active = true;
                }
                else
                {
                    mAudioController.PlayNormalAudioSync(AudioPathDefine.SlotPaylinePath, S_Volume, true);
                    ball.Rect.MoveWorldTo(place, S_BallTime).By(Ease.Linear);
                }
                yield return Wait.Seconds(S_BallTime);
            }
            yield return AsyncManager.WaitFor_Second_0_1;
            ball.Active = false;
        }
    }

    /// <summary>Puts the lights of the last win out, and the reels back to the start of their strips.</summary>
    protected virtual void HideAllWinItem()
    {
        mAllWinSlotItems.ForEach(static line => line.ForEach(static cell => cell.HideSelectEffect()));
        foreach (var (index, reel) in Reels.Index())
            Refill(reel, index);
    }

    protected virtual void ShowSlotTimeOutView()
    {
        if (mIsShowTimeoutView)
            return;
        mIsShowTimeoutView = true;
        UIPageHelpUtility.PushSpecialPromptPage_DoubleButton(
            true, "@spinTimeoutTxt", "@slotTimeout", "@confirm", "@cancel", Forget, Forget, false);

        void Forget() => mIsShowTimeoutView = false;
    }

    private static UISlotMachineWheelItem? CellInRow(VerticalLoopCircleTween reel, int row)
    {
        var cells = reel.AllLoopCircleItems.Values;
        var cell = cells.FirstOrDefault(item => SlotMachineDataMgr.GetStripPosition(item.DataIndex) == row + 1);
        return cell?.Object.Get<UISlotMachineWheelItem>();
    }

    private static void Roll(VerticalLoopCircleTween reel) =>
        reel.RollViewEx(LoopViewShowDirection.Down, SlotMachineDataMgr.SlotMachineWheelItemCountPer * SRollCount, S_RollTime);

    private void OnClickDown() => mLastTimeRecordPointDownTime = Clock.Time; // game time: a frame that takes long makes no long press

    private void OnClickUp()
    {
        var isLong = Clock.Time - mLastTimeRecordPointDownTime > S_LongPress;
        switch (mSlotchPlayButtonState)
        {
            case SlotchPlayButtonState.None when mSlotMachineState == SlotMachineState.Stop:
                if (isLong)
                    AppsFlyerManager.AppsFlyCommonTrace(AppsFlyerEventDefine.Slot_AutoSpin);
                SetPlayButtonStateAndView(isLong ? SlotchPlayButtonState.AutoPlay : SlotchPlayButtonState.Stop);
                if (!TryToPlaySlotMachine())
                    SetPlayButtonStateAndView(SlotchPlayButtonState.None);
                break;
            case SlotchPlayButtonState.AutoPlay:
            case SlotchPlayButtonState.Stop when !isLong && mSlotMachineState == SlotMachineState.PlayOnce:
                SetPlayButtonStateAndView(SlotchPlayButtonState.None);
                break;
        }
    }

    private void CountWinAsTold()
    {
        mUntoldWin = 0;
        Orders.EndTelling(mOrder);
    }

    /// <summary>The next spin can be asked for.</summary>
    private void MakeReady()
    {
        mReelStateInfor = ReelState.None;
        SetPlayButtonStateAndView(SlotchPlayButtonState.None);
        SetOperateBettingButtonState(true);
    }

    private void GiveUpWaiting()
    {
        if (!mIsShowTimeoutView)
        {
            ShowSlotTimeOutView();
            SetPlayButtonStateAndView(SlotchPlayButtonState.None);
        }
        mSlotMachineState = SlotMachineState.Stop;
    }
}
