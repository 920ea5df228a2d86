/*
 * Shows a jackpot on rolling drums, with texts for pool, winnings and spins, and lets the player
 * draw with a lever. ShowJackpotInfor sets the state; later changes of the match reach
 * OnNotifyMatchStateChange, and the answer to a pull reaches OnResponseGetMatchJackpotAward. Both
 * roll the drums through StartJackpotRollerTween, whose end refreshes the texts and tells the
 * prize. The digits lie in the static list of MatchJackpotController, which the wheels' callbacks
 * read cell by cell. mIsRolling and mIsDrawing keep a pull from starting during a roll or another
 * draw.
 */
using System.Collections;
using static Qel.Brenlo.MatchJackpotController;

namespace Qel.Brenlo;

/// <summary>The jackpot of the match on nine drums. After the end those who have bet pull the lever for a share.</summary>
public class UIMatchJackpotPopWindow : UIBasePopWindowTweenEffect
{
    private const int S_Turns = 3;
    private const float S_RollSeconds = 3;
    private const float S_BetweenDrums = 0.05f;

    [Element] private SceneObject m_JackpotRollertParent = null!;
    [Element] private Text m_JackpotPoolValue = null!;
    [Element] private Text m_WonJackpotValue = null!;
    [Element] private Button m_JoystickBall = null!;
    [Element] private Button m_LeverFoot = null!;
    [Element] private Motion m_Lever = null!;
    [Element] private SceneObject m_Effect_jackpot_joystickBall_glow = null!;
    [Element] private Text m_TipText = null!;
    [Element] private Text m_SpinTimesTxt = null!;
    [Element] private Button m_onClose = null!;

    private List<VerticalLoopCircleTween> mAllJackpotWheels = [];
    private JackpotResponseJackpotResponse mJackpotInfor = new();
    private double mTotalJackpotForShow;
    private double mMyBonusForShow;

    /// <summary>The drums follow the pool until they have shown a win.</summary>
    private bool mIsNeedShowTotalAccount = true;
    private bool mIsRolling;

    /// <summary>Whether a draw waits for its answer.</summary>
    private bool mIsDrawing;

    /// <summary>What the last draw has won, until the roll has ended and it is shown as a prize.</summary>
    private double? mPrize;

    /// <summary>The draw that has won it.</summary>
    private Order? mOrder;

    private int mChangeLeft => mJackpotInfor.myChance;

    private bool IsOver => mJackpotInfor.matchState == MatchState.Finished;

    /// <summary>
    /// In the second of endTime itself it is not yet too late. The clock is read at each call but
    /// no timer asks again, so glow and tip change with their next refresh.
    /// </summary>
    private bool IsTooLate => mJackpotInfor.endTime < DateTime_Ex.UtcNowToTimestamp_Second();

    /// <summary>Shows the pool at once, without rolling.</summary>
    public void ShowJackpotInfor(JackpotResponseJackpotResponse jackpot)
    {
        // A roll under way is cut off before its last lines, hence mIsRolling is reset below. Left
        // true, it would block the lever and later rolls.
        StopAllCoroutine();
        mJackpotInfor = jackpot;
        mMyBonusForShow = jackpot.myBonus;
        mTotalJackpotForShow = jackpot.jackpot;
        mIsRolling = false;
        // The digits come before RefillData, as the wheels ask for them through OnItemShowAct. An
        // amount of 1234 gives 0 0 0 0 0 1 2 3 4.
        InitialedAllRollerItemValues(GetWillShowRollerItemInfor(mTotalJackpotForShow, RollerCount, 0));
        mAllJackpotWheels.ForEach(static wheel => wheel.RefillData(JackpotRollerDateCount, 0));
        ShowBaseView();
        ShowEffect();
    }

