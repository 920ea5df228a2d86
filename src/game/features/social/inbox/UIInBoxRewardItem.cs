/*
 * Shows the picture and the amount of a message's prize, with prizeItemId deciding how the amount
 * is written.
 */
namespace Qel.Brenlo;

/// <summary>The prize in a message.</summary>
public class UIInBoxRewardItem : Component
{
    [Element] private NetImage m_ImageItemIcon = null!;
    [Element] private Text m_txtItemCount = null!;

    public void ShowItemView(MessageDetailModel message)
    {
        m_ImageItemIcon.SetSpriteFromUrl(message.img, null, true, SpritePathDefine.DefaultNetDownloadSpritePath);
        m_txtItemCount.Value = APPFunctionJumpManager.S_Instance.GetNumberStringByType(
            message.prizeItemNum, (BusiType)message.prizeItemId, dealDollar: true);
    }

    /// <summary>
    /// Binds the Element fields, which ShowItemView uses without a null check.
    /// </summary>
    protected override void OnCreated() => ElementAttribute.Bind(this);
}
