/*
 * Fills a picture row for either of two games: the base writes type and prize, then the numbers
 * are shown with their hits against the draw.
 */
namespace Qel.Brenlo;

/// <summary>A winning line of Super Pick or Super Lotto on a picture, with its hits lit.</summary>
public class UISuperPickSharerResultItem : UILotteryShareRow
{
    public void ShowPickShareView(List<int> draw, string? lineCode, double bonus)
    {
        // The play type is read from the line's own code.
        SuperPickDataMgr.GetSupePickCodeType(lineCode, out var type);
        Show(SuperPickDataMgr.GetSuperPickTypeString(type), QelCommon.ConverDoubleToIntN0(bonus));
        NumberParent.ShowPickHits(lineCode, draw);
    }

    public void ShowLottoShareView(string? openCode, string? lineCode, double bonus)
    {
        Show(Say("@home_lotto_title"), QelCommon.ConverDoubleToIntN0(bonus));
        var grid = NumberParent.Get<Grid>()!;
        // Only Lotto rows set the grid in code, and they do so before their balls are shown.
        grid.Columns = LottoDataMgr.mPickMaxInputNumber;
        grid.CellSize = new(45);
        grid.Gap = new(5, 0);
        NumberParent.ShowLottoHits(lineCode, openCode);
    }
}
