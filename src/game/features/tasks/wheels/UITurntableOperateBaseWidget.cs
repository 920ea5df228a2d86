using Corvane;
using Corvane.UI;
using Engine;

namespace Qel.Brenlo;

/// <summary>A wheel with a button on its hub, and a frame that marks the sector that has won.</summary>
public abstract class UITurntableOperateBaseWidget(string defaultPicture) : UITurntableBaseWidget(defaultPicture)
{
    [Element] private Button m_OperateButton = null!;
    [Element] private SceneObject m_SectorFrame = null!;

    protected override void RegisterButtonEvent() => m_OperateButton.Clicked += OnOperateButtonClick;

    protected override void OnBeforeVisible()
    {
        base.OnBeforeVisible();
        m_SectorFrame.Active = false;
    }

    protected override void OnBeforeRunTurnable() => m_SectorFrame.Active = false;

    protected override void OnAfterRunTurnable() => m_SectorFrame.Active = true;

    /// <summary>The page decides whether that is a spin.</summary>
    private void OnOperateButtonClick()
    {
        if (!mIsRouleteRunning)
            EventTrigger.TriggerMessage((int)UIEventUsage.UINotifyTurnableOperateButtonClick);
    }
}
