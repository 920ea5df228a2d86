/*
 * Fills a row with a task's title, its count as current/target and a bar of the same ratio.
 */
namespace Qel.Brenlo;

/// <summary>A task of an invited friend, with its bar.</summary>
public class UIInvitePotentialProcessItem : Component
{
    [Element] private Text m_ProcessTitleText = null!;
    [Element] private Image m_ProcessImage = null!;
    [Element] private Text m_ProcessText = null!;

    public void ShowItemView(InviteMissionResponse task)
    {
        m_ProcessTitleText.Value = task.title ?? "";
        m_ProcessText.Value = $"{task.currentValue}/{task.targetValue}";
        // A target of 0 shows a full bar instead of dividing by it; 1 of 4 fills 0.25.
        m_ProcessImage.FillAmount = task.targetValue == 0 ? 1 : (float)task.currentValue / task.targetValue;
    }

    protected override void OnCreated() => ElementAttribute.Bind(this);
}
