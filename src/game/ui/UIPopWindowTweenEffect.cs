using System.Numerics;
using Engine;

namespace Corvane.UI;

/// <summary>On the root of an animated pop window: what moves when it opens and when it closes.</summary>
public class UIPopWindowTweenEffect : Component
{
    [Stored] public List<TweenEffectConfigure> mPopWindowShowEffect =
    [
        new() { mID = "showMaskColor", easeType = Ease.Linear, mStartValue = new(1, 1, 1, 0), mEndValue = new(1, 1, 1, 0.686f), mDuration = 0.3f },
        new() { mID = "showContentScale", easeType = Ease.Unset, mStartValue = new(0.01f, 0.01f, 0.01f, 1), mEndValue = Vector4.One, mDuration = 0.3f },
    ];

    [Stored] public List<TweenEffectConfigure> mPopWindowHideEffect =
    [
        new() { mID = "hideMaskColor", easeType = Ease.Linear, mStartValue = new(1, 1, 1, 0.686f), mEndValue = new(1, 1, 1, 0), mDuration = 0.3f },
        new() { mID = "hideContentScale", easeType = Ease.InCirc, mStartValue = Vector4.One, mEndValue = new(0.01f, 0.01f, 0.01f, 1), mDuration = 0.3f },
    ];

    /// <summary>The shade: the target of all entries that change a colour. Templates that write no entries of their own name it here.</summary>
    [Stored]
    public SceneObject? Mask
    {
        get => Target("Color");
        set => SetTargets("Color", value);
    }

    /// <summary>The panel: the target of all entries that change a scale.</summary>
    [Stored]
    public SceneObject? Content
    {
        get => Target("Scale");
        set => SetTargets("Scale", value);
    }

    private IEnumerable<TweenEffectConfigure> Entries(string kind) =>
        mPopWindowShowEffect.Concat(mPopWindowHideEffect).Where(entry => entry.mID.EndsWith(kind, StringComparison.Ordinal));

    private SceneObject? Target(string kind) => Entries(kind).FirstOrDefault()?.mTarget;

    private void SetTargets(string kind, SceneObject? target)
    {
        foreach (var entry in Entries(kind))
            entry.mTarget = target;
    }

    /// <summary>One property of one target that is animated.</summary>
    public class TweenEffectConfigure
    {
        [Stored] public string mID = "";
        [Stored] public bool mIsEnable = true;
        [Stored] public SceneObject? mTarget;
        [Stored] public Ease easeType = Ease.OutQuad;
        [Stored] public Curve easeCurve = new(new CurveKey(0, 0), new CurveKey(1, 1));
        [Stored] public Vector4 mStartValue;
        [Stored] public Vector4 mEndValue;
        [Stored] public float mDuration;
    }
}
