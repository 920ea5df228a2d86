using System.Collections;

namespace Qel.Brenlo;

/// <summary>
/// A wheel with the server's picture. It asks its page for a result, then turns for twelve seconds and rests where the page says.
/// It knows nothing of prizes.
/// </summary>
public abstract class UITurntableBaseWidget(string defaultPicture) : UIBaseWidget
{
    private const float S_StartTime = 4;
    private const float S_LapTime = 0.6f;
    private const int S_Laps = 5;
    private const int S_TicksPerLap = 4;
    private const float S_EndTime = 5;
    private const float S_RestTime = 3;

    /// <summary>How far a peg pushes the pointer aside.</summary>
    private const float S_PointerAngle = 25;

    [Element] private LayoutRect m_Pointer = null!;
    [Element] private LayoutRect m_WheelContainer = null!;
    [Element("WheelContainer")] private NetImage wheelContainerImage = null!;
    [Element("Pointer")] private AnimationCureTool mAllPointerTweenAnimations = null!;
    [Element("WheelContainer")] private AnimationCureTool mAllWheelTweenAnimations = null!;

    private Action<Action<bool>>? RequestRewardAct;
    private Func<float>? GetFinalAngleFunc;
    private Tween? mPointerTeener;
    private Tween? mWheelTeener;

    /// <summary>Whether it turns.</summary>
    public bool mIsRouleteRunning { get; private set; }

    /// <summary>Whether the player may have it spin again and again.</summary>
    protected bool IsSupportAutoPlay { get; private set; }

    /// <summary>Whether it asks for the next result by itself, after a rest.</summary>
    protected bool mIsAutoPlay { get; set; }

    /// <summary>
    /// Shows it at rest, turned by the offset. The request answers once: true when there is a result, whose angle the function then gives.
    /// </summary>
    public void ShowTurnableView(
        bool isSupportAutoPlay, float angleOffsetZ, Func<float> getFinalAngle, Action<Action<bool>> requestRewardAct)
    {
        IsSupportAutoPlay = isSupportAutoPlay;
        GetFinalAngleFunc = getFinalAngle;
        RequestRewardAct = requestRewardAct;
        m_WheelContainer.Angle = angleOffsetZ;
        m_Pointer.Angle = 0;
        ShowPage();
    }

    /// <summary>Gets the picture with the prizes; a wheel without any shows until it has come.</summary>
    public void ShowTurtableImage(string? imagePath) =>
        StartCoroutine(UITurntableViewHelper.LoopLoadImage(imagePath, wheelContainerImage, defaultPicture));

    /// <summary>Asks for a result, and turns if there is one.</summary>
    public void BegingTrunabltPlay() => StartCoroutine(DoLoopCheckAndPlay());

    /// <summary>No spin follows by itself; one that is under way runs to its end.</summary>
    public void StopPlay() => mIsAutoPlay = false;

    /// <summary>It stops where it is, and so do its sounds.</summary>
    protected override void OnBeforeInVisible()
    {
        base.OnBeforeInVisible();
        StopPlay();
        mIsRouleteRunning = false;
        mPointerTeener?.Kill();
        mWheelTeener?.Kill();
        AudioManager.S_Instance.StopNormalAudio(AudioPathDefine.RouleteWheelHighspeedPath, false);
    }

    /// <summary>It begins to turn.</summary>
    protected virtual void OnBeforeRunTurnable() { }

    /// <summary>It has come to rest.</summary>
    protected virtual void OnAfterRunTurnable() { }

    private static Tween Turn(LayoutRect part, Tween? before, float angle, float seconds, Curve? curve, bool shortWay)
    {
        before?.Complete();
        var turn = part.TurnTo(angle, seconds, shortWay);
        return curve is null ? turn.By(Ease.Linear) : turn.By(curve);
    }

    private IEnumerator DoLoopCheckAndPlay()
    {
        do
        {
            bool? hasResult = null;
            RequestRewardAct?.Invoke(answer => hasResult = answer);
            while (hasResult is null)
                yield return AsyncManager.WaitFor_Null;
            if (hasResult == false)
            {
                StopPlay();
                yield break;
            }
            yield return DoRouleteRun();
            yield return Wait.Seconds(S_RestTime);
        }
        while (mIsAutoPlay && !mIsRouleteRunning);
    }

    private IEnumerator DoRouleteRun()
    {
        OnBeforeRunTurnable();
        EventTrigger.TriggerMessage((int)UIEventUsage.UINotifyBeforeRunTurnable);
        mIsRouleteRunning = true;
        mAudioController.PlayNormalAudioSync(AudioPathDefine.RouleteWheelStartPath, TaskSounds.Volume, true);
        TurnWheel(-360, S_StartTime, "startRotate");
        TurnPointer(S_PointerAngle, S_StartTime, "beginRun");
        yield return Wait.Seconds(S_StartTime);

        AudioManager.S_Instance.PlayNormalAudioSync(
            AudioPathDefine.RouleteWheelHighspeedPath, TaskSounds.Volume, isforceReplay: true, isLoop: true);
        mPointerTeener?.Kill();
        m_Pointer.Angle = 0;
        TurnWheel(-360 * S_Laps, S_Laps * S_LapTime, null);
        TurnPointer(S_PointerAngle, S_LapTime / S_TicksPerLap, "Running").Times(S_Laps * S_TicksPerLap);
        yield return Wait.Seconds(S_Laps * S_LapTime);

        AudioManager.S_Instance.StopNormalAudio(AudioPathDefine.RouleteWheelHighspeedPath, false);
        mAudioController.PlayNormalAudioSync(AudioPathDefine.RouleteWheelEndPath, TaskSounds.Volume, true);
        TurnWheel(-720 - GetFinnalRewardItemAngle(), S_EndTime, "endRotate");
        TurnPointer(0, S_EndTime, "endRun");
        yield return Wait.Seconds(S_EndTime);

        mIsRouleteRunning = false;
        OnAfterRunTurnable();
        EventTrigger.TriggerMessage((int)UIEventUsage.UINotifyAfterRunTurnable);
    }

    private float GetFinnalRewardItemAngle() => GetFinalAngleFunc?.Invoke() ?? 0;

    /// <summary>The whole way by number: from 0 to -720 is twice round, clockwise.</summary>
    private void TurnWheel(float angle, float seconds, string? curveName)
    {
        var curve = curveName is null ? null : mAllWheelTweenAnimations.GetAnimaitonCureInforById(curveName)?.mAnimationCurve;
        mWheelTeener = Turn(m_WheelContainer, mWheelTeener, angle, seconds, curve, shortWay: false);
    }

    private Tween TurnPointer(float angle, float seconds, string curveName)
    {
        var curve = mAllPointerTweenAnimations.GetAnimaitonCureInforById(curveName)?.mAnimationCurve;
        mPointerTeener = Turn(m_Pointer, mPointerTeener, angle, seconds, curve, shortWay: true);
        return mPointerTeener;
    }
}
