namespace Qel.Brenlo;

/// <summary>The tab of a table, which says how many lines it has.</summary>
public abstract class UILotteryMenuItem : Component
{
    private Action? mClickCallback;

    public void Show(int lineCount, bool isSelected, Action onClick)
    {
        mClickCallback = onClick;
        var text = this.PartNamed<Text>("NumberText");
        text.Value = $"{lineCount}";
        text.Color = ColorExpand.HtmToColor(isSelected ? "#FFFFFFFF" : "#8a74b7FF");
        Object.FindBelow("SelectImage")!.Active = isSelected;
    }

    protected override void OnCreated() => Object.Get<Button>()!.Clicked += () => mClickCallback?.Invoke();
}
