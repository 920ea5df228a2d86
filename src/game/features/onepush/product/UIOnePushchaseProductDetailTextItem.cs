namespace Qel.Brenlo;

/// <summary>A paragraph of a product's description, in which some words may be a link.</summary>
public class UIOnePushchaseProductDetailTextItem : Component
{
    private const int LinkNumber = 1;

    [Element("ContentText")] private LinkText m_txtContentText = null!;

    private ClickType mClickType;
    private string? mClickValue;

    public void ShowItemView(TreasureGoodsContent content, ClickType clickType, string? clickValue)
    {
        mClickType = clickType;
        mClickValue = clickValue;
        var text = content.content ?? "";
        // Only a paragraph with a link is kept from breaking at its blanks: the others would be cut in the middle of their words.
        var click = string.IsNullOrEmpty(clickValue) ? null : SerializeManager.DeserializeObject<ClickValue>(clickValue);
        if (click?.jumpStr is { Length: > 0 } link && text.Contains(link))
            text = text.Replace(link, $"[-{LinkNumber}#{link}]").Replace(' ', '\u00A0');
        m_txtContentText.FontSize = (int)Math.Round(content.fontSize * 1.5, MidpointRounding.ToEven);
        m_txtContentText.Value = $"<color={ColorExpand.ColorToHtm(ColorExpand.ColorFromRGB(content.fontColor))}>{text}</color>";

        var mLayoutElement = Object.Get<LayoutItem>()!;
        mLayoutElement.Preferred = mLayoutElement.Preferred with { Y = m_txtContentText.PreferredHeight + 30 };
    }

    protected override void OnCreated()
    {
        ElementAttribute.Bind(this);
        m_txtContentText.LinkClicked += OnLinkClick;
    }

    private void OnLinkClick(string name, int number)
    {
        Debug.Log($"id={number},clicktype={mClickType},clickvalue={mClickValue}");
        if (number == LinkNumber)
            APPFunctionJumpManager.JumpTo(mClickType, mClickValue);
    }
}
