namespace Device;

/// <summary>Advert networks that always have the same sample.</summary>
public sealed class Adverts : Part
{
    private readonly HashSet<int> initialed = [];
    private readonly HashSet<int> loaded = [];

    public bool IsOpenRewardAd(int type) => Phone.Settings.Adverts.Contains(type);

    public bool IsInitialedRewardAd(int type) => initialed.Contains(type);

    public void InitialedRewardAd(int type, string id) => Phone.Later(1, () =>
    {
        initialed.Add(type);
        Phone.Send("OnRewardADInitialedSuccess", $"{type}");
    });

    /// <summary>True while there is none to show.</summary>
    public bool IsRewardAdInValidate(int type) => !loaded.Contains(type);

    public void LoadRewardAd(int type, string id) => Phone.Later(1, () =>
    {
        if (Phone.Decided(nameof(LoadRewardAd)) == Decision.Fail)
        {
            Phone.Send("OnRewardADLoadError", $"{type}");
            return;
        }
        loaded.Add(type);
        Phone.Send("OnRewardADLoadSuccess", $"{type}");
    });

    public void ShowRewardAd(int type)
    {
        loaded.Remove(type);
        Phone.Send("OnOpenRewardAD", $"{type}");
        AdvertScreen.Show(type, Phone);
    }

    /// <summary>This network has no adverts of its own any more.</summary>
    public void ShowAdColonyAd() { }
}
