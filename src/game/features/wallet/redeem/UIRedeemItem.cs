/*
 * Shows one good of the store and opens the matching redeem window on a click. UIRedeemPage fills
 * its cards again whenever it shows goods, so a card may change its good; the click handler reads
 * the info field and thus offers the one that was filled in last.
 */
using System.Numerics;

namespace Qel.Brenlo;

/// <summary>A good on its half of a shelf.</summary>
public class UIRedeemItem : Component
{
    private static readonly Vector2 leftItemPos = new(20, -2), rightItemPos = new(-20, -2);

    [Element] private LayoutRect m_FrameImage = null!;
    [Element("BG")] private Button m_btnBG = null!;
    [Element("BG/RedeemIcon")] private NetImage m_RedeemIcon = null!;
    [Element("BG/BadgeImage")] private NetImage m_BadgeImage = null!;
    [Element("BG/ItemName")] private Text m_ItemName = null!;
    [Element("BG/OriginalPrice")] private SceneObject m_OriginaGo = null!;
    [Element("BG/OriginalPrice/OriginalPriceText")] private Text m_OriginaPriceText = null!;
    [Element("BG/PriceNumber")] private Text m_PriceNumber = null!;

    private MaterialInfo info = new();

    public void InitReddemItemView(MaterialInfo good, int index)
    {
        info = good;
        m_ItemName.Value = good.title ?? "";
        m_OriginaGo.Active = !string.IsNullOrEmpty(good.discount);
        m_OriginaPriceText.Value = good.discount ?? "";
        m_BadgeImage.ShowPicture(good.badge, m_BadgeImage.Rect.Size.X, hasStandIn: false);
        m_PriceNumber.Value = $"{good.fromItemNum}";
        m_RedeemIcon.ShowPicture(good.itemPic, m_RedeemIcon.Rect.Size.X);
        // Even places are on the left, odd ones on the right. Index 0 gives scale 1 and x 20;
        // index 1 gives scale -1, which mirrors the frame, and x -20.
        var isRight = index % 2 == 1;
        m_FrameImage.Scale = new(isRight ? -1 : 1, 1);
        m_btnBG.Rect.Position = isRight ? rightItemPos : leftItemPos;
    }

    protected override void OnCreated()
    {
        ElementAttribute.Bind(this);
        m_btnBG.Clicked += () => UIRedeemPopWindow.Show(info);
    }
}
