namespace Qel.Brenlo;

/// <summary>
/// Plays the scores of a match along a line. It follows the real time, as the room does, and counts all that is due in each frame: however
/// many frames are dropped, it ends in time and with the true score.
/// </summary>
public abstract class UILeagueSliderItem : Component
{
    [Element("TimeLine")] private Image m_imgTimeLine = null!;
    [Element("TimeLinePoint")] private Slider m_sliderTimeLinePoint = null!;

    private Queue<(SoreState Score, bool IsHome)> mScores = [];
    private Action<int, int>? m_ScoreChangeCallback, mCompleteCallback;
    private float mStartTime;
    private int mHomeScore, mGuestScore;

    /// <summary>How long the whole match plays.</summary>
    protected abstract float Seconds { get; }

    /// <summary>The part of the line that the whole match fills.</summary>
    protected virtual float Length => 1;

    protected Image TimeLine => m_imgTimeLine;

    /// <summary>
    /// Starts a match of which a share, from 0 to 1, is over already. Both callbacks get the totals of the home team and the guest.
    /// </summary>
    public void ShowMatchRunningView(
        LeagueTeamModel home, LeagueTeamModel guest, float played, SliderScoreColor color,
        Action<int, int> scoreChangeCallback, Action<int, int> completeCallback)
    {
        InitShowView(home, guest, color);
        var homeScores = ScoresOf(home).Select(static score => (Score: score, IsHome: true));
        var guestScores = ScoresOf(guest).Select(static score => (Score: score, IsHome: false));
        mScores = new(homeScores.Concat(guestScores).OrderBy(static due => due.Score.Share));
        m_ScoreChangeCallback = scoreChangeCallback;
        mCompleteCallback = completeCallback;
        mHomeScore = 0;
        mGuestScore = 0;
        mStartTime = Clock.RealTime - played * Seconds;
        scoreChangeCallback(0, 0);
        UpdatePrecent(played);
    }

    /// <summary>Gets ready for a match, with nothing of the last one left.</summary>
    protected virtual void InitShowView(LeagueTeamModel home, LeagueTeamModel guest, SliderScoreColor color) { }

    /// <summary>When a team scores, and how much.</summary>
    protected abstract IEnumerable<SoreState> ScoresOf(LeagueTeamModel team);

    /// <summary>Draws a score that has just been counted into its team's total.</summary>
    protected virtual void CreateGoalIcon(SoreState score, bool isHome, int total) { }

    /// <summary>The scores of a team whose time line holds times on a scale, with their points beside it.</summary>
    protected static IEnumerable<SoreState> TimedScores(LeagueTeamModel team, float scale) =>
        team.scoreTimeLine.Select((time, index) =>
        {
            var points = (team as ResponseNFLTeamModel)?.scores.ElementAtOrDefault(index) ?? 0;
            return new SoreState(time / scale, points, index);
        });

    protected override void OnCreated() => ElementAttribute.Bind(this);

    protected override void OnFrame()
    {
        if (mCompleteCallback is not { } complete)
            return;
        var share = Math.Min(1, (Clock.RealTime - mStartTime) / Seconds);
        UpdatePrecent(share);
        if (share < 1)
            return;
        mCompleteCallback = null;
        complete(mHomeScore, mGuestScore);
    }

    protected override void OnDeactivated() => mCompleteCallback = null;

    private void UpdatePrecent(float share)
    {
        m_imgTimeLine.FillAmount = m_sliderTimeLinePoint.Value = share * Length;
        while (mScores.TryPeek(out var due) && (due.Score.Share <= share || share >= 1))
        {
            mScores.Dequeue();
            if (due.IsHome)
                mHomeScore += due.Score.Points;
            else
                mGuestScore += due.Score.Points;
            CreateGoalIcon(due.Score, due.IsHome, due.IsHome ? mHomeScore : mGuestScore);
            m_ScoreChangeCallback!(mHomeScore, mGuestScore);
        }
    }

    /// <summary>One score of a team.</summary>
    /// <param name="Share">How much of the match is over when it falls.</param>
    /// <param name="Index">Its place in the team's time line.</param>
    protected readonly record struct SoreState(float Share, int Points, int Index);
}
