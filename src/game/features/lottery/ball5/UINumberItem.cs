using Engine;

namespace Qel.Brenlo;

/// <summary>One of the eleven balls of a picker.</summary>
public class UINumberItem : Component
{
    [Stored] public int m_Number { get; set; }

    public void UpdateState(bool isPicked) => Object.FindBelow("SelectImg")!.Active = isPicked;

    protected override void OnCreated() => Object.Get<Button>()!.Clicked += () =>
    {
        LotterySounds.Pop();
        Object.Above<UILuckySelectNumberContryller>()!.OnLuckyNumberClick(m_Number);
    };
}
