/*
 * Fills a line of the barrage with portrait, level and text. ShowContent switches on the layout
 * for a win or for a purchase by the type of the line, then fills the elements of that layout,
 * with the wording taken from UIOnePushChaseBarrageItem. It relies on OnCreated having bound the
 * elements.
 */
using static Qel.Brenlo.DrawViews;

namespace Qel.Brenlo;

/// <summary>A line of the barrage: a purchase, or in gold a win.</summary>
public class UIOnePushChaseBarrageItem2 : UILanternMessageItem
{
    [Element("BigWinContent")] private SceneObject m_goBigWinContent = null!;
    [Element("BigWinUserIcon")] private NetImage m_netImgComBigWinUserIcon = null!;
    [Element("BigWinUserIFrame")] private NetImage m_netImgBigWinUserIFrame = null!;
    [Element("BigWinContent/BigWinUserIcon/BigWinUserIFrame/Lv")] private Image m_imgLv = null!;
    [Element("BigWinMessageContent")] private Text m_txtBigWinMessageContent = null!;
    [Element("BigWinVipImage")] private SceneObject m_rtfBigWinVipImage = null!;
    [Element("NormalContent")] private SceneObject m_goNormalContent = null!;
    [Element("NormalUserIcon")] private NetImage m_netImgComNormalUserIcon = null!;
    [Element("NormalUserIFrame")] private NetImage m_netImgNormalUserIFrame = null!;
    [Element("NormalMessageContent")] private Text m_txtNormalMessageContent = null!;
    [Element("NormalVipImage")] private SceneObject m_rtfNormalVipImage = null!;

    public override float mWidth => Rect.Size.X;

    public override void ShowContent(UILanternController.LoopContentItemInfor? infor)
    {
        base.ShowContent(infor);
        // Content that is missing or of another type becomes null here; both layouts are then
        // switched off and nothing more is drawn.
        var line = infor?.messageContent as TreasureBarrageItemModel;
        m_goBigWinContent.Active = line?.type == TreasureBarrageItemType.BigWin;
        m_goNormalContent.Active = line?.type == TreasureBarrageItemType.Normal;
        if (line is null)
            return;
        // Picks the elements of the layout just switched on, so that the calls below serve both.
        var (icon, frame, badge, text) = m_goBigWinContent.Active
            ? (m_netImgComBigWinUserIcon, m_netImgBigWinUserIFrame, m_rtfBigWinVipImage, m_txtBigWinMessageContent)
            : (m_netImgComNormalUserIcon, m_netImgNormalUserIFrame, m_rtfNormalVipImage, m_txtNormalMessageContent);
        // The level image lies inside the win layout, so on a purchase line this has no visible
        // effect.
        m_imgLv.ShowLevel(line.level);
        ShowPortrait(icon, frame, badge, line.avatar, line.avatarFrame, line.userIdentity);
        text.Value = UIOnePushChaseBarrageItem.GetMessageContent(line);
    }

    protected override void OnCreated() => ElementAttribute.Bind(this);
}
