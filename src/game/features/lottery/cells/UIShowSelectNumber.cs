namespace Qel.Brenlo;

/// <summary>A number with a light behind it, for a hit or a pick.</summary>
public class UIShowSelectNumber : Component
{
    public void ShowHideSelImg(string number, bool isShow)
    {
        this.PartNamed<Text>("Number").Value = number;
        Object.FindBelow("ShowSel")!.Active = isShow;
    }
}
