/*
 * Shows a prize notice with its picture and with the highlighted parts of its text in gold, and
 * jumps to the notice's target on a tap. ShowContent keeps the notice in m_Model, which the click
 * handler set up in OnCreated reads later.
 */
using System.Text.RegularExpressions;

namespace Qel.Brenlo;

/// <summary>The news of a great prize, which leads to its draw when it is tapped.</summary>
public class UIOnePushchaseCongratulationsItem : UILanternMessageItem
{
    [Element("CongratulationText")] private Text m_congratulationText = null!;
    [Element("WiningItemsIcon")] private NetImage m_netImgWiningItemsIcon = null!;

    private SuperprizeNotifyResponse? m_Model;

    public override float mWidth => Rect.Size.X;

    public override void ShowContent(UILanternController.LoopContentItemInfor? infor)
    {
        base.ShowContent(infor);
        m_Model = infor?.messageContent as SuperprizeNotifyResponse;
        // m_Model is already replaced at this point, so after content of another type a tap does
        // nothing.
        if (m_Model is not { } notice)
            return;
        m_netImgWiningItemsIcon.SetSpriteFromUrl(notice.iconUrl, null, true, SpritePathDefine.DefaultNetDownloadSpritePath);
        if (!string.IsNullOrEmpty(notice.backgroundStyle))
            Object.Get<NetImage>()!.SetSpriteFromUrl(notice.backgroundStyle);

        // Both at once, as a name such as "or" would be found in the other's tags too.
        var describe = notice.describe ?? "";
        // Empty parts are dropped, since an empty alternative would match between letters and
        // scatter tags. With "Lamp" and "player7" the pattern is Lamp|player7, and both words of
        // "player7 wins a Lamp" turn gold. Escaping keeps signs such as + or . literal.
        var gilded = new[] { notice.highlight, notice.userName }.Where(static part => !string.IsNullOrEmpty(part)).ToList();
        m_congratulationText.Value = gilded.Count == 0
            ? describe
            : Regex.Replace(describe, string.Join('|', gilded.Select(static part => Regex.Escape(part!))), "<color=#ffd200>$0</color>");
    }

    protected override void OnCreated()
    {
        ElementAttribute.Bind(this);
        Object.Get<Button>()!.Clicked += OnCongratulationClick;
    }

    private void OnCongratulationClick()
    {
        if (m_Model is { } notice)
            APPFunctionJumpManager.JumpTo(notice.clickType, notice.clickValue);
    }
}
