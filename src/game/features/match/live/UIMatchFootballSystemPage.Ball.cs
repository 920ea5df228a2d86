using System.Collections;
using System.Numerics;

namespace Qel.Brenlo;

// While a team has the ball it is passed every two seconds, and a bar reaches from that team's goal to it.
public partial class UIMatchFootballSystemPage
{
    /// <summary>Who has the ball, and how far he has come.</summary>
    public enum MatchStatusType
    {
        None = 0,
        HomeAT = 1,
        HomeDAT = 2,
        AwayAT = 3,
        AwayDAT = 4,
        HomeSAFE = 5,
        AwaySAFE = 6,
    }

    private const float minAttackBarWidth = 230;

    /// <summary>How far from the middle the bars begin.</summary>
    private const float S_BarStart = 330;

    private static readonly Color homeAttackColor = ColorExpand.HtmToColor("#008CDB");
    private static readonly Color awayAttackColor = ColorExpand.HtmToColor("#FF8200");
    private static readonly Color homeDATColor = ColorExpand.HtmToColor("#FF0000");
    private static readonly Color awayDATColor = ColorExpand.HtmToColor("#FF0000");

    private static readonly Dictionary<MatchStatusType, Possession> S_Possessions = new()
    {
        [MatchStatusType.HomeSAFE] = new(true, "@Safe", homeAttackColor, -220, -15, -130, -20),
        [MatchStatusType.HomeAT] = new(true, "@attack", homeAttackColor, 10, 140, -130, -20),
        [MatchStatusType.HomeDAT] = new(true, "@dangerousAttacks", homeDATColor, 165, 230, -120, -22),
        [MatchStatusType.AwaySAFE] = new(false, "@Safe", awayAttackColor, 15, 200, -130, -12),
        [MatchStatusType.AwayAT] = new(false, "@attack", awayAttackColor, -132, -13, -136, -8),
        [MatchStatusType.AwayDAT] = new(false, "@dangerousAttacks", awayDATColor, -210, -170, -120, -30),
    };

    [Element] private LayoutRect m_HomeFootballMove = null!;
    [Element] private LayoutRect m_AwayFootballMove = null!;

    private MatchStatusType mMatchStatus;
    private bool isMatchRunning;
    private bool canBallMoving;

    /// <summary>Where the ball was played to last.</summary>
    private Vector2 ballPosition = UIPitchPlayers.CentreSpot;

    /// <summary>The ball's routine ends when the match does.</summary>
    public void UpdateMatchRunningStatus(bool running) => isMatchRunning = running;

    public void AnimBallMove() => StartCoroutine(RefreshBallPosition());

    private void ResetData()
    {
        isMatchRunning = false;
        canBallMoving = false;
        mMatchStatus = MatchStatusType.None;
        ballPosition = UIPitchPlayers.CentreSpot;
    }

    /// <summary>The next step of the routine takes it up.</summary>
    private void SetMatchState(MatchStatusType status)
    {
        mMatchStatus = status;
        canBallMoving = true;
    }

    private IEnumerator RefreshBallPosition()
    {
        while (isMatchRunning)
        {
            if (canBallMoving)
            {
                var possession = S_Possessions[mMatchStatus];
                var point = possession.AnyPoint();
                if (IsOnPitch(point))
                {
                    RefreshBackgroundMask(possession, point);
                    yield return AsyncManager.WaitFor_TwoSecond;
                    continue;
                }
            }

            yield return null;
        }
    }

    private bool IsOnPitch(Vector2 point) =>
        QelCommon.pInQuadrangle(PlaceOf("Point0"), PlaceOf("Point1"), PlaceOf("Point2"), PlaceOf("Point3"), point);

    private void RefreshBackgroundMask(Possession possession, Vector2 point)
    {
        ResetDisplayInfo();
        SetMovingBall(possession.IsHome, point, 1);
        SetAttackBar(possession);
        m_Players.Follow(point, possession.IsHome);
    }

    /// <summary>The side's ball goes on from where the ball was, whoever had it.</summary>
    private void SetMovingBall(bool home, Vector2 to, float seconds)
    {
        var ball = home ? m_HomeFootballMove : m_AwayFootballMove;
        ball.Position = ballPosition;
        ball.Object.Active = true;
        ball.MoveTo(to, seconds);
        ballPosition = to;
    }

    private void SetAttackBar(Possession possession)
    {
        var side = possession.IsHome ? "Home" : "Away";
        var attackBarWidth = Math.Max(S_BarStart + (possession.IsHome ? ballPosition.X : -ballPosition.X), minAttackBarWidth);
        var bar = GetComponentByName<Image>($"{side}Attack");
        bar.Object.Active = true;
        bar.Color = possession.Color;
        GetComponentByName<Text>($"{side}AttackText").Value = Say(possession.Text);
        bar.Rect.SizeTo(new Vector2(attackBarWidth, 47), 1).By(Ease.Linear);
        GetGameObjectByName($"glow{side}Attack").Rect.SizeTo(new Vector2(attackBarWidth, 46), 1).By(Ease.Linear);
    }

    private void HideAllMovingBalls()
    {
        foreach (var ball in new[] { m_HomeFootballMove.Object, m_AwayFootballMove.Object })
        {
            Tween.CompleteAll(ball);
            ball.Active = false;
        }
    }

    /// <summary>A way of having the ball: what its bar looks like, and the part of the pitch in which the ball stays.</summary>
    private sealed record Possession(bool IsHome, string Text, Color Color, float minX, float maxX, float minY, float maxY)
    {
        public Vector2 AnyPoint() => new(Chance.Between(minX, maxX), Chance.Between(minY, maxY));
    }
}
