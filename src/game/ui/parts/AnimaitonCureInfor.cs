using System.Numerics;

namespace Corvane.UI;

/// <summary>From where to where something is animated, how long and by which curve.</summary>
public class AnimaitonCureInfor
{
    [Stored] public string mID = "";
    [Stored] public Vector3 mStartValue;
    [Stored] public Vector3 mEndValue;
    [Stored] public float mDuration = 1;
    [Stored] public Curve? mAnimationCurve;
}
