namespace Qel.Brenlo;

/// <summary>The clock that ends the betting.</summary>
public abstract partial class UILeaguePage
{
    [Element] private SceneObject m_clockObj = null!;
    [Element("clockObj")] private Motion m_clockAnim = null!;
    [Element] private Text m_countdownText = null!;
    [Element] private Image m_Time = null!;

    private readonly RoundClock mClock = new();

    /// <summary>The seconds that the clock shows; none before it has shown any of this phase.</summary>
    private long? mShownSeconds;

    /// <summary>The clock has run out, and stands until the next phase.</summary>
    private bool mIsForceStopTimer => mShownSeconds == 0;

    /// <summary>The present in Unix seconds, by the clock that the game trusts.</summary>
    protected virtual long Now => DateTime_Ex.UtcNowToTimestamp_Second();

    /// <summary>From so many seconds on the clock ticks and shakes.</summary>
    protected abstract int HurrySeconds { get; }

    /// <summary>What the clock says.</summary>
    protected virtual string CountdownText(long seconds) => $"{seconds}";

    /// <summary>Announces that no more bets are taken.</summary>
    protected abstract void ShowEndTip();

    protected override void UpdateCall() => ShowOrFlushTimer();

    /// <summary>Draws the clock when another second has begun.</summary>
    private void ShowOrFlushTimer()
    {
        m_clockObj.Active = Data.mCurModel is { IsRunning: false };
        var left = mClock.Left;
        if (!m_clockObj.Active || mIsForceStopTimer || left == mShownSeconds)
            return;
        mShownSeconds = left;
        m_Time.FillAmount = left == 0 ? 1 : 1 - (float)left / mClock.Span;
        m_countdownText.Value = CountdownText(left);
        if (left == 0)
            ShowCompleteTicker();
        else if (left <= HurrySeconds)
        {
            PlaySound(AudioPathDefine.CommonCountDownPath);
            m_clockAnim.Play();
        }
    }

    private void ShowCompleteTicker()
    {
        mIsCanBet = false;
        m_clockAnim.Stop();
        foreach (var card in Cards)
            card.CloseBets();
        if (!IsShowingWin)
            ShowEndTip();

        // The room may pay from now on, and a request could bring the new balance before the room has told of the matches.
        UIHeadInforPopup.LockReflushAccountInfor();
    }

    /// <summary>The clock begins anew with the phase of a round, and without one it is gone.</summary>
    private void ResetTimer(ILeagueRound? round)
    {
        mShownSeconds = null;
        m_clockObj.Active = false;
        if (round is not null)
            mClock.Start(round.fullTime - round.goingTime, round.sendTime, Now);
    }
}
