/*
 * Shows one promotion as a row of a scrolling list. InitPromotionItem can give the row another
 * promotion at a later time, so the tap handler, added once in OnCreated, reads m_PartyInfo at the
 * press.
 */
namespace Qel.Brenlo;

/// <summary>The banner of one promotion; a tap follows it.</summary>
public class UIPromotionContentItem : EnhancedScrollerCellView
{
    [Element("banner")] private NetImage m_BannerImg = null!;
    [Element("banner/onClick")] private Button m_OnClick = null!;
    [Element] private Text m_Title = null!;

    private PartyInfo m_PartyInfo = new();

    public void InitPromotionItem(PartyInfo info)
    {
        m_PartyInfo = info;
        m_Title.Value = info.title ?? "";
        m_BannerImg.SetSpriteFromUrl(info.imageUrl);
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        m_OnClick.Clicked += OnClick;
    }

    private void OnClick() =>
        APPFunctionJumpManager.JumpTo(m_PartyInfo.clickType, m_PartyInfo.clickValue);
}
