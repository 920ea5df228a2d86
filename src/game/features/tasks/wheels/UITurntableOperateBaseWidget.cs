namespace Qel.Brenlo;

/// <summary>A wheel with a button on its hub, and a frame that marks the sector that has won.</summary>
public abstract class UITurntableOperateBaseWidget(string defaultPicture) : UITurntableBaseWidget(defaultPicture)
{
    /// <summary>A press that lasts longer asks for spin after spin. It counts in game time, since a frame may take long.</summary>
    private const float AutoPlayPressDownTime = 1;

    [Element] private Button m_OperateButton = null!;
    [Element] private SceneObject m_SectorFrame = null!;

    private float mLastTimeRecordPointDownTime;

    protected override void RegisterButtonEvent()
    {
        EventTriggerListener.Get(m_OperateButton.Object).onDown = (_, _) => mLastTimeRecordPointDownTime = Clock.Time;
        m_OperateButton.Clicked += OnOperateButtonClick;
    }

    protected override void OnBeforeVisible()
    {
        base.OnBeforeVisible();
        m_SectorFrame.Active = false;
    }

    protected override void OnBeforeRunTurnable() => m_SectorFrame.Active = false;

    protected override void OnAfterRunTurnable() => m_SectorFrame.Active = true;

    /// <summary>The page decides whether that is a spin. Any press ends spins that follow by themselves.</summary>
    private void OnOperateButtonClick()
    {
        mIsAutoPlay = IsSupportAutoPlay && !mIsAutoPlay && Clock.Time - mLastTimeRecordPointDownTime > AutoPlayPressDownTime;
        if (!mIsRouleteRunning)
            EventTrigger.TriggerMessage((int)UIEventUsage.UINotifyTurnableOperateButtonClick);
    }
}