    protected override void OnInitialed()
    {
        base.OnInitialed();
        mAllJackpotWheels = [.. m_JackpotRollertParent.Below<VerticalLoopCircleTween>()];
        // The column is the wheel's place in the order found and also its index in the list of
        // digits, so the wheels must be found from left to right.
        foreach (var (column, wheel) in mAllJackpotWheels.Index())
        {
            ResourcesManagerUtility.LoadAssetSync<SceneObject>(
                PathDefine.UIMatchJackPotRollerItemPath, wheel, (_, template) => wheel.initialed(template));
            wheel.OnItemShowAct = (cell, item) =>
            {
                // DataIndex 1 is the drum's own value. With value 7, DataIndex 0 gives (7 - 1 +
                // 10) % 10 = 6 and DataIndex 4 gives (7 + 3 + 10) % 10 = 0.
                var value = GetJackpotRollerItemValueByIndex(column, item.DataIndex - 1);
                cell.Object.GetOrAdd<UIMatchJackPotRollerItem>().InitialedAndShowValue($"{value}");
            };
        }
    }

    protected override void RegisterButtonEvent()
    {
        m_JoystickBall.Clicked += OnJoystickBallClick;
        m_LeverFoot.Clicked += OnJoystickBallClick;
        m_onClose.ClickedAfterDraw(AdvertHomeLocation.MatchJackpotRewarkTipClose, () => HidePopWindow());
    }

    protected override void RegistEventMessage()
    {
        base.RegistEventMessage();
        Listen<JackpotGetResponse?, HttpErrorResponse?>(UIEventUsage.ResponseGetMatchJackpotReward, OnResponseGetMatchJackpotAward);
        Listen<int>(UIEventUsage.NotifyMatchStateChange, OnNotifyMatchStateChange);
    }

    protected override void OnBeforeInVisible()
    {
        base.OnBeforeInVisible();
        mAllJackpotWheels.ForEach(static wheel => wheel.ResetView());
        // Closing can cut off a roll or a draw that would have cleared its flag and released the
        // balance. All three are undone here, or the lever would stay dead at the next opening.
        mIsRolling = false;
        mIsDrawing = false;
        UIHeadInforPopup.UnLockReflushAccountInfor(true);
        // Who closes it while the drums roll sees his prize at once.
        ShowPrize();
        Clear();
    }

    private void ShowBaseView()
    {
        m_JackpotPoolValue.Value = Plain(mTotalJackpotForShow);
        m_WonJackpotValue.Value = Plain(mMyBonusForShow);
        m_SpinTimesTxt.Value = $"x {mChangeLeft}";
        ShowTipsView();
    }

    private void ShowTipsView()
    {
        // A bet that was sold or given back earns no spin.
        var hasEarnedSpins = mChangeLeft > 0 || mMyBonusForShow > 0;
        var isCalledOff = mJackpotInfor.matchState is MatchState.Cancelled or MatchState.Abandoned;
        // The first case that fits wins. A called-off match must come before the test of IsOver,
        // since it is not Finished either. A finished match with pool 50, time left and 2 spins
        // gets Text2; with no spins left but a bonus won, Text3.
        m_TipText.Value = Say(
            isCalledOff ? "@jackpotPageText5"
            : !IsOver ? "@jackpotPageText6"
            : !hasEarnedSpins ? "@MathchJackpotTip2"
            : mJackpotInfor.jackpot < 1 ? "@jackpotPageText5"
            : IsTooLate ? "@jackpotPageText7"
            : mChangeLeft != 0 ? "@jackpotPageText2" : "@jackpotPageText3");
    }

    private void ShowEffect() => m_Effect_jackpot_joystickBall_glow.Active = IsOver && !IsTooLate && mChangeLeft != 0;

    private void OnJoystickBallClick()
    {
        if (mIsRolling || mIsDrawing)
            return;

        if (MatchTradeDataMgr.mCurMatchStage is not (MatchStage.Finished or MatchStage.OverTimeFinished))
        {
            Tell("@matchJackpotNotOpen");
        }
        else if (mChangeLeft > 0)
        {
            mIsDrawing = true;
            // The balance would tell the win before the drums do.
            UIHeadInforPopup.LockReflushAccountInfor();
            MatchTradeModuleManager.RequestGetMatchJackReward(MatchTradeDataMgr.mCurMatchID);
        }
        else
        {
            Tell(m_TipText.Value);
        }
    }

