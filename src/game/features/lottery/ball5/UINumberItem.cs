/*
 * Passes a tap on a ball to the picker above it, and the picker marks the ball through
 * UpdateState.
 */
namespace Qel.Brenlo;

/// <summary>One of the eleven balls of a picker.</summary>
public class UINumberItem : Component
{
    [Stored] public int m_Number { get; set; }

    private SceneObject m_NumberSel => Object.FindBelow("SelectImg")!;

    public void UpdateState(bool isPicked) => m_NumberSel.Active = isPicked;

    protected override void OnCreated() => Object.Get<Button>()!.Clicked += OnNumberClick;

    private void OnNumberClick()
    {
        LotterySounds.Pop();
        var picker = Object.Above<UILuckySelectNumberContryller>()!;
        // The mark itself is the state. The tap does not change it, so on a full line an unmarked
        // ball stays unmarked.
        if (m_NumberSel.Active)
            picker.OnLuckyDeleteNumberClick(m_Number);
        else
            picker.OnLuckyNumberClick(m_Number);
    }
}
