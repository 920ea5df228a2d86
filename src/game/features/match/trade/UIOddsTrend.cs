namespace Qel.Brenlo;

/// <summary>A small arrow beside odds, which shows for a moment which way they have moved.</summary>
public class UIOddsTrend : Image
{
    private const float S_Seconds = 1;

    private static readonly Color S_Up = ColorExpand.HtmToColor("#3DDC74");
    private static readonly Color S_Down = ColorExpand.HtmToColor("#FF3D5E");

    private float mRecordShowChangeTime;

    /// <summary>Above 0 the odds have risen, below 0 fallen; 0 hides it.</summary>
    public void Show(int change)
    {
        Object.Active = change != 0;
        mRecordShowChangeTime = Clock.RealTime;
        (Color, Rect.Angle) = change > 0 ? (S_Up, 0) : (S_Down, 180);
    }

    protected override void OnFrame()
    {
        if (Clock.RealTime - mRecordShowChangeTime > S_Seconds)
            Object.Active = false;
    }
}
