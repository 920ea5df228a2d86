namespace Qel.Brenlo;

/// <summary>The button of one stake of the cup. A tap may bring a video, but the stake is chosen at once.</summary>
public class UIVirtualCupBetItem : UINFLBetItem
{
    private static readonly (AdvertHomeLocation Place, string Event)[] Levels =
    [
        (AdvertHomeLocation.SimulateCup2K, AppsFlyerEventDefine.VirtualCup_BetOperate1),
        (AdvertHomeLocation.SimulateCup4K, AppsFlyerEventDefine.VirtualCup_BetOperate2),
        (AdvertHomeLocation.SimulateCup10K, AppsFlyerEventDefine.VirtualCup_BetOperate3),
        (AdvertHomeLocation.SimulateCup20K, AppsFlyerEventDefine.VirtualCup_BetOperate4),
    ];

    protected override void OnBetClick()
    {
        if (Levels.ElementAtOrDefault(mBetLevel) is (var place, { } name))
            AdvertGate.AfterDraw(place, () => AppsFlyerManager.AppsFlyCommonTrace(name));
        base.OnBetClick();
    }
}