    private void OnResponseGetMatchJackpotAward(int messageId, JackpotGetResponse? draw, HttpErrorResponse? error)
    {
        mIsDrawing = false;
        if (error is not null)
            Tell(error.message);
        // No roll follows to release the balance, so it is released here. The spins stay as they
        // were.
        if (draw is null)
        {
            UIHeadInforPopup.UnLockReflushAccountInfor(true);
            return;
        }

        // Spins and winnings are stored now, but their texts wait for ShowBaseView at the end of
        // the roll. With 20 won before and a bonus of 5, the text reads 20 until the drums have
        // stopped, then 25.
        mJackpotInfor.myChance = draw.leftChance;
        mMyBonusForShow += draw.bonus;
        mPrize = draw.bonus;
        mOrder = Orders.BeginTelling();
        mIsNeedShowTotalAccount = false;
        ShowEffect();
        m_Lever.Play();
        mAudioController.PlayNormalAudioSync(AudioPathDefine.SlotSpinPath, 0.5f);
        StartCoroutine(StartJackpotRollerTween(draw.bonus));
    }

    private void OnNotifyMatchStateChange(int messageId, int matchId)
    {
        if (MatchTradeDataMgr.mCurMatchModel is not { } match)
            return;

        // The draws are dealt with the last whistle.
        if (match.state == MatchState.Finished && !IsOver)
            MatchInforModuleManager.RequestGetMatchJackpotInfor(match.matchId);
        // Written after the test above, which needs the state from before. Once Finished is
        // stored, further messages do not ask for the jackpot again.
        mJackpotInfor.matchState = MatchTradeDataMgr.mCurMatchState;
        ShowEffect();
        if (match.jackpot == mTotalJackpotForShow)
            return;

        mTotalJackpotForShow = match.jackpot;
        // A new pool is just kept during a roll; the end of the roll writes it to the texts.
        if (mIsRolling)
            return;

        ShowBaseView();
        if (mIsNeedShowTotalAccount)
            StartCoroutine(StartJackpotRollerTween(mTotalJackpotForShow));
    }

    /// <summary>The drums start one after the other; half way, when they are fastest, they get their new digits.</summary>
    private IEnumerator StartJackpotRollerTween(double amount)
    {
        if (mIsRolling)
            yield break;

        mIsRolling = true;
        foreach (var wheel in mAllJackpotWheels)
        {
            // Thirty places are three full turns of ten digits, so a drum comes back to the place
            // where it started.
            wheel.RollViewEx(LoopViewShowDirection.Down, JackpotRollerDateCount * S_Turns, S_RollSeconds);
            yield return Wait.Seconds(S_BetweenDrums);
        }

        // Nine starts take 9 × 0.05 = 0.45 s, so the digits change 1.95 s after the first drum has
        // started and 1.55 s after the last one has.
        yield return Wait.Seconds(S_RollSeconds / 2);
        InitialedAllRollerItemValues(GetWillShowRollerItemInfor(amount, RollerCount, 2));
        // This ends at 3.9 s, while the last drum, started at 0.4 s, needs until 3.4 s. The prize
        // therefore comes after the drums have stopped.
        yield return Wait.Seconds(S_RollSeconds / 2 + RollerCount * S_BetweenDrums);

        mIsRolling = false;
        UIHeadInforPopup.UnLockReflushAccountInfor(true);
        ShowBaseView();
        ShowPrize();
    }

    private void ShowPrize()
    {
        if (mPrize is not { } prize)
            return;
        // Cleared before the telling, because the end of a roll and the closing of the window both
        // come here and a prize must be told once.
        mPrize = null;
        Orders.TellBy(APPFunctionJumpManager.S_Instance.EntryMultiplePrize(
            "", Plain(prize), BusiType.Coin, null, "", true, AdvertHomeLocation.None), mOrder);
    }
}
