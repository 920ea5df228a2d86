/*
 * Both fields share mBigSmallBetCount, where small counts as -1 and big as 1: a stake of 2000 on
 * small stores -2000 and closes big.
 */
namespace Qel.Brenlo;

/// <summary>The field of small totals, or of big ones.</summary>
public class UISicboBigSmallContentItem : UISicboSideContentItem
{
    protected override long BetCount { get => SicboDataMgr.mBigSmallBetCount; set => SicboDataMgr.mBigSmallBetCount = value; }

    protected override void ShowIcon(int index)
    {
        if (index == 0)
            ShowSide(-1, SpritePathDefine.SicboSmallOptionIconPath, "@Sicbo_Small", "4 -10");
        else
            ShowSide(1, SpritePathDefine.SicboBigOptionIconPath, "@Sicbo_Big", "11 -17");
    }
}
