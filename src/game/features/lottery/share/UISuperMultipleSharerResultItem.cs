namespace Qel.Brenlo;

/// <summary>A winning line of any lottery on the picture of several, in plain numbers.</summary>
public class UISuperMultipleSharerResultItem : UILotteryShareRow
{
    public void ShowMultipleShareView(string type, TransactionGameType game, LotyProOrderModel award)
    {
        Show(type, QelCommon.ConverDoubleToIntN0(award.bonus));
        SuperPickDataMgr.GetSupePickCodeTypeAndNumber(award.openCode, out var blue, out var numbers);
        var last = game == TransactionGameType.Lotto ? $"<color=#3863ff>{blue:00}</color>" : "";
        this.PartNamed<Text>("NumberText").Value = string.Concat(numbers.Select(static number => $"{number}  ")) + last;
    }
}
