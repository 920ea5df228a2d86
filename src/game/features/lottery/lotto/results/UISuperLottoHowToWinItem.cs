namespace Qel.Brenlo;

/// <summary>A prize level of Super Lotto: its prize, and a line for each way to win it.</summary>
public class UISuperLottoHowToWinItem : Component
{
    public void InitShowView(List<LotteryConfigModel> ways)
    {
        this.PartNamed<Text>("PrizeText").Value = Coins(ways[^1].itemNum);
        Object.FindBelow("TopPrize")!.Active = ways[0].level == 1;
        Object.FindBelow("Content")!.ShowEach<UISuperLottoHowToWinContentItem, LotteryConfigModel>(ways, static (line, way) =>
        {
            SuperPickDataMgr.GetSupePickCodeTypeAndNumber(way.numCount, out var blue, out var reds);
            line.InitShowView(reds.FirstOrDefault(), blue);
        });
    }
}
