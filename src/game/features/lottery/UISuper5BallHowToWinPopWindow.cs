using Corvane.UI;

namespace Qel.Brenlo;

/// <summary>Tells what five balls can win.</summary>
public class UISuper5BallHowToWinPopWindow : UIComingPopWindow
{
    /// <summary>Runs when it closes.</summary>
    public Action? m_ActionBack { get; set; }

    protected override void OnAfterInVisible(bool isForceDestroyed)
    {
        base.OnAfterInVisible(isForceDestroyed);
        m_ActionBack?.Invoke();
        m_ActionBack = null;
    }
}
