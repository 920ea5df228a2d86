using System.Collections;

namespace Qel.Brenlo;

/// <summary>
/// A reel of the draw. Its children are the balls from 1 on. It turns, slows down with every turn, and glides onto its number.
/// </summary>
public class UIPostionNumber : Component
{
    private const float Pitch = 110;
    private const float OutOfView = -1000;

    /// <summary>Speeds are units in a thirtieth of a second.</summary>
    private const float TicksASecond = 30;
    private const float SlowingPerTurn = 1.5f;

    /// <summary>How far the balls have risen; at 0 the first one is in view.</summary>
    private float mRisen;

    private float Round => Pitch * Object.Children.Count;

    /// <summary>Slides into view.</summary>
    public void ItemMove() => Rect.MoveYTo(0, 0.5f).By(Ease.OutBack);

    /// <summary>Makes so many turns, and runs the action when it rests on the number.</summary>
    public void PositionStart(int number, int rotationNumber, Action actionBack, float speed) =>
        StartRoutine(Roll(number, rotationNumber, actionBack, speed));

    /// <summary>Stops, and waits out of view.</summary>
    public void RetrunInfo()
    {
        StopRoutines();
        Tween.KillAll(Object);
        Rect.SetAnchorPosY(OutOfView);
        Rise(0);
    }

    protected override void OnDeactivated() => RetrunInfo();

    private IEnumerator Roll(int number, int turns, Action actionBack, float speed)
    {
        // A turn ends with the last ball in view, so that a number is as many balls away as it says.
        var end = turns * Round - Pitch;
        while (mRisen < end)
        {
            var turnsMade = (int)((mRisen + Pitch) / Round);
            Rise(Math.Min(end, mRisen + (speed - SlowingPerTurn * turnsMade) * TicksASecond * Clock.Delta));
            yield return null;
        }
        var seconds = number == Object.Children.Count ? 6 : 3.5f;
        var glide = Tween.To(Object, () => mRisen, risen => Rise((float)risen), end + number * Pitch, seconds);
        glide.By(Ease.OutQuad).OnDone(() =>
        {
            LotterySounds.Rest();
            actionBack();
        });
    }

    private void Rise(float risen)
    {
        mRisen = risen;
        foreach (var (index, ball) in Object.Children.Index())
            ball.Rect.SetAnchorPosY(MathF.IEEERemainder(risen - index * Pitch, Round));
    }
}
