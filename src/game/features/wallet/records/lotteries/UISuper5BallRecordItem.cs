using Qel.Protocol.Rules;

namespace Qel.Brenlo;

/// <summary>
/// What both kinds of Super 5 Ball rows show: the first line with its hits, the way it is played, the stake and the prize.
/// </summary>
public abstract class UISuper5BallRecordItem : EnhancedScrollerCellView
{
    [Element("Time")] protected Text m_TimeText = null!;
    [Element] protected Text m_StateText = null!;
    [Element] protected Text m_TotalNumber = null!;
    [Element] protected Text m_PrizeNumber = null!;
    [Element] private Text m_TypeNumber = null!;
    [Element] private SceneObject m_Balls = null!;

    /// <summary>Shows a line against a draw, and returns how many numbers it has; none if it can't be read.</summary>
    protected int ShowLine(string? betCode, string? openCode)
    {
        SuperPickDataMgr.GetSupePickCodeTypeAndNumber(betCode, out _, out var numbers);
        SuperPickDataMgr.GetSupePickCodeNumbers(openCode, out var draw);
        var type = (SuperBallType)numbers.Count;
        var isPlayed = type is SuperBallType.Straight2 or SuperBallType.Straight3 or SuperBallType.Lucky5;
        if (!isPlayed)
            numbers = [];
        m_TypeNumber.Value = isPlayed ? Super5BallDataMgr.GetTypeName(type) : "";
        var hits = LotteryHits.Ball5(numbers, draw);
        foreach (var (place, ball) in m_Balls.Below<UIShowSelectNumber>().Index())
        {
            ball.Object.Active = place < numbers.Count;
            ball.ShowHideSelImg($"{numbers.ElementAtOrDefault(place)}", hits.Contains(place));
        }
        return numbers.Count;
    }
}
