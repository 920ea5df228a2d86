namespace Qel.Brenlo;

/// <summary>A seat of the cup, with its player's name.</summary>
public class UIVirtualCupOtherPlayerItem : UINFLOtherPlayerItem
{
    [Element("Common/nickName")] private Text m_nickName = null!;

    public override void ShowItemView(ResponseVirtualCupPlayerModel? playerModel)
    {
        base.ShowItemView(playerModel);
        m_nickName.Value = playerModel?.userName ?? "";
    }
}
