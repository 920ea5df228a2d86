/*
 * Shows the outcome of a throw, both under the cup and on the board of records. Show takes the
 * marks and the colour from the kinds it is given and only the total from the dice, so both
 * arguments must belong to the same throw.
 */
namespace Qel.Brenlo;

/// <summary>The total of a throw in its colour, with the marks of its kinds.</summary>
public class UISicboThrowView : Component
{
    [Element] private Text m_resultTotalText = null!;
    [Element] private SceneObject m_LightDisc = null!;
    [Element] private SceneObject m_resultSmallImage = null!;
    [Element] private SceneObject m_resultBigImage = null!;
    [Element] private SceneObject m_resultEvenImage = null!;
    [Element] private SceneObject m_resultOddImage = null!;
    [Element] private SceneObject m_resultAnytripleImage = null!;

    /// <summary>Puts the faces of the dice on three images, from sprites whose path takes the face.</summary>
    public static void ShowDice(List<int> dice, string path, params Image[] images)
    {
        // Pairs by position and stops at the shorter of the two, so surplus dice or images are
        // left untouched.
        foreach (var (face, image) in dice.Zip(images))
            image.ShowSprite(path, face);
    }

    public void Show(List<int> dice, List<SicboResultUsage> kinds)
    {
        m_resultSmallImage.Active = kinds.Contains(SicboResultUsage.Small);
        m_resultBigImage.Active = m_LightDisc.Active = kinds.Contains(SicboResultUsage.Big);
        m_resultEvenImage.Active = kinds.Contains(SicboResultUsage.Event);
        m_resultOddImage.Active = kinds.Contains(SicboResultUsage.Odd);
        m_resultAnytripleImage.Active = kinds.Contains(SicboResultUsage.AnyTriple);
        m_resultTotalText.Value = $"{dice.Sum()}";
        m_resultTotalText.Color = ColorExpand.HtmToColor(ColourOf(kinds));
    }

    /// <summary>
    /// Fills the fields marked as elements, which Show needs.
    /// </summary>
    protected override void OnCreated() => ElementAttribute.Bind(this);

    private static string ColourOf(List<SicboResultUsage> kinds)
    {
        // Asked first, so that a triple keeps its yellow even if Big is among the kinds. Otherwise
        // Big gives red, and everything else green.
        if (kinds.Contains(SicboResultUsage.AnyTriple))
            return "#F3F355FF";
        return kinds.Contains(SicboResultUsage.Big) ? "#CE0201FF" : "#5BD55CFF";
    }
}
