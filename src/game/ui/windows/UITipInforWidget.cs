namespace Qel.Brenlo;

/// <summary>A tip of one text, for those who derive from it.</summary>
public class UITipInforWidget : UIBaseWidget
{
    [Element("TipText")] protected Text mNameText = null!;
}
