/*
 * Puts the winner's name and portrait on the card that CreateWithWinner places on a poster.
 */
using static Qel.Brenlo.DrawViews;

namespace Qel.Brenlo;

/// <summary>The winner's picture and name on a shared picture.</summary>
public class UIOnePushchaseWinerPlayerItem : Component
{
    [Element("Icon")] private NetImage m_netImgComIcon = null!;
    [Element("Frame")] private NetImage m_netImgFrame = null!;
    [Element("Frame/Crow")] private SceneObject m_goCrow = null!;
    [Element("Winner/PlayerNameText")] private Text m_txtPlayerNameText = null!;

    public void ShowItemView(string winnerName, string? winnerAvater, string? frame, UserIdentity userIdentity)
    {
        m_txtPlayerNameText.Value = winnerName;
        ShowPortrait(m_netImgComIcon, m_netImgFrame, m_goCrow, winnerAvater, frame, userIdentity);
    }

    /// <summary>
    /// Binding has to happen on creation, because ShowItemView is called right after the component
    /// is added and uses these fields at once.
    /// </summary>
    protected override void OnCreated() => ElementAttribute.Bind(this);
}
