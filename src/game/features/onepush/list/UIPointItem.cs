namespace Qel.Brenlo;

/// <summary>One of the dots that show which card of a carousel is in front.</summary>
public class UIPointItem : Component
{
    /// <summary>The card that it stands for.</summary>
    public int Index => Object.SiblingIndex;

    public void UpdateColor(Color normal, Color selected, int selectedIndex) =>
        Object.Get<Image>()!.Color = Index == selectedIndex ? selected : normal;
}
