namespace Qel.Brenlo;

/// <summary>The numbers of a winning Super 5 Ball line, on as many balls as it has.</summary>
public class UISuperNumberPanel : Component
{
    public void InitView(LotyProOrderModel award)
    {
        SuperPickDataMgr.GetSupePickCodeTypeAndNumber(award.openCode, out _, out var numbers);
        foreach (var (place, text) in Object.Below<Text>().Index())
        {
            text.Object.Parent!.Active = place < numbers.Count;
            text.Value = $"{numbers.GetItemByIndex(place)}";
        }
    }
}
