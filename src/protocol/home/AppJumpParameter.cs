namespace Qel.Protocol;

/// <summary>A jump that waits until the home page can follow it.</summary>
public class AppJumpParameter
{
    public ClickType mClickType { get; set; }
    public string? mClickValue { get; set; }
    public AppFucJumFromEntry JumFromEntry { get; set; }

    public override string ToString() => $"ClickType={mClickType}  ClickValue={mClickValue}    JumFromEntry={JumFromEntry}  ";
}
