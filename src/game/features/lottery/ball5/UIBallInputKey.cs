namespace Qel.Brenlo;

/// <summary>A digit key of the keyboard.</summary>
public class UIBallInputKey : Component
{
    [Stored] public int m_Number { get; set; }

    protected override void OnCreated() => Object.Get<Button>()!.Clicked += () => Object.Above<UIKeyboard>()!.InputKeyClick(m_Number);
}
