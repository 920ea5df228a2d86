/*
 * Shows a short effect at the point where a touch begins and reuses effects whose time is over.
 * Each tick first drops effects whose objects are gone, then counts down the others, and last
 * looks for a new press. A press takes a hidden effect from the list or, if all are showing,
 * creates another under the canvas, so the list grows to the largest number seen at once.
 */
using System.Numerics;

namespace Corvane;

/// <summary>Plays a small effect where a touch begins, above everything else.</summary>
public sealed class ScreenClickManager : Single<ScreenClickManager>, IUpdateCountTick
{
    /// <summary>Seconds for which one effect shows.</summary>
    private const float maxShowTime = 0.6f;

    /// <summary>
    /// Stops only new effects; the countdown in UpdateAction goes on regardless.
    /// </summary>
    private static bool IsNeedCheckClickEvent = true;

    /// <summary>
    /// The 5 is room set aside at the start, not a limit.
    /// </summary>
    private readonly List<ScreenEffectInfor> mAllScreenEffectItems = new(5);
    private SceneObject? mScreenEffectCanvas;

    /// <summary>What holds the effects.</summary>
    public SceneObject? mScreenEffectCanvasTrans => mScreenEffectCanvas.OrNull() ?? (mScreenEffectCanvas = Scene.Find("TopScreenEffect"));

    public static Camera? mUICamera => UIPageManager.S_UICamera;

    /// <summary>Where the last touch began, in the world.</summary>
    public Vector2 ClickPositionInWorld { get; set; }

    public uint TickPerUpdateCount => 1;

    /// <summary>No effects for touches from now on; those that show run out.</summary>
    public static void StopCickEffect() => IsNeedCheckClickEvent = false;

    public static void RestartCickEffect() => IsNeedCheckClickEvent = true;

    public void UpdateTick(float currentTime) => UpdateAction();

    private void UpdateAction()
    {
        // Must come first: Tick may switch an item off and ShowEffect may reuse one, and both need
        // a living object.
        mAllScreenEffectItems.RemoveAll(static effect => !effect.mEffectItem.Alive());
        foreach (var effect in mAllScreenEffectItems)
            effect.Tick(Clock.Delta);
        // Comes after the countdown, so a new effect does not lose this frame's time. Only the
        // first touch is used.
        if (IsNeedCheckClickEvent && Input.PressBegan)
            ShowEffect(Input.Touches[0].Position);
    }

    private void ShowEffect(Vector2 pointer)
    {
        // Without a camera or a canvas nothing shows, and ClickPositionInWorld keeps its earlier
        // value.
        if (mUICamera is not { } camera || mScreenEffectCanvasTrans is not { } place)
            return;
        ClickPositionInWorld = camera.ToWorld(pointer);
        var idle = mAllScreenEffectItems.Find(static effect => !effect.IsShowing);
        if (idle is null)
        {
            if (ResourcesManagerUtility.InstantiateAssetSync(EffectDefine.S_ScreenClickEffectPath, place) is not { } item)
            {
                Debug.LogError("获取资源为null ");
                return;
            }
            idle = new ScreenEffectInfor(item);
            mAllScreenEffectItems.Add(idle);
        }
        // The world point is turned into the canvas's own coordinates, since the item is placed by
        // its local position.
        idle.PlayEffect(place.Rect.FromWorld(ClickPositionInWorld), maxShowTime);
    }

    /// <summary>An effect, shown again and again. Its sparks fly whenever it shows.</summary>
    private sealed class ScreenEffectInfor(SceneObject item)
    {
        /// <summary>
        /// Goes on falling below zero while the effect is hidden; PlayEffect sets it anew. From
        /// 0.6, ticks of 0.25 leave 0.35, 0.1 and then -0.15, which hides it.
        /// </summary>
        private float RemainTime;

        public SceneObject mEffectItem => item;
        public bool IsShowing { get; private set; }

        public void PlayEffect(Vector2 localPos, float maxAliveTime)
        {
            IsShowing = true;
            RemainTime = maxAliveTime;
            item.Rect.LocalPosition = localPos;
            item.Active = true;
        }

        public void Tick(float dealtTime)
        {
            RemainTime -= dealtTime;
            if (IsShowing && RemainTime <= 0)
                HideEffect();
        }

        /// <summary>
        /// Sets both to false. The object is kept, ready for the next touch.
        /// </summary>
        private void HideEffect() => IsShowing = item.Active = false;
    }
}
