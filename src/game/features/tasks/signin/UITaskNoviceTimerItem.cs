using System.Numerics;

namespace Qel.Brenlo;

/// <summary>An hour or minute on a wheel of the reminder; the chosen one is large.</summary>
public class UITaskNoviceTimerItem : Component
{
    private static readonly Color S_OtherColor = ColorExpand.ColorFromRGB(0xA693D0);

    [Element("TimeText")] private Text m_txtTimeText = null!;

    /// <summary>What it shows.</summary>
    public int Number { get; private set; }

    /// <summary>Shows a number, not chosen.</summary>
    public void ShowItemView(int number)
    {
        Number = number;
        m_txtTimeText.Value = $"{number:D2}";
        SetTimerSelected(false);
    }

    /// <summary>Draws it as the chosen one, or as any other.</summary>
    public void SetTimerSelected(bool isSelected)
    {
        m_txtTimeText.Font = ResourcesManagerUtility.LoadFontAssetSync(isSelected ? FontDefine.Font_BlodPath : FontDefine.Font_RegularPath);
        m_txtTimeText.FontSize = isSelected ? 72 : 36;
        m_txtTimeText.Color = isSelected ? ColorDefine.SWhiteColor : S_OtherColor;
        m_txtTimeText.Rect.SizeDelta = isSelected ? new Vector2(100, 100) : new Vector2(70, 60);
    }

    protected override void OnCreated() => ElementAttribute.Bind(this);
}
