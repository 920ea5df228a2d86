namespace Qel.Brenlo;

/// <summary>One roller of the reveal: a strip of the ten digits that rises behind a window.</summary>
public class UIOnpushcasePostionNumber : Component
{
    private const float DigitHeight = 110;
    private const float LastDigit = 9 * DigitHeight;
    private const float Step = 60;

    /// <summary>From here on the strip is about to begin anew, so it can land without a jump that shows.</summary>
    private const float EndOfLap = 950;

    [Element] private LayoutRect m_Panel = null!;

    /// <summary>Lights up, with a sound, once the digit stands.</summary>
    [Element] private SceneObject m_Landed = null!;

    private int mDigit;
    private int rotationNumber;
    private int number;
    private bool isStartRoll;
    private bool isStop;
    private Action? actionBack;

    /// <summary>Stands still on 0, as before any reveal.</summary>
    public void Rewind()
    {
        ElementAttribute.Bind(this);
        Tween.KillAll(m_Panel.Object);
        m_Panel.SetAnchorPosY(0);
        number = 0;
        isStartRoll = false;
        isStop = false;
        m_Landed.Active = false;
    }

    /// <summary>Rolls until it is stopped, or for so many laps. Then it lands on the digit, or 0 for no digit, and calls back.</summary>
    public void PositionStart(char digit, int rotation, Action action)
    {
        mDigit = char.IsAsciiDigit(digit) ? digit - '0' : 0;
        rotationNumber = rotation;
        actionBack = action;
        isStartRoll = true;
    }

    /// <summary>Lands at the end of this lap.</summary>
    public void Stop() => isStop = true;

    protected override void OnFrame()
    {
        if (!isStartRoll)
            return;
        var height = m_Panel.Position.Y;
        if (isStop && height >= EndOfLap)
            Land();
        else if (height + Step <= LastDigit)
            m_Panel.SetAnchorPosY(height + Step);
        else
        {
            m_Panel.SetAnchorPosY(0);
            isStop |= ++number == rotationNumber;
        }
    }

    private void Land()
    {
        isStartRoll = false;
        m_Panel.SetAnchorPosY(0);
        m_Panel.MoveYTo(mDigit * DigitHeight, 1).OnDone(() =>
        {
            m_Landed.Active = true;
            actionBack?.Invoke();
        });
    }
}
