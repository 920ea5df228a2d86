/*
 * Fills one item of the moving news strip from a MarqueeModel. The strip hands over its content
 * through ShowContent, which writes the name, the line of news, the avatar with its frame, the
 * crown and the level into elements that were bound at creation.
 */
namespace Qel.Brenlo;

/// <summary>A player's news on the strip above the tasks: who he is, and what he has earned or withdrawn.</summary>
public class UITaskBrocastLayoutItem : UILanternMessageItem
{
    [Element("Avater")] private NetImageComponent m_netImgComAvater = null!;
    [Element("Farme")] private NetImage m_netImgFarme = null!;
    [Element("Crown")] private SceneObject m_goCrown = null!;
    [Element("Tip1Text")] private Text m_txtTip1Text = null!;
    [Element("Tip2Text")] private Text m_txtTip2Text = null!;
    [Element("Farme/Lv")] private Image m_imgLv = null!;

    public override float mWidth => Rect.SizeDelta.X;

    public override void ShowContent(UILanternController.LoopContentItemInfor? infor)
    {
        base.ShowContent(infor);
        // Content that is null or of another kind ends here, after the base class has had it, and
        // leaves the elements untouched.
        if (infor?.messageContent is not MarqueeModel news)
            return;
        m_txtTip1Text.Value = news.userName ?? "";
        // Only these two kinds have a sentence; the amount follows it in yellow.
        if (news.type is MarqueeType.Mission or MarqueeType.WithDraw)
            m_txtTip2Text.Value = Say(news.type == MarqueeType.WithDraw ? "@TaskBrocastWithDraw" : "@TaskBrocastMission")
                + $" <color=#ffd200>{news.LightString}</color>";
        m_netImgComAvater.ShowAvatar(news.img, m_netImgFarme, news.userAvatarFrame);
        m_goCrown.Active = news.userIsVip;
        m_imgLv.ShowLevel(news.userLevel);
    }

    protected override void OnCreated() => ElementAttribute.Bind(this);
}
