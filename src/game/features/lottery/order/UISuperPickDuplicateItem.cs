namespace Qel.Brenlo;

/// <summary>A multiplier to choose with one tap.</summary>
public class UISuperPickDuplicateItem : Component
{
    private Action<int>? mClickCallback;
    private int mNumber;

    public void ShowPickDuplicateView(int number, Action<int>? onClick)
    {
        mNumber = number;
        mClickCallback = onClick;
        this.PartNamed<Text>("DuplicateText").Value = $"{number}X";
    }

    /// <summary>It is lit while it is the chosen multiplier.</summary>
    public void Mark(int chosen) => Object.FindBelow("Chosen")!.Active = chosen == mNumber;

    protected override void OnCreated() => Object.Get<Button>()!.Clicked += () => mClickCallback?.Invoke(mNumber);
}
