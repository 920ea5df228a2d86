/*
 * Both fields share mOddEventBetCount, where odd counts as 1 and even as -1: a stake of 4000 on
 * even stores -4000 and closes odd.
 */
namespace Qel.Brenlo;

/// <summary>The field of odd totals, or of even ones.</summary>
public class UISicboOddEvenContentItem : UISicboSideContentItem
{
    protected override long BetCount { get => SicboDataMgr.mOddEventBetCount; set => SicboDataMgr.mOddEventBetCount = value; }

    protected override void ShowIcon(int index)
    {
        if (index == 0)
            ShowSide(1, SpritePathDefine.SicboOddOptionIconPath, "@Sicbo_Odd", "5. 7. 9. 11. 13. 15. 17");
        else
            ShowSide(-1, SpritePathDefine.SicboEventOptionIconPath, "@Sicbo_Even", "4. 6. 8. 10. 12. 14. 16");
    }
}
