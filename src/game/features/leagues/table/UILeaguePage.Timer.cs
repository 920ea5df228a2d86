namespace Qel.Brenlo;

/// <summary>The clock that ends the betting.</summary>
public abstract partial class UILeaguePage
{
    [Element] private SceneObject m_clockObj = null!;
    [Element("clockObj")] private Motion m_clockAnim = null!;
    [Element] private Text m_countdownText = null!;
    [Element] private Image m_Time = null!;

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
        if (Data.mCurModel is not { IsRunning: false } round || mIsForceStopTimer)
            return;
        var span = round.fullTime - round.goingTime;
        var left = span > 0 ? Math.Max(0, span - (Now - round.sendTime)) : 0;
        if (left == mShownSeconds)
            return;
        mShownSeconds = left;
        m_Time.FillAmount = left == 0 ? 1 : 1 - (float)left / span;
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
        ShowEndTip();

        // The room may pay from now on, and a request could bring the new balance before the room has told of the matches.
        UIHeadInforPopup.LockReflushAccountInfor();
    }

    private void ResetTimer() => (mShownSeconds, m_clockObj.Active) = (null, false);
}
