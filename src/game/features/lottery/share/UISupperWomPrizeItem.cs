namespace Qel.Brenlo;

/// <summary>A winning line of Super 5 Ball on a picture.</summary>
public class UISupperWomPrizeItem : UILotteryShareRow
{
    public void InitShowView(LotyProOrderModel award)
    {
        Show(Super5BallDataMgr.GetTypeName(award.openCode), $"{award.bonus:0}");
        NumberParent.Get<UISuperNumberPanel>()!.InitView(award);
    }
}
