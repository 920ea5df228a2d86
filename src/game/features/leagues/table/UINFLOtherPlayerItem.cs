/*
 * Draws one seat from a player model by switching between two groups of nodes, one for VIPs and
 * one for other players. OnCreated has to bind the nodes before ShowItemView touches them. Each
 * call sets the switches anew, so a seat can pass from one player to another or fall empty.
 */
namespace Qel.Brenlo;

/// <summary>A seat in the stands: a player, a VIP with his crown, or an empty place for one.</summary>
public class UINFLOtherPlayerItem : Component
{
    [Element("VipContent")] private SceneObject m_goVipContent = null!;
    [Element("VipUserIcon")] private NetImageComponent m_netImgComVipUserIcon = null!;
    [Element("VipFrame")] private NetImage m_netImgVipFrame = null!;
    [Element("CrownVip")] private SceneObject m_goCrownVip = null!;
    [Element("VipUserIcon_Placeholder")] private Image m_imgVipUserIcon_Placeholder = null!;
    [Element("NormalContent")] private SceneObject m_goNormalContent = null!;
    [Element("NormalUserIcon")] private NetImageComponent m_netImgComNormalUserIcon = null!;
    [Element("NormalFrame")] private NetImage m_netImgNormalFrame = null!;
    [Element("Lv")] private Image m_imgLv = null!;

    /// <summary>Who sits here.</summary>
    public ResponseVirtualCupPlayerModel? mPlayerModel { get; private set; }

    /// <summary>Shows a player; without one the seat is empty.</summary>
    public virtual void ShowItemView(ResponseVirtualCupPlayerModel? playerModel)
    {
        mPlayerModel = playerModel;
        // Null counts as VIP here because an empty place is drawn with the VIP nodes: the
        // placeholder goes on, while crown, frame and icon go off.
        var isVip = playerModel is null or { UserIdentity: UserIdentity.Vip };
        m_goVipContent.Active = isVip;
        m_goNormalContent.Active = !isVip;
        m_imgVipUserIcon_Placeholder.Enabled = playerModel is null;
        m_goCrownVip.Active = m_netImgVipFrame.Enabled = playerModel is not null;
        m_netImgComVipUserIcon.SetEnable(playerModel is not null);
        m_imgLv.ShowLevel(playerModel?.level ?? 0);
        var (avatar, frame) = isVip ? (m_netImgComVipUserIcon, m_netImgVipFrame) : (m_netImgComNormalUserIcon, m_netImgNormalFrame);
        // An empty seat asks for no avatar; its icon and frame have been switched off above.
        if (playerModel is not null)
            avatar.ShowAvatar(playerModel.avatar, frame, playerModel.avatarFrame);
    }

    protected override void OnCreated() => ElementAttribute.Bind(this);
}
