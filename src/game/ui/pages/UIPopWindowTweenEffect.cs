/*
 * Animates a pop window by moving the colour of images and the scale of objects between the two
 * values that each configured entry holds. Opening and closing both go through Play, which kills
 * the tweens of the run before, puts each target at its start value, starts a tween to the end
 * value and waits for the longest enabled duration before calling back. An object that is not
 * active in the scene gets no tweens: opening puts the end values in place, closing moves nothing,
 * and both call back before they return.
 */
using System.Collections;
using System.Numerics;

namespace Corvane.UI;

/// <summary>On the root of an animated pop window: what moves when it opens and when it closes.</summary>
public class UIPopWindowTweenEffect : Component
{
    /// <summary>
    /// Tweens started by the latest Play. They stay listed after they end, until StopTweens empties
    /// the list.
    /// </summary>
    private readonly List<Tween> mTweens = [];

    [Stored] public List<TweenEffectConfigure> mPopWindowShowEffect =
    [
        new()
        {
            mID = "showMaskColor",
            easeType = Ease.Linear,
            mStartValue = new(1, 1, 1, 0),
            mEndValue = new(1, 1, 1, 0.686f),
            mDuration = 0.3f,
        },
        new()
        {
            mID = "showContentScale",
            easeType = Ease.Unset,
            mStartValue = new(0.01f, 0.01f, 0.01f, 1),
            mEndValue = Vector4.One,
            mDuration = 0.3f,
        },
    ];

    /// <summary>
    /// The colour starts at the 0.686 and the scale at the 1 where the default opening ends, so a
    /// window that is fully open closes without a jump.
    /// </summary>
    [Stored] public List<TweenEffectConfigure> mPopWindowHideEffect =
    [
        new()
        {
            mID = "hideMaskColor",
            easeType = Ease.Linear,
            mStartValue = new(1, 1, 1, 0.686f),
            mEndValue = new(1, 1, 1, 0),
            mDuration = 0.3f,
        },
        new()
        {
            mID = "hideContentScale",
            easeType = Ease.InCirc,
            mStartValue = Vector4.One,
            mEndValue = new(0.01f, 0.01f, 0.01f, 1),
            mDuration = 0.3f,
        },
    ];

    /// <summary>Begins the opening, and calls back when its longest part is over.</summary>
    public void ShowTweenEffect(Action? completeCallback, Action? beginCallback)
    {
        // Runs before any start value is set, whether or not an animation follows.
        beginCallback?.Invoke();
        if (Object.ActiveInScene)
            Play(mPopWindowShowEffect, completeCallback);
        else
            ShowNoTweenEffect(completeCallback);
    }

    /// <summary>Puts everything where the opening ends.</summary>
    public void ShowNoTweenEffect(Action? completeCallback)
    {
        // A tween still running would move its target away from the end value set below.
        StopTweens();
        foreach (var entry in mPopWindowShowEffect.Where(static entry => entry.mIsEnable))
            Set(entry, entry.mEndValue);
        completeCallback?.Invoke();
    }

    /// <summary>Begins the closing, and calls back when its longest part is over.</summary>
    public void HideTweenEffect(Action? completeCallback)
    {
        if (Object.ActiveInScene)
            Play(mPopWindowHideEffect, completeCallback);
        else
            completeCallback?.Invoke();
    }

    /// <summary>Closes without an animation.</summary>
    public void HideTweenEffect_NoDelay(Action? completeCallback) => completeCallback?.Invoke();

    /// <summary>
    /// With no entries the callback runs within this call; otherwise it comes from a routine, even
    /// when every entry is disabled.
    /// </summary>
    private void Play(List<TweenEffectConfigure> entries, Action? completeCallback)
    {
        if (entries.Count == 0)
        {
            completeCallback?.Invoke();
            return;
        }
        StopTweens();
        var enabled = entries.FindAll(static entry => entry.mIsEnable);
        // An entry without a usable target is logged at most and gets no tween; the others still
        // play.
        foreach (var entry in enabled)
            if (Set(entry, entry.mStartValue))
                mTweens.Add(MoveToEnd(entry).By(entry.easeType));
        // Enabled entries count even if their target was missing. Durations of 0.3 and 0.5 wait
        // 0.5 seconds; with none enabled, DefaultIfEmpty makes the wait 0, where Max alone would
        // throw.
        StartRoutine(DelayComplete(enabled.Select(static entry => entry.mDuration).DefaultIfEmpty().Max(), completeCallback));
    }

    private static IEnumerator DelayComplete(float tweenTime, Action? completeCallback)
    {
        yield return Wait.Seconds(tweenTime);
        completeCallback?.Invoke();
    }

    /// <summary>A window that was hidden on its way still has its tweens.</summary>
    private void StopTweens()
    {
        mTweens.ForEach(static tween => tween.Kill());
        mTweens.Clear();
    }

    /// <summary>Gives the entry's property a value; false when there is nothing that has it.</summary>
    private bool Set(TweenEffectConfigure entry, Vector4 value)
    {
        // The id picks the property. Scale takes only X and Y of the value, while colour takes all
        // four numbers and needs an Image on the target.
        if (entry.IsScale && entry.mTarget.Alive())
            entry.mTarget.Rect.Scale = new(value.X, value.Y);
        else if (entry.IsColor && entry.mTarget.OrNull()?.Get<Image>() is { } image)
            image.Color = ToColor(value);
        else
        {
            // Entries of the closing list are reported always, those of the opening list only
            // while debug logging is on.
            if (ApplicationManager.mIsDebugLog || mPopWindowHideEffect.Contains(entry))
                Debug.LogError(entry.IsScale || entry.IsColor ? "Not Set Target" : "No DealWith" + entry.mID);
            return false;
        }
        return true;
    }

    /// <summary>
    /// Call it only after Set returned true for the entry, which proves that the target and, for a
    /// colour, its Image exist.
    /// </summary>
    private static Tween MoveToEnd(TweenEffectConfigure entry) => entry.IsScale
        ? entry.mTarget!.Rect.ScaleTo(new(entry.mEndValue.X, entry.mEndValue.Y), entry.mDuration)
        : entry.mTarget!.Get<Image>()!.ColorTo(ToColor(entry.mEndValue), entry.mDuration);

    private static Color ToColor(Vector4 value) => new(value.X, value.Y, value.Z, value.W);

    /// <summary>One property of one target that is animated.</summary>
    public class TweenEffectConfigure
    {
        /// <summary>
        /// Selects what is animated: an id other than the four named below matches neither
        /// property, so Set refuses the entry.
        /// </summary>
        [Stored] public string mID = "";
        [Stored] public bool mIsEnable = true;
        [Stored] public SceneObject? mTarget;
        [Stored] public Ease easeType = Ease.OutQuad;
        [Stored] public Curve easeCurve = new(new CurveKey(0, 0), new CurveKey(1, 1));
        [Stored] public Vector4 mStartValue;
        [Stored] public Vector4 mEndValue;
        [Stored] public float mDuration;

        internal bool IsColor => mID is "showMaskColor" or "hideMaskColor";

        internal bool IsScale => mID is "showContentScale" or "hideContentScale";
    }
}
